using LanternStreet.Game.Finance.Newspaper;

namespace LanternStreet.Game.Finance.Invest;

/// <summary>An investment: its picture, and a potted plant that grows until the investment can be sold.</summary>
public sealed class InvestCard : Card
{
    const int PlantPictureCount = 4;
    const float PlantWidth = 90;
    const float PlantHeight = 102;
    const float MinPlantScale = .55f;
    const float WindowHeight = 156;
    const float SillHeight = 18;

    readonly GameStage game;
    readonly MyInvest invest;
    readonly bool hasTip;
    readonly PersonalSale sale;

    /// <param name="game">The stage.</param>
    /// <param name="invest">The investment.</param>
    /// <param name="hasTip">Whether the player follows a newspaper tip that names the investment.</param>
    /// <param name="sell">Sells at the free triple offer, if there is one. Otherwise it leads to the roulette.</param>
    /// <param name="spin">Leads to the roulette in spite of the free offer.</param>
    public InvestCard(GameStage game, MyInvest invest, bool hasTip, Action sell, Action spin) : base(gap: Gap.Tight)
    {
        this.game = game;
        this.invest = invest;
        this.hasTip = hasTip;
        sale = new PersonalSale(game.DataManager, invest);
        Padding = Gap.Inner;
        Add(new Column { new Space(), Plant().AlignSelf(Alignment.End) }
            .WithSurface(DrawWindow, new Padding(0, 0, 0, Gap.Tiny))
            .FixedHeight(WindowHeight));
        Add(new Label(game.DataManager.GetInvestName(invest.id), TextStyle.Lead).Centered().ShrinkToFit());
        var cost = string.Format(game.Text(Txt.Invested), $"{Investments.CostOf(invest):#,0}");
        Add(new Chip(cost, Theme.Price, "coin").AlignSelf(Alignment.Center));
        if (Status != SaleStatus.NoBuyer && Investments.DividendOf(invest) is { } dividend)
            Add(new Chip(DividendText(dividend), Theme.Good, "coin").AlignSelf(Alignment.Center));
        if (HasBuyerInPaper) Add(new Chip(game.Text(Txt.WantedToday), Theme.Info, "news").AlignSelf(Alignment.Center));
        else if (Status != SaleStatus.Ready) Add(new Label(SaleText(), TextStyle.Note, Theme.Soft).Centered());

        // Keeps the contents at the top when another card in the row is taller.
        Add(new Space());
        Add(SellButton(sell));
        if (Status == SaleStatus.Ready && sale.IsTripleOfferFree) Add(SpinButton(spin));
    }

    InvestmentRules Investments => game.DataManager.Investments;

    SaleStatus Status => Investments.SaleStatusOf(invest, hasTip);

    /// <summary>Whether the newspaper's buyer would take others, but not after this sale.</summary>
    bool LosesBuyers => !hasTip && game.DataManager.Newspaper.SalesOnlyAtBuyer > 0;

    bool HasBuyerInPaper => Status != SaleStatus.Ready && game.DataManager.Newspaper.HasBuyerOf(invest.id);

    /// <summary>The picture for a kind of investment.</summary>
    public static string PlantPath(int type) => $"plant/{Math.Clamp(type, 1, PlantPictureCount)}";

    Button SellButton(Action sell)
    {
        var button = new Button(game.Text(SharedTxt.Sell), small: true) { Name = "invest.sell", IsCostly = true, Pressed = sell };
        if (Status != SaleStatus.Ready) button.Kind = ButtonKind.Locked;
        else if (sale.IsTripleOfferFree) button.Price = $"+{sale.PriceOf(SaleOutcome.TripleOffer):#,0}";
        else if (sale.AverageGain < 0 || LosesBuyers) button.Kind = ButtonKind.Secondary;
        else if (hasTip && Investments.IsGuideAtSaleList) button.Pulse();
        return button;
    }

    Button SpinButton(Action spin) => new(game.Text(Txt.SpinInstead), small: true)
    {
        Name = "invest.spin",
        Kind = ButtonKind.Secondary,
        IsCostly = true,
        Pressed = spin,
    };

    Picture Plant()
    {
        var row = Investments.RowOf(invest);
        var shareOfWaitLeft = row.sellDay == 0 ? 0 : Math.Clamp((float)invest.sellDays / row.sellDay, 0, 1);
        var scale = float.Lerp(1, MinPlantScale, shareOfWaitLeft);
        return new Picture(PlantPath(row.type), PlantWidth * scale, PlantHeight * scale)
        {
            Light = Light.Noon,
            Radius = 0,
            CropsToFill = false,
            TooltipText = game.Text(Txt.Plants[Math.Clamp(row.type, 1, PlantPictureCount) - 1]),
        };
    }

    string DividendText(int dividend) => invest.rewardDayTemp > 1
        ? string.Format(game.Text(Txt.PaysInDays), invest.rewardDayTemp, dividend)
        : string.Format(game.Text(Txt.PaysTomorrow), dividend);

    string SaleText() => Status switch
    {
        SaleStatus.NoBuyer => game.Text(Txt.NoBuyer),
        SaleStatus.TriedToday => game.Text(Txt.TriedToday),
        SaleStatus.Maturing when invest.sellDays == 1 => game.Text(Txt.ReadyTomorrow),
        _ => InvestTermsText.WhenForSale(game, Investments.RowOf(invest).sellType, invest.sellDays),
    };

    /// <summary>Draws the picture of the investment, and the sill on which the plant stands.</summary>
    void DrawWindow(SKCanvas canvas, Element element)
    {
        var view = SKRect.Create(element.Width, element.Height - SillHeight / 2);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(view, Corner.Picture), antialias: true);
        canvas.DrawArt(Investments.RowOf(invest).picture, view, cover: true);
        canvas.Restore();

        var sillTop = element.Height - SillHeight;
        canvas.Box(0, sillTop, element.Width, SillHeight, Colors.Rgb(0xd9a070), Corner.Chip);
        canvas.Box(0, sillTop, element.Width, 7, SKColors.White.Fade(.35f), 4);
    }

    public static class Txt
    {
        public const int PaysInDays = 68390;
        public const int NoBuyer = 68394;
        public const int PaysTomorrow = 68396;
        public const int ReadyTomorrow = 68397;
        public const int Invested = 750025;
        public const int TriedToday = 750520;
        public const int SpinInstead = 754402;

        public const int WantedToday = 754953;

        /// <summary>What the plant says about an investment, by its kind.</summary>
        public static readonly int[] Plants = [754949, 754950, 754951, 754952];
    }
}
