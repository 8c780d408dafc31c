namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// Animates the liquid in one pipe. The board fills all pipes at once; the animation follows it one cell after another.
/// </summary>
sealed class PipeFlowAnimation(Pipe pipe)
{
    const float FillSeconds = .09f;
    const float DrainSeconds = .16f;
    const float BubbleSize = 13;

    /// <summary>The fraction at each end of the pipe where bubbles are hidden, because the collar is there.</summary>
    const float CollarFraction = .16f;

    readonly List<PendingFill> pendingFills = [];
    PipeColor drainingColor;
    float drainProgress = 1;

    /// <summary>The pipe's first inflow, which sets the direction and the order of the bubbles.</summary>
    PipeInflow bubbleInflow;

    /// <summary>The mix of the colours that have filled the pipe completely.</summary>
    public PipeColor ShownColor { get; private set; }

    /// <summary>The time until the last pending colour has filled the pipe.</summary>
    public float SecondsLeft => pendingFills.Select(fill => FillSeconds - fill.Elapsed).DefaultIfEmpty().Max();

    public bool IsAnimating => drainProgress < 1 || pendingFills.Count > 0;

    /// <summary>The smallest distance from its lamp of a colour that is not animated yet, or null if there is none.</summary>
    public int? NearestNewDistance => NewInflows.Min(inflow => (int?)inflow.Distance);

    IEnumerable<PipeInflow> NewInflows => pipe.Inflows.Where(inflow => (inflow.Color & ~ShownOrPendingColor) != 0);

    PipeColor ShownOrPendingColor => pendingFills.Aggregate(ShownColor, (mix, fill) => mix | fill.Inflow.Color);

    /// <summary>Fades out the colours that the pipe no longer holds. Call it after each move, before anything else.</summary>
    public void DrainLostColors()
    {
        if (IsLost(ShownOrPendingColor))
        {
            if (ShownColor != PipeColor.None)
            {
                drainingColor = ShownColor;
                drainProgress = 0;
            }
            ShownColor &= pipe.FillColor;
        }
        pendingFills.RemoveAll(fill => IsLost(fill.Inflow.Color) || !pipe.OpenSides.HasFlag(fill.Inflow.From));
        if (pipe.Inflows.Count > 0) bubbleInflow = pipe.Inflows[0];
    }

    /// <summary>Starts to fill in the new colours. Each cell beyond <paramref name="startDistance"/> adds to the delay.</summary>
    public void FillNewColors(int startDistance, float delay)
    {
        foreach (var inflow in NewInflows.ToArray())
            pendingFills.Add(new PendingFill(inflow) { Elapsed = -delay - (inflow.Distance - startDistance) * FillSeconds });
    }

    public void Update(float seconds)
    {
        drainProgress = Math.Min(1, drainProgress + seconds / DrainSeconds);
        foreach (var fill in pendingFills) fill.Elapsed += seconds;
        foreach (var fill in pendingFills.Where(fill => fill.IsComplete)) ShownColor |= fill.Inflow.Color;
        pendingFills.RemoveAll(fill => fill.IsComplete);
    }

    public void Draw(SKCanvas canvas)
    {
        if (drainProgress < 1)
            PipeDrawing.DrawFullLiquid(canvas, pipe.OpenSides, drainingColor.ToSKColor().Fade(1 - drainProgress));
        if (ShownColor != PipeColor.None) PipeDrawing.DrawFullLiquid(canvas, pipe.OpenSides, ShownColor.ToSKColor());
        foreach (var fill in pendingFills.Where(fill => fill.Elapsed > 0))
        {
            var color = (ShownColor | fill.Inflow.Color).ToSKColor();
            PipeDrawing.DrawLiquid(canvas, pipe.OpenSides, fill.Inflow.From, fill.Elapsed / FillSeconds, color);
        }
    }

    /// <summary>Draws the colour's symbols as bubbles that move with the flow. The primaries of a mix take turns.</summary>
    /// <param name="cellsTravelled">How far the bubbles have moved since the stage started.</param>
    public void DrawBubbles(SKCanvas canvas, double cellsTravelled)
    {
        if (ShownColor == PipeColor.None) return;
        var fraction = (float)(cellsTravelled % 1);
        if (fraction is < CollarFraction or > 1 - CollarFraction) return;

        // Numbered by when it left the lamp, so that a bubble keeps its symbol from cell to cell. The number may be negative.
        var bubbleNumber = (long)cellsTravelled - bubbleInflow.Distance;
        var primaries = ShownColor.Primaries();
        var primary = primaries[(int)(bubbleNumber % primaries.Count + primaries.Count) % primaries.Count];
        foreach (var point in PipeDrawing.PointsAt(pipe.OpenSides, bubbleInflow.From, fraction))
            PipeColorDrawing.DrawSymbol(canvas, primary, point.X, point.Y, BubbleSize, Theme.Shadow.Fade(.55f));
    }

    bool IsLost(PipeColor color) => (color & ~pipe.FillColor) != 0;

    /// <summary>A colour that is filling the pipe, or waits to.</summary>
    sealed class PendingFill(PipeInflow inflow)
    {
        public PipeInflow Inflow => inflow;

        /// <summary>The seconds since it began to fill; negative while it waits.</summary>
        public float Elapsed { get; set; }

        public bool IsComplete => Elapsed >= FillSeconds;
    }
}
