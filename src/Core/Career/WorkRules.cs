namespace LanternStreet.Core.Career;

/// <summary>The daily shift, from waiting for it to its payment. For the amount, see <see cref="ShiftPay"/>.</summary>
public sealed class WorkRules(DataManager life)
{
    // Values of a shift's gameType. Higher values are mini-games without attribute gains of their own.
    public const int NoGame = 0;
    public const int GameWithGains = 1;

    // Values of PlayerData.dayWork.
    const int NewDay = 0;
    public const int ShiftOpen = 1;
    public const int ShiftDone = 2;

    /// <summary>With less health the player cannot work.</summary>
    public const int MinHealth = 70;

    const int MaxAbsences = 6;
    const int MaxWorkdays = 999_999_999;
    const int EnergyNeededPerHour = 6;
    const int PerformanceForWin = 6;
    const int ClosenessForWin = 5;

    int energyBeforeShift;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the player was absent too often and can only leave the job.</summary>
    public bool IsDismissed => Player is { isEmployee: true, lazyTime: > MaxAbsences };

    /// <summary>Whether tasks can ask for a shift: the player has a job or, without a company, needs one.</summary>
    internal bool IsForPlayer => Player.isEmployee || Player.myCompanyType == CompanyType.None;

    /// <summary>Whether today's shift is still to be worked.</summary>
    public bool HasShiftToday =>
        Player is { isEmployee: true, job: { } job, dayWork: < ShiftDone } && Player.hour < job.EndWorkHour;

    /// <summary>Whether today's shift is the first of this life.</summary>
    public bool IsFirstShift => HasShiftToday && Player.jobExp == 0;

    /// <summary>Whether today's shift was worked and the clock is still in the hour in which it ended.</summary>
    public bool HasJustFinishedShift =>
        Player is { isEmployee: true, job: { } job, dayWork: ShiftDone } && Player.hour == job.EndWorkHour;

    /// <summary>The game that the player has not played for the longest time, at work or elsewhere.</summary>
    public ShiftGame NextGame => ShiftGame.All.MinBy(game => Player.playedShiftGames.IndexOf(game.GameType))!;

    /// <summary>Minutes until the shift begins; 0 once it has begun.</summary>
    public int MinutesToShift => Player.job is { } job ? Math.Max(0, (job.StartWorkHour - Player.hour) * 60 - Player.minute) : 0;

    /// <summary>Minutes until the next shift begins, today or tomorrow; 0 while a shift can be worked.</summary>
    public int MinutesToNextShift => Player.job is not { } job ? 0
        : HasShiftToday ? MinutesToShift
        : (job.StartWorkHour - Player.hour + 24) * 60 - Player.minute;

    /// <summary>Whether to leave for work now: there is a shift today, and the wait before it would cost no energy.</summary>
    public bool IsTimeToLeave => HasShiftToday && EnergyToWaitIfLeavingNow == 0;

    /// <summary>Whether a player who left for work now would have to wait so long that the way there is only offered.</summary>
    internal bool IsTooEarlyToLeave => MinutesToWaitIfLeavingNow > TripRules.MaxWaitMinutes;

    /// <summary>
    /// What it costs to leave for work now and to wait there until the shift begins. Nothing if the building stays closed for too long.
    /// </summary>
    internal TripCost CostOfLeavingNow
    {
        get
        {
            var trip = Player.job is { } job ? life.Trips.CostOfHeadingFor(job.sceneId) : default;
            if (trip == default) return default;
            var waitMinutes = Math.Max(0, MinutesToShift - trip.Minutes);
            return trip + new TripCost(waitMinutes, TripRules.EnergyToWaitForShift(waitMinutes), Coins: 0);
        }
    }

    /// <summary>
    /// Whether the player need not be told of lost pay before each action. An owner leaves out shifts all the time, and the plan of the
    /// company's week names them.
    /// </summary>
    bool IsOwner => Player.myCompanyType != CompanyType.None;

