namespace LanternStreet.Core.Finance;

/// <summary>Savings, and one loan at a time. A refused action costs neither money nor time.</summary>
public sealed class BankRules(DataManager life)
{
    public static readonly Refusal LoanNeedsJob = Refusal.Of(Txt.LoanNeedsJob);
    public static readonly Refusal PaidThisWeek = Refusal.Of(Txt.PaidThisWeek);

    public const int MinCreditForLoan = 60;
    public const int CreditForPaying = 5;
    public const int CreditLossForMissing = 5;

    /// <summary>The duration of a deposit or a withdrawal.</summary>
    public const int HoursAtCounter = 1;

    /// <summary>The duration of taking a loan or paying an instalment.</summary>
    public const int HoursWithAdviser = 3;

    const int MaxLoanInDailyWages = 50;

    PlayerData Player => life.PlayerData;

    /// <summary>The interest that the savings earn each day.</summary>
    public long DailyInterest => (long)(DataManager.interest * Player.bankAccount);

    /// <summary>Whether the player's cash would earn this amount in a day if it were saved.</summary>
    internal bool WouldEarn(long amount) => (long)(DataManager.interest * Player.money) >= amount;

    /// <summary>The largest loan for the player's job; 0 without a job.</summary>
    public int MaxLoan => Player is { isEmployee: true, job: { } job } ? job.money * MaxLoanInDailyWages : 0;

    /// <summary>Whether a loan is not yet paid back in full.</summary>
    public bool HasLoan => Player.bankLoanTurn > 0;

    /// <summary>The number of instalments to pay now: this week's and those that were missed.</summary>
    public int InstalmentsDue => HasLoan && !Player.isPayBankLoan ? Player.bankLoanDelayTimes + 1 : 0;

    /// <summary>Whether an instalment of an earlier week is still unpaid.</summary>
    public bool HasMissedInstalment => InstalmentsDue > 1;

    /// <summary>The number of instalments of the current loan that are paid.</summary>
    public int InstalmentsPaid
    {
        get
        {
            // The terms are not saved. They are recognised by the amount of an instalment.
            var terms = LoanTurn.All.FirstOrDefault(terms => terms.EachTurn(Player.bankLoan) == Player.bankLoanEachTurn);
            return Math.Max((terms?.turn ?? 0) - Player.bankLoanTurn, 0);
        }
    }

    /// <summary>The amount to pay now: this week's instalment and those that were missed.</summary>
    public int LoanDue => HasLoan ? Player.bankLoanEachTurn * (Player.bankLoanDelayTimes + 1) : 0;

    /// <summary>Deposits cash. Returns false if the cash is not enough.</summary>
    public bool SaveConfirm(int amount)
    {
        if (amount < 1 || amount > Player.money) return false;
        life.changeMoneyByBank(-amount);
        Player.getBankAccount = true;
        life.ChangeDate(0, 0, 0, HoursAtCounter, 0);
        return true;
    }

    /// <summary>Withdraws cash. Returns false if the savings are not enough.</summary>
    public bool OutConfirm(int amount)
    {
        if (amount < 1 || amount > Player.bankAccount) return false;
        life.changeMoneyByBank(amount);
        life.ChangeDate(0, 0, 0, HoursAtCounter, 0);
        return true;
    }

    /// <summary>The reason why the bank lends nothing now, or null.</summary>
    public Refusal? RefusalOfLoan() => Player switch
    {
        { bankLoanTurn: > 0 } => Refusal.Of(Txt.HasLoan),
        { isEmployee: false } => LoanNeedsJob,
        { credit: < MinCreditForLoan } => Refusal.Of(Txt.CreditTooLow),
        _ => null,
    };

