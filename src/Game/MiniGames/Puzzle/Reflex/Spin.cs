using LanternStreet.Core.MiniGames.Reflex;

namespace LanternStreet.Game.MiniGames.Puzzle.Reflex;

/// <summary>The turning lantern, seen from below: a ring of paper in four colours.</summary>
sealed class Spin : Node
{
    public const float Radius = 430;
    public const float InnerRadius = 236;

    const float RimWidth = 18;
    const float IconSize = 92;

    /// <summary>The folds of the paper divide each area into so many parts.</summary>
    const int FoldsPerArea = 9;

    static readonly SKColor BrassColor = Colors.Rgb(0xe0a24a);

    const float AreaAngle = ZeroGameManager.AreaAngle;

    public Spin()
    {
        Width = 2 * Radius;
        Height = 2 * Radius;
        BitmapCacheMargin = 4;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(Radius, Radius);
        for (var area = 0; area < ZeroGameManager.AreaCount; area++)
        {
            canvas.Save();
            // Turning clockwise brings the next colour to the top, so the colours follow counterclockwise.
            canvas.RotateDegrees(-area * AreaAngle);
            DrawArea(canvas, ReflexColor.All[area % ZeroGameManager.ColorCount]);
            canvas.Restore();
        }
        DrawRim(canvas, Radius - RimWidth / 2, RimWidth);
        DrawRim(canvas, InnerRadius + RimWidth / 3, RimWidth * .67f);
        for (var area = 0; area < ZeroGameManager.AreaCount; area++)
        {
            canvas.Save();
            // The spokes are drawn to the right, and the first area is at the top.
            canvas.RotateDegrees((area + .5f) * AreaAngle - 90);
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
        for (var fold = 1; fold < FoldsPerArea; fold++)
        {
            canvas.Save();
            canvas.RotateDegrees(((float)fold / FoldsPerArea - .5f) * AreaAngle);
            canvas.Line(0, -InnerRadius, 0, -Radius, Theme.Shadow.Fade(.1f), 3);
            canvas.Restore();
        }
        canvas.Dot(0, -Middle, IconSize * .72f, style.Color.Lighten(.55f));
        canvas.Icon(style.Icon, 0, -Middle, IconSize, style.InkColor);
    }

    /// <summary>The part of a ring that an area takes, with its middle at the top.</summary>
    static SKPath ArcBand(float inner, float outer)
    {
        const float Start = -90 - AreaAngle / 2;
        using var builder = new SKPathBuilder();
        builder.ArcTo(new SKRect(-outer, -outer, outer, outer), Start, AreaAngle, forceMoveTo: true);
        builder.ArcTo(new SKRect(-inner, -inner, inner, inner), Start + AreaAngle, -AreaAngle, forceMoveTo: false);
        builder.Close();
        return builder.Detach();
    }
}