    /// <summary>
    /// The part of today's pay that something which takes this many hours would cost, now or after some hours of something else. None for an
    /// owner.
    /// </summary>
    public PayLoss PayLostIn(int hours, int startingIn = 0) => IsOwner ? default : PayMissedIn(hours, startingIn);

    /// <summary>The same, also for an owner.</summary>
    internal PayLoss PayMissedIn(int hours, int startingIn = 0) =>
        PayLostInMinutes(hours * 60, startingIn * 60 + life.Trips.CostOfRide.Minutes);

    /// <summary>The part of today's pay that a trip to a building costs. The way to work itself costs none.</summary>
    public PayLoss PayLostOnTrip(int placeId, TripCost trip) =>
        IsOwner || Player.job?.sceneId == placeId ? default : PayLostInMinutes(trip.Minutes, life.Trips.CostOfRide.Minutes);

    /// <summary>Whether a trip costs pay that one would regret. At the weekend, the day's advice names it.</summary>
    public bool IsShortenedBy(int placeId, TripCost trip) =>
        Player.week < WeekdayId.Saturday && !PayLostOnTrip(placeId, trip).IsNone;

    /// <summary>
    /// Whether a building is open before or after today's shift, long enough for the way and an hour with its contact, or two of anything else.
    /// Contacts can also be met at work.
    /// </summary>
    internal bool LeavesTimeFor(Sence place, bool isForContact) =>
        Player.CurrentJob is not { } job
        || (isForContact && job.sceneId == place.id)
        || Player.week >= WeekdayId.Saturday
        || place.senceStartTime / 100 + 2 <= job.StartWorkHour
        || place.senceEndTime / 100 - job.EndWorkHour >= HoursOfVisit(isForContact);

    /// <summary>The hours that a visit needs: one with a contact, and two for anything else.</summary>
    internal static int HoursOfVisit(bool isForContact) => isForContact ? 1 : 2;

    /// <summary>Whether a visit to a building would cost pay now, but not after today's shift. At the weekend, a shift can be left out.</summary>
    internal bool IsBetterAfterShift(Sence place, int hours) =>
        !IsOwner && Player is { week: < WeekdayId.Saturday, job: { } job }
        && place.senceEndTime / 100 - job.EndWorkHour >= hours
        && !PayLostInMinutes(life.Trips.CostOfHeadingFor(place.id).Minutes + hours * 60, life.Trips.CostOfRide.Minutes).IsNone;

    /// <summary>The part of today's pay that some hours with a contact would cost. The boss is at work already, so no ride follows.</summary>
    public PayLoss PayLostWith(Npc npc, int hours) =>
        IsOwner ? default : PayLostInMinutes(hours * 60, npc == Boss ? 0 : life.Trips.CostOfRide.Minutes);

    /// <summary>
    /// The pay for the shifts missed by staying away for some days from now on. The player is back at the same hour, so it is one
    /// whole shift a day.
    /// </summary>
    public PayLoss PayLostInDays(int days)
    {
        if (Player is not { isEmployee: true, job: { } job } || IsDismissed) return default;
        var hours = ShiftPay.HoursWorked(job, job.StartWorkHour);
        return new PayLoss(days * PayOf(hours, wonGame: false), days * PayOf(hours, wonGame: true));
    }

    /// <summary>The same for some hours, which can last for days and end at another time of the day.</summary>
    public PayLoss PayLostInHours(int hours)
    {
        if (IsDismissed) return default;
        var days = (Player.hour + hours) / DataManager.HoursPerDay;
        var lostInDays = PayLostInDays(days);
        var lostInRest = PayMissedIn(hours - days * DataManager.HoursPerDay);
        return new PayLoss(lostInDays.Quiet + lostInRest.Quiet, lostInDays.Won + lostInRest.Won);
    }

    int MinutesToWaitIfLeavingNow => Math.Max(0, MinutesToShift - life.Trips.CostOfRide.Minutes);

