namespace LanternStreet.Core.Data.Columns;

/// <summary>Every row fills the column. 0, "" and [] count as missing.</summary>
/// <remarks>Texts in three languages need no such attribute: each is required unless it is <see cref="OptionalAttribute"/>.</remarks>
public sealed class RequiredAttribute : ColumnRuleAttribute;
