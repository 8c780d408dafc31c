using LanternStreet.Tests.Core.Events;
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Life;

/// <summary>Sleep, letters and furniture at home.</summary>
public class SleepRulesTests
{
    [Theory]
    [InlineData(22, 80, 1, 70)] // a poor bed gives 70% of the maximum, which depends on health
    [InlineData(22, 70, 1, 62)]
    [InlineData(22, 80, 10, 90)] // nine hours in a good bed
    [InlineData(2, 80, 10, 70)]
    [InlineData(22, 80, 15, 100)] // limited to the maximum
    public void A_night_restores_energy_by_the_bed_or_by_the_health(int hour, int healthy, int bed, int energy)
    {
        var life = CreateLifeWith(null, ("House", $$"""{"id":1,"type":1,"enegy":{{bed}}}"""));
        var player = life.PlayerData;
        player.SetDate(2, 1);
        player.hasHome = true;
        player.myHouse.id = HouseId.BoxRoom;
        player.hour = hour;
        player.healthy = healthy;
        player.energy = 0;
        life.Sleep.SleepAtHome();
        Assert.Equal((7, energy), (player.hour, player.energy));
    }

    [Theory]
    [InlineData(1000, 26)]
    [InlineData(-1000, 36)]
    public void House_and_mural_lower_pressure_for_eight_hours_and_overspending_raises_it(int balance, int press)
    {
        var life = CreateLifeWith(null, ("House", """{"id":1,"type":1,"press":-2}"""), ("Shop", """{"shopId":5,"press":-1}"""));
        var player = life.PlayerData;
        player.SetDate(2, 1);
        player.hasHome = true;
        player.myHouse.id = HouseId.BoxRoom;
        player.mural_id = 5;
        player.hour = 22;
        player.press = 50;
        player.dayCashFlow.income = Math.Max(balance, 0);
        player.dayCashFlow.outlay = Math.Max(-balance, 0);
        life.Sleep.SleepAtHome();
        Assert.Equal(press, player.press);
    }

