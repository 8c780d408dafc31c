using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Reading at home, and the reading buffs.</summary>
sealed class ReadingPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        .. SampleScenes.Homes.Select(home =>
            new GalleryPage($"reading-shelf-{home}", game => Home(game, home, books: 4 * (home - 1), hour: 11))),
        new("reading-choice", game => Choosing(game, home: 1, books: 3)),
        new("reading-choice-all", game => Choosing(game, home: 4, game.GameData.AllBooks.Count)),
        new("reading-book", game => Pressing(game, Choosing(game, home: 3, books: 7), "reading.read")),
        new("reading-buffs", game => Pressing(game, Buffs(game), "buff.Social")),
        new("reading-buffs-rolled", game => Pressing(game, Buffs(game), "buff.Passion", "buff.roll")),
    ];

    static HomeScene Home(GameStage game, int home, int books, int hour)
    {
        var player = game.PlayerData;
        player.hour = hour;
        player.myHouse.id = home;
        player.sentLetter.Clear();
        foreach (var book in game.GameData.AllBooks.Take(books)) game.DataManager.buyBookById(book.id);
        return new HomeScene(game);
    }

    static HomeScene Choosing(GameStage game, int home, int books)
    {
        game.PlayerData.libraryHour = 12;
        var scene = Home(game, home, books, hour: 21);
        scene.After(0, scene.showReadingPanel);
        return scene;
    }

    static MapScene Buffs(GameStage game)
    {
        var player = game.PlayerData;
        player.money = 24_000;
        player.ReadingBuffs = [6, 2, 0, 1, 5];
        player.ReadingBuffPro = [10, 10, 100, 40, 10];
        new ReadingBuffPanel(game).Open(game);
        return new MapScene(game);
    }

    static Scene Pressing(GameStage game, Scene scene, params string[] names)
    {
        scene.After(.1f, () =>
        {
            foreach (var name in names) ((Pressable)game.Popups.Top!.Find(name)!).Pressed!();
        });
        return scene;
    }
}
