using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>A task of the week on its note: how far it is, or what it pays. Whoever takes the pay ticks it off.</summary>
sealed class WeekTaskItem : TaskNote
{
    const int Claim = 14122;
    const int Times = 11377;
    const float BoxSize = 34;

    static readonly SKColor Pen = Colors.Rgb(0x5a4a6a);
    static readonly SKColor Red = Colors.Rgb(0xd6405c);

    readonly Column pay = new(Gap.Tight);
    float ticked;

    /// <summary>Asks for the pay, once or several times over.</summary>
    public Action<int>? Claimed { get; set; }

    public WeekTaskItem(GameStage game, MyWeekTask task, WeekTask row, int place)
        : base(place, TaskRewardRules.AsksForHearts(task.id) ? "heart" : "star", Labels.Hue(task.id))
    {
        var data = game.GameData;
        var isDone = game.DataManager.CheckMyWeekTaskFinished(task.id);
        Add(new Row(Gap.Inner)
        {
            new Row { FixedWidth = BoxSize, FixedHeight = BoxSize, Surface = DrawBox },
            Paper.PrintedLabel(data.Pick(row.name, row.name_cht, row.name_eng), 30, bold: true).ShrinkToFit().Grow(),
        });
        Add(new Label(data.Pick(row.des, row.des_cht, row.des_eng).Replace(";", "\n"), TextStyle.Body, Pen));
        Add(new Space());
        Add(pay);
        var reward = game.DataManager.TaskRewards.WeekTaskReward;
        if (isDone) pay.Add(Buttons(game, reward));
        else pay.Add(Progress(task, row, reward));
    }

    Row Buttons(GameStage game, int reward) => new(Gap.Tight)
    {
        new Button(game.Text(Claim))
        {
            Kind = ButtonKind.Good, Price = reward.ToString("#,0"), Pressed = () => Claimed?.Invoke(1),
        }.Grow(),
        new Button($"5{game.Text(Times).Trim()}") { Icon = "film", Kind = ButtonKind.Secondary, Pressed = () => Claimed?.Invoke(5) },
    };

    static Row Progress(MyWeekTask task, WeekTask row, int reward) => new(Gap.Inner)
    {
        row.showType == 1 ? new Meter((float)task.currValue / task.maxValue, Theme.Good, 14).Grow() : new Space(),
        row.showType == 1 ? new Label($"{task.currValue}/{task.maxValue}", TextStyle.Body.Strong, Pen) : null,
        new Chip($"+{reward:#,0}", Theme.Price, "coin"),
    };

    /// <summary>Ticks it off with a red pen, then lets go of it.</summary>
    public Motion Tick()
    {
        pay.Visible = false;
        return Run(Fall());

        IEnumerable<Wait> Fall()
        {
            yield return Animate(.3f, at => Ticked = at, Ease.OutCubic);
            this.Burst(ParticleStyle.Stars, 16);
            yield return .25f;
            BringToFront();
            yield return this.Throw(new SKPoint(60, -260), .8f, gravity: 3600, spin: 40);
        }
    }

    float Ticked
    {
        set
        {
            ticked = value;
            Redraw();
        }
    }

    void DrawBox(SKCanvas canvas, Element on)
    {
        canvas.Frame(2, 2, BoxSize - 4, BoxSize - 4, Pen, 7, 3);
        if (ticked <= 0) return;
        // Down to the corner of the tick first, then up and out of the box.
        var down = Math.Min(ticked * 3, 1);
        var up = Math.Clamp(ticked * 1.5f - .5f, 0, 1);
        canvas.Line(6, 14, 6 + 10 * down, 14 + 12 * down, Red, 6);
        if (up > 0) canvas.Line(16, 26, 16 + 26 * up, 26 - 32 * up, Red, 6);
    }
}
