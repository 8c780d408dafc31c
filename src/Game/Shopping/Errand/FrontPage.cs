namespace LanternStreet.Game.Shopping.Errand;

/// <summary>Today's newspaper, as it lies on the counter. Its headline is about the reader.</summary>
sealed class FrontPage : Column
{
    const int Masthead = 11115;
    const int Headline = 68772;
    const int Report = 68773;
    const float PageWidth = 560;
    const float PictureHeight = 210;

    public FrontPage(GameStage game) : base(Gap.Inner)
    {
        FixedWidth = PageWidth;
        Padding = (Gap.Wide, Gap.Edge);
        Surface = Paper.PaperSurface;
        Rotation = -2.5f;
        Add(Paper.PrintedLabel(game.Text(Masthead), 42, bold: true).Centered());
        Add(Paper.Divider(4));
        Add(Paper.PrintedLabel(game.Text(Headline), 27, bold: true).Centered());
        Add(new Picture("place/doorstep", PageWidth - 2 * Gap.Wide, PictureHeight) { Light = Light.Noon, Radius = 4 });
        Add(Paper.PrintedLabel(game.Text(Report).Replace("XXX", game.PlayerData.name), TextStyle.Note.Size));
    }
}
