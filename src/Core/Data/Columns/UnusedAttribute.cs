namespace LanternStreet.Core.Data.Columns;

/// <summary>
/// A column that the game does not apply in some rows, selected by <see cref="ColumnRuleAttribute.When"/>. They leave it out, so that
/// no row promises what the player does not get.
/// </summary>
public sealed class UnusedAttribute : ColumnRuleAttribute;
