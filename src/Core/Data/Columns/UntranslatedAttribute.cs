namespace LanternStreet.Core.Data.Columns;

/// <summary>A text that can stand in its first column alone, because it reads the same in every language, such as a number.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UntranslatedAttribute : Attribute;
