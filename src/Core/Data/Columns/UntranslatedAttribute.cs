namespace LanternStreet.Core.Data.Columns;

/// <summary>
/// A text that needs no translation, because it reads the same in every language, such as a number, or because players never see it.
/// Any columns for the other languages can be empty.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UntranslatedAttribute : Attribute;