    [Theory]
    [InlineData(2, CompanyType.None)] // also on the first days
    [InlineData(20, CompanyType.None)]
    [InlineData(20, CompanyType.GameCompany)]
    public void A_day_with_more_spent_than_earned_adds_pressure_for_everybody(int day, int company)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        player.SetDate(1, day, year: 1999);
        player.myCompanyType = company;
        player.hasHome = true;
        player.hour = 22;
        player.press = 50;
        player.dayCashFlow.outlay = 800;
        var forecast = life.Sleep.Forecast();
        life.Sleep.SleepAtHome();
        Assert.True(forecast.WillOverspend);
        Assert.Equal(50 + forecast.Recovery.Pressure + SleepRules.PressureForOverspending, player.press);
    }

    [Theory]
    [InlineData(500, 400, false)]
    [InlineData(500, 499, true)] // with the cost of living
    [InlineData(0, 400, false)] // a day without income is overspent anyway
    public void A_price_that_turns_the_day_into_an_overspent_one_is_known_before(int income, int price, bool tips)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        player.SetDate(1, 20, year: 1999);
        player.gameStatus = FirstDayStep.Over;
        player.money = 1000;
        player.dayCashFlow.income = income;
        var wasOverspent = life.Sleep.IsDayOverspent;
        Assert.Equal(life.Sleep.Forecast().WillOverspend, wasOverspent);
        Assert.Equal(tips, life.Sleep.WouldTipDay(price));
        player.dayCashFlow.outlay = price;
        Assert.Equal(tips, life.Sleep.Forecast().WillOverspend && !wasOverspent);
    }

    [Theory]
    [InlineData(300, true)] // more than the wage of 220, and less than it is with a won game
    [InlineData(450, false)]
    public void A_price_in_the_morning_is_known_to_be_covered_by_a_won_game_at_work(int price, bool isCovered)
    {
        var life = EventLife.Create();
        var player = life.PlayerData;
        player.SetDate(1, 16, year: 1999, hour: 7);
        life.Hiring.Employ(life.GameData.AllJobs[0]);
        life.OpenCashFlow();
        Assert.Equal((true, isCovered), (life.Sleep.WouldTipDay(price), life.Sleep.IsCoveredByWin(price)));

        player.dayCashFlow.outlay += price;
        life.Work.BeginShift();
        life.workValue = 1;
        life.Work.SettleShift(life.workTimes, points: 0, default, gameType: 2);
        Assert.Equal(!isCovered, life.Sleep.IsDayOverspent);
    }

    [Theory]
    [InlineData(13, true)]
    [InlineData(20, false)]
    public void An_owner_sleeps_on_at_the_weekend_unless_there_is_a_festival(int saturday, bool sleepsOn)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        player.myCompanyType = CompanyType.GameCompany;
        player.hasHome = player.sleepsThroughDaysOff = true;
        player.triggerEventList = [new EventControl { month = 2, days = [20], time = [17, 17], repeatTrigger = 1 }];
        player.SetDate(month: 2, day: saturday - 1);
        player.hour = 22;
        life.Sleep.SleepAtHome();
        Assert.Equal((saturday, sleepsOn), (player.day, life.Sleep.SleepsOn));
    }

    [Fact]
    public void The_start_money_covers_the_room_of_the_first_day()
    {
        var life = CreateLife();
        life.PlayerData.station = BirthStation.Parents;
        new TestManager(life).dialogueEnd();
        life.PlayerData.gameStatus = FirstDayStep.FindRoom;
        Assert.True(life.Homes.dealRent(life.GameData.AllHouses[0]));
        Assert.False(life.Sleep.IsDayOverspent);
    }

    [Theory]
    [InlineData(13, false, 0, true)]
    [InlineData(20, false, 0, false)] // a festival
    [InlineData(13, true, 0, false)] // a buyer in the newspaper
    [InlineData(13, false, 102, false)] // a breakdown
    public void An_owner_sleeps_on_at_the_weekend_unless_something_would_be_missed(int day, bool hasBuyer, int pressure, bool sleepsOn)
    {
        var life = EventLife.Create();
        var player = life.PlayerData;
        player.SetDate(month: 2, day: day - 1, year: 2001, hour: 22);
        player.myCompanyType = CompanyType.GameCompany;
        (player.hasHome, player.healthy, player.sleepsThroughDaysOff) = (true, 100, true);
        player.myHouse.id = HouseId.BoxRoom;
        if (hasBuyer) player.myInvests.AddRange(life.GameData.AllInvests.Select(row => new MyInvest { id = row.id, cost = 1000 }));

        life.Sleep.SleepAtHome();
        (player.isSick, player.press) = (false, pressure);
        life.Breakdowns.MustWarnOfPressure();

        Assert.Equal((WeekdayId.Saturday, hasBuyer, sleepsOn), (player.week, life.Newspaper.HasBuyer, life.Sleep.SleepsOn));
    }

    [Theory]
    [InlineData(DataManager.DaysPerWeek + 1, true)]
    [InlineData(DataManager.DaysPerWeek, false)]
    public void An_owner_gets_up_for_a_partner_who_would_leave_before_the_next_weekend(int daysLeft, bool sleepsOn)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        player.myCompanyType = CompanyType.GameCompany;
        player.SetDate(month: 2, day: 13, hour: SleepRules.WakeUpHour);
        player.npcs.Add(new Npc { gfState = RomanceState.Together, gfDays = ClosenessRules.DaysUntilBreakUp - daysLeft });
        life.Sleep.AcceptLostDay();
        Assert.Equal((sleepsOn, sleepsOn), (life.Sleep.SleepsOn, life.Sleep.CanSleepUntilMonday));
    }

    [Theory]
    [InlineData(50_000, false)]
    [InlineData(55_000, true)]
    public void Whoever_has_enough_cash_would_not_overspend_with_savings(int money, bool wouldHelp)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        player.gameStatus = FirstDayStep.Over;
        player.money = money;
        player.dayCashFlow.outlay = 55 - life.LivingCosts.CostsAtMidnight().Max;
        Assert.Equal((true, wouldHelp), (life.Sleep.Forecast().WillOverspend, life.Sleep.Forecast().SavingsWouldHelp));

        player.bankAccount = player.money;
        player.money = 100;
        Assert.Equal(wouldHelp, !life.Sleep.Forecast().WillOverspend);
    }

    [Fact]
    public void Letters_are_read_in_order_of_arrival_and_the_table_is_not_changed()
    {
        var life = CreateLife();
        var player = life.PlayerData;
        foreach (var (id, days) in new[] { (LetterId.ToParents, 2), (LetterId.ToOldFriend, 0), (LetterId.LoanReminder, 0) })
            player.getLetters.Add(life.GameData.AllLetters.Find(id)! with { arriveDay = days });

        Assert.Equal(
            [LetterId.ToOldFriend, LetterId.LoanReminder, null],
            [life.Letters.TakeNext()?.id, life.Letters.TakeNext()?.id, life.Letters.TakeNext()?.id]);
        Assert.False(life.Letters.LookForPost());
        life.ChangeDate(0, 0, 2, 0, 0);
        Assert.True(life.Letters.LookForPost());
        Assert.Equal(0, life.GameData.AllLetters.Find(LetterId.ToParents)!.arriveDay);
    }

    [Fact]
    public void Bought_furniture_is_new_only_once()
    {
        const int Bought = 5;
        const int NotBought = 6;
        var life = CreateLife();
        life.PlayerData.propList2.Add(new() { propId = Bought });

        Assert.False(life.Furniture.MarkAsSeen(NotBought));
        Assert.True(life.Furniture.MarkAsSeen(Bought));
        Assert.False(life.Furniture.MarkAsSeen(Bought));
    }

    [Theory]
    [InlineData(6, false)]
    [InlineData(7, true)]
    [InlineData(17, true)]
    [InlineData(18, false)]
    public void Only_going_to_bed_by_day_asks_first(int hour, bool asks)
    {
        var life = CreateLife();
        life.PlayerData.hour = hour;
        Assert.Equal(asks, life.Sleep.AsksAboutLostDay);
    }

    [Theory]
    [InlineData(17, false)]
    [InlineData(16, true)]
    public void Whoever_comes_straight_from_work_is_not_asked(int endOfShift, bool asks)
    {
        var life = CreateLife();
        life.Hiring.Employ(new Job { StartWorkHour = 9, EndWorkHour = endOfShift });
        (life.PlayerData.hour, life.PlayerData.minute, life.PlayerData.dayWork) = (17, 30, WorkRules.ShiftDone);
        Assert.Equal(asks, life.Sleep.AsksAboutLostDay);
    }

    [Fact]
    public void An_owner_sleeps_through_days_off_as_agreed_but_not_through_a_festival_and_no_longer_after_staying_up()
    {
        var life = CreateLife();
        var player = life.PlayerData;
        (player.mode, player.myCompanyType) = (Mode.平民, CompanyType.GameCompany);
        player.triggerEventList = [new EventControl { month = 2, days = [20], time = [17, 17], repeatTrigger = 1 }];
        player.SetDate(month: 2, day: 13, hour: SleepRules.WakeUpHour);
        life.Sleep.AcceptLostDay();
        Assert.True(life.Sleep.SleepsOn);

        player.SetDate(month: 2, day: 19, hour: SleepRules.WakeUpHour);
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.False(life.Sleep.SleepsOn);
        player.remindList.Clear();
        Assert.True(life.Sleep.SleepsOn);

        player.SetDate(month: 2, day: 27, hour: SleepRules.WakeUpHour);
        life.Sleep.StayUp();
        Assert.Equal((false, true), (life.Sleep.SleepsOn, life.Sleep.AsksAboutLostDay));
    }

    [Theory]
    [InlineData(0, false, true)]
    [InlineData(0, true, false)]
    [InlineData(800, false, false)]
    public void An_owner_can_sleep_from_Saturday_to_Monday_unless_a_shift_or_the_doctor_waits_on_Sunday(int pay, bool isIll, bool canSleep)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        (player.myCompanyType, player.money, player.isSick, player.sick) = (CompanyType.GameCompany, 1000, isIll, new Sick());
        player.SetDate(month: 2, day: 13, hour: 16);
        life.Hiring.Employ(new Job { StartWorkHour = 9, EndWorkHour = 15, money = pay });
        player.dayWork = WorkRules.ShiftDone;

        life.Sleep.AcceptLostDay();

        Assert.Equal(
            (canSleep, canSleep, canSleep),
            (life.Sleep.CanSleepUntilMonday, player.sleepsThroughDaysOff, life.Sleep.SleepsThroughWeekend));
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void On_Friday_the_bed_speaks_of_the_weekend_unless_the_shop_works_on_Saturday(int workingDays, bool sleepsThrough)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        (player.myCompanyType, player.sleepsThroughDaysOff) = (CompanyType.OnlineShop, true);
        player.businessCompanyBase.weekState = ShopWeekState.Working;
        player.businessCompanyBase.schedule = WorkSchedule.All.Single(schedule => schedule.Days == workingDays).Id;
        player.SetDate(month: 2, day: 12, hour: 19); // overtime lasts until 21:00
        Assert.Equal(sleepsThrough, life.Sleep.SleepsThroughWeekend);
    }
}
