using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street;

namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>The task list, drawn as notes on a fridge door. One tab has this week's tasks, the other long-term goals.</summary>
public sealed class WeekTaskPanel : Sheet
{
    const int WeekTab = 0;
    const int Columns = 3;
    const float PanelWidth = 1720;
    const float ScrollAreaHeight = 816;
    const float FooterHeight = 40;
    const float HandleMargin = 26;
    const float ToastWidth = 720;
    const float ToastHeight = 72;
    const float DailyTaskIconSize = 24;
    const double TipSeconds = 2.5;

    static readonly SKColor DoorTopColor = Colors.Rgb(0xc4ebe1);
    static readonly SKColor DoorBottomColor = Colors.Rgb(0x8fd0c4);
    static readonly SKColor HandleColor = Colors.Rgb(0xf3f6fb);

    readonly GameStage game;
    readonly Grid notes = new(Columns, Gap.Wide) { Padding = new Padding(Gap.Edge, 34, Gap.Edge, Gap.Edge) };
    readonly Row footer = new(Gap.Inner) { Justify = Alignment.Center, MinHeight = FooterHeight };
    readonly ScrollArea scrollArea;
    readonly Tabs tabs;

    readonly Column goalHolder = new();
    readonly Element? dailyTask;

    /// <summary>The tasks when the panel was opened. One that is claimed leaves a gap, so that the others keep their places.</summary>
    readonly List<MyWeekTask> shownTasks;

    /// <summary>Below the notes, because a toast about one task must not cover the next.</summary>
    public override SKRect? ToastArea => SKRect.Create((Stage.Width - ToastWidth) / 2, footer.StageBounds.Top - ToastHeight, ToastWidth, ToastHeight);

    DataManager Life => game.DataManager;

    public WeekTaskPanel(GameStage game)
    {
        this.game = game;
        shownTasks = game.PlayerData.myWeekTasks.FindAll(task => Life.GetWeekTaskById(task.id) != null);
        FixedWidth = PanelWidth;
        Surface = DrawDoor;
        Body.Padding = new Padding(Gap.Wide + HandleMargin, Gap.Edge, Gap.Wide, Gap.Edge);
        tabs = new Tabs(game.Text(Txt.ThisWeek), game.Text(Txt.LongTermGoals)) { Changed = _ => ShowTab(), FixedWidth = 620 };
        scrollArea = new ScrollArea(notes) { FixedHeight = ScrollAreaHeight };
        AddSection(Body);
        dailyTask = DailyTask();
        Add(new Row(Gap.Block)
        {
            tabs,
            (dailyTask ?? new Space()).Grow(),
            new Row { new WalletView(game) }.WithSurface(Surfaces.Dark, Gap.Tiny + 2),
            AsCloseButton(new IconButton("close", color: Theme.Soft) { Name = "tasks.close" }),
        });
        Add(scrollArea);
        Add(footer);
    }

    public override void Open(Stage stage)
    {
        Life.TaskRewards.CheckNpcHeartWeekTask();
        Fill();
        Closed += () => Life.FirstDay.Complete(FirstDayStep.SeeTasks);
        base.Open(stage);
    }

    /// <summary>The task of the day, with what happens at its place. Null if it is done or out of reach.</summary>
    Element? DailyTask() => Life.TaskRewards.DailyTaskWithinReach == null ? null : new Column
    {
        new Row(Gap.Tiny)
        {
            new Icon("case", DailyTaskIconSize, Theme.Price),
            new Label(game.Text(StreetTxt.TodaysTask), TextStyle.Note, Theme.Text),
            new Icon("rise", DailyTaskIconSize, Theme.Good.ForText()),
            new Label(string.Format(game.Text(StreetTxt.PerformanceGain), Life.TaskPerformance), TextStyle.Note.Strong, Theme.Text),
        },
        new Label(Life.GetTaskDailyDesById(), TextStyle.Note.Strong, Theme.Text),
        new Label(Life.ReasonForTaskDaily, TextStyle.Tiny, Theme.Text),
    };

    Chip CreateDeadline()
    {
        var daysLeft = Life.DaysLeftInWeek;
        return daysLeft == 0
            ? new Chip(game.Text(Txt.ClaimToday), Theme.Bad, "hourglass")
            : new Chip(string.Format(game.Text(Txt.ClaimBySunday), daysLeft + 1), Theme.Info, "hourglass");
    }

    void ShowTab()
    {
        Fill();
        scrollArea.ScrollTo(0, atOnce: true);
    }

    void Fill()
    {
        notes.Clear();
        footer.Clear();
        // Only the tasks of the week have a footer. The goals take its room.
        footer.Visible = tabs.SelectedIndex == WeekTab;
        scrollArea.FixedHeight = ScrollAreaHeight + (footer.Visible ? 0 : FooterHeight + Body.Spacing);
        if (tabs.SelectedIndex == WeekTab) ShowWeekTask();
        else ShowForwardTask();
    }

    /// <summary>Adds a note for each task of the week, and then the next long-term goal.</summary>
    void ShowWeekTask()
    {
        if (game.PlayerData.myWeekTasks.Count == 0) shownTasks.Clear();
        foreach (var (index, task) in shownTasks.Index())
        {
            var place = notes.AddChild(new Column { MinHeight = TaskNote.NoteHeight });
            if (game.PlayerData.myWeekTasks.Contains(task)) place.Add(CreateNote(task, index).Grow());
        }
        if (shownTasks.Count == 0) notes.Add(new MessageNote(game.Text(Txt.AllDone), 0));
        notes.Add(goalHolder);
        ShowNextGoal();
        ShowRewards();
    }

