using LanternStreet.Core.MiniGames.Tiles;
using LanternStreet.Tests.Bench.Lives;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>How often two bots clear each layout of the tile game. Its deals are random, and each is solved while it is dealt.</summary>
sealed class TileGameReport : IGameReport
{
    const int Deals = 200;

    public string Name => "tiles";

    public IEnumerable<string> Print()
    {
        TileBot[] bots = [TileBot.Casual, TileBot.Attentive];
        ReportTable.PrintHead("tile game: deals cleared", bots.Select(bot => bot.Name));
        foreach (var layout in TileBot.Layouts)
            ReportTable.PrintRow($"{layout.Count} tiles", bots.Select(bot => $"{ClearedPercent(layout, bot)} %"));
        return [];
    }

    static int ClearedPercent(TileLayout layout, TileBot bot) => 100 * Enumerable.Range(1, Deals).AsParallel().Count(seed =>
    {
        var game = new MatchGame([layout], new Random(seed));
        bot.Play(game);
        return game.point * SlotManager.TripleSize >= layout.Count;
    }) / Deals;
}
