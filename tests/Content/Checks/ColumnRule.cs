using System.Collections;
using System.Reflection;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// One line of a check's table: <c>Table.column -> requirement</c>. <c>column[0]</c> means only the first entry of a list.
/// <c>when other=1,2</c> at the end selects the rows whose other column has one of these values. For a list, its
/// length is compared.
/// </summary>
sealed record ColumnRule(string Table, string Column, bool FirstEntryOnly, string Requirement, string? Filter)
{
    const string FirstEntry = "[0]";

    public static IEnumerable<ColumnRule> Parse(string rules) => RuleLines.Split(rules).Select(words => words switch
    {
        [var column, "->", var requirement] => Create(column, requirement, filter: null),
        [var column, "->", var requirement, "when", var filter] => Create(column, requirement, filter),
        _ => throw new FormatException($"Cannot parse the rule \"{string.Join(' ', words)}\"."),
    });

    /// <summary>The rows that the rule applies to, each with the value of its column.</summary>
    public IEnumerable<(TableRow Row, object Value)> Cells(CheckedContent content)
    {
        var table = content.Table(Table);
        var column = ColumnOf(table, Column);
        return SelectRows(table).Select(row => (row, column.GetValue(row.Value)!));
    }

    /// <summary>Every number in the column, each with its row.</summary>
    public IEnumerable<(TableRow Row, int Number)> Numbers(CheckedContent content) =>
        from cell in Cells(content)
        from number in NumbersIn(cell.Value)
        select (cell.Row, number);

    public static FieldInfo ColumnOf(ITable table, string name) =>
        table.RowType.GetField(name) ?? throw new ArgumentException($"{table.Name} has no column {name}.");

    static ColumnRule Create(string tableAndColumn, string requirement, string? filter)
    {
        var names = tableAndColumn.Replace(FirstEntry, "").Split('.');
        return new ColumnRule(names[0], names[1], tableAndColumn.EndsWith(FirstEntry), requirement, filter);
    }

    IEnumerable<TableRow> SelectRows(ITable table)
    {
        if (Filter is null) return table.Rows;

        var nameAndValues = Filter.Split('=');
        var column = ColumnOf(table, nameAndValues[0]);
        var values = NumberList.Parse(nameAndValues[1]);
        return table.Rows.Where(row => values.Contains(ValueOrLength(column.GetValue(row.Value)!)));
    }

    static int ValueOrLength(object cell) => cell is ICollection list ? list.Count : (int)cell;

    IEnumerable<int> NumbersIn(object value) => value switch
    {
        int number => [number],
        int[] numbers => FirstEntryOnly ? numbers.Take(1) : numbers,
        _ => throw new ArgumentException($"{Table}.{Column} is neither an int nor a list of them."),
    };
}
