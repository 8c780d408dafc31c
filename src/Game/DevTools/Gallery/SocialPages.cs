using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The host of a venue: greeting, hearts and gifts.</summary>
sealed class SocialPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("host", game => Visit(game, PlaceId.Library, ContactId.Librarian, hearts: 3, close: 130)),
        new("host-heart", game => Visit(game, PlaceId.Library, ContactId.Librarian, hearts: 0, close: 19, reads: true)),
        new("host-hello", game => Visit(game, PlaceId.Gym, ContactId.Coach)),
    ];

    static MapScene Visit(GameStage game, int place, int host, int hearts = 0, int close = 0, bool reads = false)
    {
        var player = game.PlayerData;
        player.money = 2000;
        player.propList =
            [new Prop { propId = GoodsId.Jasmine, propHeld = 1 }, new Prop { propId = GoodsId.FountainPen, propHeld = 1 }];
        var npc = game.DataManager.GetNpcById(host)!;
        npc.sayHello = close > 0;
        npc.Level = hearts;
        npc.close = close;
        var room = new ReadingRoom(game, place, host);
        room.Open();
        if (reads)
        {
            // The job bonus makes the label as wide as it can be.
            game.DataManager.Hiring.Employ(game.GameData.AllJobs.MaxBy(job => job.jobLevel)!);
            room.After(.5f, room.Read);
        }
        return new MapScene(game);
    }

    /// <summary>A minimal venue in which reading raises closeness to the host.</summary>
    sealed class ReadingRoom(GameStage game, int place, int host) : VenuePanel(game, place, host)
    {
        protected override IEnumerable<Element?> Fill()
        {
            foreach (var book in Game.GameData.AllBooks.Take(5))
                yield return new Entry("book", Colors.Rgb(0x8a4a5a), Game.DataManager.GetBookName(book), "",
                    new Button(Game.Text(Txt.Reading), small: true) { Pressed = Read });
        }

        public void Read()
        {
            RaiseCloseness(12, CloseSource.Reading);
            Refresh();
        }
    }

    static class Txt
    {
        public const int Reading = 11213;
    }
}
