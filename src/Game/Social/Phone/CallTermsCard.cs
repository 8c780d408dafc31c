using LanternStreet.Game.Finance.Newspaper;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social.Phone;

/// <summary>The figures of a loan, a debt or an investment, shown before the player agrees to it.</summary>
static class CallTermsCard
{
    const float PlantWidth = 60;
    const float PlantHeight = 68;

    static readonly SKColor GainColor = Theme.Good.Darken(.1f);

    /// <summary>The card for the deal that one of these options makes; null if none makes one.</summary>
    public static Element? For(GameStage game, Npc npc, IReadOnlyList<CallOption> options)
    {
        if (options is [{ Purchase: { } invest }, ..]) return OfInvestment(game, invest);
        if (options.Any(option => option.Loan == LoanOutcome.Granted)) return OfLoan(game, npc);
        return options.Any(option => option.Loan == LoanOutcome.Repaid) ? OfDebt(game, npc) : null;
    }

    /// <summary>What the player owes a contact today.</summary>
    public static Element OfDebt(GameStage game, Npc npc)
    {
        var loans = game.DataManager.FriendLoans;
        var principal = loans.TermsOf(npc).Principal;
        var debt = loans.DebtTo(npc);
        var repayment = loans.RepaymentTo(npc);
        var ledger = new Ledger
        {
            { game.Text(Txt.Principal), $"{principal:#,0}" },
            { string.Format(game.Text(Txt.InterestSoFar), npc.loanDays), $"{debt - principal:#,0}" },
        };
        if (repayment < debt) ledger.Add(game.Text(Txt.Waived), $"−{debt - repayment:#,0}", GainColor);
        ledger.WithTotal(game.Text(Txt.ToRepay), $"{repayment:#,0}", Theme.Price);
        return Framed(new Column(Gap.Tight) { ledger, OverspendingWarning.LabelOf(game, repayment) }, game.Text(Txt.CashFirst));
    }

    static Column OfLoan(GameStage game, Npc npc)
    {
        var loans = game.DataManager.FriendLoans;
        var terms = loans.TermsOf(npc);
        var ledger = new Ledger
        {
            { game.Text(Txt.IntoSavings), $"+{terms.Principal:#,0}", GainColor },
            { game.Text(Txt.DailyInterest), $"{terms.InterestAfter(days: 1):#,0}" },
        };
        var note = loans.AsksForMoneyBack(npc)
            ? string.Format(game.Text(Txt.CallsEveryWeek), FriendLoanRules.DaysBetweenCalls)
            : game.Text(Txt.RepayAnyTime);
        return Framed(ledger, note);
    }

    static Column OfInvestment(GameStage game, Invest invest)
    {
        var bought = new MyInvest { id = invest.id, cost = invest.costMoney };
        var plant = new Picture($"plant/{invest.type}", PlantWidth, PlantHeight)
        {
            Light = Light.Noon,
            Radius = 0,
            CropsToFill = false,
        };
        return new Column(Gap.Tight)
        {
            new Row(Gap.Inner) { plant, new Label(game.DataManager.GetInvestName(invest.id), TextStyle.Lead).Grow() },
            new InvestTermsView(game, bought, OverspendingWarning.ChipsOf(game, invest.costMoney)),
        }.WithSurface(Surfaces.Warm, Gap.Block);
    }

    static Column Framed(Element figures, string note) =>
        new Column(Gap.Tight) { figures, new Label(note, TextStyle.Note, Theme.Soft) }.WithSurface(Surfaces.Warm, Gap.Block);

    static class Txt
    {
        public const int ToRepay = 11469;
        public const int Principal = 740512;
        public const int InterestSoFar = 740513;
        public const int Waived = 740514;
        public const int CashFirst = 740515;
        public const int IntoSavings = 740516;
        public const int DailyInterest = 740517;
        public const int CallsEveryWeek = 740518;
        public const int RepayAnyTime = 740519;
    }
}
