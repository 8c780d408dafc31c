namespace LanternStreet.Core.Data.Columns;

/// <summary>Something that people wear or carry: a part of content/art/people/parts/extra. "" is none.</summary>
public sealed class ExtraAttribute : ColumnRuleAttribute;
