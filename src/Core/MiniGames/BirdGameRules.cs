namespace LanternStreet.Core.MiniGames;

/// <summary>What a run of the sparrow game in the internet café pays and costs.</summary>
public sealed class BirdGameRules(DataManager life)
{
    public const int ForesightGain = 10;
    public const int EnergyCost = 30;
    public const int Hours = 3;

    const int PayPerChimney = 10;
    const int ChimneysPerClosenessStep = 10;
    const int ClosenessPerStep = 3;

    // Chimneys that the tasks ask for.
    const int ShortRun = 5;
    const int LongRun = 8;
    const int WeekTaskRun = 18;

    public static int PayFor(int chimneys) => chimneys * PayPerChimney;

    /// <summary>The closeness to the café's owner that a run brings.</summary>
    public static int ClosenessFor(int chimneys) => chimneys / ChimneysPerClosenessStep * ClosenessPerStep;

    /// <summary>Pays a finished run by the chimneys passed, reports it to the tasks, and moves the clock.</summary>
    public void Settle(int chimneys)
    {
        // Promotion tasks count only runs that are played on the street.
        if (life.IsOnMap && chimneys >= ShortRun) life.SyncJobTask(TaskId.Promotion.BirdRunOfFiveToday, 0);
        if (life.IsOnMap && chimneys >= LongRun) life.SyncJobTask(TaskId.Promotion.BirdRunsOfEight, 0);
        if (chimneys >= WeekTaskRun) life.SyncMyWeekTaskById(TaskId.Week.BirdGameScore, 1);

        // Booked before the clock moves, so that the run counts for the day on which it was played.
        var money = PayFor(chimneys);
        life.Book(money, Booking.GameWinnings);
        life.ChangePlayerPro(new StatChange(money, Attributes: new Attributes(Foresight: ForesightGain), Energy: -EnergyCost));
        life.ChangeDate(0, 0, 0, Hours, 0);
    }
}
