namespace LanternStreet.Tests.Bench.Games;

/// <summary>
/// One mini-game's part of the report that <c>./test --games</c> prints. The report finds the classes by reflection and needs
/// their constructor without parameters.
/// </summary>
interface IGameReport
{
    /// <summary>The name that <c>./test --games NAME</c> takes, in small letters.</summary>
    string Name { get; }

    /// <summary>
    /// Solves every level and prints with <see cref="ReportTable"/> how difficulty rises. Returns a line for each level that has
    /// no solution or starts solved; any such line makes the command fail.
    /// </summary>
    IEnumerable<string> Print();
}
