namespace LanternStreet.Engine.Interface;

/// <summary>
/// A ring of lanterns around which a light runs. The caller decides the result; the ring only animates it. A click on the ring
/// skips the run.
/// </summary>
public sealed class LampRing : Element
{
    // The seconds from one cell to the next.
    const float StartInterval = 1;
    const float FastInterval = .05f;
    const float SlowInterval = .37f;
    const float SkipInterval = .02f;

    // The seconds since the start of a run.
    const float SlowsFrom = 2.95f;
    const float SlowFrom = 3.75f;
    const float MayStopFrom = 4.25f;

    /// <summary>How long the selected lantern is shown before the caller goes on.</summary>
    const float ResultSeconds = 1;

    readonly float size;
    readonly LampCircle circle;
    int target;
    float runSeconds;
    float sinceStep;
    bool isSkipping;
    Action? finished;

    public LampRing(float size, IReadOnlyList<LampFace> faces)
    {
        this.size = size;
        CanShrink = false;
        AllowsRapidPresses = true;
        circle = LampCircle.Fit(size, faces);
        circle.X = size / 2;
        circle.Y = size / 2;
        var inner = MathF.Round(circle.InnerDiameter);
        Add(new LampBoard(size) { Cords = [circle.Radius] });
        Center = AddChild(new Node { X = (size - inner) / 2, Y = (size - inner) / 2, Width = inner, Height = inner });
        Add(circle);
    }

    /// <summary>The square around the free, dark circle in the middle. An element that is added to it is centred.</summary>
    public Node Center { get; }

    /// <summary>The lanterns, clockwise from the top.</summary>
    public IReadOnlyList<RotaryCell> Cells => circle.Cells;

    public bool IsRunning { get; private set; }

    float Interval => runSeconds switch
    {
        _ when isSkipping => SkipInterval,
        < SlowsFrom => Math.Max(FastInterval, StartInterval - runSeconds),
        < SlowFrom => float.Lerp(FastInterval, SlowInterval, (runSeconds - SlowsFrom) / (SlowFrom - SlowsFrom)),
        _ => SlowInterval,
    };

    /// <summary>
    /// Lets the light speed up, slow down and stop on a cell. Calls <paramref name="finished"/> a second after the stop.
    /// </summary>
    public void RunTo(int cell, Action? finished = null)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(cell);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(cell, Cells.Count);
        Reset();
        target = cell;
        this.finished = finished;
        IsRunning = true;
        Touchable = true;
        circle.Step();
        circle.PlayTick();
    }

    /// <summary>Makes a running light race to its cell.</summary>
    public void Skip()
    {
        if (!IsRunning || isSkipping) return;
        isSkipping = true;
        sinceStep = 0;
    }

    /// <summary>Turns every lantern off. A run ends without its callback.</summary>
    public void Reset()
    {
        StopMotions(nameof(Finish));
        circle.TurnOff();
        IsRunning = false;
        Touchable = false;
        isSkipping = false;
        runSeconds = 0;
        sinceStep = 0;
    }

    protected override SKSize Measure(float width) => new(size, size);

    protected override void OnClick() => Skip();

    protected override void Update(float seconds)
    {
        if (!IsRunning) return;
        runSeconds += seconds;
        sinceStep += seconds;
        while (IsRunning && sinceStep >= Interval)
        {
            sinceStep -= Interval;
            circle.Step();
            var mayStop = isSkipping || runSeconds >= MayStopFrom;
            if (mayStop && circle.LitCell == target) Finish();
            else circle.PlayTick();
        }
    }

    void Finish()
    {
        IsRunning = false;
        Touchable = false;
        circle.SelectLitCell(Cells[target].Face.IsPrize);
        if (finished != null) After(ResultSeconds, finished).Named(nameof(Finish));
    }
}
