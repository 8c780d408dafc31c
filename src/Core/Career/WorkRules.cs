namespace LanternStreet.Core.Career;

/// <summary>The daily shift: when it can begin, what waiting for it costs, and what it pays.</summary>
public sealed class WorkRules(DataManager life)
{
    // Values of a shift's gameType. Higher values are mini-games without attribute gains of their own.
    public const int NoGame = 0;
    public const int GameWithGains = 1;

    // Values of PlayerData.dayWork.
    internal const int ShiftOpen = 1;
    const int ShiftDone = 2;

    const int HoursOfFullShift = 8;
    const int MaxAbsences = 6;
    const int MaxWorkdays = 999_999_999;
    const int MinHealth = 70;
    const int EnergyNeededPerHour = 6;
    const int PerformanceForWin = 6;
    const int ClosenessForWin = 5;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the player was absent too often and can only leave the job.</summary>
    public bool IsDismissed => Player is { isEmployee: true, lazyTime: > MaxAbsences };

    /// <summary>Whether today's shift is still to be worked.</summary>
    public bool HasShiftToday =>
        Player is { isEmployee: true, job: { } job, dayWork: < ShiftDone } && Player.hour < job.EndWorkHour;

    /// <summary>Minutes until the shift begins; 0 once it has begun.</summary>
    public int MinutesToShift => Player.job is { } job ? Math.Max(0, (job.StartWorkHour - Player.hour) * 60 - Player.minute) : 0;

    /// <summary>The energy that waiting for the shift costs.</summary>
    public int WaitingEnergy => MinutesToShift / 60 * TripRules.WaitEnergyPerHour;

    /// <summary>The hours of the shift that are left. A player who comes late works, and is paid for, fewer hours.</summary>
    public int ShiftHours => Player.job is { } job ? job.EndWorkHour - Math.Max(job.StartWorkHour, Player.hour) : 0;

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

    /// <summary>The id of the text that says why the player cannot work now, or 0.</summary>
    public int RefusalOfShift()
    {
        if (Player.healthy < MinHealth) return Txt.TooIll;
        if (!HasShiftToday) return Txt.ShiftIsOver;
        var energyNeeded = ShiftHours * EnergyNeededPerHour + WaitingEnergy;
        return energyNeeded >= Player.energy ? SharedTxt.TooTired : 0;
    }

    /// <summary>Waits for the shift and begins it. Nothing is paid until <see cref="SettleShift"/>.</summary>
    public void BeginShift()
    {
        life.Trips.WaitAtDoor(MinutesToShift);
        life.workTimes = ShiftHours;
        life.workValue = 0;
    }

    /// <summary>
    /// Ends a shift and pays for it. The salary is the job's daily wage (<see cref="Job.money"/>) for the hours worked, and
    /// <see cref="PlayerData.payRatio"/> adds a share of it. A won mini-game (<see cref="DataManager.workValue"/> above 0) pays
    /// the salary a second time, plus the percentage of a friend's salary buff.
    /// </summary>
    /// <param name="hours">The hours worked.</param>
    /// <param name="points">The talent points from the mini-game.</param>
    /// <param name="gameGains">The attributes gained in the mini-game. Used only with <see cref="GameWithGains"/>.</param>
    /// <param name="gameType"><see cref="NoGame"/>, <see cref="GameWithGains"/>, or higher for other mini-games.</param>
    public Payslip SettleShift(int hours, int points, Attributes gameGains, int gameType)
    {
        var job = Player.job!;
        var won = life.workValue > 0;
        var salary = (int)(hours * job.money / (float)HoursOfFullShift);
        var bonus = won && gameType > NoGame ? salary + life.NpcBuffChangeSalarys(salary) : 0;
        // In decimal, because in binary floating point (1.2 - 1) * 250 is just below 50.
        var studies = (int)(decimal.Round((decimal)Player.payRatio - 1, 6) * salary);
        var gains = gameType == GameWithGains ? gameGains : job.ShiftGains;
        var boss = won ? RewardWin(job) : null;
        var slip = new Payslip(hours, salary, studies, bonus, points, gains, hours * job.costEnergy, won, boss);

        // Before the clock moves, so that a shift that ends after midnight counts for the day on which it began.
        Player.dayWork = ShiftDone;
        Player.jobExp += hours;
        Player.workdays = Math.Min(Player.workdays + 1, MaxWorkdays);
        life.SyncMyWeekTaskById(TaskId.Week.FinishShifts, 1);
        life.RemoveRemindByType(DataManager.WorkRemind);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.FinishShift, 0);
        life.ChangeDate(0, 0, 0, hours, 0);
        PayShift(slip, slip.Energy);
        Player.ShowJobRemind = true;
        if (life.Career.RefusalOfPromotion() == 0) life.ResetUpRemind();
        return slip;
    }

    /// <summary>Pays a shift a second time, without its energy cost.</summary>
    public void PayShiftAgain(Payslip slip) => PayShift(slip, energy: 0);

    void PayShift(Payslip slip, int energy)
    {
        life.changePlayerPoint(slip.Points);
        life.ChangePlayerPro(new StatChange(Money: slip.Total, Attributes: slip.Gains, Energy: energy));
        life.Book(slip.Total, Booking.Wages);
    }

    /// <summary>Raises job performance, award progress and closeness to the boss after a won mini-game.</summary>
    CloseChange? RewardWin(Job job)
    {
        life.ChangeJobValue(PerformanceForWin);
        life.AddMyJobAwardValueById();
        if (life.GetNpcById(GetNpcIdByJob(job.jobType)) is not { } boss) return null;
        return life.Closeness.checkLock(boss, ClosenessForWin, CloseSource.Work);
    }

    public static class Txt
    {
        public const int ShiftIsOver = 15169;
        public const int TooIll = 15171;
    }
}
