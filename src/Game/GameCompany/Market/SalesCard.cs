using LanternStreet.Game.GameCompany.Boxes;

namespace LanternStreet.Game.GameCompany.Market;

/// <summary>A game on sale at the edge of the office: its box, its daily sales, and a flame for each advert that runs.</summary>
sealed class SalesCard : Pressable
{
    const float BoxHeight = 70;
    const float BarsHeight = 34;
    const float FlameSize = 24;

    static readonly SKColor ColdFlameColor = Colors.Rgb(0x8d86a8);

    readonly GameStage game;
    readonly SalesBars bars;
    readonly Label salesLabel = new("", TextStyle.Note.Strong, Colors.Rgb(0xffe0a0)) { CanShrink = false };
    readonly Row flames = new(0);
    int shownDays;

    public OnSaleProject Project { get; }

    public SalesCard(GameStage game, OnSaleProject project) : base(Gap.Inner)
    {
        this.game = game;
        Project = project;
        shownDays = project.soldDays;
        bars = new SalesBars(project, BarsHeight);
        Surface = Surfaces.Dark;
        Padding = Gap.Tight;
        Add(new GameBoxPicture(GameCover.Of(game, project), BoxHeight));
        Add(new Column(2)
        {
            new Row(Gap.Tight) { new Label(project.name, TextStyle.Tiny.Strong, SKColors.White).ShrinkToFit().Grow(), flames },
            new Row(Gap.Tight) { bars.Grow(), salesLabel }.AlignChildren(Alignment.End),
        }.Grow());
        ShowDay();
    }

    /// <summary>Shows a day that has passed since the last call. Returns whether there was one.</summary>
    public bool Refresh()
    {
        if (shownDays == Project.soldDays && flames.Children.Count == Project.ADIds.Count) return false;
        var isNewDay = shownDays != Project.soldDays;
        shownDays = Project.soldDays;
        ShowDay();
        if (isNewDay) bars.ShowNewDay();
        return isNewDay;
    }

    void ShowDay()
    {
        var today = Project.salesList.LastOrDefault();
        salesLabel.Text = today == 0 ? game.Text(Txt.SoonOnSale) : $"{today:#,0}";
        flames.Clear();

        // Cold flames show adverts that cost money and add nothing.
        foreach (var advert in game.DataManager.GameAdverts.AdvertsOf(Project))
        {
            var color = game.DataManager.GameAdverts.IsFavoured(advert.type) ? Theme.BrightMain : ColdFlameColor;
            flames.Add(new Icon("fire", FlameSize, color));
        }
    }

    static class Txt
    {
        public const int SoonOnSale = 765701;
    }
}
