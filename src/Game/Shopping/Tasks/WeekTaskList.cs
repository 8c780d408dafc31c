using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street;

namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>
/// The part of the HUD that names the week's tasks, with their progress, the next long-term goal, and the task of the day with what
/// happens at its place. It stands above the dock. At weekends it also says what a day off costs, and early and late in the day which
/// doors are open.
/// </summary>
sealed class WeekTaskList : Pressable
{
    const float MarkSize = 22;
    const float RingRadius = 7;

    /// <summary>With more open doors than this, nobody needs to be told.</summary>
    const int MaxOpenDoors = 3;

    static readonly SKColor DoneColor = Colors.Rgb(0x7fe0b8);
    static readonly SKColor GoalColor = Colors.Rgb(0xffd98a);
    static readonly SKColor DailyTaskColor = Colors.Rgb(0xffb8a0);
    static readonly SKColor HintColor = Colors.Rgb(0x9fd4ff);
    static readonly SKColor ProgressColor = Colors.Rgb(0xd9d0f5);

    readonly GameStage game;
    readonly Flow names = new(Gap.Tiny);
    IReadOnlyList<(int Id, int Progress)> shownTasks = [];
    bool isOutdated;
    (LongTermGoal Goal, GoalProgress? Progress)? shownGoal;
    string? shownDailyTask;
    string[] shownHints = [];

    public WeekTaskList(GameStage game)
    {
        this.game = game;
        Name = "hud.tasklist";
        Surface = Surfaces.Dark;
        BitmapCacheMargin = Gap.Edge;
        Padding = (Gap.Edge, Gap.Tight);
        MinHeight = MinTargetSize;
        AlignChildren = Alignment.Center;
        Add(names.Grow());
        Add(new StateSubscription(game, Refresh));
    }

    DataManager Life => game.DataManager;

    (LongTermGoal, GoalProgress?)? NextGoal =>
        Life.TaskRewards.NextGoal is { } goal ? (goal, Life.TaskRewards.ProgressOf(goal)) : null;

    string? DailyTask => Life.TaskRewards.DailyTaskWithinReach == null ? null : Life.GetTaskDailyDesById();

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        // No event of the life announces that a story has ended.
        if (isOutdated && !Life.Events.IsPlaying) Refresh();
    }

    /// <summary>Shows the tasks. One that a story brings counts from the story's first line on, but is ticked after its last.</summary>
    void Refresh()
    {
        isOutdated = Life.Events.IsPlaying;
        if (isOutdated && shownTasks.Count > 0) return;
        var tasks = game.PlayerData.myWeekTasks.ConvertAll(task => (task.id, task.currValue));
        var goal = NextGoal;
        var dailyTask = DailyTask;
        string[] hints = [.. HintsOfHour(hasDailyTask: dailyTask != null)];
        if (goal == shownGoal && dailyTask == shownDailyTask && tasks.SequenceEqual(shownTasks) && hints.SequenceEqual(shownHints)) return;
        (shownTasks, shownGoal, shownDailyTask, shownHints) = (tasks, goal, dailyTask, hints);
        names.Clear();
        names.WithChildren(game.PlayerData.myWeekTasks.Select(TaskItem));
        if (goal is var (next, progress)) names.Add(GoalItem(next, progress));
        names.WithChildren(hints.Select(hint => Item(new Icon("sun", MarkSize, HintColor), hint, HintColor)));
        if (dailyTask != null) names.Add(DailyTaskItem(dailyTask));
    }

    /// <summary>The task of the day is an idea for a day off, too. One is enough.</summary>
    IEnumerable<string> HintsOfHour(bool hasDailyTask)
    {
        // It fits beside the long-term goal.
        if (DayPlanText.OpenDoors(game, MaxOpenDoors) is { } openDoors) yield return openDoors;
        if (DayPlanText.CureBeforeMonday(game) is { } advice)
        {
            yield return advice;
            yield break;
        }
        if (DayPlanText.DayOff(game) is not { } dayOff) yield break;
        yield return dayOff;
        if (!hasDailyTask && DayPlanText.IdeaForDayOff(game) is { } idea) yield return idea;
    }

    Row GoalItem(LongTermGoal goal, GoalProgress? progress)
    {
        var item = Item(new Icon("pin", MarkSize, GoalColor), ForwardTaskItem.NameOf(game, goal), GoalColor);
        if (progress is var (required, current)) item.Add(ProgressLabel(current, required));
        return item;
    }

    Row DailyTaskItem(string task)
    {
        var item = Item(new Icon("case", MarkSize, DailyTaskColor), task, DailyTaskColor);
        item.Add(new Icon("rise", MarkSize, DoneColor));
        item.Add(new Label($"+{Life.TaskPerformance}", TextStyle.Tiny.Strong, DoneColor) { CanShrink = false });
        item.Add(new Label(Life.ReasonForTaskDaily, TextStyle.Tiny, ProgressColor));
        return item;
    }

    Row TaskItem(MyWeekTask task)
    {
        var row = Life.GetWeekTaskById(task.id)!;
        var name = game.GameData.Pick(row.name, row.name_cht, row.name_eng);
        if (Life.CheckMyWeekTaskFinished(task.id)) return Item(new Icon("check", MarkSize, DoneColor), name, DoneColor);
        var item = Item(new Row { FixedWidth = MarkSize, Surface = DrawRing }, name, SKColors.White);
        if (task.maxValue > 1) item.Add(ProgressLabel(task.currValue, task.maxValue));
        return item;
    }

    static Label ProgressLabel(long current, long required) => new($"{current:#,0}/{required:#,0}", TextStyle.Tiny, ProgressColor);

    static Row Item(Element mark, string name, SKColor color) =>
        new Row(Gap.Tiny) { mark, new Label(name, TextStyle.Tiny.Strong, color) }.Padding(new Padding(0, 0, Gap.Inner, 0));

    static void DrawRing(SKCanvas canvas, Element element) =>
        canvas.DrawCircle(element.Width / 2, element.Height / 2, RingRadius, Ink.Stroke(ProgressColor, 2.5f));
}
