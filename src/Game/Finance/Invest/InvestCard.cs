using LanternStreet.Game.Finance.Newspaper;
using LanternStreet.Game.Street.Hud;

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
    /// <param name="sell">Begins a sale.</param>
    /// <param name="readPaper">Leads to the newspaper, while that names a buyer.</param>
    public InvestCard(GameStage game, MyInvest invest, bool hasTip, Action sell, Action readPaper) : base(gap: Gap.Tight)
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
        Add(new Label(StatusText(), TextStyle.Note, Theme.Soft).Centered());

        // Keeps the contents at the top when another card in the row is taller.
        Add(new Space());
        Add(HasBuyerInPaper ? WayToPaper(readPaper) : SellButton(sell));
    }

    InvestmentRules Investments => game.DataManager.Investments;

    SaleStatus Status => Investments.SaleStatusOf(invest, hasTip);

    bool HasBuyerInPaper => Status != SaleStatus.Ready && game.DataManager.Newspaper.HasBuyerOf(invest.id);

    /// <summary>The picture for a kind of investment.</summary>
    public static string PlantPath(int type) => $"plant/{Math.Clamp(type, 1, PlantPictureCount)}";

    Button SellButton(Action sell)
    {
        var button = new Button(game.Text(SharedTxt.Sell), small: true) { Name = "invest.sell", IsCostly = true, Pressed = sell };
        if (Status != SaleStatus.Ready) button.Kind = ButtonKind.Locked;
        else if (sale is { AverageGain: < 0, IsTripleOfferFree: false }) button.Kind = ButtonKind.Secondary;
        else if (hasTip && Investments.IsGuideAtSaleList) button.Pulse();
        return button;
    }

    /// <summary>The paper lies at home. There, the button opens it.</summary>
    Column WayToPaper(Action readPaper)
    {
        var isAtHome = game.DataManager.IsAtHome;
        return new Column(Gap.Tiny)
        {
            new Button(game.Text(isAtHome ? ShowNewspaper.Txt.Read : SharedTxt.GoHome), small: true)
            {
                Name = "invest.paper",
                Icon = isAtHome ? "news" : "home",
                Kind = ButtonKind.Secondary,
                IsCostly = !isAtHome,
                Pressed = readPaper,
            },
            isAtHome ? null : new FareView(game, PlaceId.Home),
        };
    }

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
        };
    }

    string StatusText() => Status != SaleStatus.NoBuyer && Investments.DividendOf(invest) is { } dividend
        ? $"{DividendText(dividend)}\n{SaleText()}"
        : SaleText();

    /// <summary>What a sale can bring and cost, said before the player begins one.</summary>
    string TermsOfSale() => string.Format(
        game.Text(Txt.TermsOfSale), $"{sale.AverageGain:+#,0;−#,0;0}", InvestTermsText.WorstOf(game, sale), sale.PressureOfLeaving);

    string DividendText(int dividend) => invest.rewardDayTemp > 1
        ? string.Format(game.Text(Txt.PaysInDays), invest.rewardDayTemp, dividend)
        : string.Format(game.Text(Txt.PaysTomorrow), dividend);

    string SaleText() => Status switch
    {
        SaleStatus.NoBuyer => game.Text(Txt.NoBuyer),
        SaleStatus.TriedToday => game.Text(Txt.TriedToday),
        _ when HasBuyerInPaper => game.Text(Txt.BuyerInNewspaper),
        SaleStatus.Maturing when invest.sellDays == 1 => game.Text(Txt.ReadyTomorrow),
        SaleStatus.Maturing or SaleStatus.WaitsForTip =>
            InvestTermsText.WhenForSale(game, Investments.RowOf(invest).sellType, invest.sellDays),
        _ when !sale.IsTripleOfferFree => TermsOfSale(),
        _ => game.Text(hasTip ? Txt.BuyerIsHere : Txt.ReadyToSell),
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
        public const int ReadyToSell = 68392;
        public const int NoBuyer = 68394;
        public const int PaysTomorrow = 68396;
        public const int ReadyTomorrow = 68397;
        public const int Invested = 750025;
        public const int TriedToday = 750520;
        public const int BuyerIsHere = 750523;
        public const int BuyerInNewspaper = 754222;

        /// <summary>{0} is the average gain and {1} the worst loss of a spin; {2} the pressure of leaving without a sale.</summary>
        public const int TermsOfSale = 754822;
    }
}
