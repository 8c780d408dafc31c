namespace LanternStreet.Core.Life;

/// <summary>Sleeping through the night, and resting for an hour.</summary>
public sealed class SleepRules(DataManager life)
{
    public const int WakeUpHour = 7;
    public const int PressureForOverspending = 10;

    /// <summary>The hours of a night in which the home lowers the pressure and the furniture has its effect.</summary>
    public const int MaxHoursOfRelief = 8;

    public static readonly StatChange HourOfRest = new(Pressure: -1, Energy: -1);

    /// <summary>From this hour on, the day counts as over.</summary>
    public const int EveningHour = 18;

    const int LastEveningHour = 22;
    const int BedtimeTipHour = 23;

    /// <summary>The share of the maximum energy that a night restores in any home.</summary>
    const double MinEnergyShare = .7;

    // A night at the neighbour's restores less energy than any home, so that renting a room is worth its price.
    const double EnergyShareAtNeighbours = .5;
    const int PressureAtNeighbours = 5;
    const int HealthLossAtNeighbours = 1;

    PlayerData Player => life.PlayerData;

    /// <summary>What a night in the neighbour's deckchair changes, before the limits of the values apply.</summary>
    static StatChange NightAtNeighbours(int maxEnergy) => new(
        Health: -HealthLossAtNeighbours,
        Pressure: PressureAtNeighbours,
        Energy: (int)(maxEnergy * EnergyShareAtNeighbours));

    /// <summary>Whether it is too late, or too early, to go out.</summary>
    public bool IsBedtime => Player.hour is > LastEveningHour or < WakeUpHour;

    /// <summary>Whether the player is at home after bedtime and may not go out. The tutorial is exempt.</summary>
    public bool IsTooLateToGoOut => !life.FirstDay.IsRunning && IsBedtime && life.IsAtHome;

    /// <summary>Whether the player has a home to sleep in.</summary>
    public bool HasBed => Player.hasHome || Player is { rentHome: true, delayDay: <= HomeRules.MaxDaysOverdue };

    /// <summary>Whether it is night and the player has no bed. A neighbour then lends one.</summary>
    public bool NeedsBed => !HasBed && life.IsNight;

    /// <summary>
    /// Whether going to bed now asks first, because the rest of the day would be lost. Whoever comes straight from work is not asked, and
    /// the owner of a company only once about the days on which it is closed.
    /// </summary>
    public bool AsksAboutLostDay =>
        Player.hour is >= WakeUpHour and < EveningHour
        && !life.Work.HasJustFinishedShift
        && !(Player.sleepsThroughDaysOff && IsOwnersDayOff);

    /// <summary>Notes that the player sleeps although the rest of the day is lost.</summary>
    public void AcceptLostDay() => Player.sleepsThroughDaysOff |= CanSleepUntilMonday;

    /// <summary>Notes that the player wants to use the days off after all, and must agree again before one is lost.</summary>
    public void StayUp() => Player.sleepsThroughDaysOff = false;

    /// <summary>
    /// Whether the player goes back to bed this morning until the company opens again, as agreed once. Nobody does if that would lose more
    /// than the day.
    /// </summary>
    public bool SleepsOn => Player.sleepsThroughDaysOff && Player.hour == WakeUpHour && IsOwnersDayOff && !NeedsPlayerToday;

    /// <summary>
    /// Whether a sleep that begins now can go on through days off, as agreed once. The bed says so, because the morning leaves little time to
    /// get up.
    /// </summary>
    public bool SleepsThroughWeekend => Player.sleepsThroughDaysOff && Player.week switch
    {
        WeekdayId.Friday => Player.myCompanyType != CompanyType.None && !life.WorkWeek.IncludesSaturday && !IsNeededTomorrow,
        WeekdayId.Saturday => CanSleepUntilMonday,
        _ => false,
    };

    /// <summary>Whether an owner who goes to bed now can stay there until the company opens again.</summary>
    public bool CanSleepUntilMonday => IsOwnersDayOff && (Player.week == WeekdayId.Sunday || !IsNeededTomorrow);

    /// <summary>Whether the player's company is closed today, and no job waits whose pay would matter to the owner.</summary>
    public bool IsOwnersDayOff => life.WorkWeek.IsClosedForWeekend && !Matters(life.Work.PayMissedIn(DataManager.HoursPerDay));

    /// <summary>Whether a loss or a job will wake the player tomorrow. Pets are hungry every morning.</summary>
    bool IsNeededTomorrow => IsLossNear || life.Pets.All.Any() || Matters(life.Work.PayLostInDays(1));

