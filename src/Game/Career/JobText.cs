using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career;

/// <summary>Formats the facts of a job for display.</summary>
static class JobText
{
    /// <summary>What the player earns with a whole shift, such as "1,200 a day".</summary>
    public static string DailyWage(GameStage game, Job job) =>
        string.Format(game.Text(CareerTxt.DailyWage), $"{ShiftPay.DailyWageOf(game.DataManager, job):#,0}");

    /// <summary>What a day costs the player in a job.</summary>
    public static string LivingCosts(GameStage game, Job job) => LivingCosts(game, job, Txt.LivingCosts);

    /// <summary>The same for the job that follows the present one.</summary>
    public static string LaterLivingCosts(GameStage game, Job job) => LivingCosts(game, job, Txt.LaterLivingCosts);

    static string LivingCosts(GameStage game, Job job, int textId)
    {
        var (min, max) = game.DataManager.LivingCosts.DailyCostsWith(job);
        return string.Format(game.Text(textId), min, max);
    }

    /// <summary>The name of a promotion task. It says if only what is done in the present job counts.</summary>
    public static string TaskName(GameStage game, JobTask task, string suffix = "")
    {
        var name = game.DataManager.GeJobTaskNameById(task.id) + suffix;
        var countsFromHiring = task is { para1: JobTaskKind.CountActivity, isForOneDay: false };
        return countsFromHiring ? string.Format(game.Text(Txt.SinceJobBegan), name) : name;
    }

    /// <summary>The time of the shift, such as "9:00–17:00".</summary>
    public static string ShiftTime(Job job) => $"{job.StartWorkHour}:00–{job.EndWorkHour}:00";

    /// <summary>
    /// Chips for what an activity in the free time would take now: the time and what it costs, the energy, and the health if it makes the
    /// player tired.
    /// </summary>
    public static IEnumerable<Chip> CostChips(GameStage game, int hours, int energyChange) =>
    [
        DurationText.HoursChip(game, hours),
        .. EffectCaption.OfEnergyCost(game, energyChange).Select(cost => cost.ToChip()),
        .. DurationText.LossChips(game, hours),
    ];

    /// <summary>Describes what a won shift adds besides money and attributes.</summary>
    public static IEnumerable<EffectCaption> WinEffects(GameStage game, int performance, int bossCloseness, int points) =>
    [
        .. EffectCaption.ForChange(game, CareerTxt.Performance, performance, "rise"),
        .. EffectCaption.ForChange(game, CareerTxt.BossCloseness, bossCloseness, "heart"),
        .. EffectCaption.ForChange(game, SharedTxt.TalentPoints, points, "star"),
    ];

    static class Txt
    {
        public const int SinceJobBegan = 734132;
        public const int LaterLivingCosts = 730102;
        public const int LivingCosts = 734136;
    }
}
