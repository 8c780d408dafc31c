using LanternStreet.Game.MiniGames.Arcade.Stars;

namespace LanternStreet.Game.DevTools;

/// <summary>The star game: a fresh board, how it is explained, a large group that pops, a rocket that is aimed, and the end.</summary>
sealed class StarPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("stars", stage => Make(stage)),
        new("stars-rules", stage => Make(stage), stage => new InfoPanel(stage)),
        new("stars-pop", Popping),
        new("stars-rocket", Aiming),
        new("stars-won", stage => Make(stage), stage => new PanelWin(stage, true, 3240, 3040) { Next = () => { }, Exit = () => { } }),
        new("stars-lost", stage => Make(stage), stage => new PanelWin(stage, false, 2410, 3040) { Next = () => { }, Exit = () => { } }),
    ];

    static PopStarManager Make(GameStage stage, int level = 2)
    {
        stage.PlayerData.PopStarPlayed = true;
        stage.PlayerData.PopStarLevel = level;
        stage.PlayerData.PopStarScore = 1480;
        return new PopStarManager(stage) { WorkResult = (_, _, _, _) => { } };
    }

    static Node Popping(GameStage stage)
    {
        var game = Make(stage, level: 22);
        // The gallery does not wait for the rain.
        game.Speed = 4;
        game.After(2, () =>
        {
            game.Speed = 1;
            var field = game.Tree().OfType<StarField>().First();
            field.Touched!(field.Board.StarList.MaxBy(star => field.Aim(star).Count)!);
        });
        return game;
    }

    static Node Aiming(GameStage stage)
    {
        stage.PlayerData.Diamonds = 5;
        var game = Make(stage);
        game.Speed = 4;
        game.After(2, () => game.CostDiamond(StarTool.Column));
        return game;
    }
}
