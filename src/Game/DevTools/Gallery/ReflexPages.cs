using LanternStreet.Core.MiniGames.Reflex;
using LanternStreet.Game.MiniGames.Puzzle.Reflex;

namespace LanternStreet.Game.DevTools;

/// <summary>The colour reflex game: before the start, the rules, and the end of a run.</summary>
sealed class ReflexPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("reflex", Reflex),
        new("reflex-rules", Rules),
        new("reflex-end", End),
    ];

    static ZeroGamePanel Reflex(GameStage game) => new(game) { ShowsRulesAtFirstPlay = false };

    static Node Rules(GameStage game)
    {
        var panel = Reflex(game);
        panel.After(0, panel.ShowRules);
        return panel;
    }

    /// <summary>A run that beats a record of two, and ends with a wrong colour.</summary>
    static Node End(GameStage game)
    {
        new ZeroGameRules(game.DataManager, game.CoreSettings).FinishRun(2);
        var panel = Reflex(game);
        panel.After(0, () =>
        {
            panel.Touch();
            panel.HitColours(5);
            panel.Touch();
        });
        return panel;
    }
}
