/*
 * Checks a shift from the decision to leave, through waiting and working, to the payslip and the
 * reminder of a missed day. `BeginShift` waits until the shift starts and stores the hours in
 * `workTimes`; `SettleShift` then moves the clock, takes energy and pays, and `PayShiftAgain` can
 * double the slip once. The forecasts for pay, energy and trips are compared with fixed numbers or
 * with what these steps really do. The constructor hires the player, and tests adjust job, clock
 * and status on the shared `life` before they ask.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Career;

/// <summary>A shift from its start to the payslip. The job is at the bank, from 9:00 to 17:00, for 250 coins.</summary>
public class WorkRulesTests
{
    const int GameWithoutGains = 2;

    /// <summary>
    /// The single contact is the boss at the bank, whose first heart is full at a closeness of 100.
    /// The award needs two won shifts, given by `con1`.
    /// </summary>
    readonly DataManager life = CreateLifeWith(null,
        ("Contact", $$"""{"id":{{ContactId.Banker}},"closeLevel":[100,100]}"""),
        ("JobAward", """{"id":1,"con1":2}"""),
        ("Sences", $$"""{"id":{{PlaceId.Bank}},"senceStartTime":900,"senceEndTime":1700}"""));

    PlayerData Player => life.PlayerData;

    public WorkRulesTests()
    {
        // Eight hours for 250 coins make 31.25 an hour, and pay for part of a shift is cut to
        // whole coins: seven hours bring 218, so the first lost hour costs 32. The five different
        // values in `baseAttr` reveal any mix-up in their order.
        life.Hiring.Employ(new Job
        {
            jobType = JobLine.Bank,
            jobLevel = 1,
            money = 250,
            StartWorkHour = 9,
            EndWorkHour = 17,
            costEnergy = -5,
            baseAttr = [1, 2, 3, 4, 5],
            limitValue = 100,
        });
        Player.energy = 100;
        Player.healthy = 100;
        Player.money = 1000;
        Player.payRatio = 1;
    }

    /// <summary>
    /// The turn passes only when a shift is settled with its game. A win in the same kind of game
    /// at the university, settled in between, must not change whose turn it is.
    /// </summary>
    [Fact]
    public void The_games_of_a_shift_take_turns()
    {
        Assert.Equal(ShiftGame.Stars, life.Work.NextGame);
        life.Work.SettleShift(1, 0, default, ShiftGame.Stars.GameType);
        life.PipeOut.SettleWin(PipeOutType.University, default);
        Assert.Equal(ShiftGame.Ball, life.Work.NextGame);
        life.Work.SettleShift(1, 0, default, ShiftGame.Ball.GameType);
        Assert.Equal(ShiftGame.Stars, life.Work.NextGame);
    }

    /// <summary>
    /// The loss is the pay for leaving now minus the pay for leaving four hours later, both with a
    /// ride of half an hour. From 7:30 the player is at work at 12:00, where five hours still bring
    /// 156, and 250 - 156 = 94. At 15:00 only two hours were left to earn, which is 62.
    /// </summary>
    [Theory]
    [InlineData(9, "7:30", 94)] // at work at 12:00
    [InlineData(9, "15:00", 62)] // all that is left
    [InlineData(9, "17:00", 0)] // the shift is over
    [InlineData(12, "7:30", 0)]
    [InlineData(12, "9:00", 32)]
    [InlineData(15, "7:30", 0)]
    public void Four_hours_elsewhere_cost_the_pay_of_the_hours_that_are_missed(int startHour, string time, int lostPay)
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.job = Player.job! with { StartWorkHour = startHour, EndWorkHour = startHour + 8 };
        (Player.hour, Player.minute) = (int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]));
        // The second figure is twice the first, as a won game doubles the pay of a shift.
        Assert.Equal(new PayLoss(lostPay, 2 * lostPay), life.Work.PayLostIn(hours: 4));
        Player.isEmployee = false;
        Assert.True(life.Work.PayLostIn(hours: 4).IsNone);
    }

    /// <summary>
    /// The trip is followed by the ride to work, and a started hour counts as worked. At 9:00 the
    /// detour ends at work at 10:00 instead of 9:30 and loses an hour. At 9:30 it ends at 10:30
    /// instead of 10:00, which is still the same hour.
    /// </summary>
    [Theory]
    [InlineData(PlaceId.Hospital, "9:00", 32)] // an hour later at work
    [InlineData(PlaceId.Hospital, "9:30", 0)] // later in the same hour
    [InlineData(PlaceId.Hospital, "7:00", 0)]
    [InlineData(PlaceId.Hospital, "17:00", 0)] // the shift is over
    [InlineData(PlaceId.Bank, "9:00", 0)] // the way to work itself
    public void A_trip_names_the_pay_of_the_hour_that_it_takes_from_the_shift(int placeId, string time, int lostPay)
    {
        SetClock(time);
        Player.gameStatus = FirstDayStep.Over;
        Player.job = Player.job! with { sceneId = PlaceId.Bank };
        var trip = life.Trips.CostOfRide;
        Assert.Equal(new PayLoss(lostPay, 2 * lostPay), life.Work.PayLostOnTrip(placeId, trip));

        Assert.Equal(lostPay > 0, life.Work.IsShortenedBy(placeId, trip));
        // On Saturday no trip counts as shortening the shift, even one that costs pay on a
        // weekday.
        Player.week = WeekdayId.Saturday;
        Assert.False(life.Work.IsShortenedBy(placeId, trip));
    }

    /// <summary>
    /// Compares the forecast at home with the refusal at work. One point below the announced energy
    /// must be refused in both places, and exactly that energy accepted in both, so the limit is
    /// neither too strict nor too lax.
    /// </summary>
    [Theory]
    [InlineData("6:30", 9, 0)] // two hours at the closed door
    [InlineData("9:30", 12, 0)] // two hours inside
    [InlineData("10:45", 9, 0)] // late for the shift
    [InlineData("10:45", 9, 3)] // and ill
    public void The_energy_for_a_shift_is_known_before_the_way(string time, int startHour, int illness)
    {
        SetClock(time);
        Player.gameStatus = FirstDayStep.Over;
        Player.job = Player.job! with { sceneId = PlaceId.Bank, StartWorkHour = startHour };
        (Player.isSick, Player.sick) = (illness > 0, new Sick { energyByHour = illness });
        var needed = life.Work.EnergyToBeginIfLeavingNow;

        Assert.Equal((Refusal.TooTired, Refusal.TooTired), RefusalsWith(needed - 1));
        Assert.Equal((null, null), RefusalsWith(needed));

        (Refusal? BeforeWay, Refusal? AtWork) RefusalsWith(int energy)
        {
            // Riding and waiting change clock and energy, so both are set anew for each run. The
            // forecast and the waiting time must be read before the ride, because they describe
            // the moment of leaving.
            SetClock(time);
            Player.energy = energy;
            var refusal = life.Work.RefusalOfShiftIfLeavingNow();
            // What the way costs beyond the ride is the wait at the closed door. For 6:30 that is
            // two hours, from 7:00 to 9:00.
            var wait = life.Trips.CostOfHeadingFor(PlaceId.Bank).Minutes - life.Trips.CostOfRide.Minutes;
            life.Trips.Ride();
            life.Trips.WaitAtDoor(wait);
            return (refusal, life.Work.RefusalOfShift());
        }
    }

    /// <summary>
    /// Whether today's shift is open or done makes no difference: three days away cost three full
    /// payments.
    /// </summary>
    [Theory]
    [InlineData("7:30", WorkRules.ShiftOpen)]
    [InlineData("19:30", WorkRules.ShiftDone)]
    public void Days_away_cost_a_whole_shift_each(string time, int dayWork)
    {
        SetClock(time);
        Player.dayWork = dayWork;

        Assert.Equal(3 * Player.job!.money, life.Work.PayLostInDays(3).Quiet);
        Player.isEmployee = false;
        Assert.True(life.Work.PayLostInDays(3).IsNone);
    }

    /// <summary>
    /// With the boss the player is already at the bank, so an hour from 8:30 ends at 9:30 within
    /// the first hour of work. From the librarian a ride follows, which ends at 10:00 and loses
    /// that hour.
    /// </summary>
    [Theory]
    [InlineData(ContactId.Banker, "8:30", 0)] // no ride from the boss to the counter
    [InlineData(ContactId.Banker, "9:00", 32)]
    [InlineData(ContactId.Librarian, "8:30", 32)]
    public void An_hour_with_a_friend_costs_the_pay_that_it_delays(int contact, string time, int lostPay)
    {
        Player.gameStatus = FirstDayStep.Over;
        SetClock(time);

        // The contact table holds only the banker, so the librarian has to be made here.
        Assert.Equal(lostPay, life.Work.PayLostWith(life.GetNpcById(contact) ?? new Npc { id = contact }, hours: 1).Quiet);
    }

    /// <summary>
    /// With a ride of half an hour, leaving at 7:30 means 60 minutes until the shift at 9:00, and
    /// leaving at 7:29 means 61. The limit lies between the two.
    /// </summary>
    [Theory]
    [InlineData("7:29", false)] // more than an hour at the door would cost energy
    [InlineData("7:30", true)]
    [InlineData("12:00", true)]
    [InlineData("17:00", false)]
    public void It_is_time_to_leave_once_the_wait_costs_no_energy(string time, bool isTime)
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.job = Player.job! with { sceneId = PlaceId.Bank };
        SetClock(time);

        Assert.Equal(isTime, life.Work.IsTimeToLeave);
    }

    /// <summary>
    /// The limit is stricter than the real cost of five for each hour. At 7:00 two hours of waiting
    /// take 4 each and eight hours of work ask for 6 each, so 56 is refused and 57 is enough.
    /// </summary>
    [Theory]
    [InlineData("9:00", 100, 100, 0)]
    [InlineData("9:00", 49, 100, 0)]
    [InlineData("9:00", 48, 100, SharedTxt.TooTired)] // more than six for each hour is required
    [InlineData("13:00", 25, 100, 0)]
    [InlineData("7:00", 56, 100, SharedTxt.TooTired)] // waiting costs energy too
    [InlineData("7:00", 57, 100, 0)]
    [InlineData("9:00", 100, 69, WorkRules.Txt.TooIll)]
    [InlineData("17:00", 100, 100, WorkRules.Txt.ShiftIsOver)]
    public void A_shift_is_refused_if_the_player_is_ill_tired_or_too_late(string time, int energy, int health, int refusal)
    {
        SetClock(time);
        Player.energy = energy;
        Player.healthy = health;

        Assert.Equal(TestLife.RefusalWith(refusal), life.Work.RefusalOfShift());
    }

    /// <summary>
    /// During the shift the answer is 0, since it can still be joined. After its end the minutes
    /// run to 9:00 the next day, whether or not today's shift was worked.
    /// </summary>
    [Theory]
    [InlineData("7:30", false, 90)]
    [InlineData("9:00", false, 0)]
    [InlineData("16:59", false, 0)]
    [InlineData("17:00", true, 16 * 60)]
    [InlineData("22:30", false, 10 * 60 + 30)] // today's shift was missed
    public void The_next_shift_is_today_or_tomorrow(string time, bool isWorked, int minutes)
    {
        SetClock(time);
        if (isWorked) Player.dayWork = WorkRules.ShiftDone;

        Assert.Equal(minutes, life.Work.MinutesToNextShift);
    }

    /// <summary>
    /// Waiting moves the clock to 9:00 and takes 4 energy for each full hour, so two hours leave
    /// 92. A late start keeps its time: 9:30 still counts as eight hours, because the started hour
    /// is paid in full.
    /// </summary>
    [Theory]
    [InlineData("7:00", 8, 92, "9:00")]
    [InlineData("8:30", 8, 100, "9:00")] // only full hours of waiting cost energy
    [InlineData("9:30", 8, 100, "9:30")]
    [InlineData("13:00", 4, 100, "13:00")]
    public void An_early_player_waits_and_a_late_player_works_fewer_hours(string time, int hours, int energy, string begin)
    {
        SetClock(time);

        life.Work.BeginShift();

        Assert.Equal((hours, energy, begin), (life.workTimes, Player.energy, $"{Player.hour}:{Player.minute:00}"));
    }

    /// <summary>
    /// Ten points double the pay of 250, and the study bonus is the share of `payRatio` above 1.
    /// The row with 1.2 guards the rounding: 1.2 - 1 is slightly below 0.2 as a double, so cutting
    /// off the product with 250 could give 49 instead of 50. The gains of a game replace those of
    /// the job, as 30 rather than 35 in the first place shows.
    /// </summary>
    [Theory]
    [InlineData(WorkRules.NoGame, 0, 1.0, 250, 0, "5 1 2 3 4", 0)]
    [InlineData(WorkRules.NoGame, 0, 1.5, 250, 125, "5 1 2 3 4", 0)]
    [InlineData(WorkRules.NoGame, 0, 1.2, 250, 50, "5 1 2 3 4", 0)]
    [InlineData(WorkRules.GameWithGains, 10, 1.0, 500, 0, "30 10 0 20 0", 6)]
    [InlineData(GameWithoutGains, 10, 1.0, 500, 0, "5 1 2 3 4", 6)]
    [InlineData(WorkRules.GameWithGains, 0, 1.0, 250, 0, "30 10 0 20 0", 0)] // a lost game still gives its attributes
    public void Settling_a_shift_pays_money_attributes_points_and_performance(
        int gameType, int points, double payRatio, int pay, int studyBonus, string gains, int performance)
    {
        Player.payRatio = payRatio;
        life.Work.BeginShift();
        life.workValue = points;
        // The attributes must be read before settling, which adds the gains to the player.
        var before = Player.Attributes;
        var gameGains = new Attributes(Leader: 30, Social: 10, Passion: 20);

        var slip = life.Work.SettleShift(life.workTimes, points, gameGains, gameType);

        Assert.Equal((pay + studyBonus, studyBonus), (slip.Pay.Total, slip.Pay.StudyBonus));
        Assert.Equal(gains, string.Join(' ', Attributes.Kinds.Select(attribute => slip.Gains[attribute])));
        Assert.Equal(before + slip.Gains, Player.Attributes);
        // Eight hours take the clock from 9 to 17 and the energy from 100 to 60.
        Assert.Equal(
            (1000 + pay + studyBonus, 60, 17, WorkRules.ShiftDone),
            (Player.money, Player.energy, Player.hour, Player.dayWork));
        Assert.Equal((performance, performance, points), (Player.job!.value, slip.Performance, Player.point));
        Assert.Equal(life.GetNpcById(ContactId.Banker)!.close, slip.BossCloseness);
        Assert.Equal(Refusal.Of(WorkRules.Txt.ShiftIsOver), life.Work.RefusalOfShift());
    }

    /// <summary>
    /// A won shift brings 5 closeness, but from 97 only 3 are left until the heart is full. The
    /// payslip must name the 3 that were really added.
    /// </summary>
    [Fact]
    public void The_payslip_names_only_the_closeness_that_still_fits_into_the_heart()
    {
        life.GetNpcById(ContactId.Banker)!.close = 97;
        life.Work.BeginShift();
        life.workValue = 1;

        Assert.Equal(3, life.Work.SettleShift(life.workTimes, 1, default, GameWithoutGains).BossCloseness);
        Assert.Equal(1, life.GetNpcLevel(ContactId.Banker));
    }

    /// <summary>
    /// Shifts without points do not count towards the award. Once both wins are reached, a further
    /// win is left off the payslip.
    /// </summary>
    [Fact]
    public void The_payslip_names_the_award_for_which_a_win_has_counted_up_to_the_last_one()
    {
        life.ChangeMyJobAwardStatusById(1, JobAwardStatus.Collecting);

        Assert.Empty(Work(points: 0));
        Assert.Equal([new AwardProgress(1, Wins: 1, RequiredWins: 2)], Work(points: 10));
        Assert.Equal([new AwardProgress(1, Wins: 2, RequiredWins: 2)], Work(points: 10));
        Assert.Empty(Work(points: 10));

        IReadOnlyList<AwardProgress> Work(int points)
        {
            life.workValue = points;
            return life.Work.SettleShift(1, points, default, GameWithoutGains).Awards;
        }
    }

    /// <summary>
    /// Working takes 8 × 5 = 40, and the hour of waiting from 8:00 takes 4 more. An illness takes
    /// its 2 for all nine hours, waiting included: 44 + 18 = 62.
    /// </summary>
    [Theory]
    [InlineData("9:00", 0, -40)]
    [InlineData("8:00", 0, -44)]
    [InlineData("8:00", 2, -62)]
    public void Workplace_and_payslip_show_all_energy_that_waiting_working_and_an_illness_take(
        string time, int energyOfIllness, int change)
    {
        SetClock(time);
        Player.isSick = energyOfIllness > 0;
        Player.sick = new Sick { energyByHour = energyOfIllness };
        // The announcement has to be read before `BeginShift`, which already takes the energy for
        // waiting.
        var announced = life.Work.ShiftEnergyChange;

        life.Work.BeginShift();
        var slip = life.Work.SettleShift(life.workTimes, 0, default, WorkRules.NoGame);

        Assert.Equal((change, change, change), (announced, slip.Energy, Player.energy - 100));
    }

    /// <summary>
    /// The win pays 500 coins and 10 points, and one repetition makes that 1000 and 20. Energy,
    /// workdays, performance and the boss's closeness stay as after the first payment, and the
    /// third call must change nothing.
    /// </summary>
    [Fact]
    public void A_second_payment_repeats_money_and_points_but_not_energy_or_performance()
    {
        life.Work.BeginShift();
        life.workValue = 10;
        var slip = life.Work.SettleShift(8, 10, new Attributes(1, 1, 1, 1, 1), WorkRules.GameWithGains);

        slip = life.Work.PayShiftAgain(slip);
        slip = life.Work.PayShiftAgain(slip); // refused

        Assert.Equal((1000, 20), (slip.TotalMoney, slip.TotalPoints));
        Assert.Equal((2000, 20, 60, 1), (Player.money, Player.point, Player.energy, Player.workdays));
        Assert.Equal((6, 5), (Player.job!.value, life.GetNpcById(ContactId.Banker)!.close));
    }

    /// <summary>
    /// Eight hours from 16:30 cross midnight. The new day must begin with `dayWork` at 0, or its
    /// own shift would already count as done.
    /// </summary>
    [Fact]
    public void A_shift_that_ends_after_midnight_counts_for_the_day_on_which_it_began()
    {
        SetClock("16:30");

        life.Work.SettleShift(8, 0, default, WorkRules.NoGame);

        Assert.Equal((0, 0), (Player.hour, Player.dayWork));
    }

    /// <summary>
    /// `weekday` is the day that ends, so the change from Sunday to Monday misses nothing. The
    /// reminder is also spent by reading it: the second call of `TakeMissedShift` returns false.
    /// </summary>
    [Theory]
    [InlineData(0, CompanyType.None, 1, true)]
    [InlineData(0, CompanyType.GameCompany, 1, false)] // the own company is open on weekdays
    [InlineData(0, CompanyType.GameCompany, 5, false)]
    [InlineData(0, CompanyType.None, 5, true)]
    [InlineData(0, CompanyType.None, 6, false)] // the weekend is free for all who want it
    [InlineData(0, CompanyType.None, 7, false)]
    [InlineData(WorkRules.ShiftOpen, CompanyType.None, 1, false)] // hired or promoted that day
    [InlineData(WorkRules.ShiftDone, CompanyType.None, 1, false)]
    public void A_missed_shift_is_mentioned_once(int dayWork, int companyType, int weekday, bool isMissed)
    {
        // The constructor has only just hired the player, so the state of the ending day is
        // written outright.
        Player.dayWork = dayWork;
        Player.myCompanyType = companyType;
        Player.week = weekday;

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal((isMissed, false), (life.Work.TakeMissedShift(), life.Work.TakeMissedShift()));
    }

    [Fact]
    public void Who_has_worked_since_is_not_reminded_of_a_missed_shift()
    {
        Player.dayWork = 0;
        life.ChangeDate(0, 0, 1, 0, 0);
        // Reads the mark itself, because `TakeMissedShift` would clear it and leave the second day
        // nothing to prove.
        Assert.True(Player.missedShift);

        Player.dayWork = WorkRules.ShiftDone;
        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.False(life.Work.TakeMissedShift());
    }

    /// <summary>
    /// Leaving at 9:29 means arriving at 9:59, in the first hour, and eight hours are paid. One
    /// minute later the arrival is at 10:00, and seven hours bring 218.75, cut to 218. Leaving at
    /// 16:30 arrives just as the shift ends.
    /// </summary>
    [Theory]
    [InlineData("7:00", 250, 8)]
    [InlineData("9:29", 250, 8)]
    [InlineData("9:30", 218, 7)] // the ride takes half an hour, and so the first hour is lost
    [InlineData("16:30", 0, 0)]
    public void The_pay_and_the_cost_of_a_shift_are_known_before_the_ride(string time, int pay, int hours)
    {
        Player.gameStatus = FirstDayStep.Over;
        SetClock(time);

        Assert.Equal(
            (pay, hours, hours * Player.job!.costEnergy),
            (life.Work.PayIfLeavingNow, life.Work.HoursIfLeavingNow, life.Work.EnergyChangeIfLeavingNow));
    }

    void SetClock(string time)
    {
        var parts = time.Split(':');
        Player.hour = int.Parse(parts[0]);
        Player.minute = int.Parse(parts[1]);
    }
}
