namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>The record of a day or a week: its balance, a remark, and every line of income and outlay.</summary>
sealed class CashFlowView : Column
{
    public const float PageWidth = 1180;

    const int MaxLinesWithoutScrolling = 7;
    const float ScrollHeight = 500;

    public CashFlowView(GameStage game, MoneyFlu flow) : base(Gap.Block)
    {
        var income = CashFlowCategory.IncomeLines(flow);
        var outlay = CashFlowCategory.OutlayLines(flow);
        var maxAmount = income.Concat(outlay).Select(line => line.Amount).DefaultIfEmpty(1).Max();
        var columns = new Row(Gap.Huge)
        {
            new CashFlowColumn(game, Txt.Income, flow.income, Theme.Good, income, maxAmount).Grow(),
            new CashFlowColumn(game, Txt.Outlay, flow.outlay, Theme.Price, outlay, maxAmount).Grow(),
        }.AlignChildren(Alignment.Start);
        var fits = Math.Max(income.Count, outlay.Count) <= MaxLinesWithoutScrolling;

        Add(BalanceLabel(flow));
        Add(Paper.PrintedLabel(game.Text(RemarkOn(flow)), TextStyle.Lead.Size).Centered());
        Add(fits ? columns : new ScrollArea(columns).FixedHeight(ScrollHeight));
    }

    /// <summary>The income less the outlay, as a large figure with its sign.</summary>
    public static Label BalanceLabel(MoneyFlu flow)
    {
        var balance = flow.income - flow.outlay;
        var color = balance < 0 ? Theme.Bad : Theme.Good;
        return new Label($"{balance:+#,0;−#,0;0}", TextStyle.Figure with { Serif = true }, color).Centered();
    }

    static int RemarkOn(MoneyFlu flow) => flow switch
    {
        { income: 0, outlay: 0 } => Txt.Empty,
        _ when flow.income >= flow.outlay => Txt.Surplus,
        _ => Txt.Deficit,
    };

    static class Txt
    {
        public const int Surplus = 68380;
        public const int Deficit = 68381;
        public const int Empty = 68382;
        public const int Income = 68383;
        public const int Outlay = 68384;
    }
}
