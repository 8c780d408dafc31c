/*
 * Finds the report classes by reflection, runs those asked for one after the other, and turns
 * their faults into an exit code. A name that no report has gives a list of the known ones and
 * code 1.
 */
namespace LanternStreet.Tests.Bench.Games;

/// <summary>Prints the reports of all mini-games, or of one.</summary>
static class GamesReport
{
    /// <summary>
    /// Interfaces count as abstract, so the filter also drops IGameReport itself.
    /// </summary>
    static readonly IGameReport[] All =
    [
        .. typeof(GamesReport).Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(IGameReport)))
            .Select(type => (IGameReport)Activator.CreateInstance(type)!)
            .OrderBy(report => report.Name, StringComparer.Ordinal),
    ];

    /// <summary>Returns the exit code: 0 if every level can be solved.</summary>
    public static int Print(string? game = null)
    {
        var reports = All.Where(report => game is null || report.Name == game).ToArray();
        if (reports.Length == 0)
        {
            Console.Error.WriteLine($"There is no game '{game}'. Games: {string.Join(", ", All.Select(report => report.Name))}");
            return 1;
        }

        // ToArray runs all chosen reports here, so their tables are complete before the first
        // fault is written.
        var faults = reports.SelectMany(report => report.Print().Select(fault => $"{report.Name}: {fault}")).ToArray();
        foreach (var fault in faults) Console.Error.WriteLine(fault);
        return faults.Length == 0 ? 0 : 1;
    }
}
