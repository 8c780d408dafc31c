namespace LanternStreet.Core.Data.Columns;

/// <summary>
/// Says what a column of a table holds. The content checks read these attributes and report each row that breaks one. The game reads
/// only the <see cref="RangeAttribute"/> of saved fields. A list keeps the rule with each of its entries.
/// </summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public abstract class ColumnRuleAttribute : Attribute
{
    /// <summary>
    /// The name of another column, which selects the rows that the rule applies to: those where it is <see cref="Is"/>, or is not
    /// <see cref="IsNot"/>. For a list, its length is compared.
    /// </summary>
    public string? When { get; init; }

    /// <summary>A number or a value of an enum, or an array of them if any will do.</summary>
    public object? Is { get; init; }

    /// <inheritdoc cref="Is"/>
    public object? IsNot { get; init; }
}
