namespace LanternStreet.Core.Data.Columns;

/// <summary>One of the constants of a class, or one of the values of an enum.</summary>
public sealed class KindAttribute(Type values) : ColumnRuleAttribute
{
    public Type Values => values;

    /// <summary>The only values that the column can hold. By default, all.</summary>
    public int[]? Only { get; init; }
}
