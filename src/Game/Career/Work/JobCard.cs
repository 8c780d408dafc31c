namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The player's job: its level, name and wage, and the way to the next one. The hours and the promotion tasks are left out where today's
/// shift is offered below it.
/// </summary>
sealed class JobCard : Row
{
    /// <param name="game">The stage.</param>
    /// <param name="promotionMessage">The message after a promotion. If it is not empty, the chair rises.</param>
    /// <param name="footer">An element to show below the tasks.</param>
    /// <param name="goToPlace">Called with the building where a task is done. Null at the workplace.</param>
    /// <param name="shiftStatus">Says when the next shift begins, or null.</param>
    /// <param name="corner">An element to show beside the job's name.</param>
    /// <param name="pointsSpent">Called after free points may have been spent on a task. Without it, that is not offered.</param>
    public JobCard(GameStage game, string promotionMessage = "", Element? footer = null, Action<int>? goToPlace = null,
        Chip? shiftStatus = null, Element? corner = null, Action? pointsSpent = null)
        : base(Gap.Wide)
    {
        var life = game.DataManager;
        var job = game.PlayerData.job!;
        var isAtWork = goToPlace == null;
        var offersShift = isAtWork && life.Work.HasShiftToday;
        AlignChildren = Alignment.Stretch;
        var wasPromoted = promotionMessage != "";
        Add(new JobChairView(game, job, animateRise: wasPromoted));
        Add(new Column(Gap.Inner) { Justify = Alignment.Center }.WithChildren(
        [
            wasPromoted ? new Label(promotionMessage, TextStyle.Body.Strong, Theme.Good) : null,
            new Row(Gap.Inner) { new Label(life.GetJobName(job), TextStyle.Title).ShrinkToFit().Grow(), corner },
            new Row(Gap.Edge)
            {
                IconAndText("coin", Theme.Gold, JobText.DailyWage(game, job)),
                offersShift ? null : IconAndText("clock", Theme.Info, JobText.ShiftTime(job)),
                shiftStatus,
            },
            wasPromoted ? new Label(JobText.LivingCosts(game, job), TextStyle.Body, Theme.Soft) : null,
            wasPromoted ? RewardAtWork(game, job) : null,
            NextJobRow(game, job, showsLivingCosts: !isAtWork),
            life.CheckTopWork(job) || (isAtWork && life.Work.IsFirstShift) ? null : new PerformanceBar(game, job),
            offersShift ? null : PromotionChecklist(game, goToPlace, pointsSpent),
            footer,
        ]).Grow());
    }

    /// <summary>Says that the boss has the promotion's reward ready. Null if there is none.</summary>
    static Label? RewardAtWork(GameStage game, Job job) => RewardOf(game, job) is { } reward
        ? new Label(string.Format(game.Text(Txt.RewardWaitsAtWork), reward), TextStyle.Body.Strong, Theme.Good)
        : null;

    /// <summary>What the boss gives on reaching a job, or null.</summary>
    static string? RewardOf(GameStage game, Job job) =>
        game.DataManager.WorkStories.RewardOfLevel(job.jobType, job.jobLevel) is > 0 and var reward ? game.DataManager.GetRewardDes(reward) : null;

    /// <summary>The name, the wage, the reward and the living costs of the next job of the line, or null at its top.</summary>
    static Flow? NextJobRow(GameStage game, Job job, bool showsLivingCosts)
    {
        if (game.DataManager.Career.JobAfter(job) is not { } nextJob) return null;
        var name = string.Format(game.Text(Txt.NextJob), game.DataManager.GetJobName(nextJob));
        return new Flow(Gap.Tight).WithChildren(
        [
            IconAndText("rise", Theme.Good, name),
            IconAndText("coin", Theme.Gold, JobText.DailyWage(game, nextJob)),
            RewardOf(game, nextJob) is { } reward ? new Chip(string.Format(game.Text(Txt.RewardOfPromotion), reward), Theme.Good, "gift") : null,
            showsLivingCosts ? new Label(JobText.LaterLivingCosts(game, nextJob), TextStyle.Note, Theme.Soft) : null,
        ]);
    }

    /// <summary>Null if the next promotion has no tasks.</summary>
    static TaskChecklist? PromotionChecklist(GameStage game, Action<int>? goToPlace, Action? pointsSpent)
    {
        var life = game.DataManager;
        var tasks = life.Career.UpdatePromotionTasks();
        if (tasks.Count == 0) return null;
        var checklist = new TaskChecklist(game, Txt.PromotionTasks, goToPlace);
        foreach (var task in tasks)
        {
            if (life.GetJobTaskById(task.Id) is not { } row) continue;
            var award = row.para1 == JobTaskKind.HoldAward ? life.Career.Awards().FirstOrDefault(award => award.Id == row.para2) : null;
            var isOpenAward = award is { IsReached: false };
            var name = isOpenAward
                ? string.Format(game.Text(Txt.WinShiftsForAward), award!.RequiredWins, life.Career.GetJobAwardName(award.Id))
                : JobText.TaskName(game, row);
            var progress = isOpenAward ? $"{award!.Wins}/{award.RequiredWins}"
                : row.para1 == JobTaskKind.HoldAward && award == null ? game.Text(Txt.AwardIsNotAnnounced)
                : $"{task.Current:#,0}/{task.Required:#,0}";
            var placeId = row.senceId == PlaceId.NightStall ? life.Stall.NextPlace : row.senceId;
            var canSpendPoints = pointsSpent != null && !task.IsDone && DataManager.RequiredAttribute(row) != null
                && task.Required - task.Current <= game.PlayerData.point;
            checklist.AddTask(name, task.IsDone, progress, placeId, () => SetGoal(placeId, row),
                canSpendPoints ? new FreePointsButton(game, pointsSpent!, isSmall: true) : null);
        }
        return checklist;

        void SetGoal(int placeId, JobTask task)
        {
            life.Reading.Goal = DataManager.RequiredAttribute(task);
            life.Courses.Goal = game.GameData.AllCertificates.FirstOrDefault(task.AsksFor);
            life.Purchases.Goal = placeId == PlaceId.Shop ? life.Purchases.CheapestOf(GoodsKind.StallStock) : null;
        }
    }

    static Row IconAndText(string icon, SKColor color, string text) =>
        new(Gap.Tight) { new Icon(icon, 28, color), new Label(text, TextStyle.Lead) };

    static class Txt
    {
        public const int PromotionTasks = 14160;
        public const int NextJob = 734133;
        public const int RewardOfPromotion = 734137;
        public const int RewardWaitsAtWork = 730099;
        public const int WinShiftsForAward = 734535;
        public const int AwardIsNotAnnounced = 734903;
    }
}
