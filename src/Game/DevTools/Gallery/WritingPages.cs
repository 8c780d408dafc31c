using LanternStreet.Core.MiniGames.Tiles;
using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Career.Writing;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.MiniGames.Puzzle.Tiles;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Writing novels: the editor's page in the library, the tile game and the readers.</summary>
sealed class WritingPages : IGalleryPageSet
{
    const int SessionUnits = 3;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("writing-locked", game => Editor(game, isWriter: false)),
        new("writing-commission", game => Editor(game)),
        new("writing-commissioned", game => Editor(game, presses: "commission.1")),
        new("writing-manuscript", game => Editor(game, words: 12_480)),
        new("writing-first-manuscript", game => Editor(game, isWriter: false, words: 2160)),
        new("writing-first-handed-in", game => Editor(game, isWriter: false, words: 2160, presses: "library.hand-in")),
        new("writing-own-story", OwnStory),
        new("writing-handed-in", game => Editor(game, words: 12_480, presses: "library.hand-in")),
        new("writing-title", game => Editor(game, words: 600, presses: "title.41")),
        new("writing-home", Home),
        new("writing-start", BeforeShift),
        new("writing-start-late", LateWithoutCommission),
        new("writing-rules", game => Desk(game, level: 1, moves: 0, showsRules: true)),
        new("writing-level1", game => Desk(game, level: 1, moves: 0)),
        new("writing-level2", game => Desk(game, level: 2, moves: 6)),
        new("writing-level3", game => Desk(game, level: 3, moves: 9)),
        new("writing-result", game => Desk(game, level: 3, moves: 9, fillsBar: true)),
        new("writing-readers", Home, game => new HomeFansPanel(game)),
    ];

    static void MakeWriter(GameStage game, int words)
    {
        var player = game.PlayerData;
        player.libraryHour = 124;
        player.writingSubmissions = 9;
        player.WritingBestScore = 1560;
        player.writingNums = [38_400, 121_920, 0];
        player.writingFans = [52, 214, 0];
        game.DataManager.GetNpcById(ContactId.Librarian)!.Level = 2;
        game.DataManager.GetCerById(CertificateId.FirstWritingTitle);
        if (words == 0) return;
        game.DataManager.Manuscripts.TakeCommission(NovelKind.Game);
        player.WritingNumber = words;
    }

    static void WriteFirstManuscript(GameStage game, int words)
    {
        var player = game.PlayerData;
        player.libraryHour = 23;
        game.DataManager.GetNpcById(ContactId.Librarian)!.Level = 1;
        game.DataManager.Manuscripts.TakeCommission(NovelKind.Game);
        player.WritingNumber = words;
    }

    static MapScene Editor(GameStage game, bool isWriter = true, int words = 0, string? presses = null)
    {
        game.DataManager.changePlayerPoint(20);
        game.DataManager.changNpcSayHello(ContactId.Librarian);
        if (isWriter) MakeWriter(game, words);
        else if (words > 0) WriteFirstManuscript(game, words);
        var library = new LibraryPanel(game);
        library.Open();
        ((Button)library.Find("library.writing")!).Pressed!();
        if (presses != null) library.After(.1f, ((Button)library.Find(presses)!).Pressed!);
        return new MapScene(game);
    }

    static MapScene OwnStory(GameStage game)
    {
        (game.PlayerData.WritingStatus, game.PlayerData.WritingNumber) = (ManuscriptStatus.Written, 720);
        return Editor(game, isWriter: false);
    }

    static HomeScene Home(GameStage game)
    {
        MakeWriter(game, words: 1440);
        game.PlayerData.sentLetter.Clear();
        return new HomeScene(game);
    }

    static HomeScene BeforeShift(GameStage game)
    {
        var home = Home(game);
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        return StartPanel(game, home);
    }

    static HomeScene LateWithoutCommission(GameStage game)
    {
        game.PlayerData.hour = 21;
        return StartPanel(game, new HomeScene(game));
    }

    static HomeScene StartPanel(GameStage game, HomeScene home)
    {
        writingPanel.InitPanel(game);
        return home;
    }

    /// <summary>Opens the game at a level, and takes some tiles.</summary>
    static HomeScene Desk(GameStage game, int level, int moves, bool showsRules = false, bool fillsBar = false)
    {
        var home = Home(game);
        // Three tiles stand for each level before it.
        var triple = TileLayout.Parse("-100,0|0,0|100,0");
        TileLayout[] layouts = [.. Enumerable.Repeat(triple, level - 1), writingPanel.Layouts[level - 1]];
        var session = game.DataManager.Writing.StartSession(SessionUnits, layouts)!;
        var match = session.Game;
        while (match.lv < level) match.Take(match.Field.AllGameItems[0]);
        var screen = new WritingGameScreen(game, session) { ShowsRulesAtFirstPlay = showsRules };
        screen.Open();

        var board = screen.Subtree().OfType<TileBoardView>().Single();
        for (var move = 0; move < moves; move++) board.Take(FreeTiles().MaxBy(CountInSight)!);
        while (fillsBar && !match.IsOver) board.Take(board.FieldTiles.Last());
        return home;

        IEnumerable<TileView> FreeTiles() => board.FieldTiles.Where(tile => !tile.IsCovered);

        int CountInSight(TileView tile) =>
            match.Bar.Items.Concat(FreeTiles().Select(free => free.Item)).Count(item => item.ItemType == tile.Item.ItemType);
    }
}
