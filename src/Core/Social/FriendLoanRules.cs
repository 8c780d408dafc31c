namespace LanternStreet.Core.Social;

/// <summary>Loans from contacts, who call every few days to ask for their money.</summary>
public sealed class FriendLoanRules(DataManager life)
{
    public const int DaysBetweenCalls = 7;
    public const int CreditLossForRefusing = 5;

    PlayerData Player => life.PlayerData;

    long CashAndSavings => Player.money + Player.bankAccount;

    public FriendLoanTerms TermsOf(Npc npc) => life.GetContactById(npc.id)?.loanInfo is [var chance, var principal, var daily, ..]
        ? new FriendLoanTerms((int)Math.Ceiling(chance), (int)principal, (decimal)daily)
        : default;

    /// <summary>Whether a contact may agree to lend money.</summary>
    public bool LendsMoney(Npc npc) => TermsOf(npc) is { ChancePercent: > 0, Principal: > 0 };

    /// <summary>What the player owes a contact today, with interest; 0 without a loan.</summary>
    public int DebtTo(Npc npc)
    {
        if (npc.loanStatus == FriendLoanStatus.None) return 0;
        var terms = TermsOf(npc);
        return terms.Principal + terms.InterestAfter(npc.loanDays);
    }

    /// <summary>What <see cref="Repay"/> would take. The lender waives interest that the player cannot pay.</summary>
    public int RepaymentTo(Npc npc) => RefusalOfRepayment(npc) == null ? (int)Math.Min(DebtTo(npc), CashAndSavings) : DebtTo(npc);

    /// <summary>Why the player cannot borrow from a contact, or null.</summary>
    public Refusal? RefusalOfBorrowing(Npc npc)
    {
        if (!Player.getBankAccount) return Refusal.Of(Txt.NoBankAccount);
        return npc.loanStatus == FriendLoanStatus.None ? null : Refusal.Of(Txt.RepayFirst);
    }

    /// <summary>Why a loan cannot be repaid, or null. The principal is never waived.</summary>
    public Refusal? RefusalOfRepayment(Npc npc)
    {
        if (npc.loanStatus == FriendLoanStatus.None) return Refusal.Of(Txt.OwesNothing);
        return CashAndSavings < TermsOf(npc).Principal ? Refusal.Of(Txt.CannotRepay) : null;
    }

    /// <summary>Repays a loan from the cash, and the rest from the savings. Returns false if that is refused.</summary>
    public bool Repay(Npc npc)
    {
        if (RefusalOfRepayment(npc) != null) return false;
        var amount = RepaymentTo(npc);
        npc.loanStatus = FriendLoanStatus.None;
        npc.loanDays = 0;
        life.OpenCashFlow();
        life.Book(amount, Booking.PayBack);
        life.ChangePlayerProBank(-amount);
        return true;
    }

    /// <summary>Whether a contact calls to ask for a loan back. Rich parents never do.</summary>
    public bool AsksForMoneyBack(Npc npc) => life.ContactBook.TypeOf(npc) != ContactType.RichParent;

    /// <summary>Applies what the player has agreed on the phone.</summary>
    internal void Apply(Npc npc, LoanOutcome outcome)
    {
        switch (outcome)
        {
            case LoanOutcome.Granted:
                Borrow(npc);
                break;
            case LoanOutcome.Repaid:
                Repay(npc);
                break;
            case LoanOutcome.RepaymentRefused:
                life.setCreditValue(-CreditLossForRefusing);
                break;
        }
    }

    /// <summary>Adds a day to every open loan, and ends yesterday's calls.</summary>
    internal void CountDay()
    {
        foreach (var npc in Player.npcs)
        {
            if (npc.loanStatus == FriendLoanStatus.None) continue;
            npc.loanStatus = FriendLoanStatus.Owed;
            npc.loanDays++;
        }
    }

    /// <summary>Starts the calls that are due today. A player who sleeps at home misses them.</summary>
    internal void AskForRepayment()
    {
        var callers = Player.npcs.FindAll(IsCallDue);
        foreach (var npc in callers) npc.loanStatus = FriendLoanStatus.CallDue;
        if (callers.Count == 0 || (life.IsAtHome && life.Shell.PlayerIsBusy)) return;
        life.Shell.ShowPhonePanel(callers);
    }

    void Borrow(Npc npc)
    {
        var principal = TermsOf(npc).Principal;
        npc.loanStatus = FriendLoanStatus.Owed;
        npc.loanDays = 1;
        life.OpenCashFlow();
        life.Book(principal, Booking.Loan);
        life.BookTotal(principal);
        life.changeMoneyByBorrow(principal);
    }

    bool IsCallDue(Npc npc) =>
        npc.loanStatus == FriendLoanStatus.Owed && npc.loanDays % DaysBetweenCalls == 0 && AsksForMoneyBack(npc);

    static class Txt
    {
        public const int NoBankAccount = 15163;
        public const int RepayFirst = 740502;
        public const int OwesNothing = 740503;
        public const int CannotRepay = 740504;
    }
}