    /// <summary>The energy that a player who left for work now would spend on waiting, first at the door and then inside.</summary>
    int EnergyToWaitIfLeavingNow
    {
        get
        {
            var minutesAtDoor = Math.Min(life.Trips.WaitAfterRide(Player.job!.sceneId), MinutesToWaitIfLeavingNow);
            return TripRules.EnergyToWait(minutesAtDoor) + TripRules.EnergyToWaitForShift(MinutesToWaitIfLeavingNow - minutesAtDoor);
        }
    }

    /// <summary>The energy that waiting for the shift costs.</summary>
    public int WaitingEnergy => TripRules.EnergyToWaitForShift(MinutesToShift);

    /// <summary>The hours of the shift that are left. A player who comes late works, and is paid for, fewer hours.</summary>
    public int ShiftHours => Player.job is { } job ? ShiftPay.HoursWorked(job, Player.hour) : 0;

    /// <summary>What today's shift pays without a game to a player who leaves for work now; 0 if it would be over.</summary>
    public int PayIfLeavingNow => PayIfArrivingIn(life.Trips.CostOfRide.Minutes, wonGame: false);

    /// <summary>What a won game would add to that.</summary>
    internal int PayForWinIfLeavingNow => PayIfArrivingIn(life.Trips.CostOfRide.Minutes, wonGame: true) - PayIfLeavingNow;

    /// <summary>The hours of the shift that this player would work.</summary>
    public int HoursIfLeavingNow => HoursIfArrivingIn(life.Trips.CostOfRide.Minutes);

    /// <summary>The change of energy, a negative number, from working these hours.</summary>
    public int EnergyChangeIfLeavingNow =>
        HoursIfLeavingNow * (Player.job?.costEnergy ?? 0) - life.Hospital.EnergyDrainIn(HoursIfLeavingNow);

    /// <summary>
    /// The change of energy, a negative number, from waiting for the shift and working it. An illness takes its share meanwhile.
    /// </summary>
    public int ShiftEnergyChange => Player.job is { } job
        ? ShiftHours * job.costEnergy - WaitingEnergy - life.Hospital.EnergyDrainIn(ShiftHours, MinutesToShift)
        : 0;

    /// <summary>The energy that the player must have to begin the shift. It is more than the shift uses.</summary>
    public int EnergyToBegin => ShiftHours * EnergyNeededPerHour + WaitingEnergy + 1;

    /// <summary>The energy that a player who leaves for work now must have to begin the shift there.</summary>
    public int EnergyToBeginIfLeavingNow
    {
        get
        {
            var minutesOfWay = Player.job is { } job ? life.Trips.CostOfHeadingFor(job.sceneId).Minutes : 0;
            var energyOnWay = CostOfLeavingNow.Energy + life.Hospital.EnergyDrainIn(hours: 0, minutesOfWay);
            return energyOnWay + HoursIfLeavingNow * EnergyNeededPerHour + 1;
        }
    }

    /// <summary>The money that a won mini-game adds to the pay of the running shift; 0 without a job.</summary>
    public int PayForWin => Player.job == null ? 0 : PayOf(life.workTimes, wonGame: true) - PayOf(life.workTimes, wonGame: false);

    /// <summary>The job performance that a won mini-game adds now. It never passes the job's maximum.</summary>
    public int PerformanceOnWin => Player.job is { } job ? Math.Min(PerformanceForWin, job.limitValue - job.value) : 0;

    /// <summary>The closeness to the boss that a won mini-game adds now. What does not fit into the next heart is not counted.</summary>
    public int ClosenessOnWin => Boss is { } boss ? life.Closeness.GainWithoutLossOf(boss, ClosenessForWin) : 0;

    /// <summary>The awards that a won mini-game counts for, with the progress that it would leave them at.</summary>
    public IReadOnlyList<AwardProgress> AwardsOnWin =>
        [.. life.Career.Awards().Where(award => !award.IsReached).Select(award => award with { Wins = award.Wins + 1 })];

