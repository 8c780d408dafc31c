using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Finance;

public class BankRulesTests
{
    readonly DataManager life = CreateLife();

    public BankRulesTests()
    {
        life.PlayerData.SetDate(2, 1);
        life.PlayerData.isEmployee = true;
        life.PlayerData.job = new Job { money = 300 };
        life.PlayerData.money = 5_000;
    }

    [Theory]
    [InlineData(2_000, 3_000, 2_000, 10)]
    [InlineData(5_000, 0, 5_000, 10)]
    [InlineData(5_001, 5_000, 0, 9)] // more than the cash
    [InlineData(0, 5_000, 0, 9)]
    public void Deposits_and_withdrawals_do_not_count_as_income_or_outlay(int amount, long cash, long saved, int hour)
    {
        life.OpenCashFlow();

        life.Bank.SaveConfirm(amount);

        Assert.Equal((cash, saved, hour), (life.PlayerData.money, life.PlayerData.bankAccount, life.PlayerData.hour));
        Assert.Equal((0, 0), (life.PlayerData.dayCashFlow.income, life.PlayerData.dayCashFlow.outlay));
        Assert.Equal(saved > 0, life.Bank.OutConfirm((int)saved));
        Assert.Equal((5_000, 0), (life.PlayerData.money, life.PlayerData.bankAccount));
    }

    [Theory]
    [InlineData(100, true, 0, 0)]
    [InlineData(60, true, 0, 0)]
    [InlineData(59, true, 0, BankRules.Txt.CreditTooLow)]
    [InlineData(100, false, 0, BankRules.Txt.LoanNeedsJob)]
    [InlineData(100, true, 1, BankRules.Txt.HasLoan)]
    public void A_loan_needs_credit_a_job_and_no_other_loan(int credit, bool hasJob, int instalmentsLeft, int refusal)
    {
        life.PlayerData.credit = credit;
        life.PlayerData.isEmployee = hasJob;
        life.PlayerData.bankLoanTurn = instalmentsLeft;

        Assert.Equal(TestLife.RefusalWith(refusal), life.Bank.RefusalOfLoan());
        Assert.Equal(refusal == 0, life.Bank.LoanConfirm(15_000, LoanTurn.All[0]));
    }

    [Fact]
    public void An_instalment_is_a_reminder_from_the_day_before_and_a_missed_one_until_it_is_paid()
    {
        life.PlayerData.SetDate(month: 2, day: 5);
        Assert.Equal(WeekdayId.Friday, life.PlayerData.week);
        Assert.True(life.Bank.LoanConfirm(1_000, LoanTurn.All[0]));

        List<int?> reminders = [];
        for (var day = 0; day < 5; day++)
        {
            reminders.Add(Reminder());
            life.ChangeDate(0, 0, 1, 0, 0);
        }
        Assert.Equal([null, BankRules.Txt.DueBySunday, BankRules.Txt.DueToday, BankRules.Txt.DueBySunday, BankRules.Txt.DueBySunday], reminders);
        Assert.True(life.Bank.PayLoan());
        Assert.Null(Reminder());

        int? Reminder() => life.CurrentReminders.SingleOrDefault(remind => remind.type == RemindType.Loan)?.infoID;
    }

    [Fact]
    public void A_missed_last_instalment_is_a_reminder_in_the_next_week()
    {
        life.PlayerData.SetDate(month: 2, day: 7);
        (life.PlayerData.bankLoan, life.PlayerData.bankLoanTurn, life.PlayerData.bankLoanEachTurn) = (1_000, 1, 250);

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Contains(life.CurrentReminders, remind => remind.type == RemindType.Loan);
    }

    [Theory]
    [InlineData("1111", "2750 2750 2750 2750", 100)] // 1 is a week in which the player pays
    [InlineData("0111", "0 5500 2750 2750", 100)] // a missed instalment is added to the next
    [InlineData("00001", "0 0 0 0 11000", 85)] // the debt stops growing at the last instalment, and credit falls
    public void A_loan_is_paid_back_week_by_week(string weeks, string paid, int credit)
    {
        life.PlayerData.credit = 100;
        Assert.True(life.Bank.LoanConfirm(10_000, LoanTurn.All[0]));
        life.PlayerData.money = 50_000;
        List<int> payments = [];

        foreach (var pays in weeks)
        {
            payments.Add(pays == '1' ? life.Bank.LoanDue : 0);
            if (pays == '1')
            {
                Assert.True(life.Bank.PayLoan());
                Assert.False(life.Bank.PayLoan());
            }
            life.ChangeDate(0, 0, 7, 0, 0);
        }

        Assert.Equal(paid, string.Join(' ', payments));
        Assert.Equal((0, 0, credit), (life.PlayerData.bankLoan, life.PlayerData.bankLoanTurn, life.PlayerData.credit));
    }
}
