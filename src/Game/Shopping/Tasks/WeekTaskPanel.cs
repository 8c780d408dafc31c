using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>
/// The fridge door, where the week's tasks hang as notes to be ticked off. Behind the second tab hang five postcards: what one
/// means to do some day.
/// </summary>
public sealed class WeekTaskPanel : Sheet
{
    const int ThisWeek = 14075;
    const int Tasks = 11161;
    const int SomeDay = 14076;
    const int AllDone = 68780;
    const int YourOwn = 68781;
    const int FirstForward = 160001;
    const int TextsOfForward = 3;
    const int Columns = 3;
    const float DoorWidth = 1480;
    const float NoteHeight = 322;
    const float DoorHeight = 736;
    const float Handle = 26;

    static readonly string[] Postcards = ["place/home", "place/office", "place/cafe", "place/estate", "place/tower"];
    static readonly SKColor Enamel = Colors.Rgb(0x8fd0c4);
    static readonly SKColor Bright = Colors.Rgb(0xc4ebe1);
    static readonly SKColor Chrome = Colors.Rgb(0xf3f6fb);

    readonly GameStage game;
    readonly Grid notes = new(Columns, Gap.Wide) { Padding = new Padding(Gap.Edge, 34, Gap.Edge, Gap.Edge) };
    readonly ScrollArea door;
    readonly Tabs tabs;

    public WeekTaskPanel(GameStage game)
    {
        this.game = game;
        FixedWidth = DoorWidth;
        Surface = DrawDoor;
        Body.Padding = new Padding(Gap.Wide, Gap.Edge, Gap.Wide + Handle, Gap.Edge);
        tabs = new Tabs(game.Text(ThisWeek) + game.Text(Tasks), game.Text(SomeDay)) { Changed = _ => Fill(), FixedWidth = 620 };
        door = new ScrollArea(notes) { FixedHeight = DoorHeight };
        AddSection(Body);
        Add(new Row(Gap.Block)
        {
            tabs,
            new Space(),
            new Row { new Wallet(game) }.WithSurface(Surfaces.Dark, Gap.Tiny + 2),
            AsCloseButton(new IconButton("close", color: Theme.Soft) { Name = "tasks.close" }),
        });
        Add(door);
    }

    public override void Open(Stage stage)
    {
        game.DataManager.TaskRewards.CheckNpcHeartWeekTask();
        Fill();
        Closed += () => game.DataManager.FirstDay.Complete(FirstDayStep.SeeTasks);
        base.Open(stage);
    }

    void Fill()
    {
        notes.Clear();
        if (tabs.SelectedIndex == 0) ShowWeekTask();
        else ShowForwardTask();
        door.ScrollTo(0, atOnce: true);
    }

    void ShowWeekTask()
    {
        var place = 0;
        foreach (var task in game.PlayerData.myWeekTasks)
        {
            if (game.DataManager.GetWeekTaskById(task.id) is not { } row) continue;
            var item = new WeekTaskItem(game, task, row, place++) { FixedHeight = NoteHeight };
            item.Claimed = times => Claim(item, task, times);
            notes.Add(item);
        }
        if (place == 0) notes.Add(new BlankNote(game.Text(AllDone), place++) { FixedHeight = NoteHeight });
        // What all of it is for.
        notes.Add(Postcard(0, place));
    }

    void ShowForwardTask()
    {
        for (var i = 0; i < Postcards.Length; i++) notes.Add(Postcard(i, i));
        notes.Add(new BlankNote(game.Text(YourOwn), Postcards.Length) { FixedHeight = NoteHeight });
    }

    ForwardTaskItem Postcard(int number, int place) =>
        new(game, FirstForward + number * TextsOfForward, Postcards[number], place) { FixedHeight = NoteHeight };

    /// <summary>Pays at once, or several times over after a sponsor's clip.</summary>
    void Claim(WeekTaskItem item, MyWeekTask task, int times)
    {
        if (times > 1) game.ZumoVideo.LoadRewardAd("AD_TaskReward", 0, 4, () => Pay(item, task, times));
        else Pay(item, task, times);
    }

    void Pay(WeekTaskItem item, MyWeekTask task, int times)
    {
        if (game.DataManager.TaskRewards.GetReward(task.id, times) is null) return;
        game.Sound.Play(45);
        item.Tick().Then(Fill);
    }

    void DrawDoor(SKCanvas canvas, Element on)
    {
        canvas.Shadow(0, 0, Width, Height, Corner.Panel, 26, .42f, 18);
        canvas.Box(0, 0, Width, Height, Enamel.Darken(.22f), Corner.Panel);
        canvas.GradientBox(0, 0, Width, Height - 6, Bright, Enamel, Corner.Panel);
        canvas.Frame(5, 5, Width - 10, Height - 16, SKColors.White.Fade(.4f), Corner.Panel - 5, 4);
        // The handle, at the side on which the door opens.
        var x = Width - 44;
        var y = Height * .3f;
        var height = Height * .4f;
        canvas.Shadow(x, y, 20, height, 10, 8, .3f, 6);
        canvas.GradientBox(x, y, 20, height, Chrome, Chrome.Darken(.24f), 10);
        canvas.Box(x + 4, y + 10, 5, height - 20, SKColors.White.Fade(.8f), 2.5f);
    }
}
