namespace LanternStreet.Core.Rules;

// Cash, savings, diamonds, the credit score, and the daily and weekly cash flow.
public sealed partial class DataManager
{
    public const int MaxCredit = 100;

    const long MaxMoney = 10_000_000_000_000_000;
    const int MaxDiamonds = 999_999_999;

    /// <summary>One part in so many of a purse is small change.</summary>
    const int SmallChangeDivisor = 100;

    /// <summary>The number of weekly cash flows that are kept, including the current one.</summary>
    const int CashFlowWeeks = 4;

    bool HasCashFlow => PlayerData.moneyFluList.Count > 0;

    /// <summary>Whether an amount is too small for its purse to warn of its loss.</summary>
    public static bool IsSmallChange(long amount, long purse) => amount <= purse / SmallChangeDivisor;

    /// <summary>Adds to the cash, or takes from it down to 0, and books the change as income or outlay.</summary>
    public void ChangePlayerPro(long money)
    {
        ChangeCash(money);
        changePlayerEvent();
    }

    /// <summary>Adds to the cash or takes from it. What the cash cannot pay is taken from the savings, down to 0.</summary>
    public void ChangePlayerProBank(long money)
    {
        PlayerData.money = Math.Min(PlayerData.money + money, MaxMoney);
        if (PlayerData.money <= 0)
        {
            AddToSavings(PlayerData.money);
            PlayerData.money = 0;
        }
        BookTotal(money);
        ReportWealth();
        changePlayerEvent();
    }

    /// <summary>Moves money from the savings to the cash. A negative amount is a deposit.</summary>
    public void changeMoneyByBank(int money)
    {
        PlayerData.money = Math.Clamp(PlayerData.money + money, 0, MaxMoney);
        changeMoneyByBorrow(-money);
    }

    /// <summary>Adds to the savings without booking it, as for borrowed money.</summary>
    public void changeMoneyByBorrow(int money)
    {
        AddToSavings(money);
        ReportWealth();
        changePlayerEvent();
    }

    /// <summary>Adds to the savings or takes from them, within their range.</summary>
    internal void AddToSavings(long change) => PlayerData.bankAccount = Math.Clamp(PlayerData.bankAccount + change, 0, MaxMoney);

    /// <summary>Adds diamonds, or takes them down to 0.</summary>
    public void changeDiamonds(int change)
    {
        PlayerData.Diamonds = (int)Math.Clamp((long)PlayerData.Diamonds + change, 0, MaxDiamonds);
        changeDiamondsEvent();
    }

    /// <summary>Adds to the credit score or takes from it, within its range.</summary>
    public void setCreditValue(int change) => PlayerData.credit = Math.Clamp(PlayerData.credit + change, 0, MaxCredit);

    /// <summary>
    /// Starts the first weekly cash flow of a life, if there is none. Nothing is booked before that. The first night calls
    /// it, and so does every payment that can come earlier.
    /// </summary>
    public void OpenCashFlow()
    {
        if (!HasCashFlow) PlayerData.moneyFluList.Add(CreateCashFlow(Today));
    }

    /// <summary>Adds an amount to a line of this week's and today's cash flow. Cash and totals do not change.</summary>
    public void Book(long amount, Booking line)
    {
        if (!HasCashFlow) return;
        PlayerData.moneyFluList[^1].Add(line, amount);
        PlayerData.dayCashFlow.Add(line, amount);
    }

    /// <summary>Takes a price from the cash, and books it under a line of the cash flow.</summary>
    internal void Pay(int price, Booking line)
    {
        OpenCashFlow();
        BookPayment(price, line);
        ChangePlayerPro(-price);
    }

    /// <summary>Adds an amount to the cash, and books it under a line of the cash flow.</summary>
    internal void Earn(long amount, Booking line)
    {
        Book(amount, line);
        ChangePlayerPro(amount);
    }

    /// <summary>Applies the effect of an event card, a friend or a bout, and books what it gains or loses under the given line.</summary>
    /// <returns>What really changed.</returns>
    internal StatChange ApplyEventEffect(StatChange effect, Booking loss = Booking.Mishap, Booking gain = Booking.Windfall)
    {
        if (effect.Money > 0) Book(effect.Money, gain);
        else BookPayment(-effect.Money, loss);
        return ChangePlayerPro(effect);
    }

    /// <summary>Adds a gain to the total income, or a loss to the total outlay, of this week and today.</summary>
    internal void BookTotal(long change)
    {
        if (!HasCashFlow) return;
        foreach (var cashFlow in (ReadOnlySpan<MoneyFlu>)[PlayerData.moneyFluList[^1], PlayerData.dayCashFlow])
        {
            if (change > 0) cashFlow.income += change;
            else cashFlow.outlay -= change;
        }
    }

    /// <summary>Books as much of a price as the cash can pay. Call it before the cash changes.</summary>
    internal void BookPayment(long price, Booking line) => Book(Math.Min(price, PlayerData.money), line);

    // A loss is limited to the cash at hand, and only that much is booked.
    void ChangeCash(long amount)
    {
        var change = Math.Max(amount, -PlayerData.money);
        PlayerData.money = Math.Min(PlayerData.money + change, MaxMoney);
        BookTotal(change);
        ReportWealth();
    }

    void ReportWealth() => DoneMyTaskFollow_Once(TaskId.Guided.ReachWealth, PlayerData.money + PlayerData.bankAccount, 0);

    MoneyFlu CreateCashFlow(int dayNumber)
    {
        var (_, month, day) = DateOf(dayNumber);
        var weekOfMonth = WeekOfMonth(day);
        return new MoneyFlu { date = WeekCaption(month, weekOfMonth), month = month, weekOfMonth = weekOfMonth };
    }

    /// <summary>Keeps the day's cash flow as yesterday's, and starts a new one.</summary>
    void ReSetDayCashFlow()
    {
        PlayerData.previousDayCashFlow = PlayerData.dayCashFlow;
        PlayerData.dayCashFlow = CreateCashFlow(lastNewDay);
    }

    /// <summary>
    /// Starts a weekly cash flow if a week begins on the days that the daily rules run for. The weekly rules cannot do it: they run
    /// before all days of a long time step, and each day's costs belong to its own week.
    /// </summary>
    void StartWeekCashFlows()
    {
        for (var dayNumber = firstNewDay; dayNumber <= lastNewDay; dayNumber++)
        {
            if (dayNumber % DaysPerWeek == 0) StartWeekCashFlow(dayNumber);
        }
    }

    /// <summary>Closes the week's cash flow, starts a new one, and drops the oldest if there are too many.</summary>
    void StartWeekCashFlow(int firstDay)
    {
        var weeks = PlayerData.moneyFluList;
        if (HasCashFlow) Wealth.NoteIn(weeks[^1]);
        weeks.Add(CreateCashFlow(firstDay));
        if (weeks.Count > CashFlowWeeks) weeks.RemoveAt(0);
    }
}