    bool Matters(PayLoss pay) => !DataManager.IsSmallChange(pay.Won, Player.money);

    /// <summary>
    /// Whether a loss is near, or a buyer or a festival would be missed today. All festivals are on Saturdays, so an owner would never see one.
    /// </summary>
    bool NeedsPlayerToday => IsLossNear
        || life.CurrentReminders.Any(remind => remind.type is RemindType.SellingTip or RemindType.Festival);

    /// <summary>
    /// Whether somebody or something is lost unless the player gets up at this weekend: health, a home, credit, a pet or a partner, who must not
    /// wait for the next weekend in vain.
    /// </summary>
    bool IsLossNear => life.WorkWeek.WaitsForCure
        || Player.overstressWaring
        || life.Homes.IsLostIn(days: 2)
        || life.Bank.MissesInstalmentIn(days: 2)
        || life.Pets.All.Any(PetRules.IsHungry)
        || Player.npcs.Any(npc => ClosenessRules.IsLostIn(npc, DataManager.DaysPerWeek));

    /// <summary>The length of a sleep that begins now. At the wake-up hour itself it is 24 hours.</summary>
    public int HoursToMorning => Player.hour < WakeUpHour ? WakeUpHour - Player.hour : 24 + WakeUpHour - Player.hour;

    /// <summary>Whether midnight comes during a sleep that begins now.</summary>
    public bool PassesMidnight => Player.hour >= WakeUpHour;

    /// <summary>What the next midnight changes, or one that is some nights later, in the order in which it does.</summary>
    internal IEnumerable<StatChange> EffectsOfMidnight(int nightsUntil = 0) =>
    [
        .. life.DailyBuffEffects,
        life.EffectOfNoHome,
        life.Hospital.NightlyEffect,
        life.Homes.NightlyEffect(nightsUntil),
    ];

    /// <summary>Whether the player spent more than was earned yesterday, which adds pressure.</summary>
    public bool OverspentYesterday => Player.previousDayCashFlow.income < Player.previousDayCashFlow.outlay;

    /// <summary>Whether the interest would have prevented that if the player's cash were saved.</summary>
    public bool SavingsWouldHaveHelped => life.Bank.WouldEarn(Player.previousDayCashFlow.outlay - Player.previousDayCashFlow.income);

    /// <summary>What the tutorial still asks for before the player can sleep, or null.</summary>
    public Refusal? RefusalOfSleep() => Player.gameStatus switch
    {
        FirstDayStep.Over => null,
        FirstDayStep.FindRoom => Refusal.Of(Txt.RentRoomFirst),
        FirstDayStep.GoHome or FirstDayStep.CleanRoom => Refusal.Of(Txt.CleanRoomFirst),
        FirstDayStep.WriteHome => Refusal.Of(Txt.WriteLettersFirst),
        FirstDayStep.SeeAttributes or FirstDayStep.SeeTasks or FirstDayStep.PostAndPaper => Refusal.Of(Txt.VisitShopFirst),
        FirstDayStep.FindWork or FirstDayStep.LeaveMarket => Refusal.Of(Txt.VisitJobMarketFirst),
        _ => Refusal.Of(Txt.FinishTourFirst),
    };

    /// <summary>Predicts <see cref="SleepAtHome"/>. Events of the night, such as a new illness, are not included.</summary>
    public SleepForecast Forecast()
    {
        var change = ChangeUntilMorning(RecoveryIn);
        // After midnight, the costs are paid and the day's cash flow is closed.
        if (!PassesMidnight) return new SleepForecast(change, 0, 0, OverspentYesterday, OverspentYesterday, SavingsWouldHaveHelped);

        var (minCost, maxCost) = life.LivingCosts.CostsIn(HoursToMorning);
        var surplus = SurplusAtMidnight;
        return new SleepForecast(
            change,
            minCost,
            maxCost,
            WillOverspend: minCost > surplus,
            MayOverspend: maxCost > surplus,
            SavingsWouldHelp: life.Bank.WouldEarn(maxCost - surplus));
    }

    /// <summary>The same for <see cref="SleepAtNeighbours"/>, without the pressure for overspending.</summary>
    public StatChange ChangeAtNeighbours => ChangeUntilMorning((_, maxEnergy) => NightAtNeighbours(maxEnergy));

    /// <summary>Whether a payment now is what makes the day end with more outlay than income.</summary>
    public bool WouldTipDay(long price) => !IsDayOverspent && price > SurplusWithShift;

    /// <summary>Whether the day ends with more outlay than income even if the player buys nothing more.</summary>
    public bool IsDayOverspent => SurplusWithShift < 0;

