namespace LanternStreet.Core.Shopping;

/// <summary>
/// The chain of guided tasks, which is shown one task at a time, in the order of the table. A task that this life cannot do is passed
/// over, and comes next once it can be done. One that the player has put off lets the others go first.
/// </summary>
public sealed class GuidedTaskRules(DataManager life)
{
    /// <summary>The <see cref="PlayerData.myTaskFollowIndex"/> after the last task.</summary>
    const int ChainIsOver = -1;

    /// <summary>The days for which a task is put off.</summary>
    public const int DaysPutOff = 7;

    /// <summary>The repeatable actions for which a guided task names a certain good, contact or opponent.</summary>
    static readonly int[] ActionsWithTarget =
    [
        TaskId.Guided.BuyGood,
        TaskId.Guided.TrainAtGym,
        TaskId.Guided.BuyKindOfGoods,
        TaskId.Guided.Call,
        TaskId.Guided.Box,
        TaskId.Guided.PlayWithFriend,
        TaskId.Guided.Chat,
        TaskId.Guided.BuyShares,
        TaskId.Guided.GivePresent,
        TaskId.Guided.Date,
    ];

    /// <summary>The actions that only the owner of a game company can do.</summary>
    static readonly int[] GameCompanyActions =
    [
        TaskId.Guided.ReachGameMilestone,
        TaskId.Guided.ReachEngineLevel,
        TaskId.Guided.ReachOfficeLevel,
        TaskId.Guided.ListCompany,
        TaskId.Guided.TrainStaff,
        TaskId.Guided.PlaceAdvert,
        TaskId.Guided.Marry, // a partner waits until the game company is listed
    ];

    /// <summary>The actions that need the contact whom the task names.</summary>
    static readonly int[] ActionsWithContact =
    [
        TaskId.Guided.PlayWithFriend,
        TaskId.Guided.Chat,
        TaskId.Guided.GivePresent,
        TaskId.Guided.Date,
        TaskId.Guided.ReachHearts,
    ];

    PlayerData Player => life.PlayerData;

    /// <summary>
    /// The task that the chain has reached; null after the last. Its status is <see cref="GuidedTaskStatus.NotStarted"/> during the
    /// tutorial, and while none of the tasks that are left can be done.
    /// </summary>
    internal MyTaskFollow? Current => Player.myTaskFollows.ElementAtOrDefault(Player.myTaskFollowIndex);

    /// <summary>
    /// Moves on to the first task from this position that can be done. The tasks before it follow later. A task that was done before
    /// its turn stays done, so that its reward can be claimed at once.
    /// </summary>
    internal void StartFrom(int index)
    {
        var tasks = Player.myTaskFollows;
        Player.myTaskFollowIndex = index < tasks.Count ? index : ChainIsOver;
        if (Current is { status: GuidedTaskStatus.Running } passed && !(IsPutOff(passed) && CanBeDone(passed)))
            passed.status = GuidedTaskStatus.NotStarted;

        var position = FindNext(index, task => !IsPutOff(task));
        if (position < 0) position = FindNext(index, _ => true);
        if (position >= 0)
        {
            var next = tasks[position];
            tasks.RemoveAt(position);
            tasks.Insert(index, next);
            if (next.status != GuidedTaskStatus.Done) next.status = GuidedTaskStatus.Running;
        }
        life.Shell.Refresh();
    }

    /// <summary>Whether another task can be shown in place of the current one.</summary>
    public bool CanPutOff =>
        Current is { status: GuidedTaskStatus.Running } && FindNext(Player.myTaskFollowIndex + 1, task => !IsPutOff(task)) >= 0;

    /// <summary>
    /// Shows the next task in place of the current one. That stays open: it is paid when it is done, and comes back after some days.
    /// </summary>
    public void PutOff()
    {
        if (!CanPutOff || Current is not { } task) return;
        task.restsUntil = life.Today + DaysPutOff;
        StartFrom(Player.myTaskFollowIndex);
    }

