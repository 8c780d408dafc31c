namespace LanternStreet.Game.Finance.Invest;

/// <summary>An investment, shown as a potted plant that grows until the investment can be sold.</summary>
sealed class InvestCard : Card
{
    const int PlantPictureCount = 4;
    const float PlantWidth = 170;
    const float PlantHeight = 192;
    const float MinPlantScale = .55f;
    const float WindowHeight = 208;

    readonly GameStage game;
    readonly MyInvest invest;

    public InvestCard(GameStage game, MyInvest invest) : base(gap: Gap.Tight)
    {
        this.game = game;
        this.invest = invest;
        Padding = Gap.Inner;
        Add(new Column { new Space(), Plant().AlignSelf(Alignment.Center) }
            .WithSurface(DrawWindow, new Padding(0, 0, 0, Gap.Tight))
            .FixedHeight(WindowHeight));
        Add(new Label(game.DataManager.GetInvestName(invest.id), TextStyle.Lead).Centered().ShrinkToFit());
        var cost = string.Format(game.Text(Txt.Invested), $"{invest.cost:#,0}");
        Add(new Chip(cost, Theme.Price, "coin").AlignSelf(Alignment.Center));
        Add(new Label(StatusText(), TextStyle.Note, Theme.Soft).Centered());

        // Keeps the contents at the top when another card in the row is taller.
        Add(new Space());
    }

    InvestmentRules Investments => game.DataManager.Investments;

    Picture Plant()
    {
        var row = Investments.RowOf(invest);
        var shareOfWaitLeft = row.sellDay == 0 ? 0 : Math.Clamp((float)invest.sellDays / row.sellDay, 0, 1);
        var scale = float.Lerp(1, MinPlantScale, shareOfWaitLeft);
        return new Picture($"plant/{Math.Clamp(row.type, 1, PlantPictureCount)}", PlantWidth * scale, PlantHeight * scale)
        {
            Light = Light.Noon,
            Radius = 0,
            CropsToFill = false,
        };
    }

    string StatusText() =>
        Investments.DividendOf(invest) is { } dividend ? $"{DividendText(dividend)}\n{SaleText()}" : SaleText();

    string DividendText(int dividend) => invest.rewardDayTemp > 1
        ? string.Format(game.Text(Txt.PaysInDays), invest.rewardDayTemp, dividend)
        : string.Format(game.Text(Txt.PaysTomorrow), dividend);

    string SaleText() => Investments.SaleStatusOf(invest) switch
    {
        SaleStatus.NoBuyer => game.Text(Txt.NoBuyer),
        SaleStatus.WaitsForTip => game.Text(Txt.WaitsForTip),
        SaleStatus.Maturing when invest.sellDays == 1 => game.Text(Txt.ReadyTomorrow),
        SaleStatus.Maturing => string.Format(game.Text(Txt.ReadyInDays), invest.sellDays),
        _ => game.Text(Txt.ReadyToSell),
    };

    /// <summary>Draws the window and the sill behind the plant.</summary>
    static void DrawWindow(SKCanvas canvas, Element element)
    {
        var width = element.Width;
        var height = element.Height;
        canvas.GradientBox(0, 0, width, height, Colors.Rgb(0xc4e6fa), Colors.Rgb(0xfff0dc), Corner.Picture);
        canvas.Line(width / 2, 0, width / 2, height - 20, SKColors.White.Fade(.7f), 8);
        canvas.Line(0, height * .42f, width, height * .42f, SKColors.White.Fade(.7f), 8);
        canvas.Box(0, height - 22, width, 22, Colors.Rgb(0xd9a070), Corner.Chip);
        canvas.Box(0, height - 22, width, 7, SKColors.White.Fade(.35f), 4);
    }

    static class Txt
    {
        public const int PaysInDays = 68390;
        public const int ReadyInDays = 68391;
        public const int ReadyToSell = 68392;
        public const int WaitsForTip = 68393;
        public const int NoBuyer = 68394;
        public const int PaysTomorrow = 68396;
        public const int ReadyTomorrow = 68397;
        public const int Invested = 750025;
    }
}
