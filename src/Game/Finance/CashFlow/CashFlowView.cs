using LanternStreet.Game.Shell.Readouts;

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

        Add(Balance(game, flow));
        Add(Paper.PrintedLabel(game.Text(RemarkOn(flow)), TextStyle.Lead.Size).Centered());
        Add(fits ? columns : new ScrollArea(columns).FixedHeight(ScrollHeight));
    }

    /// <summary>
    /// The income less the outlay, as a large figure with its sign. After a loan, also the balance without it, and after an
    /// investment that turned it negative, the balance without that. Interest is named because it does not reach the purse.
    /// </summary>
    public static Column Balance(GameStage game, MoneyFlu flow)
    {
        var figureStyle = TextStyle.Figure with { Serif = true };
        var loanNote = string.Format(game.Text(Txt.WithoutLoan), WithSign(BalanceStyle.WithoutLoans(flow)));
        var investmentNote = string.Format(game.Text(Txt.WithoutInvestment), WithSign(flow.income - flow.outlay + flow.Invested));
        var interestNote = string.Format(game.Text(Txt.WithInterest), $"{flow.bankRest:#,0}");
        return new Column
        {
            new Label(WithSign(flow.income - flow.outlay), figureStyle, BalanceStyle.ColorOf(flow)).Centered(),
            flow.borrow > 0 ? new Label(loanNote, TextStyle.Body.Strong, Theme.Price).Centered() : null,
            IsOnlyInvested(flow) ? new Label(investmentNote, TextStyle.Body.Strong, Theme.Good).Centered() : null,
            flow.bankRest > 0 ? new Label(interestNote, TextStyle.Note, Theme.Soft).Centered() : null,
        };
    }

    static string WithSign(long amount) => $"{amount:+#,0;−#,0;0}";

    /// <summary>Whether more was spent than earned only because the player has invested.</summary>
    public static bool IsOnlyInvested(MoneyFlu flow) => flow.income < flow.outlay && flow.income + flow.Invested >= flow.outlay;

    static int RemarkOn(MoneyFlu flow) => flow switch
    {
        { income: 0, outlay: 0 } => Txt.Empty,
        _ when BalanceStyle.WithoutLoans(flow) >= 0 => Txt.Surplus,
        _ when flow.income >= flow.outlay => Txt.BorrowedSurplus,
        _ => IsOnlyInvested(flow) ? Txt.Invested : Txt.Deficit,
    };

    static class Txt
    {
        public const int Surplus = 68380;
        public const int Deficit = 68381;
        public const int Empty = 68382;
        public const int Income = 68383;
        public const int Outlay = 68384;
        public const int WithoutLoan = 750008;
        public const int BorrowedSurplus = 750009;
        public const int WithoutInvestment = 754500;
        public const int Invested = 754501;
        public const int WithInterest = 754503;
    }
}
