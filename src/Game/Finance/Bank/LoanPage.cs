using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Bank;

/// <summary>The bank's page for loans. It shows the current loan, an offer for a new one, or why there is no offer.</summary>
sealed class LoanPage : Column
{
    const int AmountStep = 100;
    const int StampsPerRow = 4;
    const float StampSize = 76;
    const float RefusalIconSize = 150;

    static readonly Surface EmptyStamp = (canvas, element) =>
        canvas.DrawCircle(element.Width / 2, StampSize / 2, StampSize / 2 - 3, Ink.Stroke(Colors.Rgb(0x8a7658, .45f), 3));

    readonly GameStage game;
    int termsIndex;

    /// <summary>The amount in the offer. Null until an offer is shown, and again after a loan was taken.</summary>
    int? amount;

    public LoanPage(GameStage game) : base(Gap.Block)
    {
        this.game = game;
        this.WithSurface(Paper.PaperSurface, (Gap.Wide, Gap.Wide));
        Refresh();
    }

    /// <summary>Called after a loan was taken or paid, with the id of the text that the banker says.</summary>
    public required Action<int> Transacted { get; init; }

    BankRules Bank => game.DataManager.Bank;

    PlayerData Player => game.PlayerData;

    LoanTurn Terms => LoanTurn.All[termsIndex];

    /// <summary>Rebuilds the page from the current state.</summary>
    public void Refresh()
    {
        Clear();
        Add(Paper.PrintedLabel(game.Text(Bank.HasLoan ? Txt.YourLoan : Txt.Borrow), TextStyle.Title.Size, bold: true).Centered());
        Add(Paper.Divider());
        Add(new Space());
        foreach (var element in Contents()) Add(element);
        Add(new Space());
        Add(CreditScore());
    }

    IEnumerable<Element> Contents()
    {
        if (Bank.HasLoan) return CurrentLoan();
        return Bank.RefusalOfLoan() is { } refusal ? Explain(refusal) : Offer();
    }

    IEnumerable<Element> CurrentLoan()
    {
        var stamps = Enumerable.Range(0, Bank.InstalmentsPaid + Player.bankLoanTurn).Select(Stamp);
        yield return new Grid(StampsPerRow, Gap.Inner).WithChildren(stamps).AlignSelf(Alignment.Center);

        var remaining = string.Format(game.Text(Txt.InstalmentsLeft), Player.bankLoanTurn, $"{Player.bankLoanEachTurn:#,0}");
        yield return Paper.PrintedLabel(remaining, TextStyle.Head.Size, bold: true).Centered();

        var refusal = Bank.RefusalOfPayment();
        var reminder = Bank.HasMissedInstalment ? Txt.MissedWeeksDue : Txt.DueThisWeek;
        var remark = refusal == null ? InstalmentWarning.Today(game) ?? game.Text(reminder) : game.Text(refusal);
        yield return Paper.PrintedLabel(remark, TextStyle.Body.Size).Centered();

        if (refusal == BankRules.PaidThisWeek) yield break;
        yield return new Button(game.Text(Txt.Repay))
        {
            Name = "bank.repay",
            Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            Price = $"{Bank.LoanDue:#,0}",
            Pressed = PayLoan,
        }.AlignSelf(Alignment.Center);
        if (refusal != null) yield break;
        if (OverspendingWarning.LabelOf(game, Bank.LoanDue) is { } warning) yield return warning;
        yield return new Flow(Gap.Tight)
            .WithChildren([.. DurationText.FreeTimeChips(game, BankRules.HoursWithAdviser), CreditGain().ToChip()])
            .AlignSelf(Alignment.Center);
    }

    EffectCaption CreditGain()
    {
        var text = string.Format(game.Text(Txt.CreditGained), BankRules.CreditForPaying);
        var gain = new EffectCaption(text, "shield", Theme.Good);
        return Player.credit < DataManager.MaxCredit ? gain : gain.AtMaximum(game);
    }

    /// <summary>The mark for one week's instalment: paid, due now, or not yet due.</summary>
    Element Stamp(int week)
    {
        var paid = Bank.InstalmentsPaid;
        if (week < paid) return new IconTile("check", StampSize, Theme.Good, round: true);
        if (week < paid + Bank.InstalmentsDue) return new IconTile("coin", StampSize, Theme.Main, round: true);
        return new Column { Surface = EmptyStamp }.FixedHeight(StampSize);
    }

    /// <summary>Says why the bank lends nothing.</summary>
    IEnumerable<Element> Explain(Refusal refusal)
    {
        var icon = refusal == BankRules.LoanNeedsJob ? "case" : "hourglass";
        yield return new IconTile(icon, RefusalIconSize, Theme.Gold, round: true).AlignSelf(Alignment.Center);
        yield return Paper.PrintedLabel(game.Text(refusal), TextStyle.Lead.Size).Centered();
    }

