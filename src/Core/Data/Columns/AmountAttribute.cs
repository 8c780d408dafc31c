namespace LanternStreet.Core.Data.Columns;

/// <summary>A plain number that names nothing, such as money, hours or points. It can be negative.</summary>
public sealed class AmountAttribute : ColumnRuleAttribute;
