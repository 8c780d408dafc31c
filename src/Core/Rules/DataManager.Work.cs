namespace LanternStreet.Core.Rules;

/// <summary>A day at work: who may begin, what waiting costs, and what a shift brings.</summary>
public sealed partial class DataManager
{
    // The texts that say why somebody does not work.
    public const int ShiftIsOver = 15169;
    public const int TooIll = 15171;

    /// <summary>Absences after which the boss only offers the door.</summary>
    const int MostLaziness = 6;

    const int LeastHealth = 70;
    const int EnergyAnHour = 6;
    const int GoodShift = 6;
    const int CloserToBoss = 5;
    const int WorkTask = 4;
    const int WorkDeed = 1;
    const int ShiftDone = 2;

    /// <summary>Kinds of a shift: worked quietly, or as a game that brings gains of its own.</summary>
    const int Quiet = 0;
    const int WithOwnGains = 1;

    public bool IsDismissed => PlayerData is { isEmployee: true, lazyTime: > MostLaziness };

    /// <summary>Whether today's shift is still to be worked.</summary>
    public bool HasShiftToday =>
        PlayerData is { isEmployee: true, job: { } job, dayWork: < ShiftDone } && PlayerData.hour < job.EndWorkHour;

    /// <summary>Minutes until the shift begins.</summary>
    public int WaitForShift => PlayerData.job is { } job
        ? Math.Max(0, job.StartWorkHour * 60 - PlayerData.hour * 60 - PlayerData.minute)
        : 0;

    /// <summary>What it costs to wait until then.</summary>
    public int WaitingEnergy => WaitForShift / 60 * WaitEnergy;

    /// <summary>The hours that are left for whoever comes now. Late is late, and paid for less.</summary>
    public int ShiftHours => PlayerData.job is { } job ? job.EndWorkHour - Math.Max(job.StartWorkHour, PlayerData.hour) : 0;

    /// <summary>The contact who runs a line of work, 0 if there is none.</summary>
    public static int GetNpcIdByJob(int jobType) => jobType switch
    {
        1 => 30,
        2 => 24,
        4 => 43,
        5 => 36,
        6 => 33,
        7 => 34,
        8 => 38,
        _ => 0,
    };

    /// <summary>Why the role cannot work now: the text that says it, or 0 if it can.</summary>
    public int RefusalOfShift()
    {
        if (PlayerData.healthy < LeastHealth) return TooIll;
        if (!HasShiftToday) return ShiftIsOver;
        return ShiftHours * EnergyAnHour + WaitingEnergy >= PlayerData.energy ? TooTired : 0;
    }

    /// <summary>
    /// Waits for the shift and begins it. Nothing is paid yet: whoever works it, quietly or as a game, hands it to
    /// <see cref="SettleShift"/>.
    /// </summary>
    public void BeginShift()
    {
        WaitAtDoor(WaitForShift);
        workTimes = ShiftHours;
        workValue = 0;
    }

    /// <summary>Ends a shift and pays for it.</summary>
    /// <param name="workTime">Its hours.</param>
    /// <param name="value">The points that its game has brought.</param>
    /// <param name="attrList">The gains of that game: social, foresight, passion, IQ, leadership.</param>
    /// <param name="gameType">0 for a quiet shift, 1 for a game with gains of its own, more for other games.</param>
    public Payslip SettleShift(int workTime, int value, IReadOnlyList<int> attrList, int gameType)
    {
        var job = PlayerData.job!;
        var won = workValue > 0;
        var salary = (int)(workTime * job.money * 0.125f);
        var bonus = won && gameType > Quiet ? salary + NpcBuffChangeSalarys(salary) : 0;
        var gains = gameType == WithOwnGains ? attrList : job.baseAttr;
        // A fifth of 250 is 50, whatever binary fractions think of it.
        var studies = (int)(decimal.Round((decimal)PlayerData.payRatio - 1, 6) * salary);
        var slip = new Payslip(workTime, salary, studies, bonus, value,
            [gains[4], gains[0], gains[1], gains[2], gains[3]], workTime * job.costEnergy, won, won ? PleaseBoss(job) : null);

        // Before the clock moves: a shift that ends after midnight was yesterday's.
        PlayerData.dayWork = ShiftDone;
        PlayerData.jobExp += workTime;
        PlayerData.workdays = Math.Min(PlayerData.workdays + 1, 999_999_999);
        SyncMyWeekTaskById(WorkTask, 1);
        RemoveRemindByType(WorkRemind);
        DoneMyTaskFollow_Repeat(WorkDeed, 0);
        ChangeDate(0, 0, 0, workTime, 0);
        PayShift(slip, slip.Energy);
        PlayerData.ShowJobRemind = true;
        if (RefusalOfPromotion() == 0) ResetUpRemind();
        return slip;
    }

    /// <summary>Pays for a shift once more. Nobody gets tired from that.</summary>
    public void PayShiftAgain(Payslip slip) => PayShift(slip, energy: 0);

    void PayShift(Payslip slip, int energy)
    {
        var talents = slip.Talents;
        changePlayerPoint(slip.Points);
        ChangePlayerPro(slip.Total, 0, 0, leader: talents[0], social: talents[1], foresight: talents[2], passion: talents[3],
            iq: talents[4], energy: energy);
        Book(slip.Total, static (flow, pay) => flow.pay += pay);
    }

    /// <summary>A game that was won impresses whoever runs the place.</summary>
    CloseChange? PleaseBoss(Job job)
    {
        ChangeJobValue(GoodShift);
        AddMyJobAwardValueById();
        return GetNpcById(GetNpcIdByJob(job.jobType)) is { } boss ? checkLock(boss, CloserToBoss, CloseSource.Work) : null;
    }
}
