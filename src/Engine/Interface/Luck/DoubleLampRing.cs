namespace LanternStreet.Engine.Interface;

/// <summary>
/// Two rings of lanterns whose lights step together until the player stops them. The outer light runs clockwise, the inner one
/// the other way. Golden threads join the pairs of cells that win the top prize.
/// </summary>
public sealed class DoubleLampRing : Element
{
    /// <summary>The lights make at most one step per tick, whatever the frame rate is.</summary>
    const float TicksPerSecond = 60;

    // The time from one cell to the next at speed 1, in seconds.
    const float StartInterval = 1;
    const float FullSpeedInterval = .05f;

    /// <summary>The seconds from the start until the lights may be stopped.</summary>
    const float MayStopFrom = 1.95f;

    // The inner ring's measures, as shares of the width of an outer lantern.
    const float InnerLampShare = .56f;
    const float RingDistanceShare = 1.2f;

    static readonly LampFace InnerFace = new(Colors.Rgb(0x4f94e8), IsPrize: false);

    readonly float size;
    readonly LampCircle outer;
    readonly LampCircle inner;
    readonly IReadOnlyDictionary<int, int> pairs;
    Motion? run;
    float runSeconds;
    float sinceStep;

    /// <param name="pairs">For some outer cells, the inner cell that is joined to it.</param>
    public DoubleLampRing(float size, IReadOnlyList<LampFace> outerFaces, int innerCount, IReadOnlyDictionary<int, int> pairs)
    {
        this.size = size;
        this.pairs = pairs;
        CanShrink = false;
        outer = LampCircle.Fit(size, outerFaces);
        var lampSize = outer.Cells[0].Width;
        var firstTurn = FirstInnerTurn(outerFaces.Count, innerCount);
        inner = new LampCircle(outer.Radius - lampSize * RingDistanceShare, lampSize * InnerLampShare,
            [.. Enumerable.Repeat(InnerFace, innerCount)], index => firstTurn - (float)index / innerCount);
        Add(new LampBoard(size)
        {
            Cords = [outer.Radius, inner.Radius],
            Threads = [.. pairs.Select(pair => (outer.CenterOf(pair.Key), inner.CenterOf(pair.Value)))],
        });
        var free = MathF.Round(inner.InnerDiameter);
        Center = AddChild(new Node { X = (size - free) / 2, Y = (size - free) / 2, Width = free, Height = free });
        foreach (var circle in (LampCircle[])[inner, outer])
        {
            circle.X = size / 2;
            circle.Y = size / 2;
            Add(circle);
        }
    }

    /// <summary>The square around the free, dark circle in the middle. An element that is added to it is centred.</summary>
    public Node Center { get; }

    /// <summary>The outer lanterns, clockwise from the top.</summary>
    public IReadOnlyList<RotaryCell> OuterCells => outer.Cells;

    /// <summary>The cells that the lights are on; −1 before the first start.</summary>
    public (int Outer, int Inner) LitCells => (outer.LitCell, inner.LitCell);

    public bool IsRunning => run != null;

    /// <summary>Whether the lights have been at full speed long enough to be stopped.</summary>
    public bool CanStop { get; private set; }

    /// <summary>Starts both lights, the inner one where it stopped.</summary>
    /// <param name="speed">The factor by which the lights are faster than their intervals.</param>
    /// <param name="becameStoppable">Called when <see cref="CanStop"/> becomes true.</param>
    /// <param name="afterCell">The cell after which the outer light begins to run; −1 is before cell 0.</param>
    public void Start(float speed, Action? becameStoppable = null, int afterCell = -1)
    {
        Reset();
        if (afterCell >= 0) outer.MoveLight(afterCell);
        Step();
        run = Tick(TicksPerSecond, () =>
        {
            Advance(speed);
            if (CanStop || runSeconds < MayStopFrom) return;
            CanStop = true;
            becameStoppable?.Invoke();
        });
    }

    /// <summary>Chooses the cell after which the inner light begins to run. Without a call it begins at cell 0.</summary>
    public void PlaceInnerLight(int cell)
    {
        inner.MoveLight(cell);
        inner.TurnOff(keepsPosition: true);
    }

    /// <summary>Stops the running lights where they are, and returns their cells.</summary>
    public (int Outer, int Inner) Stop()
    {
        StopAt(outer.LitCell, inner.LitCell);
        return LitCells;
    }

    /// <summary>Stops the lights on these cells.</summary>
    public void StopAt(int outerCell, int innerCell)
    {
        EndRun();
        outer.MoveLight(outerCell);
        inner.MoveLight(innerCell);
        var isPair = pairs.TryGetValue(outerCell, out var partner) && partner == innerCell;
        outer.SelectLitCell(isPair || OuterCells[outerCell].Face.IsPrize);
        if (isPair) inner.SelectLitCell(celebrates: true);
    }

    /// <summary>Ends a run and turns every lantern off.</summary>
    public void Reset()
    {
        EndRun();
        outer.TurnOff();
        inner.TurnOff(keepsPosition: true);
    }

    protected override SKSize Measure(float width) => new(size, size);

    void EndRun()
    {
        run?.Stop();
        run = null;
        CanStop = false;
        runSeconds = 0;
        sinceStep = 0;
    }

    void Advance(float speed)
    {
        runSeconds += 1 / TicksPerSecond;
        sinceStep += speed / TicksPerSecond;
        if (sinceStep < Math.Max(FullSpeedInterval, StartInterval - runSeconds)) return;
        sinceStep = 0;
        Step();
    }

    void Step()
    {
        outer.Step();
        inner.Step();
        outer.PlayRhythm();
    }

    /// <summary>The position of inner cell 0, in turns, that brings joined cells closest to each other.</summary>
    float FirstInnerTurn(int outerCount, int innerCount)
    {
        var angles = pairs.Select(pair => ((float)pair.Key / outerCount + (float)pair.Value / innerCount) * MathF.Tau).ToList();
        return MathF.Atan2(angles.Sum(MathF.Sin), angles.Sum(MathF.Cos)) / MathF.Tau;
    }
}
