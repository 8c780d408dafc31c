using LanternStreet.Game.MiniGames.Arcade.Bugs;

namespace LanternStreet.Game.DevTools;

/// <summary>The search for bugs: in play, with its rules, and at both ends.</summary>
sealed class BugPages : IGalleryPageSet
{
    const int Bugs = 44;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("bugs", game => Play(game, Bugs, seconds: 5.5f)),
        new("bugs-rules", game =>
        {
            var screen = Play(game, Bugs, seconds: 1);
            screen.After(0, screen.ShowRules);
            return screen;
        }),
        new("bugs-hit", game => Play(game, bugs: 999, seconds: 60)),
        new("bugs-all", game => Play(game, bugs: 9, seconds: 60)),
    ];

    /// <summary>Lets a bot play for some seconds, or until the end.</summary>
    static FixBugGame Play(GameStage game, int bugs, float seconds)
    {
        var screen = new FixBugGame(game, bugs, _ => { }) { ShowsRulesAtFirstPlay = false };
        var bot = new BugDodgeBot(screen.Search, reactionSeconds: .2f);
        for (var step = 0; step < seconds * BugDodge.StepsPerSecond; step++)
        {
            if (!screen.Search.IsOver) screen.Search.Step(bot.Steer());
        }
        return screen;
    }
}