    /// <summary>
    /// Reports a repeatable action. It counts for the current task and for those that were put off. One that is done and only waits for its
    /// claim holds up no other: the action then counts for the task behind it.
    /// </summary>
    internal void Report(int action, int target)
    {
        if (Current is not { } current) return;
        var ahead = Player.myTaskFollows.Skip(Player.myTaskFollowIndex).ToList();
        var next = current.status == GuidedTaskStatus.Done ? ahead.Find(task => !IsPutOff(task) && IsOpenNow(task)) : current;
        foreach (var task in ahead.Where(task => (task == next || task.status == GuidedTaskStatus.Running) && AsksFor(task, action, target)))
            Finish(task);
    }

    /// <summary>Opens the tasks that ask for what a lesson is about to make the player do, so that it counts before their turn.</summary>
    internal void Open(int action)
    {
        if (Current == null) return;
        foreach (var task in Player.myTaskFollows.Skip(Player.myTaskFollowIndex))
        {
            if (task.status == GuidedTaskStatus.NotStarted && AsksFor(task, action, 0)) task.status = GuidedTaskStatus.Running;
        }
    }

    /// <summary>Whether the current task, or one that was put off, asks for an action.</summary>
    /// <param name="action">A value of <see cref="TaskId.Guided"/>.</param>
    /// <param name="target">The good, contact or opponent, for the actions that have one.</param>
    internal bool AskFor(int action, int target) =>
        Player.myTaskFollows.Exists(task => task.status == GuidedTaskStatus.Running && AsksFor(task, action, target));

    /// <summary>
    /// Marks an open task as done and shows it, so that its reward can be claimed. If it was put off, the current one follows it.
    /// </summary>
    internal void Finish(MyTaskFollow task)
    {
        task.status = GuidedTaskStatus.Done;
        Player.myTaskFollows.Remove(task);
        Player.myTaskFollows.Insert(Player.myTaskFollowIndex, task);
        life.Shell.Refresh();
    }

    /// <summary>Looks for another task if the current one can no longer be done, or if one of those passed over now can be.</summary>
    internal void Update()
    {
        if (life.FirstDay.IsRunning || Current is not { status: not GuidedTaskStatus.Done } task) return;
        if (task.status == GuidedTaskStatus.NotStarted || !CanBeDone(task)) StartFrom(Player.myTaskFollowIndex);
    }

    /// <summary>The position of the first task from an index that is done or can be done now, or -1.</summary>
    int FindNext(int index, Func<MyTaskFollow, bool> isWanted)
    {
        var tasks = Player.myTaskFollows;
        return tasks.FindIndex(Math.Min(index, tasks.Count), task =>
            task.status == GuidedTaskStatus.Done || (isWanted(task) && CanBeDone(task) && IsTimeFor(task)));
    }

    bool IsOpenNow(MyTaskFollow task) => task.status != GuidedTaskStatus.Done && CanBeDone(task) && IsTimeFor(task);

    bool AsksFor(MyTaskFollow task, int action, int target) => life.GameData.AllTaskFollows.Find(task.id) is { } row
        && row.action == action
        && (!ActionsWithTarget.Contains(action) || row.actionPara1 == target);

    bool IsPutOff(MyTaskFollow task) => task.status == GuidedTaskStatus.Running && task.restsUntil > life.Today;

    /// <summary>Whether a task can be asked for at this hour. In the morning, the player has just slept.</summary>
    bool IsTimeFor(MyTaskFollow task) =>
        life.IsLate || life.GameData.AllTaskFollows.Find(task.id) is not { action: TaskId.Guided.Sleep };

    bool CanBeDone(MyTaskFollow task)
    {
        if (life.GameData.AllTaskFollows.Find(task.id) is not { } row) return true;
        if (GameCompanyActions.Contains(row.action)) return Player.myCompanyType == CompanyType.GameCompany;

        // The owner of a company needs no wage, and may never have had a job.
        if (row.action == TaskId.Guided.FinishShift) return Player.myCompanyType == CompanyType.None;

        if (row.action == TaskId.Guided.BuyBook) return life.Bookshelf.BooksForSale.Any();
        return !ActionsWithContact.Contains(row.action)
            || life.GetNpcById(row.actionPara1) is not { } npc
            || !NpcActionRules.HasTurnedAway(npc);
    }
}
