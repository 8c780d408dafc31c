/*
 * Plays seeded games of the tile game with each bot and prints the results as table rows. `Print`
 * writes straight to the table and returns no lines, while both kinds of row get their numbers
 * from `Play`.
 */
using LanternStreet.Core.MiniGames.Tiles;
using LanternStreet.Tests.Bench.Lives;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>How often two bots clear each layout of the tile game, and how many words an hour their games bring.</summary>
sealed class TileGameReport : IGameReport
{
    const int Games = 1000;

    public string Name => "tiles";

    public IEnumerable<string> Print()
    {
        TileBot[] bots = [TileBot.Casual, TileBot.Attentive];
        ReportTable.PrintHead("tile game: deals cleared", bots.Select(bot => bot.Name));
        foreach (var layout in TileBot.Layouts)
            ReportTable.PrintRow($"{layout.Positions.Count} tiles", bots.Select(bot => $"{ClearedPercent(layout, bot)} %"));
        ReportTable.PrintRow("words an hour", bots.Select(bot => $"{Play(TileBot.Layouts, bot).Average(game => game.score):0}"));
        return [];
    }

    /// <summary>
    /// Points times the triple size gives the tiles removed. The integer division rounds down, so
    /// 999 of 1000 games show as 99 %.
    /// </summary>
    static int ClearedPercent(TileLayout layout, TileBot bot) =>
        100 * Play([layout], bot).Count(game => game.point * SlotManager.TripleSize >= layout.Positions.Count) / Games;

    /// <summary>
    /// Each game has its own `Random`, seeded from 1 to `Games`, so parallel order can't change the
    /// deals and both bots meet the same seeds.
    /// </summary>
    static ParallelQuery<MatchGame> Play(IReadOnlyList<TileLayout> layouts, TileBot bot) =>
        Enumerable.Range(1, Games).AsParallel().Select(seed =>
        {
            var game = new MatchGame(layouts, new Random(seed));
            bot.Play(game);
            return game;
        });
}