    Npc? Boss => Player.job is { } job ? life.GetNpcById(GetNpcIdByJob(job.jobType)) : null;

    /// <summary>The contact who is the boss of a career line, or 0.</summary>
    public static int GetNpcIdByJob(int jobType) => jobType switch
    {
        JobLine.Bank => ContactId.Banker,
        JobLine.Bar => ContactId.Barkeeper,
        JobLine.Cinema => ContactId.Projectionist,
        JobLine.GameStudio => ContactId.GameStudioBoss,
        JobLine.Logistics => ContactId.LogisticsBoss,
        JobLine.Newspaper => ContactId.NewspaperBoss,
        JobLine.Design => ContactId.DesignBoss,
        _ => 0,
    };

    /// <summary>The building in which a career line works, or 0.</summary>
    public static int ToBuildingByJob(int jobType) => jobType switch
    {
        JobLine.Bank => PlaceId.Bank,
        JobLine.Bar => PlaceId.Bar,
        JobLine.Cinema => PlaceId.Cinema,
        JobLine.GameStudio or JobLine.Logistics or JobLine.Newspaper or JobLine.Design => PlaceId.OfficeTower,
        _ => 0,
    };

    /// <summary>Whether the player has a job in a career line (a <see cref="JobLine"/>).</summary>
    public bool IsEmployedIn(int jobType) => Player is { isEmployee: true, job: { } job } && job.jobType == jobType;

    /// <summary>The reason why the player cannot work now, or null.</summary>
    public Refusal? RefusalOfShift() => RefusalOfShift(EnergyToBegin);

    /// <summary>The reason why a player who leaves for work now could not work there, or null.</summary>
    public Refusal? RefusalOfShiftIfLeavingNow() => RefusalOfShift(EnergyToBeginIfLeavingNow);

    Refusal? RefusalOfShift(int energyNeeded)
    {
        if (Player.healthy < MinHealth) return Refusal.Of(Txt.TooIll);
        if (!HasShiftToday) return Refusal.Of(Txt.ShiftIsOver);
        return Player.energy < energyNeeded ? Refusal.TooTired : null;
    }

    /// <summary>Waits for the shift and begins it. Nothing is paid until <see cref="SettleShift"/>.</summary>
    public void BeginShift()
    {
        energyBeforeShift = Player.energy;
        life.Trips.WaitForShift(MinutesToShift);
        life.workTimes = ShiftHours;
        life.workValue = 0;
    }

    /// <summary>Ends a shift: advances the clock, pays (see <see cref="ShiftPay"/>) and deals the event card.</summary>
    /// <param name="hours">The hours worked: <see cref="DataManager.workTimes"/>, which <see cref="BeginShift"/> sets.</param>
    /// <param name="points">The talent points from the mini-game.</param>
    /// <param name="gameGains">The attributes gained in the mini-game. Used only with <see cref="GameWithGains"/>.</param>
    /// <param name="gameType"><see cref="NoGame"/>, <see cref="GameWithGains"/>, or higher for other mini-games.</param>
    public Payslip SettleShift(int hours, int points, Attributes gameGains, int gameType)
    {
        var job = Player.job!;
        var won = life.workValue > 0;
        var pay = ShiftPay.Calculate(life, hours, wonGame: won && gameType > NoGame);
        var gains = gameType == GameWithGains ? gameGains : job.ShiftGains;
        var performance = won ? PerformanceOnWin : 0;
        var closeness = won ? ClosenessOnWin : 0;
        var slip = new Payslip(hours, pay, points, gains, won, performance, closeness) { Awards = won ? AwardsOnWin : [] };
        life.SaveAfter(() =>
        {
            if (won) RewardWin();
            if (gameType > NoGame) NotePlayed(gameType);

            // Before the clock moves, so that a shift that ends after midnight counts for the day on which it began.
            RecordShift(hours);
            life.ChangeDate(0, 0, 0, hours, 0);
            PayOut(slip, hours * job.costEnergy);
            slip = slip with { Energy = Player.energy - energyBeforeShift, Card = life.WorkCards.Deal() };
            Player.ShowJobRemind = true;
            if (life.Career.RefusalOfPromotion() == null) life.ResetUpRemind();
        });
        return slip;
    }

