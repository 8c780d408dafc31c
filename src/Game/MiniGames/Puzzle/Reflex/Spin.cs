using LanternStreet.Core.MiniGames.Reflex;
using static System.MathF;

namespace LanternStreet.Game.MiniGames.Puzzle.Reflex;

/// <summary>The turning lantern, seen from below: a ring of paper in four colours.</summary>
sealed class Spin : Node
{
    public const float Radius = 430;
    public const float InnerRadius = 236;

    const float RimWidth = 18;
    const float IconSize = 92;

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
        var brass = Colors.Rgb(0xe0a24a);
        foreach (var (radius, width) in ((float, float)[])[(Radius - RimWidth / 2, RimWidth), (InnerRadius + RimWidth / 3, RimWidth * .67f)])
        {
            canvas.DrawCircle(0, 0, radius, Ink.Stroke(brass.Darken(.25f), width));
            canvas.DrawCircle(0, 0, radius, Ink.Stroke(brass.Lighten(.25f), width * .55f));
        }
        for (var knob = 0; knob < ZeroGameManager.ColorCount; knob++)
        {
            var angle = (knob + .5f) * PI / 2;
            canvas.Line(Cos(angle) * InnerRadius, Sin(angle) * InnerRadius, Cos(angle) * (Radius - 8), Sin(angle) * (Radius - 8), brass.Darken(.3f), 11);
            canvas.Line(Cos(angle) * InnerRadius, Sin(angle) * InnerRadius, Cos(angle) * (Radius - 8), Sin(angle) * (Radius - 8), brass.Lighten(.3f), 5);
            canvas.Dot(Cos(angle) * (Radius - RimWidth / 2), Sin(angle) * (Radius - RimWidth / 2), 15, brass);
            canvas.Dot(Cos(angle) * (Radius - RimWidth / 2) - 3, Sin(angle) * (Radius - RimWidth / 2) - 3, 6, SKColors.White.Fade(.7f));
        }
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
            var angle = fold * PI / 180;
            canvas.Line(Sin(angle) * InnerRadius, -Cos(angle) * InnerRadius, Sin(angle) * Radius, -Cos(angle) * Radius, Theme.Shadow.Fade(.1f), 3);
        }
        canvas.Dot(0, -Middle, IconSize * .72f, style.Color.Lighten(.55f));
        canvas.Icon(style.Icon, 0, -Middle, IconSize, style.InkColor);
    }

    /// <summary>A quarter of a ring around the origin, with its middle at the top.</summary>
    static SKPath ArcBand(float inner, float outer)
    {
        const float Start = -90 - ZeroGameManager.AreaAngle / 2;
        using var builder = new SKPathBuilder();
        builder.ArcTo(new SKRect(-outer, -outer, outer, outer), Start, ZeroGameManager.AreaAngle, forceMoveTo: true);
        builder.ArcTo(new SKRect(-inner, -inner, inner, inner), Start + ZeroGameManager.AreaAngle, -ZeroGameManager.AreaAngle, forceMoveTo: false);
        builder.Close();
        return builder.Detach();
    }
}
