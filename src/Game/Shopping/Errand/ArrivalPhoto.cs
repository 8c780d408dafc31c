using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Shopping.Errand;

/// <summary>The photo in the first day's newspaper: the player in the street, with the suitcase.</summary>
sealed class ArrivalPhoto : Element
{
    const string ArtPath = "news/front-page";
    const float PersonScale = 1.15f;

    public ArrivalPhoto(GameStage game, float width)
    {
        var artwork = Art.Get(ArtPath);
        var zoom = width / artwork.ViewBox.Width;
        FixedWidth = width;
        FixedHeight = artwork.ViewBox.Height * zoom;
        ClipsChildren = true;
        ClipRadius = 4;
        BitmapCacheMargin = 0;
        var slot = artwork.Slot("player");
        Add(new PersonView(PlayerAppearance.Of(game.PlayerData), PersonScale * zoom) { TimeScale = 0 }
            .StandAt(slot.MidX * zoom, slot.Bottom * zoom));
    }

    /// <summary>Creates the report that is printed below the photo.</summary>
    public static Label CreateReport(GameStage game) =>
        Paper.PrintedLabel(game.Text(Txt.Report).Replace("XXX", game.PlayerData.name), TextStyle.Body.Size);

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt(ArtPath, Bounds);

    static class Txt
    {
        public const int Report = 68773;
    }
}
