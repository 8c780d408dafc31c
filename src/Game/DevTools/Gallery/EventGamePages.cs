using LanternStreet.Game.MiniGames.Arcade.Bill;
using LanternStreet.Game.MiniGames.Arcade.Kite;
using LanternStreet.Game.MiniGames.Puzzle.Jigsaw;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.DevTools;

/// <summary>The games that events start: in play, with their rules, and at their end.</summary>
sealed class EventGamePages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("event-jigsaw", game => WithoutRules(new JigsawGame(game))),
        new("event-jigsaw-rules", game => WithRules(new JigsawGame(game))),
        new("event-jigsaw-solved", SolvedJigsaw),
        new("event-jigsaw-pictures", JigsawPictures),
        new("event-bill-start", game => WithoutRules(new PayBillGame(game))),
        new("event-bill", BillInRain),
        new("event-bill-rules", game => WithRules(new PayBillGame(game))),
        new("event-bill-lost", game => FastForward(new PayBillGame(game), seconds: 15)),
        new("event-kite-start", game => WithoutRules(new PlaneGame(game))),
        new("event-kite", game => Kite(game, seconds: 9.5f)),
        new("event-kite-lake", game => WithoutRules(new PlaneGame(game, "travel/mirror-lake"))),
        new("event-kite-rules", game => WithRules(new PlaneGame(game))),
        new("event-kite-end", game => Kite(game, seconds: 17)),
    ];

    static MiniGameScreen WithoutRules(MiniGameScreen screen)
    {
        screen.ShowsRulesAtFirstPlay = false;
        return screen;
    }

    static MiniGameScreen WithRules(MiniGameScreen screen)
    {
        screen.After(0, screen.ShowRules);
        return WithoutRules(screen);
    }

    static MiniGameScreen FastForward(MiniGameScreen screen, float seconds)
    {
        screen.TimeScale = 30;
        screen.After(seconds, () => screen.TimeScale = 1);
        return WithoutRules(screen);
    }

    static MiniGameScreen BillInRain(GameStage game)
    {
        SampleScenes.AnnounceRain(game);
        game.PlayerData.hour = 12;
        return FastForward(new PayBillGame(game), seconds: 4.2f);
    }

    /// <summary>Starts the flight and does not steer.</summary>
    static MiniGameScreen Kite(GameStage game, float seconds)
    {
        var kite = new PlaneGame(game);
        kite.After(0, kite.Start);
        return FastForward(kite, seconds);
    }

    /// <summary>All pictures that a jigsaw can show.</summary>
    static Node JigsawPictures(GameStage game)
    {
        const int Columns = 4;
        const float PictureScale = .24f;
        var size = new SKSize(Stage.Width * PictureScale, Stage.Height * PictureScale);
        var page = new Node { Width = Stage.Width, Height = Stage.Height };
        foreach (var (index, createScene) in JigsawScenes.All.Index())
        {
            var scene = createScene(game);
            scene.Pivot = default;
            scene.Scale = PictureScale;
            scene.IsScenery = true;
            scene.TimeScale = 0; // as in a jigsaw that is not solved
            var corner = new SKPoint(index % Columns * Stage.Width / Columns, index / Columns * Stage.Height / 3);
            page.AddChild(new Node(SKRect.Create(corner, size)) { scene }).ClipsChildren = true;
        }
        return page;
    }

    static MiniGameScreen SolvedJigsaw(GameStage game)
    {
        var jigsaw = new JigsawGame(game);
        jigsaw.After(1.5f, () =>
        {
            var table = jigsaw.Subtree().OfType<JigsawView>().Single();
            foreach (var piece in table.Pieces) table.MoveToSlot(piece, piece.sign);
        });
        return FastForward(jigsaw, seconds: 3);
    }
}
