namespace LanternStreet.Game.Finance.Invest;

/// <summary>
/// How a sale usually ends: the lantern's sign, the name, the cash and the chance of each offer and of the loss. Below them stands what can
/// happen before that, and how often nobody buys. A warning follows if spins lose money on average.
/// </summary>
sealed class SaleOddsView : Column
{
    const float SignSize = 40;
    const float LastColumnWidth = 104;

    static readonly SaleOutcome[] Setbacks = [SaleOutcome.NoBuyer, SaleOutcome.SmallLoss, SaleOutcome.LargeLoss];

    readonly GameStage game;
    readonly InvestmentSale sale;

    public SaleOddsView(GameStage game, InvestmentSale sale) : base(Gap.Tiny)
    {
        this.game = game;
        this.sale = sale;
        Surface = Surfaces.Card;
        Padding = (Gap.Edge, Gap.Inner);
        Justify = Alignment.Center;
        Add(new Label(game.Text(Txt.HowItEnds), TextStyle.Note, Theme.Soft));
        foreach (var ending in sale.Endings)
        {
            var cash = InvestmentSale.IsOffer(ending.Outcome) ? sale.PriceOf(ending.Outcome) : 0;
            Add(OutcomeRow(ending.Outcome, cash, new Label($"{ending.Percent}%", TextStyle.Body.Strong) { TextAlign = Align.Right }));
        }
        Add(new Column { FixedHeight = 2, Surface = (canvas, line) => canvas.Box(0, 0, line.Width, line.Height, Theme.Line) });
        foreach (var setback in Setbacks)
        {
            var loss = sale.LossOf(setback);
            Add(OutcomeRow(setback, -loss, loss == 0 ? new Space() : SaleEndingsView.DiamondsInstead(game, setback)));
        }
        // A company's sale pays the company, but its losses are the player's.
        if (sale is PersonalSale { AverageGain: < 0 and var gain }) Add(AverageLossLabel(-gain));
    }

    Label AverageLossLabel(double loss)
    {
        var text = game.Text(sale.NeedsOffer ? Txt.AverageLossWithInvestment : Txt.AverageLoss);
        return new Label(string.Format(text, $"{loss:#,0}"), TextStyle.Note.Strong, Theme.Bad).Centered();
    }

    Row OutcomeRow(SaleOutcome outcome, long cash, Element last)
    {
        SKColor? nameColor = outcome == SaleOutcome.Ruin ? Theme.Bad : null;
        var name = game.Text(SaleOutcomeStyle.Of(outcome).NameTextId);
        if (outcome == SaleOutcome.NoBuyer) name = string.Format(game.Text(Txt.ChanceOfNoBuyer), name, sale.Roulette.NoBuyerPercent);
        // On the last spin, the chance of a loss includes what diamonds do not cancel.
        var canPayDiamonds = outcome == SaleOutcome.Ruin && !sale.NeedsOffer;
        var sign = new Row { SaleOutcomeStyle.CreateSign(outcome, SignSize) }.FixedWidth(SignSize).FixedHeight(SignSize);
        sign.Justify = Alignment.Center;
        return new Row(Gap.Inner)
        {
            sign,
            new Label(name, TextStyle.Body, nameColor).Grow(),
            canPayDiamonds
                ? SaleEndingsView.DiamondsInstead(game, outcome)
                : new Label($"{cash:+#,0;−#,0;#}", TextStyle.Body.Strong, cash > 0 ? Theme.Good : Theme.Bad),
            last.FixedWidth(LastColumnWidth),
        };
    }

    static class Txt
    {
        public const int HowItEnds = 754201;

        /// <summary>{0} is the outcome's name, and {1} its chance at each spin, in percent.</summary>
        public const int ChanceOfNoBuyer = 754938;

        public const int AverageLoss = 754821;
        public const int AverageLossWithInvestment = 754824;
    }
}
