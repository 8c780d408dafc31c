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
        var headline = game.DataManager.NewspaperArticles.Arrival is { } article ? game.DataManager.GetNewsContent(article) : "";
        Add(Paper.PrintedLabel(game.Text(SharedTxt.Newspaper), TextStyle.Title.Size, bold: true).Centered());
        Add(Paper.Divider(4));
        Add(Paper.PrintedLabel(headline, TextStyle.Lead.Size, bold: true).Centered());
        Add(new ArrivalPhoto(game, PageWidth - 2 * Gap.Wide));
        Add(ArrivalPhoto.CreateReport(game));
    }
}
