namespace LanternStreet.Game.Career;

/// <summary>Formats the facts of a job for display.</summary>
static class JobText
{
    /// <summary>The wage for a full shift, such as "1,200/day".</summary>
    public static string DailyWage(GameStage game, Job job) => $"{job.money:#,0}/{game.Text(CareerTxt.Day)}";
}