    /// <summary>Shows what tasks bring. A claimed one can have brought all the job performance that a promotion needs.</summary>
    void ShowRewards()
    {
        footer.Clear();
        footer.WithChildren(RewardSummary());

        // Invisible, because without it the notes below would move away from the pointer.
        if (Life.TaskRewards.DailyTaskWithinReach == null) dailyTask?.Opacity = 0;
    }

    /// <summary>Shows the next long-term goal, whose progress can depend on the player's cash.</summary>
    void ShowNextGoal()
    {
        goalHolder.Clear();
        if (Life.TaskRewards.NextGoal is { } goal) goalHolder.Add(new ForwardTaskItem(game, goal, goalHolder.Parent!.Children.Count - 1).Grow());
    }

    WeekTaskItem CreateNote(MyWeekTask task, int index)
    {
        var note = new WeekTaskItem(game, task, Life.GetWeekTaskById(task.id)!, index);
        note.ClaimPressed = times => OnClaimPressed(note, task, times);
        return note;
    }

    /// <summary>What every task of the week brings, and until when.</summary>
    IEnumerable<Element> RewardSummary()
    {
        yield return new Label(game.Text(Txt.EachTaskBrings), TextStyle.Body.Strong);
        yield return new Chip($"+{Life.TaskRewards.WeekTaskReward:#,0}", Theme.Price, "coin");
        var performance = Life.TaskPerformance;
        if (performance > 0) yield return new Chip(string.Format(game.Text(StreetTxt.PerformanceGain), performance), Theme.Good, "rise");
        var chance = game.Text(performance > 0 ? Txt.ChanceOfDiamondAndPerformance : Txt.DiamondChance);
        yield return new Chip(string.Format(chance, TaskRewardRules.DiamondChancePercent, performance), Theme.Gem, "gem");
        yield return CreateDeadline();
    }

    /// <summary>Adds a postcard for each long-term goal.</summary>
    void ShowForwardTask()
    {
        var index = 0;
        foreach (var goal in Life.TaskRewards.LongTermGoals) notes.Add(new ForwardTaskItem(game, goal, index++));
        // This only fills a gap.
        if (index % Columns != 0) notes.Add(new MessageNote(game.Text(Txt.NoHurry), index));
    }

    /// <summary>Claims a reward. A multiplied reward needs a sponsor clip first.</summary>
    void OnClaimPressed(WeekTaskItem note, MyWeekTask task, int times)
    {
        if (times > 1) game.ZumoVideo.LoadRewardAd(ClipReward.WeekTask, () => Claim(note, task, times));
        else Claim(note, task, times);
    }

    void Claim(WeekTaskItem note, MyWeekTask task, int times)
    {
        if (Life.TaskRewards.GetReward(task.id, times) is not { } diamonds) return;
        if (diamonds > 0) game.GlobalTip.showTips(string.Format(game.Text(Txt.DiamondsWon), diamonds), TipSeconds);
        game.Sound.Play(Sfx.WorkDone);
        ShowNextGoal();
        ShowRewards();
        HideUsedClips();
        // The other notes are not created anew, because the player may be about to click on one of them.
        note.AnimateClaimed().Then(() =>
        {
            if (game.PlayerData.myWeekTasks.Count == 0) Fill();
        });
    }

    /// <summary>Hides the clips of the other notes once this week's clip has been watched for one of them.</summary>
    void HideUsedClips()
    {
        foreach (var clipButton in notes.Subtree().OfType<Button>().Where(button => button.Name == ClipButton.NodeName))
            clipButton.Visible = Life.SponsorClips.IsLeft(ClipReward.WeekTask);
    }

    void DrawDoor(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, Width, Height, Corner.Panel, 26, .42f, 18);
        canvas.Box(0, 0, Width, Height, DoorBottomColor.Darken(.22f), Corner.Panel);
        canvas.GradientBox(0, 0, Width, Height - 6, DoorTopColor, DoorBottomColor, Corner.Panel);
        canvas.Frame(5, 5, Width - 10, Height - 16, SKColors.White.Fade(.4f), Corner.Panel - 5, 4);
        // At the left, because at the right it would look like a scroll bar.
        DrawHandle(canvas, x: 22, y: Height * .34f, height: Height * .32f);
    }

    static void DrawHandle(SKCanvas canvas, float x, float y, float height)
    {
        const float width = 22;
        canvas.Shadow(x, y, width, height, width / 2, 8, .3f, 6);
        canvas.GradientBox(x, y, width, height, HandleColor, HandleColor.Darken(.24f), width / 2);
        canvas.Box(x + 5, y + 44, 5, height - 88, SKColors.White.Fade(.8f), 2.5f);
        canvas.Dot(x + width / 2, y + 22, 5, HandleColor.Darken(.4f));
        canvas.Dot(x + width / 2, y + height - 22, 5, HandleColor.Darken(.4f));
    }

    static class Txt
    {
        public const int ThisWeek = 14075;
        public const int LongTermGoals = 14076;
        public const int DiamondChance = 14140;
        public const int AllDone = 68780;
        public const int NoHurry = 68781;
        public const int EachTaskBrings = 745040;
        public const int DiamondsWon = 745041;
        public const int ChanceOfDiamondAndPerformance = 749930;
        public const int ClaimBySunday = 757201;
        public const int ClaimToday = 757202;
    }
}
