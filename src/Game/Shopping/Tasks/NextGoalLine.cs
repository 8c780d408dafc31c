using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street;

namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>
/// The part of the HUD above the dock: an idea for a free day, or else the next goal. It stays hidden while a guided task beside the dock
/// leads on, because one goal is enough. All goals are in the <see cref="WeekTaskPanel"/>.
/// </summary>
sealed class NextGoalLine : Pressable
{
    const float MarkSize = 22;

    static readonly SKColor GainColor = Colors.Rgb(0x7fe0b8);
    static readonly SKColor GoalColor = Colors.Rgb(0xffd98a);
    static readonly SKColor DailyTaskColor = Colors.Rgb(0xffb8a0);
    static readonly SKColor HintColor = Colors.Rgb(0x9fd4ff);
    static readonly SKColor DetailColor = Colors.Rgb(0xd9d0f5);

    readonly GameStage game;
    readonly Flow line = new(Gap.Tiny);
    (string? Hint, string? DailyTask, LongTermGoal? Goal, GoalProgress? Progress) shown;

    public NextGoalLine(GameStage game)
    {
        this.game = game;
        Name = "hud.goal";
        Surface = Surfaces.Dark;
        BitmapCacheMargin = Gap.Edge;
        Padding = (Gap.Edge, Gap.Tight);
        MinHeight = MinTargetSize;
        AlignChildren = Alignment.Center;
        Visible = false;
        Add(line.Grow());
        Add(new StateSubscription(game, Refresh));
    }

    DataManager Life => game.DataManager;

    /// <summary>What is special about today, or null.</summary>
    string? Hint => DayPlanText.CureBeforeMonday(game) ?? (Life.DaysOff.IsOffered ? DayPlanText.IdeaForDayOff(game) : null);

    void Refresh()
    {
        var hint = Hint;
        var needsGoal = hint == null && Life.TaskRewards.GuidedTask == null;
        var dailyTask = needsGoal && Life.TaskRewards.DailyTaskWithinReach != null ? Life.GetTaskDailyDesById() : null;
        var goal = needsGoal && dailyTask == null ? Life.TaskRewards.NextGoal : null;
        var progress = goal is { } next ? Life.TaskRewards.ProgressOf(next) : null;
        if ((hint, dailyTask, goal, progress) == shown) return;
        shown = (hint, dailyTask, goal, progress);
        line.Clear();
        if (hint != null) AddText("sun", hint, HintColor);
        if (dailyTask != null) AddDailyTask(dailyTask);
        if (goal is { } longTermGoal) AddText("pin", ForwardTaskItem.NameOf(game, longTermGoal), GoalColor);
        if (progress is var (required, current)) line.Add(new Label($"{current:#,0}/{required:#,0}", TextStyle.Tiny, DetailColor));
        Visible = line.Children.Count > 0;
    }

    /// <summary>The task of the day, with what it brings and what happens at its place.</summary>
    void AddDailyTask(string task)
    {
        AddText("case", task, DailyTaskColor);
        line.Add(new Icon("rise", MarkSize, GainColor));
        line.Add(new Label(string.Format(game.Text(StreetTxt.PerformanceGain), Life.TaskPerformance), TextStyle.Tiny.Strong, GainColor));
        line.Add(new Label(Life.ReasonForTaskDaily, TextStyle.Tiny, DetailColor));
    }

    void AddText(string icon, string text, SKColor color) =>
        line.Add(new Row(Gap.Tiny) { new Icon(icon, MarkSize, color), new Label(text, TextStyle.Tiny.Strong, color) });
}
