namespace LanternStreet.Game.Shopping.Errand;

/// <summary>The front page of the first day's newspaper, with a report about the player.</summary>
sealed class FrontPageView : Column
{
    const float PageWidth = 740;
    const float PictureHeight = 270;

    public FrontPageView(GameStage game) : base(Gap.Inner)
    {
        FixedWidth = PageWidth;
        Padding = (Gap.Wide, Gap.Edge);
        Surface = Paper.PaperSurface;
        Rotation = -2.5f;
        Add(Paper.PrintedLabel(game.Text(SharedTxt.Newspaper), TextStyle.Title.Size, bold: true).Centered());
        Add(Paper.Divider(4));
        Add(Paper.PrintedLabel(game.Text(Txt.Headline), TextStyle.Lead.Size, bold: true).Centered());
        Add(new Picture("place/doorstep", PageWidth - 2 * Gap.Wide, PictureHeight) { Light = Light.Noon, Radius = 4 });
        Add(Paper.PrintedLabel(game.Text(Txt.Report).Replace("XXX", game.PlayerData.name), TextStyle.Body.Size));
    }

    static class Txt
    {
        public const int Headline = 68772;
        public const int Report = 68773;
    }
}
