namespace LanternStreet.Core.Data.Columns;

/// <summary>How many entries a list has.</summary>
public sealed class LengthAttribute : ColumnRuleAttribute
{
    /// <summary>The list has one of these lengths.</summary>
    public LengthAttribute(params int[] allowed) => Allowed = allowed;

    /// <summary>The length is the value of another column. If that is a list too, both have the same length.</summary>
    public LengthAttribute(string column) => Column = column;

    public IReadOnlyList<int> Allowed { get; } = [];
    public string? Column { get; }
}
