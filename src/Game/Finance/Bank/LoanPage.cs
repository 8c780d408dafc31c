namespace LanternStreet.Game.Finance.Bank;

/// <summary>The page of the ledger that Penny turns towards the role: what it could borrow, or what it still owes.</summary>
sealed class LoanPage : Column
{
    const int Borrow = 11390;
    const int Repay = 11391;
    const int Weeks = 11397;
    const int Percent = 11398;
    const int Credit = 11399;
    const int Limit = 11400;
    const int HowMuch = 11401;
    const int Running = 69555;
    const int EachWeek = 69556;
    const int Altogether = 69557;
    const int DueNow = 69558;
    const int Missed = 69559;
    const int Lent = 15104;
    const int PaidBack = 15107;
    const int Hundred = 100;
    const int StampsARow = 4;
    const float StampSize = 76;
    const float SignSize = 150;
    const float ButtonWidth = 220;

    readonly GameStage game;
    int term;
    int? sum;

    /// <summary>Called with what there is to say when money has changed hands.</summary>
    public required Action<int> Done { get; init; }

    public LoanPage(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        this.WithSurface(Paper.PaperSurface, (Gap.Wide, Gap.Wide));
        Refresh();
    }

    DataManager Life => game.DataManager;

    /// <summary>Shows the page as it is now.</summary>
    public void Refresh()
    {
        Clear();
        var owes = game.PlayerData.bankLoanTurn > 0;
        Add(Paper.PrintedLabel(game.Text(owes ? Running : Borrow), TextStyle.Title.Size, bold: true).Centered());
        Add(Paper.Divider());
        Add(new Space());
        foreach (var part in owes ? Instalments() : Life.Bank.RefusalOfLoan() is not 0 and var refusal ? Sorry(refusal) : Offer()) Add(part);
        Add(new Space());
        Add(new Space());
        Add(CreditScore());
    }

    /// <summary>A stamp for each week: paid, due now, or still to come.</summary>
    IEnumerable<Element> Instalments()
    {
        var life = game.PlayerData;
        var due = game.PlayerData.isPayBankLoan ? 0 : game.PlayerData.bankLoanDelayTimes + 1;
        var all = LoanTurn.All.FirstOrDefault(term => term.EachTurn(life.bankLoan) == life.bankLoanEachTurn)?.turn ?? 0;
        var paid = Math.Max(all - life.bankLoanTurn, 0);
        yield return new Grid(StampsARow, Gap.Inner).WithChildren(Enumerable.Range(0, paid + life.bankLoanTurn).Select(week =>
            week < paid ? new IconTile("check", StampSize, Theme.Good, round: true)
            : week < paid + due ? new IconTile("coin", StampSize, Theme.Main, round: true)
            : (Element)new Column { Surface = Blank }.FixedHeight(StampSize))).AlignSelf(Alignment.Center);
        yield return Paper.PrintedLabel($"{life.bankLoanTurn} × {life.bankLoanEachTurn:#,0}", TextStyle.Figure.Size, bold: true).Centered();
        var refusal = Life.Bank.RefusalOfPayment();
        yield return Paper.PrintedLabel(game.Text(refusal != 0 ? refusal : due > 1 ? Missed : DueNow), TextStyle.Body.Size).Centered();
        if (refusal == BankRules.Txt.PaidThisWeek) yield break;
        yield return new Button(game.Text(Repay))
        {
            Name = "bank.repay",
            Kind = refusal == 0 ? ButtonKind.Main : ButtonKind.Locked,
            Price = $"{Life.Bank.LoanDue:#,0}",
            Pressed = PayLoan,
        }.AlignSelf(Alignment.Center);
    }

    static readonly Surface Blank = (canvas, on) =>
        canvas.DrawCircle(on.Width / 2, StampSize / 2, StampSize / 2 - 3, Ink.Stroke(Colors.Rgb(0x8a7658, .45f), 3));

    IEnumerable<Element> Sorry(int refusal) =>
    [
        new IconTile(refusal == BankRules.Txt.LoanNeedsJob ? "case" : "hourglass", SignSize, Theme.Gold, round: true).AlignSelf(Alignment.Center),
        Paper.PrintedLabel(game.Text(refusal), TextStyle.Head.Size).Centered(),
    ];

    IEnumerable<Element> Offer()
    {
        var most = Life.Bank.MaxLoan;
        var loan = sum ??= Math.Max(Hundred, most / 5 / Hundred * Hundred);
        var bill = Paper.PrintedLabel("", TextStyle.Title.Size, bold: true).Centered();
        var total = Paper.PrintedLabel("", TextStyle.Body.Size).Centered();
        var terms = new Options(LoanTurn.All.Count) { SelectedIndex = term, Changed = Choose };
        foreach (var each in LoanTurn.All)
        {
            terms.Add(new Column(Gap.Tiny)
            {
                new Label($"{each.turn}{game.Text(Weeks)}", TextStyle.Lead).Centered(),
                new Label($"{each.interest}%{game.Text(Percent)}", TextStyle.Note, Theme.Soft).Centered().ShrinkToFit(),
            });
        }
        var borrow = new Button(game.Text(Borrow)) { Name = "bank.borrow", Kind = ButtonKind.Good, MinWidth = ButtonWidth, Pressed = LoanConfirm };
        Write(loan);
        yield return Paper.PrintedLabel($"{game.Text(HowMuch)} {game.Text(Limit)} {most:#,0}", TextStyle.Body.Size).Centered();
        yield return new AmountField(loan, Hundred, most, Hundred) { Changed = Write };
        yield return terms;
        yield return new Column(Gap.Tiny) { bill, total }.Padding((0, Gap.Block));
        yield return borrow.AlignSelf(Alignment.Center);

        void Choose(int place)
        {
            term = place;
            Write(sum!.Value);
        }

        void Write(int amount)
        {
            sum = amount;
            var offer = LoanTurn.All[term];
            var each = LoanTurn.All[term].EachTurn(amount);
            bill.Text = string.Format(game.Text(EachWeek), $"{each:#,0}");
            total.Text = string.Format(game.Text(Altogether), $"{(long)each * offer.turn:#,0}");
        }
    }

    Row CreditScore()
    {
        var credit = game.PlayerData.credit;
        return new Row(Gap.Inner)
        {
            Paper.PrintedLabel($"{game.Text(Credit)} {credit}", TextStyle.Body.Size, bold: true),
            new Meter(credit / 100f, credit < BankRules.MinCreditForLoan ? Theme.Bad : Theme.Good).Grow(),
        };
    }

    void LoanConfirm()
    {
        if (!Life.Bank.LoanConfirm(sum!.Value, LoanTurn.All[term])) return;
        sum = null;
        Done(Lent);
    }

    void PayLoan()
    {
        if (!Life.Bank.PayLoan()) return;
        this.Burst(ParticleStyle.Stars);
        Done(PaidBack);
    }
}
