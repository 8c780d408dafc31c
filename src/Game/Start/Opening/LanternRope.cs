namespace LanternStreet.Game.Start.Opening;

/// <summary>A sagging rope across the screen, on which lanterns hang.</summary>
sealed class LanternRope : Node
{
    const float Top = -20;
    const float Sag = 330;

    readonly SKColor color;

    public LanternRope(SKColor color)
    {
        this.color = color;
        Width = Stage.Width;
        Height = Sag;
        BitmapCacheMargin = 0;
    }

    /// <summary>The point of the rope at this distance from the left edge.</summary>
    public static SKPoint At(float x)
    {
        var share = x / Stage.Width;
        return new SKPoint(x, Top + 2 * share * (1 - share) * Sag);
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, Top);
        builder.QuadTo(Width / 2, Top + Sag, Width, Top);
        using var rope = builder.Detach();
        canvas.DrawPath(rope, Ink.Stroke(color, 5));
    }
}
