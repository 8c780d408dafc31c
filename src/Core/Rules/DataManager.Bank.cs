namespace LanternStreet.Core.Rules;

/// <summary>The Dolphin Bank: savings, and one loan at a time. What is refused costs nothing, not even time.</summary>
public sealed partial class DataManager
{
    // The texts in which the bank refuses something.
    public const int LoanNeedsJob = 15101;
    public const int CreditTooLow = 15102;
    public const int HasLoan = 15103;
    public const int OwesNothing = 15105;
    public const int PaidThisWeek = 15106;
    public const int CannotPayLoan = 15020;

    public const int LeastLoanCredit = 60;
    const int BankBuilding = 14;
    const int LoanOfPay = 50;
    const int CreditForPaying = 5;
    const int HourAtCounter = 1;
    const int HoursWithAdviser = 3;
    const int BorrowTask = 13;
    const int PayBackTask = 23;

    /// <summary>Whether somebody sits behind the counter. Whoever stays after closing time is served tomorrow.</summary>
    public bool BankIsOpen =>
        GameData.AllSences.Find(BankBuilding)?.IsOpenAt(PlayerData.hour * 100 + PlayerData.minute) ?? true;

    /// <summary>The most that the bank lends to somebody with this job.</summary>
    public int MostLoan => PlayerData is { isEmployee: true, job: { } job } ? job.money * LoanOfPay : 0;

    /// <summary>What is to be paid now: this week's instalment, and those that were missed.</summary>
    public int LoanDue => PlayerData.bankLoanTurn > 0 ? PlayerData.bankLoanEachTurn * (PlayerData.bankLoanDelayTimes + 1) : 0;

    /// <summary>Pays cash into the savings. False if there is not so much.</summary>
    public bool SaveConfirm(int amount)
    {
        if (!BankIsOpen || amount < 1 || amount > PlayerData.money) return false;
        changeMoneyByBank(-amount);
        PlayerData.getBankAccount = true;
        ChangeDate(0, 0, 0, HourAtCounter, 0);
        return true;
    }

    /// <summary>Takes cash out of the savings. False if there is not so much.</summary>
    public bool OutConfirm(int amount)
    {
        if (!BankIsOpen || amount < 1 || amount > PlayerData.bankAccount) return false;
        changeMoneyByBank(amount);
        ChangeDate(0, 0, 0, HourAtCounter, 0);
        return true;
    }

    /// <summary>Why the bank lends nothing now: the text that says it, or 0 if it does.</summary>
    public int RefusalOfLoan() => PlayerData switch
    {
        { bankLoanTurn: > 0 } => HasLoan,
        _ when !BankIsOpen => ClosingTime,
        { isEmployee: false } => LoanNeedsJob,
        { credit: < LeastLoanCredit } => CreditTooLow,
        _ => 0,
    };

    /// <summary>Borrows money. False if the bank does not lend so much.</summary>
    public bool LoanConfirm(int amount, LoanTurn term)
    {
        if (RefusalOfLoan() != 0 || amount < 1 || amount > MostLoan) return false;
        OpenBooks();
        PlayerData.bankLoan = amount;
        PlayerData.bankLoanTurn = term.turn;
        PlayerData.bankLoanEachTurn = term.EachTurn(amount);
        PlayerData.bankLoanDelayTimes = 0;
        PlayerData.isPayBankLoan = false;
        PlayerData.getBankAccount = true;
        ChangePlayerPro(amount);
        Book(amount, static (flow, loan) => flow.borrow += loan);
        PlayerData.moneyFluList[^1].bankBorrow += amount;
        DoneMyTaskFollow_Repeat(BorrowTask, 0);
        ChangeDate(0, 0, 0, HoursWithAdviser, 0);
        return true;
    }

    /// <summary>Why nothing can be paid back now: the text that says it, or 0 if it can.</summary>
    public int RefusalOfPayment()
    {
        if (PlayerData.bankLoanTurn <= 0) return OwesNothing;
        if (PlayerData.isPayBankLoan) return PaidThisWeek;
        if (!BankIsOpen) return ClosingTime;
        return PlayerData.money < LoanDue ? CannotPayLoan : 0;
    }

    /// <summary>Pays what is due of the loan, once a week. The bank remembers it kindly.</summary>
    public bool PayLoan()
    {
        if (RefusalOfPayment() != 0) return false;
        var due = LoanDue;
        Pay(due, static (flow, paid) => flow.payBack += paid);
        var week = PlayerData.moneyFluList[^1];
        week.bankBorrow = Math.Max(week.bankBorrow - due, 0);
        PlayerData.bankLoanTurn -= PlayerData.bankLoanDelayTimes + 1;
        PlayerData.bankLoanDelayTimes = 0;
        if (PlayerData.bankLoanTurn <= 0) PlayerData.bankLoan = 0;
        PlayerData.isPayBankLoan = true;
        setCreditValue(CreditForPaying);
        DoneMyTaskFollow_Repeat(PayBackTask, 0);
        ChangeDate(0, 0, 0, HoursWithAdviser, 0);
        return true;
    }
}
