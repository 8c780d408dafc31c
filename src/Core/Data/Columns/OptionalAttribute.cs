namespace LanternStreet.Core.Data.Columns;

/// <summary>A text that rows can leave out. Every other text in three languages is required.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OptionalAttribute : Attribute;
