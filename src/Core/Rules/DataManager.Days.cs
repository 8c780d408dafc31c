namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    static readonly int[] DailyCompanyEvents = [3, 6, 7];

    // The days that the current run of the daily rules stands for: a step of many hours can make one run of two days.
    int firstNewDay, lastNewDay;

    /// <summary>Runs the daily rules. Every run sees the final date; rules for a certain day ask <see cref="Comes"/>.</summary>
    void RunDays(int days, int runs)
    {
        lastNewDay = Today - days;
        for (var left = runs; left > 0; left--)
        {
            firstNewDay = lastNewDay + 1;
            lastNewDay = Today - left + 1;
            EveryDay();
        }
        SaveDay();
    }

    /// <summary>Whether this day of the month, or of a shorter period, is among the days now beginning.</summary>
    bool Comes(int day, int period = DaysOfMonth)
    {
        for (var number = firstNewDay; number <= lastNewDay; number++)
        {
            if (number % period + 1 == day) return true;
        }
        return false;
    }

    void EveryDay()
    {
        ResetTaskDaily();
        PlayerData.PopStarLevelsByDay = 0;
        OpenFirstMonthPlaces();
        ResetJobTask(10001);
        ResetJobTask(10015);
        RunCompanyDay();
        NpcBuffChangeAttr();
        foreach (var kind in DailyCompanyEvents) CheckWaitingBaseEvents(kind, 0);
        StartStockDay();
        AgePets();
        PlayerData.remindList.Clear();
        PayPhoneAndComputer();
        if (PlayerData.myCompanyType == 0) checkNoHomePress();
        StartNpcDay();
        RefillShop();
        CountDownEventsAndLetters();
        CountDownInsurance();
        PlayerData.newsInvestSell = PlayerData.newsInvestBuy = false;
        ResetNews();
        PlayerData.dayWork = 0;
        OpenBooks();
        PayInterest();
        PayLivingCost();
        PayInvestments();
        if (IsAtHome || IsOnMap) LiveThroughNight();
        CountUnpaidRent();
        CountDatingDays();
        ReSetDayCashFlow();
    }
}
