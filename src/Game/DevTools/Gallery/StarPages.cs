using LanternStreet.Game.MiniGames.Arcade.Stars;

namespace LanternStreet.Game.DevTools;

/// <summary>The star game: a new board, the rules, a large group popping, two tools, leaving, and the results.</summary>
sealed class StarPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("stars", game => StarGame(game)),
        new("stars-rules", game => Showing(StarGame(game), stars => stars.ShowRules())),
        new("stars-pop", Popping),
        new("stars-rocket", Aiming),
        new("stars-tool", game => Showing(StarGame(game), stars => stars.ShowVideoTip(StarTool.Bomb))),
        new("stars-leave", game => Showing(StarGame(game), stars => stars.AskToLeave())),
        new("stars-target", game => StarGame(game, level: 1)),
        new("stars-target-leave", game => Showing(StarGame(game, level: 1), stars => stars.AskToLeave())),
        new("stars-brush", Painting),
        new("stars-won", game => Showing(StarGame(game), stars => stars.ShowLevelResult(true, 3240, 3040))),
        new("stars-lost", game => Showing(StarGame(game), stars => stars.ShowLevelResult(false, 2410, 3040))),
    ];

    static PopStarManager StarGame(GameStage game, int level = 2)
    {
        SampleScenes.BeginShift(game);
        game.PlayerData.PopStarPlayed = true;
        game.PlayerData.PopStarLevel = level;
        game.PlayerData.PopStarScore = 1480;
        return new PopStarManager(game) { WorkResult = (_, _, _, _) => { } };
    }

    static Node Popping(GameStage game)
    {
        var starGame = StarGame(game, level: 22);
        // Sped up, so that the stars have landed when the screenshot is taken.
        starGame.TimeScale = 4;
        starGame.After(2, () =>
        {
            starGame.TimeScale = 1;
            var field = starGame.Subtree().OfType<StarBoardView>().First();
            field.StarClicked!(field.Board.StarList.MaxBy(star => field.FindAffectedStars(star).Count)!);
        });
        return starGame;
    }

    static Node Showing(PopStarManager starGame, Action<PopStarManager> openDialog)
    {
        // Delayed until the stars have dropped in, because a dialog holds the game.
        starGame.TimeScale = 8;
        starGame.After(2, () => openDialog(starGame));
        return starGame;
    }

    static Node Painting(GameStage game)
    {
        var starGame = StarGame(game);
        starGame.TimeScale = 4;
        starGame.After(2, () =>
        {
            starGame.CostDiamond(StarTool.Change);
            var field = starGame.Subtree().OfType<StarBoardView>().First();
            field.StarClicked!(field.Board.StarList[44]);
        });
        return starGame;
    }

    static Node Aiming(GameStage game)
    {
        game.PlayerData.Diamonds = 5;
        var starGame = StarGame(game);
        starGame.TimeScale = 4;
        starGame.After(2, () => starGame.CostDiamond(StarTool.Column));
        return starGame;
    }
}
