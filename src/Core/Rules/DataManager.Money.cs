namespace LanternStreet.Core.Rules;

// Cash, savings, diamonds, credit and the cash flow.
public sealed partial class DataManager
{
    const long MostMoney = 10_000_000_000_000_000;
    const int MostDiamonds = 999_999_999;

    /// <summary>Earns or spends cash and books it.</summary>
    public void ChangePlayerPro(long money)
    {
        EarnOrSpend(money);
        changePlayerEvent();
    }

    /// <summary>Earns or spends cash; what the cash cannot pay comes from the savings.</summary>
    public void ChangePlayerProBank(long money)
    {
        PlayerData.money += money;
        if (PlayerData.money <= 0)
        {
            PlayerData.bankAccount = Math.Max(PlayerData.bankAccount + PlayerData.money, 0);
            PlayerData.money = 0;
        }
        BookMoney(money);
        ReportWealth();
        changePlayerEvent();
    }

    /// <summary>Takes money from the bank account; a negative amount is a deposit.</summary>
    public void changeMoneyByBank(int money)
    {
        PlayerData.money = Math.Clamp(PlayerData.money + money, 0, MostMoney);
        changeMoneyByBorrow(-money);
    }

    /// <summary>Adds borrowed money to the bank account.</summary>
    public void changeMoneyByBorrow(int money)
    {
        PlayerData.bankAccount = Math.Max(PlayerData.bankAccount + money, 0);
        ReportWealth();
        changePlayerEvent();
    }

    /// <summary>Earns or spends diamonds.</summary>
    public void changeDiamonds(int value)
    {
        PlayerData.Diamonds = (int)Math.Clamp((long)PlayerData.Diamonds + value, 0, MostDiamonds);
        changeDiamondsEvent();
    }

    /// <summary>Raises or lowers the credit score, which the bank and the agent ask for.</summary>
    public void setCreditValue(int c) => PlayerData.credit = Math.Clamp(PlayerData.credit + c, 0, 100);

    // Nobody can lose more than the cash at hand, and only what was lost is booked.
    void EarnOrSpend(long money)
    {
        var change = Math.Max(money, -PlayerData.money);
        PlayerData.money = Math.Min(PlayerData.money + change, MostMoney);
        BookMoney(change);
        ReportWealth();
    }

    void ReportWealth() => DoneMyTaskFollow_Once(37, PlayerData.money + PlayerData.bankAccount, 0);

    /// <summary>Books an amount into this week's and today's cash flow. Does nothing before the books are open.</summary>
    public void Book(long amount, Booking line)
    {
        if (PlayerData.moneyFluList.Count == 0) return;
        PlayerData.moneyFluList[^1].Add(line, amount);
        PlayerData.dayCashFlow.Add(line, amount);
    }

    /// <summary>Pays for something, and books it under its line of the books.</summary>
    internal void Pay(int price, Booking line)
    {
        OpenBooks();
        ChangePlayerPro(-price);
        Book(price, line);
    }

    void BookMoney(long money)
    {
        if (PlayerData.moneyFluList.Count == 0) return;
        foreach (var flow in (ReadOnlySpan<MoneyFlu>)[PlayerData.moneyFluList[^1], PlayerData.dayCashFlow])
        {
            if (money > 0) flow.income += money;
            else flow.outlay -= money;
        }
    }

    /// <summary>Opens the books of a new life. The first night does; rent and postage may come before and do it themselves.</summary>
    public void OpenBooks()
    {
        if (PlayerData.moneyFluList.Count == 0) OpenWeekRecord();
    }

    void OpenWeekRecord() => PlayerData.moneyFluList.Add(new MoneyFlu { date = SetMoneyFluDate(PlayerData.month) });

    /// <summary>Closes the day's cash flow and opens the next.</summary>
    void ReSetDayCashFlow()
    {
        PlayerData.previousDayCashFlow = PlayerData.dayCashFlow;
        PlayerData.dayCashFlow = new MoneyFlu { date = SetMoneyFluDate(PlayerData.month) };
    }
}
