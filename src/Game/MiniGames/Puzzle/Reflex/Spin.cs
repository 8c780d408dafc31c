using LanternStreet.Core.MiniGames.Reflex;

namespace LanternStreet.Game.MiniGames.Puzzle.Reflex;

/// <summary>The turning lantern, seen from below: a ring of paper in four colours.</summary>
sealed class Spin : Node
{
    public const float Radius = 430;
    public const float InnerRadius = 236;

    const float RimWidth = 18;
    const float IconSize = 92;

    static readonly SKColor BrassColor = Colors.Rgb(0xe0a24a);

    public Spin()
    {
        Width = 2 * Radius;
        Height = 2 * Radius;
        BitmapCacheMargin = 4;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(Radius, Radius);
        for (var id = 0; id < ZeroGameManager.ColorCount; id++)
        {
            canvas.Save();
            // Turning clockwise brings the next colour to the top, so the colours follow counterclockwise.
            canvas.RotateDegrees(-id * ZeroGameManager.AreaAngle);
            DrawArea(canvas, ReflexColor.All[id]);
            canvas.Restore();
        }
        DrawRim(canvas, Radius - RimWidth / 2, RimWidth);
        DrawRim(canvas, InnerRadius + RimWidth / 3, RimWidth * .67f);
        for (var id = 0; id < ZeroGameManager.ColorCount; id++)
        {
            canvas.Save();
            canvas.RotateDegrees((id + .5f) * ZeroGameManager.AreaAngle);
            DrawSpoke(canvas);
            canvas.Restore();
        }
    }

    static void DrawRim(SKCanvas canvas, float radius, float width)
    {
        canvas.DrawCircle(0, 0, radius, Ink.Stroke(BrassColor.Darken(.25f), width));
        canvas.DrawCircle(0, 0, radius, Ink.Stroke(BrassColor.Lighten(.25f), width * .55f));
    }

    /// <summary>Draws a spoke with a knob, to the right.</summary>
    static void DrawSpoke(SKCanvas canvas)
    {
        canvas.Line(InnerRadius, 0, Radius - 8, 0, BrassColor.Darken(.3f), 11);
        canvas.Line(InnerRadius, 0, Radius - 8, 0, BrassColor.Lighten(.3f), 5);
        canvas.Dot(Radius - RimWidth / 2, 0, 15, BrassColor);
        canvas.Dot(Radius - RimWidth / 2, 0, 7, BrassColor.Lighten(.7f));
    }

    /// <summary>Draws the area whose middle is at the top.</summary>
    static void DrawArea(SKCanvas canvas, ReflexColor style)
    {
        const float Middle = (Radius + InnerRadius) / 2;
        using var outline = ArcBand(InnerRadius, Radius - 4);
        canvas.DrawPath(outline, Ink.Fill(style.Color));
        using var glow = ArcBand(InnerRadius + 44, Radius - 56);
        canvas.DrawPath(glow, Ink.Fill(style.Color.Lighten(.28f)));

        // The folds of the paper.
        for (var fold = -40; fold <= 40; fold += 10)
        {
            canvas.Save();
            canvas.RotateDegrees(fold);
            canvas.Line(0, -InnerRadius, 0, -Radius, Theme.Shadow.Fade(.1f), 3);
            canvas.Restore();
        }
        canvas.Dot(0, -Middle, IconSize * .72f, style.Color.Lighten(.55f));
        canvas.Icon(style.Icon, 0, -Middle, IconSize, style.InkColor);
    }

    /// <summary>A quarter of a ring around the origin, with its middle at the top.</summary>
    static SKPath ArcBand(float inner, float outer)
    {
        const float Sweep = ZeroGameManager.AreaAngle;
        const float Start = -90 - Sweep / 2;
        using var builder = new SKPathBuilder();
        builder.ArcTo(new SKRect(-outer, -outer, outer, outer), Start, Sweep, forceMoveTo: true);
        builder.ArcTo(new SKRect(-inner, -inner, inner, inner), Start + Sweep, -Sweep, forceMoveTo: false);
        builder.Close();
        return builder.Detach();
    }
}
