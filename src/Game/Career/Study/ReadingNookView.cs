using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Career.Study;

/// <summary>The player reading at the library's window, in the light and the weather of the current hour.</summary>
sealed class ReadingNookView : ZStack
{
    const string WindowArt = "place/nook";
    const float WindowWidth = 1032;
    public const float WindowHeight = 483;
    const float ReaderScale = .8f;

    readonly GameStage game;
    readonly Picture window = new(WindowArt, WindowWidth, WindowHeight) { Radius = Corner.Card };
    readonly PersonView reader;

    public ReadingNookView(GameStage game, Book book)
    {
        this.game = game;
        reader = new PersonView(PlayerAppearance.Of(game.PlayerData), ReaderScale);
        reader.Figure.CoverColor = BookSpineView.CoverColorOf(book.Gains);
        reader.Play("read");
        Add(window);
        Add(new ReaderAnchor(reader));
        UpdateLight();
    }

    public void UpdateLight()
    {
        window.Light = Daylight.LightOf(game.PlayerData);
        window.Season = Daylight.SeasonOf(game.PlayerData);
        window.Colors = Daylight.SkyOf(game.DataManager) + Daylight.ChangesOf(game.PlayerData);
        reader.Figure.Light = color => Art.ApplyLight(color, window.Light, room: true);
    }

    /// <summary>Places the reader behind the table in the window picture, whatever size the picture has, and also if it is cropped.</summary>
    sealed class ReaderAnchor : Element
    {
        readonly PersonView reader;

        public ReaderAnchor(PersonView reader)
        {
            this.reader = reader;
            Add(reader);
        }

        protected override void Arrange()
        {
            var artwork = Art.Get(WindowArt);
            var slot = artwork.Slot("reader");
            var scale = Width / artwork.ViewBox.Width;
            var cropped = (WindowHeight - Height) / 2;
            reader.StandBehind(new SKRect(slot.Left * scale, slot.Top * scale - cropped, slot.Right * scale, slot.Bottom * scale - cropped));
        }
    }
}
