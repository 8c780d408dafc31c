using System.Reflection;
using System.Text.RegularExpressions;

namespace LanternStreet.Core.Data.Checks;

/// <summary>
/// A line of a checker's table, <c>Table.column -> what must hold</c>. With <c>column[0]</c> only the first entry of a list is
/// meant; with <c>when other=1,2</c> only the rows whose other column has such a value.
/// </summary>
sealed partial record ColumnRule(string Table, string Column, bool FirstOnly, string Says, string When, string Is)
{
    [GeneratedRegex(@"^(\w+)\.(\w+)(\[0\])? +-> (\S+)(?: +when (\w+)=(\S+))?$", RegexOptions.Multiline)]
    private static partial Regex Line { get; }

    public static IEnumerable<ColumnRule> Read(string table) => Line.Matches(table).Select(match => new ColumnRule(
        match.Groups[1].Value, match.Groups[2].Value, match.Groups[3].Success,
        match.Groups[4].Value, match.Groups[5].Value, match.Groups[6].Value));

    public ContentFault Fault(int line, string message) => new(Table + ".jsonl", line, message);

    /// <summary>The rows that the rule is about, with what stands in its column.</summary>
    public IEnumerable<(int Line, object Row, object Value)> Rows(CheckedContent content)
    {
        var table = content.Table(Table);
        var column = ColumnOf(table, Column);
        var when = When == "" ? null : ColumnOf(table, When);
        var values = When == "" ? [] : Parse(Is);
        foreach (var (line, _, row) in table.Rows)
        {
            if (when is null || values.Contains((int)when.GetValue(row)!)) yield return (line, row, column.GetValue(row)!);
        }
    }

    /// <summary>The numbers in the column, row by row.</summary>
    public IEnumerable<(int Line, long Number)> Numbers(CheckedContent content) => Rows(content).SelectMany(row =>
        NumbersIn(row.Value).Take(FirstOnly ? 1 : int.MaxValue).Select(number => (row.Line, number)));

    /// <summary>The numbers of a list such as <c>1..8,12</c>.</summary>
    public static HashSet<long> Parse(string numbers) => [.. numbers.Split(',').SelectMany(part =>
    {
        var ends = part.Split("..");
        var first = int.Parse(ends[0]);
        return Enumerable.Range(first, int.Parse(ends[^1]) - first + 1).Select(number => (long)number);
    })];

    static FieldInfo ColumnOf(ITable table, string name) =>
        table.Row.GetField(name) ?? throw new ArgumentException($"{table.File} has no column {name}.");

    static IEnumerable<long> NumbersIn(object value) => value switch
    {
        int number => [number],
        long number => [number],
        int[] numbers => numbers.Select(number => (long)number),
        _ => throw new ArgumentException("The column holds no numbers."),
    };
}
