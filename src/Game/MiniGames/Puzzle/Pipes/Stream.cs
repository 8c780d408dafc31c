namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The liquid that is seen in a pipe. The rules fill it at once; here it takes its time, cell after cell.</summary>
sealed class Stream(Pipe pipe)
{
    const float TimeToFill = .09f;
    const float TimeToDrain = .16f;
    const float BubbleSize = 13;
    const float Collar = .16f;

    readonly List<Wave> waves = [];
    PipeColor lost;
    float drained = 1;
    PipeSide from;
    int steps;

    /// <summary>What has come in up to now.</summary>
    public PipeColor Color { get; private set; }

    /// <summary>Until everything that is on its way has arrived.</summary>
    public float TimeLeft => waves.Select(wave => TimeToFill - wave.Time).DefaultIfEmpty().Max();

    /// <summary>Something comes in or runs off.</summary>
    public bool Moves => drained < 1 || waves.Count > 0;

    IEnumerable<Arrival> Fresh => pipe.Arrivals.Where(arrival => (arrival.Color & ~Promised) != 0);

    PipeColor Promised => waves.Aggregate(Color, (sum, wave) => sum | wave.Arrival.Color);

    /// <summary>How far from its lamp the first new colour comes in, if one does. What has lost its way here runs off.</summary>
    public int? Compare()
    {
        if ((Promised & ~pipe.FillColor) != 0)
        {
            if (Color != PipeColor.None)
            {
                lost = Color;
                drained = 0;
            }
            Color &= pipe.FillColor;
        }
        waves.RemoveAll(wave => (wave.Arrival.Color & ~pipe.FillColor) != 0 || !pipe.Open.HasFlag(wave.Arrival.From));
        if (pipe.Arrivals.Count > 0)
        {
            from = pipe.Arrivals[0].From;
            steps = pipe.Arrivals[0].Steps;
        }
        return Fresh.Select(arrival => (int?)arrival.Steps).Min();
    }

    /// <summary>Lets the new colours come in, as much later as they come from further away.</summary>
    public void Follow(int first, float pause)
    {
        foreach (var arrival in Fresh.ToArray())
            waves.Add(new Wave(arrival) { Time = -pause - (arrival.Steps - first) * TimeToFill });
    }

    public void Update(float seconds)
    {
        drained = Math.Min(1, drained + seconds / TimeToDrain);
        foreach (var wave in waves) wave.Time += seconds;
        foreach (var wave in waves.Where(wave => wave.Time >= TimeToFill)) Color |= wave.Arrival.Color;
        waves.RemoveAll(wave => wave.Time >= TimeToFill);
    }

    public void Draw(SKCanvas canvas)
    {
        if (drained < 1) Tube.DrawLiquid(canvas, pipe.Open, PipeSide.None, 1, Glow.Of(lost).Fade(1 - drained));
        if (Color != PipeColor.None) Tube.DrawLiquid(canvas, pipe.Open, PipeSide.None, 1, Glow.Of(Color));
        foreach (var wave in waves.Where(wave => wave.Time > 0))
            Tube.DrawLiquid(canvas, pipe.Open, wave.Arrival.From, wave.Time / TimeToFill, Glow.Of(Color | wave.Arrival.Color));
    }

    /// <summary>
    /// Bubbles drift along in the shape of the colour's signs. They go under the collar of one cell and come out in the next.
    /// </summary>
    public void DrawBubbles(SKCanvas canvas, double tide)
    {
        if (Color == PipeColor.None) return;
        var parts = Glow.Parts(Color);
        // A bubble that is one cell further on set out one tide earlier.
        var part = parts[(int)(((long)tide - steps) % parts.Count + parts.Count) % parts.Count];
        var share = (float)(tide % 1);
        if (share is < Collar or > 1 - Collar) return;
        foreach (var place in Tube.Drift(pipe.Open, from, share))
            Glow.Sign(canvas, part, place.X, place.Y, BubbleSize, Theme.Shadow.Fade(.55f));
    }

    sealed class Wave(Arrival arrival)
    {
        public Arrival Arrival => arrival;
        public float Time { get; set; }
    }
}
