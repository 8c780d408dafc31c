using System.Collections;
using System.Reflection;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>A rule of a column, with the table whose rows must keep it.</summary>
sealed record ColumnRule(ITable Table, FieldInfo Column, ColumnRuleAttribute Attribute)
{
    /// <summary>The values that a <see cref="KindAttribute"/> or a <see cref="OneOfAttribute"/> allows, with their names.</summary>
    public IReadOnlyDictionary<object, string> AllowedValues { get; } = Attribute switch
    {
        KindAttribute kind => kind.Values.GetFields()
            .Where(field => field.IsLiteral)
            .Select(field => (Value: field.GetRawConstantValue()!, field.Name))
            .Where(each => kind.Only is null || kind.Only.Contains((int)each.Value))
            .ToDictionary(each => each.Value, each => $"{each.Value} {each.Name}"),
        OneOfAttribute oneOf => oneOf.Values.ToDictionary(
            value => value is Enum ? Convert.ToInt32(value) : value,
            value => value is Enum ? $"{value:D} {value}" : $"{value}"),
        _ => new Dictionary<object, string>(),
    };

    /// <summary>The rules of all columns. A text in three languages that is not optional is required.</summary>
    public static IEnumerable<ColumnRule> In(CheckedContent content) => content.Data.Tables.SelectMany(table =>
    {
        var ofColumns = from column in table.RowType.GetFields()
                        from attribute in column.GetCustomAttributes<ColumnRuleAttribute>()
                        select new ColumnRule(table, column, attribute);
        var ofTexts = from languages in TextColumns.Of(table.RowType)
                      where !languages[0].IsDefined(typeof(OptionalAttribute))
                      select new ColumnRule(table, languages[0], new RequiredAttribute());
        return ofColumns.Concat(ofTexts);
    });

    /// <summary>The rows that the rule applies to, each with the value of its column.</summary>
    public IEnumerable<(TableRow Row, object Value)> Cells() =>
        from row in Table.Rows
        where AppliesTo(row)
        select (row, Column.GetValue(row.Value)!);

    /// <summary>What the rule is about in a cell: each entry of a list, each id in "1,2,3", or all of it.</summary>
    public IEnumerable<object> EntriesOf(object cell) => (Attribute, cell) switch
    {
        (LengthAttribute or RequiredAttribute or UnusedAttribute, _) => [cell],
        (RowAttribute { Entry: >= 0 and var index }, int[] ids) => index < ids.Length ? [ids[index]] : [],
        (RowAttribute, string[] texts) => from text in texts
                                          from id in text.Split(',')
                                          select int.TryParse(id, out var number) ? number : (object)id,
        (_, Array list) => list.Cast<object>(),
        _ => [cell],
    };

    /// <summary>The number in another column of a row. For a list, its length.</summary>
    public int NumberIn(string column, TableRow row) =>
        Table.RowType.GetField(column)!.GetValue(row.Value) is var value && value is ICollection list ? list.Count : (int)value!;

    bool AppliesTo(TableRow row)
    {
        if (Attribute.When is null) return true;
        var number = NumberIn(Attribute.When, row);
        return Attribute.Is is { } wanted ? IsAmong(wanted) : !IsAmong(Attribute.IsNot!);

        bool IsAmong(object values) => values is Array list
            ? list.Cast<object>().Any(value => number == Convert.ToInt32(value))
            : number == Convert.ToInt32(values);
    }
}
