/*
 * Checks how time passes in a life and which rules a new day, week, month or year sets off. The
 * calendar has four months of 28 days, and weekdays run from 1 to 7. Tests start a life at a given
 * moment with CreateLifeAt, call ChangeDate with days, hours and minutes, and read the results
 * from the player data, mostly from counters that the periodic rules raise.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class CalendarTests
{
    // Each period's rules raise a counter: the days of a loan, the weeks lived, and the game company's months and years.
    [Theory]
    [InlineData("2000-1-9 23:30", 0, 1, 30, "2000-1-10 01:00", 3, 1, 0, 0, 0)] // over midnight
    [InlineData("2000-1-9 08:00", 0, 48, 0, "2000-1-11 08:00", 4, 1, 0, 0, 0)] // hours run the daily rules only once
    [InlineData("2000-1-9 08:00", 3, 0, 0, "2000-1-12 08:00", 5, 3, 0, 0, 0)]
    [InlineData("2000-1-9 08:00", 7, 0, 0, "2000-1-16 08:00", 2, 7, 1, 0, 0)] // the same weekday of the next week
    [InlineData("2000-1-14 12:00", 1, 0, 0, "2000-1-15 12:00", 1, 1, 1, 0, 0)]
    [InlineData("2000-1-28 12:00", 28, 0, 0, "2000-2-28 12:00", 7, 28, 4, 1, 0)]
    [InlineData("2000-4-28 22:00", 0, 2, 0, "2001-1-1 00:00", 1, 1, 1, 1, 1)] // a new year begins all four periods
    [InlineData("2000-1-9 08:00", 0, 0, 59, "2000-1-9 08:59", 2, 0, 0, 0, 0)]
    public void Time_carries_and_every_new_period_runs_its_rules(
        string start, int days, int hours, int minutes, string end, int weekday,
        int newDays, int newWeeks, int newMonths, int newYears)
    {
        var life = CreateLifeAt(start);
        var player = life.PlayerData;
        // A game company and an owed loan are needed for the counters compared below to move.
        player.myCompanyType = CompanyType.GameCompany;
        player.npcs[0].loanStatus = FriendLoanStatus.Owed;

        life.ChangeDate(0, 0, days, hours, minutes);

        Assert.Equal(end, $"{player.year}-{player.month}-{player.day} {player.hour:00}:{player.minute:00}");
        // A month is exactly four weeks, so the weekday follows from the day alone: day 9 gives (9
        // - 1) % 7 + 1 = 2 in any month.
        Assert.Equal(weekday, player.week);
        // The years of the company start at 1, the other counters at 0.
        Assert.Equal(
            (newDays, newWeeks, newMonths, newYears),
            (player.npcs[0].loanDays, player.weeks, player.gameCompanyBase.noGameMonths, player.gameCompanyBase.years - 1));
    }

    [Fact]
    public void A_step_of_several_days_runs_the_rules_of_the_days_in_between()
    {
        // Five days lead from day 13 to day 18. Day 14 and day 15, the first of a week, are both
        // passed on the way and are neither start nor end.
        var life = CreateLifeAt("1999-1-13 09:00");
        life.PlayerData.myCompanyType = CompanyType.OnlineShop;

        life.ChangeDate(0, 0, 5, 0, 0);

        Assert.Equal(1, life.PlayerData.barLock); // the rule of day 14
        Assert.Equal(1, life.PlayerData.businessCompanyBase.weeks); // the rule of the first day of a week
    }

    [Fact]
    public void A_new_year_archives_the_game_company_accounts_and_resets_the_tax_event()
    {
        // Any event other than the yearly tax will do; it must survive the new year.
        const int OtherEvent = 31001;
        var life = CreateLifeAt("2000-4-28 22:00");
        var company = life.PlayerData.gameCompanyBase;
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.StudioAccount.InitGameCompanyFundFlus();
        // The accounts hold one entry per month, so the last one is month 4.
        company.FundFlus[^1].gameIncome = 700;
        life.PlayerData.triggeredBaseEventTrends = [new() { id = BaseEventId.YearlyTax }, new() { id = OtherEvent }];

        // Two hours after 22:00 on the last day of the year is midnight, the first moment of 2001.
        life.ChangeDate(0, 0, 0, 2, 0);

        Assert.Equal([0, 0, 0, 700], company.agedFundFlus.Select(month => month.gameIncome));
        // Four fresh entries for the new year have taken the place of the archived ones.
        Assert.Equal([2001, 2001, 2001, 2001], company.FundFlus.Select(month => month.year));
        Assert.Equal(OtherEvent, Assert.Single(life.PlayerData.triggeredBaseEventTrends).id);
    }

    [Fact]
    public void Date_arithmetic_uses_years_of_four_months_of_28_days()
    {
        var life = CreateLifeAt("2000-2-3 09:00");

        // Three days after 27 April come 28 April, 1 January and 2 January. The fourth number is
        // the weekday.
        Assert.Equal([2001, 1, 2, 2], life.GetDateByPara([2000, 4, 27], 3));
        // From day 27 it is one day to the end of the month and three more to day 3. A full year
        // is 4 × 28 = 112 days.
        Assert.Equal(4, life.GetDaysFromOldDate([2000, 1, 27]));
        Assert.Equal(112, life.GetDaysFromDate([2001, 2, 3]));
    }

    /// <summary>
    /// The illness used here takes 3 energy an hour: 50 - 3 × 3 = 41 and 5 - 3 = 2. With 2 left,
    /// the hour takes nothing.
    /// </summary>
    [Theory]
    [InlineData(50, 3, 41)]
    [InlineData(5, 1, 2)]
    [InlineData(2, 1, 2)] // no drain if it would use up the energy
    public void Illness_drains_energy_with_every_hour(int energy, int hours, int energyAfter)
    {
        var life = CreateLifeAt("2000-1-9 09:00");
        life.PlayerData.isSick = true;
        // The drain comes from the illness itself, so the flag alone is not enough for the test.
        life.PlayerData.sick = life.GameData.AllSicks[0];
        life.PlayerData.energy = energy;

        life.ChangeDate(0, 0, 0, hours, 0);

        Assert.Equal(energyAfter, life.PlayerData.energy);
    }

    static DataManager CreateLifeAt(string time)
    {
        var life = CreateLife();
        // Cuts "2000-1-9 23:30" into year, month, day, hour and minute, in that order.
        var parts = time.Split('-', ' ', ':').Select(int.Parse).ToArray();
        life.PlayerData.SetDate(year: parts[0], month: parts[1], day: parts[2], hour: parts[3], minute: parts[4]);
        return life;
    }
}
