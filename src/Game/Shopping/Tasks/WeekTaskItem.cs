using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>The note of one week task. It shows the progress, or the buttons to claim the reward when the task is done.</summary>
sealed class WeekTaskItem : TaskNote
{
    /// <summary>The <see cref="WeekTask.showType"/> of tasks that have a progress bar.</summary>
    const int ShowTypeWithProgress = 1;

    const float CheckBoxSize = 34;

    static readonly SKColor InkColor = Colors.Rgb(0x5a4a6a);
    static readonly SKColor CheckMarkColor = Colors.Rgb(0xd6405c);
    static readonly SKColor[] MagnetColors = [Theme.BrightMain, Theme.BrightInfo, Theme.BrightGood];

    readonly Column footer = new(Gap.Tight);

    /// <summary>Called when the player claims the reward, with its factor: 1, or more for a sponsor clip.</summary>
    public Action<int>? ClaimPressed { get; set; }

    public WeekTaskItem(GameStage game, MyWeekTask task, WeekTask row, int index)
        : base(index, row.hearts > 0 ? "heart" : "star", MagnetColors[task.id % MagnetColors.Length])
    {
        var life = game.DataManager;
        var name = game.GameData.Pick(row.name, row.name_cht, row.name_eng);
        var description = life.Lottery.WithTicketPrice(game.GameData.Pick(row.des, row.des_cht, row.des_eng)).Replace(";", "\n");
        var reward = life.TaskRewards.WeekTaskReward;
        var isDone = life.CheckMyWeekTaskFinished(task.id);
        Add(new Row(Gap.Inner)
        {
            new Row { FixedWidth = CheckBoxSize, FixedHeight = CheckBoxSize, Surface = (canvas, _) => DrawCheckBox(canvas, isDone) },
            Paper.PrintedLabel(name, TextStyle.Head.Size, bold: true).Grow(),
        });
        Add(new Label(description, TextStyle.Lead with { Bold = false }, InkColor));
        if (life.TaskRewards.FirstStepOf(row) is { } firstStep) Add(new Label(game.Text(firstStep), TextStyle.Note, InkColor));
        if (!DataManager.HasDeadline(row.id)) Add(new Label(game.Text(Txt.NoDeadline), TextStyle.Note, InkColor));
        Add(new Space());
        Add(footer);
        footer.Add(isDone ? ClaimButtons(game, reward)
            : life.IsWeekTaskMissed(task.id) ? new Label(game.Text(Txt.Missed), TextStyle.Body.Strong, InkColor)
            : ProgressRow(task, row, reward));
    }

    /// <summary>Lets the note fall off the screen. The place that it leaves stays empty.</summary>
    public Motion AnimateClaimed()
    {
        // The tallest note decides where the others end, and so where their buttons are.
        ((Element)Parent!).MinHeight = Height;
        footer.Visible = false;
        return Run(Fall());
    }

    Column ClaimButtons(GameStage game, int reward) => new(Gap.Tight)
    {
        new Button(game.Text(SharedTxt.Claim))
        {
            Kind = ButtonKind.Good,
            IsDefaultFocus = true,
            Price = $"+{reward:#,0}",
            Pressed = () => ClaimPressed?.Invoke(1),
        },
        ClipButton.Create(
            game, ClipButton.RewardTimes(game, TaskRewardRules.TimesAfterClip),
            () => ClaimPressed?.Invoke(TaskRewardRules.TimesAfterClip), ClipReward.WeekTask),
    };

    static Row ProgressRow(MyWeekTask task, WeekTask row, int reward)
    {
        var rewardChip = new Chip($"+{reward:#,0}", Theme.Price, "coin");
        if (row.showType != ShowTypeWithProgress) return new Row(Gap.Inner) { new Space(), rewardChip };
        return new Row(Gap.Inner)
        {
            new Meter((float)task.currValue / task.maxValue, Theme.BrightGood, 16).Grow(),
            new Label($"{task.currValue:#,0}/{task.maxValue:#,0}", TextStyle.Body.Strong, InkColor),
            rewardChip,
        };
    }

    IEnumerable<Wait> Fall()
    {
        this.Burst(ParticleStyle.Stars, 16);
        yield return .25f;
        DetachFromLayout();
        yield return this.Throw(new SKPoint(60, -260), .8f, gravity: 3600, spin: 40);
        Remove();
    }

    /// <summary>Moves the note in front of the panel, where it falls without moving the other notes.</summary>
    void DetachFromLayout()
    {
        var place = Parent!;
        var corner = place.ToStage(new SKPoint(X, Y));
        FixedWidth = Width;
        FixedHeight = Height;
        Dock = (Alignment.Start, Alignment.Start);
        Margin = new Padding(corner.X, corner.Y, 0, 0);
        Stage.Popups.AddEffect(this, place);
        (X, Y) = (corner.X, corner.Y);
    }

    static void DrawCheckBox(SKCanvas canvas, bool isDone)
    {
        canvas.Frame(2, 2, CheckBoxSize - 4, CheckBoxSize - 4, InkColor, 7, 3);
        if (!isDone) return;
        canvas.Line(6, 14, 16, 26, CheckMarkColor, 6);
        canvas.Line(16, 26, 42, -6, CheckMarkColor, 6);
    }

    static class Txt
    {
        public const int NoDeadline = 747715;
        public const int Missed = 749868;
    }
}
