using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>
/// How often a player who draws at random fails before a figure succeeds. Loading a level proves that its solution is right.
/// </summary>
sealed class OneLineReport : IGameReport
{
    const int Tries = 2000;

    public string Name => "oneline";

    public IEnumerable<string> Print()
    {
        var folder = ContentFolder.PathOf(OneLineLevel.Folder);
        double[] triesPerWin =
        [
            .. Enumerable.Range(1, LeisurePuzzle.OneLine.LastLevel).AsParallel().AsOrdered().Select(number =>
            {
                var wins = OneLineGuesser.CountWins(OneLineLevel.Load(folder, number), Tries, new Random(number));
                return Tries / Math.Max(1.0, wins);
            }),
        ];
        LevelBands.Print("one line: random tries until a figure is complete", triesPerWin);
        return [];
    }
}
