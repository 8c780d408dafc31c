namespace LanternStreet.Game.Finance.Invest;

/// <summary>
/// A table of the outcomes of one spin: the lantern's sign, the name, the price of an offer, the profit and the chance. The average
/// below it follows from the last two.
/// </summary>
sealed class SaleOddsView : Column
{
    const float SignSize = 40;
    const float ChanceWidth = 90;

    static readonly SaleOutcome[] BestToWorst =
    [
        SaleOutcome.TripleOffer, SaleOutcome.DoubleOffer, SaleOutcome.OfferAtCost, SaleOutcome.NoBuyer,
        SaleOutcome.SmallLoss, SaleOutcome.LargeLoss, SaleOutcome.Ruin,
    ];

    public SaleOddsView(GameStage game, InvestmentSale sale) : base(Gap.Tiny)
    {
        Surface = Surfaces.Card;
        Padding = (Gap.Edge, Gap.Inner);
        Justify = Alignment.Center;
        Add(new Row(Gap.Inner) { new Space(), Heading(Txt.Profit), Heading(Txt.Chance).FixedWidth(ChanceWidth) });
        foreach (var outcome in BestToWorst) Add(OutcomeRow(game, sale, outcome));
        // A company's sale pays the company, but its losses are the player's.
        if (sale is PersonalSale) Add(AverageLabel(game, sale));

        Label Heading(int textId) => new(game.Text(textId), TextStyle.Tiny, Theme.Soft) { TextAlign = Align.Right };
    }

    static Label AverageLabel(GameStage game, InvestmentSale sale)
    {
        var gain = sale.AverageGain;
        var textId = gain >= 0 ? Txt.AverageGain : sale.NeedsOffer ? Txt.AverageLossWithInvestment : Txt.AverageLoss;
        var text = string.Format(game.Text(textId), $"{Math.Abs(gain):#,0}");
        return new Label(text, TextStyle.Note.Strong, gain < 0 ? Theme.Bad : Theme.Good).Centered();
    }

    static Row OutcomeRow(GameStage game, InvestmentSale sale, SaleOutcome outcome)
    {
        var gain = sale.ForecastOf(outcome);
        var gainColor = gain == 0 ? Theme.Soft : gain > 0 ? Theme.Good : Theme.Bad;
        var price = InvestmentSale.IsOffer(outcome) ? $"{sale.PriceOf(outcome):#,0}" : "";
        var sign = new Row { SaleOutcomeStyle.CreateSign(outcome, SignSize) }.FixedWidth(SignSize).FixedHeight(SignSize);
        sign.Justify = Alignment.Center;
        var chance = new Label($"{sale.Roulette.ChanceOf(outcome) * 100:0.0}%", TextStyle.Note, Theme.Soft)
        {
            TextAlign = Align.Right,
        };
        return new Row(Gap.Inner)
        {
            sign,
            new Label(game.Text(SaleOutcomeStyle.Of(outcome).NameTextId)),
            new Label(price, TextStyle.Note, Theme.Soft).Grow(),
            new Label($"{gain:+#,0;−#,0;0}", TextStyle.Body.Strong, gainColor),
            chance.FixedWidth(ChanceWidth),
        };
    }

    static class Txt
    {
        public const int Profit = 754200;
        public const int Chance = 754201;
        public const int AverageGain = 754820;
        public const int AverageLoss = 754821;
        public const int AverageLossWithInvestment = 754824;
    }
}
