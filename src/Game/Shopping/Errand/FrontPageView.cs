using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Shopping.Errand;

/// <summary>The front page of the first day's newspaper, with a report about the player.</summary>
sealed class FrontPageView : Column
{
    const float PageWidth = 740;

    public FrontPageView(GameStage game) : base(Gap.Inner)
    {
        FixedWidth = PageWidth;
        Padding = (Gap.Wide, Gap.Edge);
        Surface = Paper.PaperSurface;
        Rotation = -2.5f;
        Add(Paper.PrintedLabel(game.Text(SharedTxt.Newspaper), TextStyle.Title.Size, bold: true).Centered());
        Add(Paper.Divider(4));
        Add(Paper.PrintedLabel(game.Text(Txt.Headline), TextStyle.Lead.Size, bold: true).Centered());
        Add(new Photo(game));
        Add(Paper.PrintedLabel(game.Text(Txt.Report).Replace("XXX", game.PlayerData.name), TextStyle.Body.Size));
    }

    /// <summary>The player in the street, with the suitcase.</summary>
    sealed class Photo : Element
    {
        const string ArtPath = "news/front-page";
        const float Zoom = (PageWidth - 2 * Gap.Wide) / 1920;
        const float PersonScale = 1.15f * Zoom;

        public Photo(GameStage game)
        {
            var artwork = Art.Get(ArtPath);
            FixedWidth = artwork.ViewBox.Width * Zoom;
            FixedHeight = artwork.ViewBox.Height * Zoom;
            ClipsChildren = true;
            ClipRadius = 4;
            BitmapCacheMargin = 0;
            var slot = artwork.Slot("player");
            Add(new PersonView(PlayerAppearance.Of(game.PlayerData), PersonScale) { TimeScale = 0 }
                .StandAt(slot.MidX * Zoom, slot.Bottom * Zoom));
        }

        protected override void Draw(SKCanvas canvas) => canvas.DrawArt(ArtPath, Bounds);
    }

    static class Txt
    {
        public const int Headline = 68772;
        public const int Report = 68773;
    }
}
