namespace LanternStreet.Core.Data.Columns;

/// <summary>One of these numbers, values of an enum, or texts.</summary>
public sealed class OneOfAttribute(params object[] values) : ColumnRuleAttribute
{
    public IReadOnlyList<object> Values => values;
}
