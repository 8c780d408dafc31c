using LanternStreet.Core.Rules;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>The people behind their counters.</summary>
static class SocialPages
{
    const int Library = 5, Paige = 27;

    public static readonly GalleryPage[] All =
    [
        new("host", stage => Visit(stage, hearts: 3, close: 130)),
    ];

    static MapScene Visit(GameStage stage, int hearts, int close)
    {
        stage.PlayerData.gameStatus = 0;
        var npc = stage.DataManager.GetNpcById(Paige)!;
        (npc.sayHello, npc.Level, npc.close) = (true, hearts, close);
        new ReadingRoom(stage).Open();
        return new MapScene(stage);
    }

    /// <summary>A room with books, to see what becomes of a friendship in it.</summary>
    sealed class ReadingRoom(GameStage game) : VenuePanel(game, Library, Paige)
    {
        protected override IEnumerable<Element?> Fill()
        {
            foreach (var book in Game.GameData.AllBooks.Take(5))
                yield return new Entry("book", Colors.Rgb(0x8a4a5a), Game.DataManager.GetBookName(book), "",
                    new Button(Game.Text(11213), small: true) { Pressed = Read });
        }

        void Read()
        {
            ComeCloser(12, CloseSource.Reading);
            Refresh();
        }
    }
}
