namespace LanternStreet.Engine.Audit;

/// <summary>
/// Touches whatever can be touched, in no sensible order. With the same seed it does the same again,
/// so every fault that it finds can be found twice.
/// </summary>
public sealed class RandomPlayer(Stage stage, int seed)
{
    static readonly Key[] Keys =
        [Key.Enter, Key.Escape, Key.Tab, Key.Space, Key.Left, Key.Right, Key.Up, Key.Down, Key.Backspace];
    static readonly string[] Words = ["灯", "Lamp", "12", " ", "<color=red>", "🦆"];

    readonly Random dice = new(seed);

    /// <summary>What it has done last, the newest at the end.</summary>
    public Queue<string> Diary { get; } = new();

    public void Play(int steps)
    {
        for (var i = 0; i < steps; i++) Step();
    }

    void Step()
    {
        var targets = StageAudit.Shown(stage.Popups.Top ?? stage.Root).Where(node => node.Touchable && node.Width > 0).ToList();
        var place = targets.Count > 0
            ? PointIn(targets[dice.Next(targets.Count)])
            : new SKPoint(dice.Next(1920), dice.Next(1080));
        switch (dice.Next(20))
        {
            case 0:
                Note($"drags from {place}");
                stage.PointerPressed(place);
                for (var i = 1; i <= 4; i++) stage.PointerMoved(place + new SKPoint(dice.Next(-80, 80), dice.Next(-80, 80)));
                stage.PointerReleased(DropPoint() ?? place + new SKPoint(dice.Next(-200, 200), dice.Next(-200, 200)));
                break;
            case 1:
                Note($"turns the wheel at {place}");
                stage.WheelTurned(place, dice.Next(-3, 4));
                break;
            case 2:
                var key = Keys[dice.Next(Keys.Length)];
                Note($"presses {key}");
                stage.KeyPressed(new KeyPress(key));
                stage.KeyReleased(key);
                break;
            case 3 when stage.Focus is ITextTarget field:
                Note("types");
                field.Type(Words[dice.Next(Words.Length)]);
                break;
            default:
                Note($"clicks {stage.Root.Pick(place)} at {place}");
                stage.Click(place);
                break;
        }
        // Now and then it is impatient, now and then it watches.
        stage.Advance(dice.Next(4) == 0 ? dice.NextDouble() * 2 : .03);
    }

    SKPoint? DropPoint()
    {
        var places = StageAudit.Shown(stage.Root).Where(node => node.DropPlace != null).ToList();
        return places.Count > 0 ? PointIn(places[dice.Next(places.Count)]) : null;
    }

    SKPoint PointIn(Node node) =>
        node.ToStage(new SKPoint((.1f + .8f * dice.NextSingle()) * node.Width, (.1f + .8f * dice.NextSingle()) * node.Height));

    void Note(string deed)
    {
        Diary.Enqueue(deed);
        if (Diary.Count > 30) Diary.Dequeue();
    }
}
