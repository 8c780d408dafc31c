namespace LanternStreet.Core.Data.Columns;

/// <summary>A number from the first to the second, both included.</summary>
public sealed class RangeAttribute(int min, int max) : ColumnRuleAttribute
{
    public int Min => min;
    public int Max => max;
}
