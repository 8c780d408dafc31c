namespace LanternStreet.Engine.Audit;

/// <summary>
/// Sends random clicks, double clicks, drags, keys and text to a stage. The same seed gives the same input, so every failure
/// can be reproduced.
/// </summary>
public sealed class RandomPlayer(Stage stage, int seed)
{
    const int MaxLoggedActions = 30;

    static readonly Key[] Keys =
        [Key.Enter, Key.Escape, Key.Tab, Key.Space, Key.Left, Key.Right, Key.Up, Key.Down, Key.Backspace];
    static readonly string[] SampleTexts = ["灯", "Lamp", "12", " ", "<color=red>", "🦆"];

    readonly Random random = new(seed);

    /// <summary>Descriptions of the latest actions, oldest first.</summary>
    public Queue<string> RecentActions { get; } = new();

    public void Play(int steps)
    {
        for (var i = 0; i < steps; i++) Step();
    }

    void Step()
    {
        var targets = StageAudit.VisibleNodes(stage.Popups.Top ?? stage.Root)
            .Where(node => node.Touchable && node.Width > 0)
            .ToList();
        var point = targets.Count > 0
            ? RandomPointIn(targets[random.Next(targets.Count)])
            : new SKPoint(random.Next((int)Stage.Width), random.Next((int)Stage.Height));
        switch (random.Next(20))
        {
            case 0:
                Log($"drags from {point}");
                stage.PointerPressed(point);
                for (var i = 1; i <= 4; i++) stage.PointerMoved(point + RandomOffset(80));
                stage.PointerReleased(RandomDropPoint() ?? point + RandomOffset(200));
                break;
            case 1:
                Log($"turns the wheel at {point}");
                stage.WheelTurned(point, random.Next(-3, 4));
                break;
            case 2:
                var key = Keys[random.Next(Keys.Length)];
                Log($"presses {key}");
                stage.KeyPressed(new KeyPress(key));
                stage.KeyReleased(key);
                break;
            case 3 when stage.Focus is ITextTarget field:
                Log("types");
                field.Type(SampleTexts[random.Next(SampleTexts.Length)]);
                break;
            case 4 or 5 or 6:
                Log($"double-clicks {stage.Root.HitTest(point)} at {point}");
                stage.DoubleClick(point, interval: .05 + random.NextDouble() * .25);
                break;
            default:
                Log($"clicks {stage.Root.HitTest(point)} at {point}");
                stage.Click(point);
                break;
        }
        // Usually the next action follows at once; one time in four, animations get up to two seconds.
        stage.Advance(random.Next(4) == 0 ? random.NextDouble() * 2 : .03);
    }

    SKPoint? RandomDropPoint()
    {
        var targets = StageAudit.VisibleNodes(stage.Root).Where(node => node.DropTarget != null).ToList();
        return targets.Count > 0 ? RandomPointIn(targets[random.Next(targets.Count)]) : null;
    }

    SKPoint RandomOffset(int max) => new(random.Next(-max, max), random.Next(-max, max));

    /// <summary>A random stage position inside a node, away from its edges.</summary>
    SKPoint RandomPointIn(Node node)
    {
        var x = (.1f + .8f * random.NextSingle()) * node.Width;
        var y = (.1f + .8f * random.NextSingle()) * node.Height;
        return node.ToStage(new SKPoint(x, y));
    }

    void Log(string action)
    {
        RecentActions.Enqueue(action);
        if (RecentActions.Count > MaxLoggedActions) RecentActions.Dequeue();
    }
}