    /// <summary>Whether the day earns a payment after all if the player wins the game at work.</summary>
    public bool IsCoveredByWin(long price) => price <= SurplusWithShift + life.Work.PayForWinIfLeavingNow;

    /// <summary>What is left of the day's income after the costs of the night, if the player still works today's shift.</summary>
    long SurplusWithShift => SurplusAtMidnight + life.Work.PayIfLeavingNow - life.LivingCosts.CostsAtMidnight().Min;

    /// <summary>Today's income, with what the next midnight pays, less today's outlay. The costs of the night are not included.</summary>
    long SurplusAtMidnight => Player.dayCashFlow.income - Player.dayCashFlow.outlay
        + life.Bank.DailyInterest + life.Investments.PayoutAtMidnight + life.TaskRewards.PayoutAtMidnight;

    /// <summary>What the home and its furniture give for a sleep of this length, before the limits of the values apply.</summary>
    StatChange RecoveryIn(int hours, int maxEnergy)
    {
        var house = life.GameData.AllHouses.Find(Player.myHouse.id);
        var reliefHours = Math.Min(hours, MaxHoursOfRelief);
        var homeEnergy = Math.Max((house?.enegy ?? 0) * hours, (int)(maxEnergy * MinEnergyShare));
        var plantEnergy = (life.GetGoodsDataById(Player.flowerpot2_id)?.energy ?? 0) * reliefHours;
        var pressurePerHour = (house?.press ?? 0) + (life.GetGoodsDataById(Player.mural_id)?.press ?? 0);
        return new StatChange(Pressure: pressurePerHour * reliefHours, Energy: homeEnergy + plantEnergy);
    }

    /// <summary>Sleeps at home until the morning. The home and its furniture decide how much the player recovers.</summary>
    public void SleepAtHome()
    {
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.Sleep, 0);
        life.Shell.TrackEvent("#Sleep");
        SleepUntilMorning(RecoverAtHome);
    }

    /// <summary>Sleeps in the neighbour's deckchair until the morning, as a player without a bed does.</summary>
    public void SleepAtNeighbours() => SleepUntilMorning(_ =>
    {
        life.ChangePlayerPro(NightAtNeighbours(life.MaxEnergy));
        AddOverspendingPressure();
    });

    /// <summary>Moves the clock to the morning, calls <paramref name="wake"/> with the hours slept, and saves.</summary>
    public void SleepUntilMorning(Action<int> wake)
    {
        var hours = HoursToMorning;
        life.SaveAfter(() =>
        {
            life.ChangeDate(0, 0, 0, hours, 0);
            wake(hours);
            life.AutoSave();
        });
    }

    /// <summary>Rests for an hour, which lowers pressure and energy by one.</summary>
    public void RestOneHour()
    {
        life.SaveAfter(() =>
        {
            life.ChangeDate(0, 0, 0, 1, 0);
            life.ChangePlayerPro(HourOfRest);
        });
    }

    internal void RemindOfBedtime()
    {
        // During the tutorial, nobody can sleep yet.
        if (Player.hour != BedtimeTipHour || !life.IsOnMap || life.FirstDay.IsRunning) return;
        life.Shell.OfferWayHome(life.GetCommonContentById(Txt.GoHomeToBed));
    }

    internal void AddOverspendingPressure()
    {
        if (OverspentYesterday) life.ChangePlayerPro(0, 0, press: PressureForOverspending);
    }

    /// <summary>Adds up what a sleep changes, in the order in which it does.</summary>
    /// <param name="recoveryIn">What the bed gives in some hours, with the highest energy that the player can have then.</param>
    StatChange ChangeUntilMorning(Func<int, int, StatChange> recoveryIn)
    {
        var hours = HoursToMorning;
        var vitals = life.VitalsAfter(life.Vitals, new StatChange(Energy: -life.Hospital.EnergyDrainIn(hours)));
        if (PassesMidnight) vitals = EffectsOfMidnight().Aggregate(vitals, life.VitalsAfter);
        return life.VitalsAfter(vitals, recoveryIn(hours, vitals.MaxEnergy)).ChangeSince(life.Vitals);
    }

    void RecoverAtHome(int hours)
    {
        life.ChangePlayerPro(RecoveryIn(hours, life.MaxEnergy));
        AddOverspendingPressure();
    }

    static class Txt
    {
        public const int GoHomeToBed = 15132;
        public const int RentRoomFirst = 735030;
        public const int CleanRoomFirst = 735031;
        public const int WriteLettersFirst = 735032;
        public const int VisitShopFirst = 735035;
        public const int VisitJobMarketFirst = 735036;
        public const int FinishTourFirst = 735037;
    }
}
