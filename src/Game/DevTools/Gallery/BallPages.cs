using LanternStreet.Core.MiniGames.Ball;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Arcade.Ball;

namespace LanternStreet.Game.DevTools;

/// <summary>The ball escape: before the start, on the way in several levels, at both ends, and with a damaged file.</summary>
sealed class BallPages : IGalleryPageSet
{
    const int StepsToShow = 150;

    static readonly int[] ShownLevels = [3, 5, 6, 7, 8, 10, 60, 100];

    public IEnumerable<GalleryPage> Pages =>
    [
        new("ball", game => Play(game, level: 1, steps: 0)),
        .. ShownLevels.Select(level => new GalleryPage($"ball-{level}", game => Play(game, level, StepsToShow))),
        new("ball-rules", game =>
        {
            var screen = Play(game, level: 1, steps: 0);
            screen.After(0, screen.ShowRules);
            return screen;
        }),
        new("ball-won", game => ShowWin(game, workValue: 20)),
        new("ball-last", game => ShowWin(game, workValue: ShiftGame.Ball.MaxPoints)),
        new("ball-lost", Lose),
        new("ball-best-try", Retry),
        new("ball-damaged", game => Create(game, level: 1, folder: "levels")),
    ];

    static BallLevelManager ShowWin(GameStage game, int workValue)
    {
        SampleScenes.BeginShift(game);
        game.DataManager.workValue = workValue;
        var screen = Play(game, level: 2, StepsToShow);
        screen.After(0, () => screen.ShowLevelResult(isWon: true));
        return screen;
    }

    static BallLevelManager Lose(GameStage game)
    {
        var screen = Create(game, level: 2, LevelLoader.Folder);
        screen.After(0, screen.PlayLostRun);
        return screen;
    }

    /// <summary>Another try, with the mark of the first.</summary>
    static BallLevelManager Retry(GameStage game)
    {
        var screen = Lose(game);
        screen.After(.5f, () => ((Button)game.Root.Find("ball.again")!).Pressed!());
        return screen;
    }

    /// <summary>Shows a level after some steps of a ball that goes on to clear it.</summary>
    static BallLevelManager Play(GameStage game, int level, int steps)
    {
        var screen = Create(game, level, LevelLoader.Folder);
        if (steps > 0) screen.After(0, () => screen.PlayDemo(steps));
        return screen;
    }

    static BallLevelManager Create(GameStage game, int level, string folder)
    {
        game.PlayerData.BallEscapeLevel = level;
        return new BallLevelManager(game)
        {
            LevelFolder = ContentFolder.PathOf(folder),
            ShowsRulesAtFirstPlay = false,
            WorkResult = (_, _, _, _) => { },
        };
    }
}
