namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>The account book. Each page shows one week: its balance, income and outlay, and savings and debts.</summary>
public sealed class WeekCashFlowPanel : Paper
{
    const float PageButtonSize = 52;

    readonly GameStage game;

    /// <summary>Opens the book at a week; by default at the current one.</summary>
    public WeekCashFlowPanel(GameStage game, MoneyFlu? week = null) : base(CashFlowView.PageWidth)
    {
        this.game = game;
        game.DataManager.OpenCashFlow();

        // Docked at the top, so that the page buttons stay in place when the page's height changes.
        Dock = (Alignment.Center, Alignment.Start);
        Margin = new Padding(0, 2 * Gap.Huge, 0, 0);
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
            PrintedLabel(game.DataManager.CaptionOf(week), TextStyle.Head.Size, bold: true).Centered().Grow(),
            PageButton("right", page + 1),
        });
        Add(new CashFlowView(game, week));
        Add(WealthOf(week));
    }

    /// <summary>A button that turns to a page. Without such a page it is a space, which keeps the date centred.</summary>
    Element PageButton(string icon, int page) => page >= 0 && page < Weeks.Count
        ? new IconButton(icon, () => ShowPanel(Weeks[page]), size: PageButtonSize)
        : new Column { FixedWidth = PageButtonSize };

    /// <summary>What the player owned and owed at the end of a week, or now for the current week. Null if that was nothing.</summary>
    Flow? WealthOf(MoneyFlu week)
    {
        var wealth = week == Weeks[^1] ? game.DataManager.Wealth.Today : week;
        Chip[] chips =
        [
            .. ChipFor(Txt.Savings, "piggy", Theme.Good, wealth.bankSave),
            .. ChipFor(Txt.Shares, "chart", Theme.Good, wealth.stockSave),
            .. ChipFor(Txt.Investments, "rise", Theme.Good, wealth.investSave),
            .. ChipFor(Txt.Home, "home", Theme.Good, wealth.estate),
            .. ChipFor(Txt.Company, "case", Theme.Good, wealth.company),
            .. ChipFor(Txt.Loan, "bank", Theme.Bad, wealth.bankBorrow),
            .. ChipFor(Txt.OwedToFriends, "heart", Theme.Bad, wealth.classmateBorrow),
        ];
        return chips.Length == 0 ? null : new Flow(Gap.Tight).WithChildren(chips).AlignSelf(Alignment.Center);

        Chip[] ChipFor(int nameId, string icon, SKColor color, long amount) =>
            amount > 0 ? [new Chip($"{game.Text(nameId)} {amount:#,0}", color, icon)] : [];
    }

    static class Txt
    {
        public const int Investments = 11369;
        public const int Savings = 14064;
        public const int Shares = 14065;
        public const int Home = 14066;
        public const int Company = 14067;
        public const int OwedToFriends = 14068;
        public const int Loan = 68385;
    }
}
