namespace LanternStreet.Game.Finance.CashFlow;

/// <summary>A page of the account book: whether a week was a good one, where its money came from and where it went.</summary>
public sealed class WeekCashFlowPanel : Paper
{
    const int Fatter = 68380;
    const int Thinner = 68381;
    const int Blank = 68382;
    const int In = 68383;
    const int Out = 68384;
    const int MostLines = 5;
    const float LeafSize = 44;

    readonly GameStage game;

    /// <summary>The weeks in the book, the running one last.</summary>
    List<MoneyFlu> Weeks => game.PlayerData.moneyFluList;

    /// <param name="game">Whose book.</param>
    /// <param name="week">The week to open it at; without one it is the running week.</param>
    public WeekCashFlowPanel(GameStage game, MoneyFlu? week = null) : base(1180)
    {
        this.game = game;
        game.DataManager.OpenBooks();
        ShowPanel(week ?? Weeks[^1]);
    }

    /// <summary>Turns to the page of a week.</summary>
    public void ShowPanel(MoneyFlu week)
    {
        Clear();
        var left = week.income - week.outlay;
        var page = Weeks.IndexOf(week);
        Add(new Row(Gap.Block)
        {
            Leaf("left", page - 1),
            PrintedLabel(week.date, TextStyle.Head.Size, bold: true).Centered().Grow(),
            Leaf("right", page + 1),
        });
        Add(new Label($"{left:+#,0;−#,0;0}", TextStyle.Figure with { Serif = true }, ColorOf(left)).Centered());
        var remark = week is { income: 0, outlay: 0 } ? Blank : left >= 0 ? Fatter : Thinner;
        Add(PrintedLabel(game.Text(remark), TextStyle.Lead.Size).Centered());

        var income = CashLine.Largest(CashLine.Income, week, week.income, MostLines).ToArray();
        var outlay = CashLine.Largest(CashLine.Outlay, week, week.outlay, MostLines).ToArray();
        var most = income.Concat(outlay).Select(each => each.Amount).DefaultIfEmpty(1).Max();
        Add(new Row(Gap.Huge)
        {
            new CashColumn(game, In, week.income, Theme.Good, income, most).Grow(),
            new CashColumn(game, Out, week.outlay, Theme.Price, outlay, most).Grow(),
        }.AlignChildren(Alignment.Start));
        Add(Possessions(week));
    }

    static SKColor ColorOf(long left) => left >= 0 ? Theme.Good : Theme.Bad;

    // Where the book ends, the date keeps its place in the middle.
    Element Leaf(string icon, int page) => page >= 0 && page < Weeks.Count
        ? new IconButton(icon, () => ShowPanel(Weeks[page]), size: LeafSize)
        : new Column { FixedWidth = LeafSize };

    /// <summary>What the role has and owes beside the cash: as it is now, or as it was when the week closed.</summary>
    Row? Possessions(MoneyFlu week)
    {
        var life = game.PlayerData;
        var isRunning = week == Weeks[^1];
        (int Name, string Icon, long Amount, SKColor Color)[] things =
        [
            (14064, "piggy", isRunning ? life.bankAccount : week.bankSave, Theme.Good),
            (11369, "rise", isRunning ? life.myInvests.Sum(invest => (long)(invest.cost * .9f)) : week.investSave, Theme.Good),
            (68385, "bank", isRunning ? life.bankLoan : week.bankBorrow, Theme.Bad),
        ];
        var there = things.Where(thing => thing.Amount > 0).ToArray();
        return there.Length == 0 ? null : new Row(Gap.Block) { Justify = Alignment.Center }
            .WithChildren(there.Select(thing => new Chip($"{game.Text(thing.Name)} {thing.Amount:#,0}", thing.Color, thing.Icon)));
    }
}
