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

    /// <summary>Starts a run and misses the first colour.</summary>
    static Node End(GameStage game)
    {
        var panel = Reflex(game);
        panel.After(0, panel.Touch);
        // Sped up, so that the result is open when the screenshot is taken.
        panel.TimeScale = 6;
        return panel;
    }
}
