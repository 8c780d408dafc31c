namespace LanternStreet.Core.Data.Columns;

/// <summary>
/// Every row fills the column. 0, "" and [] count as missing. A text in three languages is required without this attribute, unless it
/// is marked as <see cref="OptionalAttribute"/>.
/// </summary>
public sealed class RequiredAttribute : ColumnRuleAttribute;