    IEnumerable<Element> Offer()
    {
        var maxLoan = Bank.MaxLoan;
        // The page first proposes a fifth of the maximum.
        amount ??= Math.Max(AmountStep, maxLoan / 5 / AmountStep * AmountStep);
        var instalmentLabel = Paper.PrintedLabel("", TextStyle.Title.Size, bold: true).Centered();
        var totalLabel = Paper.PrintedLabel("", TextStyle.Body.Size).Centered();
        var borrowButton = new Button(game.Text(Txt.Borrow))
        {
            Name = "bank.borrow",
            Kind = ButtonKind.Good,
            IsCostly = true,
            Pressed = LoanConfirm,
        };
        SetAmount(amount.Value);

        var question = string.Format(game.Text(Txt.HowMuch), $"{maxLoan:#,0}");
        yield return Paper.PrintedLabel(question, TextStyle.Body.Size).Centered();
        yield return new AmountField(amount.Value, AmountStep, maxLoan, AmountStep) { Changed = SetAmount };
        yield return TermsOptions(SetTerms);
        var firstDue = game.Text(game.DataManager.DaysLeftInWeek == 0 ? Txt.FirstDueToday : Txt.FirstDueBySunday);
        yield return new Column { instalmentLabel, totalLabel, Paper.PrintedLabel(firstDue, TextStyle.Body.Size, bold: true).Centered() };
        yield return borrowButton.AlignSelf(Alignment.Center);
        yield return DurationText.FreeTimeRow(game, BankRules.HoursWithAdviser);

        void SetTerms(int index)
        {
            termsIndex = index;
            SetAmount(amount!.Value);
        }

        void SetAmount(int value)
        {
            amount = value;
            borrowButton.Price = $"+{value:#,0}";
            instalmentLabel.Text = string.Format(game.Text(Txt.EachWeek), $"{Terms.EachTurn(value):#,0}");
            totalLabel.Text = string.Format(
                game.Text(Txt.Total), $"{Terms.TotalFor(value):#,0}", Terms.turn, BankRules.HoursWithAdviser);
        }
    }

    Options TermsOptions(Action<int> changed)
    {
        var options = new Options(LoanTurn.All.Count) { SelectedIndex = termsIndex, Changed = changed };
        foreach (var terms in LoanTurn.All)
        {
            options.Add(new Column(Gap.Tiny)
            {
                new Label(string.Format(game.Text(Txt.Weeks), terms.turn), TextStyle.Body.Strong).Centered(),
                new Label(string.Format(game.Text(Txt.Interest), terms.interest), TextStyle.Note, Theme.Soft).Centered(),
            });
        }
        return options;
    }

    /// <summary>The credit score, and how it changes.</summary>
    Column CreditScore()
    {
        var color = Player.credit < BankRules.MinCreditForLoan ? Theme.BrightBad : Theme.BrightGood;
        var rule = string.Format(game.Text(Txt.CreditRule), BankRules.CreditLossForMissing, BankRules.MinCreditForLoan);
        return new Column(Gap.Tiny)
        {
            new Row(Gap.Inner)
            {
                Paper.PrintedLabel(string.Format(game.Text(Txt.Credit), Player.credit), TextStyle.Body.Size, bold: true),
                new Meter((float)Player.credit / DataManager.MaxCredit, color).Grow(),
            },
            new Label(rule, TextStyle.Note),
        };
    }

    void LoanConfirm()
    {
        if (!Bank.LoanConfirm(amount!.Value, Terms)) return;
        amount = null;
        Transacted(Txt.LoanTaken);
    }

    void PayLoan()
    {
        if (!Bank.PayLoan()) return;
        this.Burst(ParticleStyle.Stars);
        Transacted(Txt.InstalmentPaid);
    }

    static class Txt
    {
        public const int Borrow = 11390;
        public const int Repay = 11391;
        public const int Weeks = 11397;
        public const int Interest = 11398;
        public const int Credit = 11399;
        public const int HowMuch = 11401;
        public const int LoanTaken = 15104;
        public const int InstalmentPaid = 15107;
        public const int YourLoan = 69555;
        public const int EachWeek = 69556;
        public const int Total = 69557;
        public const int DueThisWeek = 69558;
        public const int MissedWeeksDue = 69559;
        public const int InstalmentsLeft = 750022;
        public const int CreditGained = 750023;
        public const int CreditRule = 750024;
        public const int FirstDueBySunday = 750027;
        public const int FirstDueToday = 750028;
    }
}