    /// <summary>
    /// Pays a shift's money, points and attributes a second time, as the reward for a sponsor clip. It costs no energy. Returns
    /// the payslip of both payments.
    /// </summary>
    public Payslip PayShiftAgain(Payslip slip)
    {
        if (!slip.CanBePaidAgain) return slip;
        PayOut(slip, energy: 0);
        return slip with { Payments = slip.Payments + 1 };
    }

    /// <summary>Returns whether the player has missed a shift since the last call. The boss mentions it once; it costs nothing.</summary>
    public bool TakeMissedShift()
    {
        var hasMissedShift = Player.missedShift;
        Player.missedShift = false;
        return hasMissedShift;
    }

    /// <summary>Notes that a game was played, so that another one is the <see cref="NextGame"/>.</summary>
    internal void NotePlayed(int gameType)
    {
        Player.playedShiftGames.Remove(gameType);
        Player.playedShiftGames.Add(gameType);
    }

    /// <summary>Daily: notices whether yesterday's shift was missed, and allows the next one.</summary>
    internal void StartDay()
    {
        // The day on which the player was hired or promoted does not count, nor does a weekend or a working day of the own company.
        var wasFree = Player.week is WeekdayId.Sunday or WeekdayId.Monday || life.WorkWeek.WasWorkdayYesterday;
        Player.missedShift = Player is { isEmployee: true, dayWork: NewDay } && !wasFree;
        Player.dayWork = NewDay;
    }

    /// <summary>Marks today's shift as done and reports it to the tasks.</summary>
    void RecordShift(int hours)
    {
        Player.dayWork = ShiftDone;
        Player.jobExp += hours;
        Player.workdays = Math.Min(Player.workdays + 1, MaxWorkdays);
        life.SyncMyWeekTaskById(TaskId.Week.FinishShifts, 1);
        life.RemoveRemindByType(RemindType.Work);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.FinishShift, 0);
    }

    PayLoss PayLostInMinutes(int minutes, int minutesToRide)
    {
        return new PayLoss(Quiet: LossIf(wonGame: false), Won: LossIf(wonGame: true));

        int LossIf(bool wonGame) => PayIfArrivingIn(minutesToRide, wonGame) - PayIfArrivingIn(minutes + minutesToRide, wonGame);
    }

    int PayIfArrivingIn(int minutes, bool wonGame) => HasShiftToday ? PayOf(HoursIfArrivingIn(minutes), wonGame) : 0;

    int HoursIfArrivingIn(int minutes)
    {
        if (!HasShiftToday) return 0;
        var arrivalHour = (Player.hour * 60 + Player.minute + minutes) / 60;
        return Math.Max(ShiftPay.HoursWorked(Player.job!, arrivalHour), 0);
    }

    int PayOf(int hours, bool wonGame) => ShiftPay.Calculate(life, hours, wonGame).Total;

    void PayOut(Payslip slip, int energy)
    {
        life.changePlayerPoint(slip.Points);
        life.ChangePlayerPro(new StatChange(Money: slip.Pay.Total, Attributes: slip.Gains, Energy: energy));
        life.Book(slip.Pay.Total, Booking.Wages);
    }

    /// <summary>Raises job performance, award progress and closeness to the boss after a won mini-game.</summary>
    void RewardWin()
    {
        life.ChangeJobValue(PerformanceForWin);
        life.AddMyJobAwardValueById();
        if (Boss is { } boss) life.Closeness.checkLock(boss, ClosenessForWin, CloseSource.Work);
    }

    public static class Txt
    {
        public const int ShiftIsOver = 15169;
        public const int TooIll = 15171;
    }
}
