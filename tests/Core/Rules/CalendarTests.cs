using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class CalendarTests
{
    // Days are counted by an overdue loan, weeks by the weeks lived, months and years by the game company's books.
    [Theory]
    [InlineData("2000-1-9 23:30", 0, 1, 30, "2000-1-10 01:00", 3, 1, 0, 0, 0)] // over midnight
    [InlineData("2000-1-9 08:00", 0, 48, 0, "2000-1-11 08:00", 4, 1, 0, 0, 0)] // two midnights in one step, one day's rules
    [InlineData("2000-1-9 08:00", 3, 0, 0, "2000-1-12 08:00", 5, 3, 0, 0, 0)]
    [InlineData("2000-1-9 08:00", 7, 0, 0, "2000-1-16 08:00", 2, 7, 1, 0, 0)] // the same weekday, and yet a week has turned
    [InlineData("2000-1-14 12:00", 1, 0, 0, "2000-1-15 12:00", 1, 1, 1, 0, 0)]
    [InlineData("2000-1-28 12:00", 28, 0, 0, "2000-2-28 12:00", 7, 28, 4, 1, 0)]
    [InlineData("2000-4-28 22:00", 0, 2, 0, "2001-1-1 00:00", 1, 1, 1, 1, 1)] // a new year turns everything
    [InlineData("2000-1-9 08:00", 0, 0, 59, "2000-1-9 08:59", 2, 0, 0, 0, 0)]
    public void Time_carries_and_every_period_that_turned_runs_its_rules(
        string start, int days, int hours, int minutes, string end, int weekday,
        int newDays, int newWeeks, int newMonths, int newYears)
    {
        var life = LifeAt(start);
        var player = life.PlayerData;
        player.myCompanyType = 2;
        player.npcs[0].loanStatus = 1;

        life.ChangeDate(0, 0, days, hours, minutes);

        Assert.Equal(end, $"{player.year}-{player.month}-{player.day} {player.hour:00}:{player.minute:00}");
        Assert.Equal(weekday, player.week);
        Assert.Equal(
            (newDays, newWeeks, newMonths, newYears),
            (player.npcs[0].loanDays, player.weeks, player.gameCompanyBase.noGameMonths, player.gameCompanyBase.years - 1));
    }

    [Fact]
    public void No_step_jumps_over_the_day_a_rule_waits_for()
    {
        var life = LifeAt("1999-1-13 09:00");
        life.PlayerData.myCompanyType = 1;

        life.ChangeDate(0, 0, 5, 0, 0);

        Assert.Equal(1, life.PlayerData.barLock); // since day 14
        Assert.Equal(1, life.PlayerData.businessCompanyBase.weeks); // since the first day of the week
    }

    [Fact]
    public void A_new_year_closes_the_books_of_the_game_company_and_brings_its_taxes_back()
    {
        var life = LifeAt("2000-4-28 22:00");
        var company = life.PlayerData.gameCompanyBase;
        life.PlayerData.myCompanyType = 2;
        life.InitGameCompanyFundFlus();
        company.FundFlus[^1].gameIncome = 700;
        life.PlayerData.triggeredBaseEventTrends = [new() { id = 50003 }, new() { id = 31001 }];

        life.ChangeDate(0, 0, 0, 2, 0);

        Assert.Equal([0, 0, 0, 700], company.agedFundFlus.Select(month => month.gameIncome));
        Assert.Equal([2001, 2001, 2001, 2001], company.FundFlus.Select(month => month.year));
        Assert.Equal(31001, Assert.Single(life.PlayerData.triggeredBaseEventTrends).id);
    }

    [Fact]
    public void Dates_are_reckoned_by_the_calendar_of_the_street()
    {
        var life = LifeAt("2000-2-3 09:00");

        Assert.Equal([2001, 1, 2, 2], life.GetDateByPara([2000, 4, 27], 3));
        Assert.Equal(4, life.GetDaysFromOldDate([2000, 1, 27]));
        Assert.Equal(112, life.GetDaysFromDate([2001, 2, 3]));
    }

    [Theory]
    [InlineData(50, 3, 41)]
    [InlineData(5, 1, 2)]
    [InlineData(2, 1, 2)] // an illness never takes the last energy
    public void Illness_drains_energy_with_every_hour(int energy, int hours, int left)
    {
        var life = LifeAt("2000-1-9 09:00");
        life.PlayerData.isSick = true;
        life.PlayerData.sick = life.GameData.AllSicks[0];
        life.PlayerData.energy = energy;

        life.ChangeDate(0, 0, 0, hours, 0);

        Assert.Equal(left, life.PlayerData.energy);
    }

    static DataManager LifeAt(string time)
    {
        var life = CreateLife();
        var parts = time.Split('-', ' ', ':').Select(int.Parse).ToArray();
        life.PlayerData.SetDate(parts[1], parts[2], parts[3], parts[4], parts[0]);
        return life;
    }
}
