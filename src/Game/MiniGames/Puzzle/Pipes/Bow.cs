namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A stretch of a pipe from one edge of its cell, or its middle, to another: straight, or a quarter of a circle.</summary>
/// <param name="From">Where it begins; none is the middle of the cell.</param>
/// <param name="To">Where it ends.</param>
/// <param name="Start">The share of the whole pipe that is full when this stretch begins to fill.</param>
/// <param name="End">The share that is full when this one is.</param>
readonly record struct Bow(PipeSide From, PipeSide To, float Start = 0, float End = 1)
{
    const float Size = Tube.Size;
    const float Half = Size / 2;
    const float ShineWidth = 3.5f;
    const float Aside = 7;

    static readonly SKColor Gloss = SKColors.White.Fade(.42f);

    bool IsRound => From != PipeSide.None && To != PipeSide.None && From.Facing() != To;

    /// <summary>The corner of the cell around which it bends.</summary>
    SKPoint Corner => new(((From | To) & PipeSide.L) != 0 ? 0 : Size, ((From | To) & PipeSide.T) != 0 ? 0 : Size);

    float Length => IsRound ? Half * MathF.PI / 2 : From == PipeSide.None || To == PipeSide.None ? Half : Size;

    /// <summary>How much of this stretch is full when so much of the pipe is.</summary>
    public float Part(float ofPipe) => Math.Min(1, (ofPipe - Start) / (End - Start));

    public SKPoint At(float share)
    {
        var from = Edge(From);
        var to = Edge(To);
        if (!IsRound) return new SKPoint(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share));
        var (start, sweep) = Angles();
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(start + sweep * share));
        return Corner + new SKSize(cos * Half, sin * Half);
    }

    /// <summary>Draws a share of it. Its round ends stay inside the cell.</summary>
    public void Draw(SKCanvas canvas, float share, float width, SKColor color)
    {
        var inset = width / 2 / Length;
        var first = From == PipeSide.None ? 0 : inset;
        var last = Math.Max(first, Math.Min(share, To == PipeSide.None ? 1 : 1 - inset));
        Stretch(canvas, first, last, default, Half, Ink.Stroke(color, width));
    }

    /// <summary>A streak of light, always on the upper side.</summary>
    public void Shine(SKCanvas canvas)
    {
        var (from, to) = To == PipeSide.None ? (.3f, .62f) : (.2f, .8f);
        var aside = ((From | To) & (PipeSide.L | PipeSide.R)) != 0 ? new SKSize(0, -Aside) : new SKSize(-Aside, 0);
        Stretch(canvas, from, to, aside, Corner.Y == 0 ? Half - Aside : Half + Aside, Ink.Stroke(Gloss, ShineWidth));
    }

    void Stretch(SKCanvas canvas, float from, float to, SKSize aside, float radius, SKPaint paint)
    {
        if (!IsRound)
        {
            canvas.DrawLine(At(from) + aside, At(to) + aside, paint);
            return;
        }
        var (start, sweep) = Angles();
        var circle = new SKRect(Corner.X - radius, Corner.Y - radius, Corner.X + radius, Corner.Y + radius);
        canvas.DrawArc(circle, start + sweep * from, sweep * (to - from), false, paint);
    }

    (float Start, float Sweep) Angles()
    {
        var start = Angle(Edge(From));
        var end = Angle(Edge(To));
        return (start, (end - start + 540) % 360 - 180);
    }

    float Angle(SKPoint edge) => float.RadiansToDegrees(MathF.Atan2(edge.Y - Corner.Y, edge.X - Corner.X));

    static SKPoint Edge(PipeSide side)
    {
        if (side == PipeSide.None) return new SKPoint(Half, Half);
        return new SKPoint(Half + side.Step().X * Half, Half + side.Step().Y * Half);
    }
}
