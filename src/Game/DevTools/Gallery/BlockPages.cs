using LanternStreet.Core.DevTools;
using LanternStreet.Core.MiniGames.Blocks;
using LanternStreet.Game.MiniGames.Puzzle.Blocks;

namespace LanternStreet.Game.DevTools;

/// <summary>The parcels that the owner of the online shop unpacks.</summary>
sealed class BlockPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("parcels", game => Game(game, touches: 0)),
        new("parcels-open", game => Game(game, touches: 14)),
        new("parcels-rules", ShowRules),
        new("parcels-done", PlayToEnd),
    ];

    static BlockGamePanel Game(GameStage game, int touches)
    {
        var manager = new BlockGameManager(new Random(8));
        for (; touches > 0 && !manager.IsOver; touches--) manager.BlockFunction(new BlockBot(isCareful: true).Choose(manager, game.Random));
        return new BlockGamePanel(game, manager) { ShowsRulesAtFirstPlay = false };
    }

    static BlockGamePanel ShowRules(GameStage game)
    {
        var screen = Game(game, touches: 0);
        screen.After(0, screen.ShowRules);
        return screen;
    }

    /// <summary>Plays until only a few touches are left, and then these, so that the result opens.</summary>
    static BlockGamePanel PlayToEnd(GameStage game)
    {
        var screen = Game(game, touches: int.MaxValue);
        screen.After(0, screen.ShowEnd);
        return screen;
    }
}
