namespace LanternStreet.Core.Data.Columns;

/// <summary>
/// A number from the first to the second, both included. On a saved field, a life with any other number is refused as damaged: see
/// <see cref="Save.SavedValues"/>.
/// </summary>
public sealed class RangeAttribute(int min, int max) : ColumnRuleAttribute
{
    public int Min => min;
    public int Max => max;
}