    /// <summary>Takes a loan. Returns false if it is refused or the amount is out of range.</summary>
    public bool LoanConfirm(int amount, LoanTurn term)
    {
        if (RefusalOfLoan() != null || amount < 1 || amount > MaxLoan) return false;
        life.OpenCashFlow();
        Player.bankLoan = amount;
        Player.bankLoanTurn = term.turn;
        Player.bankLoanEachTurn = term.EachTurn(amount);
        Player.bankLoanDelayTimes = 0;
        Player.isPayBankLoan = false;
        Player.getBankAccount = true;
        life.Earn(amount, Booking.Loan);
        Player.moneyFluList[^1].bankBorrow += amount;
        RemindOfInstalment();
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.TakeLoan, 0);
        life.ChangeDate(0, 0, 0, HoursWithAdviser, 0);
        return true;
    }

    /// <summary>The reason why no instalment can be paid now, or null.</summary>
    public Refusal? RefusalOfPayment() => Player switch
    {
        { bankLoanTurn: <= 0 } => Refusal.Of(Txt.OwesNothing),
        { isPayBankLoan: true } => PaidThisWeek,
        _ when Player.money < LoanDue => Refusal.Of(SharedTxt.EmptyPurse),
        _ => null,
    };

    /// <summary>Pays <see cref="LoanDue"/> and raises the credit score. Returns false if it is refused.</summary>
    public bool PayLoan()
    {
        if (RefusalOfPayment() != null) return false;
        life.SaveAfter(() =>
        {
            var due = LoanDue;
            life.Pay(due, Booking.PayBack);
            var week = Player.moneyFluList[^1];
            week.bankBorrow = Math.Max(week.bankBorrow - due, 0);
            Player.bankLoanTurn -= Player.bankLoanDelayTimes + 1;
            Player.bankLoanDelayTimes = 0;
            if (Player.bankLoanTurn <= 0) Player.bankLoan = 0;
            Player.isPayBankLoan = true;
            life.setCreditValue(CreditForPaying);
            life.DoneMyTaskFollow_Repeat(TaskId.Guided.PayLoan, 0);
            life.ChangeDate(0, 0, 0, HoursWithAdviser, 0);
        });
        return true;
    }

    /// <summary>Whether the week ends in so many days, and its instalment is not paid.</summary>
    public bool MissesInstalmentIn(int days) =>
        Player is { bankLoanTurn: > 0, isPayBankLoan: false } && life.DaysLeftInWeek < days;

    /// <summary>
    /// Whether the player must be reminded of what is due: an instalment was missed, or the last day to pay this week's is near. The last
    /// instalment counts all week, because nothing shows whether it was missed before.
    /// </summary>
    internal bool IsPaymentUrgent => HasMissedInstalment || MissesInstalmentIn(days: Player.bankLoanTurn == 1 ? DataManager.DaysPerWeek : 2);

    /// <summary>Daily, and with a new loan.</summary>
    internal void RemindOfInstalment()
    {
        if (IsPaymentUrgent) life.ReplaceReminder(RemindType.Loan, life.DaysLeftInWeek == 0 ? Txt.DueToday : Txt.DueBySunday);
    }

    /// <summary>Daily: adds the interest to the savings.</summary>
    internal void PayInterest()
    {
        var interest = DailyInterest;
        life.AddToSavings(interest);
        life.Book(interest, Booking.Interest);
        life.BookTotal(interest);
    }

    /// <summary>Weekly: makes the next instalment due, and sends a letter that reminds of the loan.</summary>
    internal void StartWeek()
    {
        if (Player.bankLoanTurn > 0)
        {
            if (!Player.isPayBankLoan) MissInstalment();
            Player.isPayBankLoan = false;
        }
        if (Player.bankLoan > 0) life.Letters.SendToPlayer(LetterId.LoanReminder);
    }

    /// <summary>Lowers the credit score, and adds the instalment to the next one if there is a next one.</summary>
    void MissInstalment()
    {
        life.setCreditValue(-CreditLossForMissing);
        if (Player.bankLoanTurn - Player.bankLoanDelayTimes > 1) Player.bankLoanDelayTimes++;
    }

    public static class Txt
    {
        public const int LoanNeedsJob = 15101;
        public const int CreditTooLow = 15102;
        public const int HasLoan = 15103;
        public const int OwesNothing = 15105;
        public const int PaidThisWeek = 15106;

        /// <summary>{0} is the amount due and {1} the credit that a missed week costs.</summary>
        public const int DueToday = 750026;

        /// <summary>The same on an earlier day.</summary>
        public const int DueBySunday = 750036;
    }
}
