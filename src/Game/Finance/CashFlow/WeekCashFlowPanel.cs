namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>The account book. Each page shows one week: its balance, income and outlay, and savings and debts.</summary>
public sealed class WeekCashFlowPanel : Paper
{
    const int MaxLines = 5;
    const float PageWidth = 1180;
    const float PageButtonSize = 44;

    readonly GameStage game;

    /// <summary>Opens the book at a week; by default at the current one.</summary>
    public WeekCashFlowPanel(GameStage game, MoneyFlu? week = null) : base(PageWidth)
    {
        this.game = game;
        game.DataManager.OpenCashFlow();
        ShowPanel(week ?? Weeks[^1]);
    }

    /// <summary>The weeks in the book, the current one last.</summary>
    List<MoneyFlu> Weeks => game.PlayerData.moneyFluList;

    /// <summary>Turns to the page of a week.</summary>
    public void ShowPanel(MoneyFlu week)
    {
        Clear();
        var page = Weeks.IndexOf(week);
        Add(new Row(Gap.Block)
        {
            PageButton("left", page - 1),
            PrintedLabel(week.date, TextStyle.Head.Size, bold: true).Centered().Grow(),
            PageButton("right", page + 1),
        });

        var balance = week.income - week.outlay;
        var balanceColor = balance < 0 ? Theme.Bad : Theme.Good;
        Add(new Label($"{balance:+#,0;−#,0;0}", TextStyle.Figure with { Serif = true }, balanceColor).Centered());
        Add(PrintedLabel(game.Text(RemarkOn(week)), TextStyle.Lead.Size).Centered());
        Add(IncomeAndOutlay(week));
        Add(SavingsAndDebts(week));
    }

    static int RemarkOn(MoneyFlu week) => week switch
    {
        { income: 0, outlay: 0 } => Txt.EmptyWeek,
        _ when week.income >= week.outlay => Txt.Surplus,
        _ => Txt.Deficit,
    };

    /// <summary>A button that turns to a page. Without such a page it is a space, which keeps the date centred.</summary>
    Element PageButton(string icon, int page) => page >= 0 && page < Weeks.Count
        ? new IconButton(icon, () => ShowPanel(Weeks[page]), size: PageButtonSize)
        : new Column { FixedWidth = PageButtonSize };

    Row IncomeAndOutlay(MoneyFlu week)
    {
        var income = CashFlowCategory.LargestLines(CashFlowCategory.Income, week, week.income, MaxLines);
        var outlay = CashFlowCategory.LargestLines(CashFlowCategory.Outlay, week, week.outlay, MaxLines);
        var maxAmount = income.Concat(outlay).Select(line => line.Amount).DefaultIfEmpty(1).Max();
        return new Row(Gap.Huge)
        {
            new CashFlowColumn(game, Txt.Income, week.income, Theme.Good, income, maxAmount).Grow(),
            new CashFlowColumn(game, Txt.Outlay, week.outlay, Theme.Price, outlay, maxAmount).Grow(),
        }.AlignChildren(Alignment.Start);
    }

    /// <summary>The savings, investments and loan at the end of a week, or now for the current week. Null if all are 0.</summary>
    Row? SavingsAndDebts(MoneyFlu week)
    {
        var player = game.PlayerData;
        var isCurrent = week == Weeks[^1];
        Chip[] chips =
        [
            .. ChipFor(Txt.Savings, "piggy", Theme.Good, isCurrent ? player.bankAccount : week.bankSave),
            .. ChipFor(Txt.Investments, "rise", Theme.Good, isCurrent ? game.DataManager.Investments.BookValue : week.investSave),
            .. ChipFor(Txt.Loan, "bank", Theme.Bad, isCurrent ? player.bankLoan : week.bankBorrow),
        ];
        return chips.Length == 0 ? null : new Row(Gap.Block) { Justify = Alignment.Center }.WithChildren(chips);

        Chip[] ChipFor(int nameId, string icon, SKColor color, long amount) =>
            amount > 0 ? [new Chip($"{game.Text(nameId)} {amount:#,0}", color, icon)] : [];
    }

    static class Txt
    {
        public const int Investments = 11369;
        public const int Savings = 14064;
        public const int Surplus = 68380;
        public const int Deficit = 68381;
        public const int EmptyWeek = 68382;
        public const int Income = 68383;
        public const int Outlay = 68384;
        public const int Loan = 68385;
    }
}
