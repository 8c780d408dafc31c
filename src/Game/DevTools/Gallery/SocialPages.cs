using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The people behind their counters.</summary>
sealed class SocialPages : IGalleryPageSet
{
    const int Library = 5;
    const int Gym = 10;
    const int Paige = 27;
    const int Coach = 26;
    const int Jasmine = 44;
    const int Pen = 52;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("host", stage => Visit(stage, Library, Paige, hearts: 3, close: 130)),
        new("host-heart", stage => Visit(stage, Library, Paige, hearts: 0, close: 19, reads: true)),
        new("host-hello", stage => Visit(stage, Gym, Coach)),
    ];

    static MapScene Visit(GameStage stage, int place, int host, int hearts = 0, int close = 0, bool reads = false)
    {
        var life = stage.PlayerData;
        life.gameStatus = 0;
        life.money = 2000;
        life.seasonTip = 0;
        life.propList = [new Prop { propId = Jasmine, propHeld = 1 }, new Prop { propId = Pen, propHeld = 1 }];
        var npc = stage.DataManager.GetNpcById(host)!;
        npc.sayHello = close > 0;
        npc.Level = hearts;
        npc.close = close;
        var room = new ReadingRoom(stage, place, host);
        room.Open();
        if (reads) room.After(.5f, room.Read);
        return new MapScene(stage);
    }

    /// <summary>A room with books, to see what becomes of a friendship in it.</summary>
    sealed class ReadingRoom(GameStage game, int place, int host) : VenuePanel(game, place, host)
    {
        protected override IEnumerable<Element?> Fill()
        {
            foreach (var book in Game.GameData.AllBooks.Take(5))
                yield return new Entry("book", Colors.Rgb(0x8a4a5a), Game.DataManager.GetBookName(book), "",
                    new Button(Game.Text(11213), small: true) { Pressed = Read });
        }

        public void Read()
        {
            ComeCloser(12, CloseSource.Reading);
            Refresh();
        }
    }
}
