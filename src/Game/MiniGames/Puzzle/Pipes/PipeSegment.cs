namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A straight or quarter-circle part of a pipe, between two edges of a cell or between an edge and the centre.</summary>
/// <param name="From">The edge where it begins; <see cref="PipeSide.None"/> is the centre of the cell.</param>
/// <param name="To">The edge where it ends, or the centre.</param>
/// <param name="FillStart">The fill of the whole pipe, from 0 to 1, at which this segment begins to fill.</param>
/// <param name="FillEnd">The fill of the whole pipe at which this segment is full.</param>
readonly record struct PipeSegment(PipeSide From, PipeSide To, float FillStart = 0, float FillEnd = 1)
{
    const float CellSize = PipeDrawing.CellSize;
    const float HalfCell = CellSize / 2;
    const float HighlightWidth = 3.5f;
    const float HighlightOffset = 7;

    static readonly SKColor HighlightColor = SKColors.White.Fade(.42f);

    bool TouchesCenter => From == PipeSide.None || To == PipeSide.None;

    bool IsArc => !TouchesCenter && From.Opposite() != To;

    /// <summary>The corner of the cell around which an arc bends.</summary>
    SKPoint ArcCenter => new(Touches(PipeSide.L) ? 0 : CellSize, Touches(PipeSide.T) ? 0 : CellSize);

    float Length
    {
        get
        {
            if (IsArc) return HalfCell * MathF.PI / 2;
            return TouchesCenter ? HalfCell : CellSize;
        }
    }

    /// <summary>Converts the fill of the whole pipe to the fill of this segment.</summary>
    public float FillAt(float pipeFill) => Math.Min(1, (pipeFill - FillStart) / (FillEnd - FillStart));

    /// <summary>The point at a fraction of the segment's length.</summary>
    public SKPoint PointAt(float fraction)
    {
        var from = EndPoint(From);
        var to = EndPoint(To);
        if (!IsArc) return new SKPoint(float.Lerp(from.X, to.X, fraction), float.Lerp(from.Y, to.Y, fraction));
        var (start, sweep) = ArcAngles();
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(start + sweep * fraction));
        return ArcCenter + new SKSize(cos * HalfCell, sin * HalfCell);
    }

    /// <summary>Draws the segment up to a fraction of its length. Its round caps stay inside the cell.</summary>
    public void Draw(SKCanvas canvas, float fraction, float width, SKColor color)
    {
        var capInset = width / 2 / Length;
        var start = From == PipeSide.None ? 0 : capInset;
        var maxEnd = To == PipeSide.None ? 1 : 1 - capInset;
        var end = Math.Max(start, Math.Min(fraction, maxEnd));
        Stroke(canvas, start, end, lineOffset: default, arcRadius: HalfCell, Ink.Stroke(color, width));
    }

    /// <summary>Draws the reflection on the glass, on the upper or left side.</summary>
    public void DrawHighlight(SKCanvas canvas)
    {
        var (start, end) = To == PipeSide.None ? (.3f, .62f) : (.2f, .8f);
        var lineOffset = Touches(PipeSide.L | PipeSide.R) ? new SKSize(0, -HighlightOffset) : new SKSize(-HighlightOffset, 0);
        var arcRadius = ArcCenter.Y == 0 ? HalfCell - HighlightOffset : HalfCell + HighlightOffset;
        Stroke(canvas, start, end, lineOffset, arcRadius, Ink.Stroke(HighlightColor, HighlightWidth));
    }

    bool Touches(PipeSide anyOf) => ((From | To) & anyOf) != 0;

    /// <summary>Draws the part between two fractions of the length.</summary>
    void Stroke(SKCanvas canvas, float start, float end, SKSize lineOffset, float arcRadius, SKPaint paint)
    {
        if (!IsArc)
        {
            canvas.DrawLine(PointAt(start) + lineOffset, PointAt(end) + lineOffset, paint);
            return;
        }
        var (startAngle, sweep) = ArcAngles();
        var center = ArcCenter;
        var bounds = new SKRect(center.X - arcRadius, center.Y - arcRadius, center.X + arcRadius, center.Y + arcRadius);
        canvas.DrawArc(bounds, startAngle + sweep * start, sweep * (end - start), false, paint);
    }

    /// <summary>The angles of an arc in degrees. The sweep takes the shorter direction.</summary>
    (float Start, float Sweep) ArcAngles()
    {
        var start = AngleOf(EndPoint(From));
        var end = AngleOf(EndPoint(To));
        return (start, (end - start + 540) % 360 - 180);
    }

    float AngleOf(SKPoint point) => float.RadiansToDegrees(MathF.Atan2(point.Y - ArcCenter.Y, point.X - ArcCenter.X));

    static SKPoint EndPoint(PipeSide side)
    {
        if (side == PipeSide.None) return new SKPoint(HalfCell, HalfCell);
        var (x, y) = side.Offset();
        return new SKPoint(HalfCell + x * HalfCell, HalfCell + y * HalfCell);
    }
}
