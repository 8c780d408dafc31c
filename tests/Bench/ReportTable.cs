/*
 * Writes report tables to the console as rows of cells between vertical bars, with a blank line
 * before each head.
 */
namespace LanternStreet.Tests.Bench;

/// <summary>Prints the tables of the reports.</summary>
static class ReportTable
{
    public static void PrintHead(string title, IEnumerable<string> columns)
    {
        Console.WriteLine();
        PrintRow(title, columns);
    }

    public static void PrintRow(string name, IEnumerable<string> cells) =>
        Console.WriteLine($"| {name} | {string.Join(" | ", cells)} |");
}
