namespace LanternStreet.Core.Data.Columns;

/// <summary>A number that is never negative, such as a price, a cost or how many. <see cref="ChangeAttribute"/> can be.</summary>
public sealed class AmountAttribute : ColumnRuleAttribute;
