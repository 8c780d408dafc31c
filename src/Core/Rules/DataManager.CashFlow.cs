namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>
    /// Books an amount into the running week's and day's cash flow: <c>Book(20, static (flow, cost) => flow.barCost += cost)</c>.
    /// Nothing is booked before the books are open.
    /// </summary>
    public void Book<T>(T amount, Action<MoneyFlu, T> entry)
    {
        if (PlayerData.moneyFluList.Count == 0) return;
        entry(PlayerData.moneyFluList[^1], amount);
        entry(PlayerData.dayCashFlow, amount);
    }

    /// <summary>Pays for something, and books it under its line of the books.</summary>
    void Pay(int price, Action<MoneyFlu, int> bill)
    {
        OpenBooks();
        ChangePlayerPro(-price);
        Book(price, bill);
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
