namespace LanternStreet.Game.Career.Market;

/// <summary>The conditions for the promotion to a job, beside that job's wage and reward.</summary>
sealed class PromotionCard : Row
{
    public PromotionCard(GameStage game, Job job) : base(Gap.Block)
    {
        AlignChildren = Alignment.Stretch;
        Add(ConditionsCard(game, job).Grow(3));
        Add(BenefitsCard(game, job).Grow(2));
    }

    static Card ConditionsCard(GameStage game, Job job)
    {
        var life = game.DataManager;
        var previousJob = life.Career.JobBefore(job)!;
        var tasks = previousJob.upTaskIds.Select(life.GetJobTaskById).OfType<JobTask>();
        Chip[] conditions =
        [
            new(string.Format(game.Text(Txt.MustHaveBeen), life.GetJobName(previousJob)), Theme.Info, "user"),
            new(string.Format(game.Text(Txt.EnoughPerformance), previousJob.PerformanceForPromotion), Theme.Info, "rise"),
            .. tasks.Select(task => new Chip(JobText.TaskName(game, task, CountSuffix(task)), Theme.Info, "list")),
        ];
        return new Card(game.Text(Txt.Conditions))
        {
            new Flow(Gap.Tight).WithChildren(conditions),
            new Label(game.Text(Txt.ThenAskTheBoss), TextStyle.Note, Theme.Soft),
        };
    }

    static Card BenefitsCard(GameStage game, Job job) => new(game.Text(Txt.Benefits))
    {
        new Row(Gap.Block)
        {
            new Label(JobText.DailyWage(game, job), TextStyle.Title, Theme.Price),
            new Label(JobText.LivingCosts(game, job), TextStyle.Note, Theme.Soft).Grow(),
        },
        new Label(game.Text(Txt.PromotionReward), TextStyle.Note, Theme.Soft),
        new Label(game.DataManager.WorkStories.GetWorkRewardName(job.id, job.jobLevel), TextStyle.Body.Strong),
    };

    /// <summary>" ×3" for an activity that must be done three times; empty for other tasks.</summary>
    static string CountSuffix(JobTask task) =>
        task is { para1: JobTaskKind.CountActivity, para2: > 1 } ? $" ×{task.para2}" : "";

    static class Txt
    {
        public const int MustHaveBeen = 14153;
        public const int EnoughPerformance = 14154;
        public const int ThenAskTheBoss = 14156;
        public const int Conditions = 68979;
        public const int Benefits = 68980;
        public const int PromotionReward = 730090;
    }
}
