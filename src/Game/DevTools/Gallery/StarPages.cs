using LanternStreet.Game.MiniGames.Arcade.Stars;

namespace LanternStreet.Game.DevTools;

/// <summary>The star game: a new board, the rules, a large group popping, two tools, leaving, and the results.</summary>
sealed class StarPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("stars", game => StarGame(game)),
        new("stars-rules", game => StarGame(game), game => new InfoPanel(game)),
        new("stars-pop", Popping),
        new("stars-rocket", Aiming),
        new("stars-leave", game => Leaving(game, level: 2)),
        new("stars-target", game => StarGame(game, level: 1)),
        new("stars-target-leave", game => Leaving(game, level: 1)),
        new("stars-brush", Painting),
        new("stars-won", game => StarGame(game),
            game => new PanelWin(game, true, 3240, 3040) { Next = () => { }, Exit = () => { } }),
        new("stars-lost", game => StarGame(game),
            game => new PanelWin(game, false, 2410, 3040) { Next = () => { }, Exit = () => { } }),
    ];

    static PopStarManager StarGame(GameStage game, int level = 2)
    {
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

    static Node Leaving(GameStage game, int level)
    {
        var starGame = StarGame(game, level);
        starGame.After(0, starGame.ConfirmExit);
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
