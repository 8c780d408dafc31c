namespace LanternStreet.Core.Data.Columns;

/// <summary>A number that is added to a value of the life. A negative one takes away.</summary>
public sealed class ChangeAttribute : ColumnRuleAttribute;
