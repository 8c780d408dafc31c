namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    const float TwinGap = 68;

    // An open umbrella would fill a portrait.
    bool showsHands = true;

    /// <summary>Draws the person standing on 0,0, with a shadow on the ground.</summary>
    public void Draw(SKCanvas canvas)
    {
        Settle();
        DrawGroundShadow(canvas);
        DrawPeople(canvas, withLegs: true);
    }

    /// <summary>
    /// Draws head and shoulders into a circle around a point. Hair and hats may rise above it; the frame and its colour
    /// are the caller's.
    /// </summary>
    public void Portrait(SKCanvas canvas, float x, float y, float radius)
    {
        Settle();
        using var frame = OpenCircle(x, y, radius);
        canvas.Save();
        canvas.ClipPath(frame, SKClipOperation.Intersect, true);
        canvas.Translate(x, y);
        canvas.Scale(radius / (HeadSize * (Who.Twin ? 1.9f : 1.31f)));
        canvas.Translate(-FaceAt.X, -FaceAt.Y);
        DrawPeople(canvas, withLegs: false);
        canvas.Restore();
    }

    // Twins face each other as in a mirror, until both turn the same way.
    void DrawPeople(SKCanvas canvas, bool withLegs)
    {
        showsHands = withLegs;
        if (!Who.Twin)
        {
            DrawPerson(canvas, withLegs);
            return;
        }
        for (var side = -1; side <= 1; side += 2)
        {
            canvas.Save();
            canvas.Translate(side * TwinGap, 0);
            canvas.Scale(MathF.Abs(bones.Turn) < .25f ? -side : 1, 1);
            DrawPerson(canvas, withLegs);
            canvas.Restore();
        }
    }

    void DrawPerson(SKCanvas canvas, bool withLegs)
    {
        Enter(canvas, bones.Head);
        DrawBackOfHead(canvas);
        canvas.Restore();

        Enter(canvas, bones.Neck);
        DrawArms(canvas, ArmPlace.Behind);
        DrawBack(canvas);
        canvas.Restore();

        if (withLegs)
        {
            Enter(canvas, bones.Hips);
            DrawLegs(canvas);
            canvas.Restore();
        }

        Enter(canvas, bones.Neck);
        DrawChest(canvas);
        DrawArms(canvas, ArmPlace.Before);
        DrawCollar(canvas);
        canvas.Restore();

        Enter(canvas, bones.Head);
        DrawHead(canvas);
        canvas.Restore();

        Enter(canvas, bones.Neck);
        DrawArms(canvas, ArmPlace.OverHead);
        canvas.Restore();
    }

    void DrawGroundShadow(SKCanvas canvas)
    {
        var scale = Who.Height * body.Scale;
        var half = bones.Lies ? 190 : 62 * Who.Build + (Who.Twin ? TwinGap : 0);
        canvas.DrawOval(bones.Turn * 8 * scale, 1, half * scale, 9 * scale, Ink.Fill(Colors.Rgb(0x140e32, .27f)));
    }

    static void Enter(SKCanvas canvas, SKMatrix place)
    {
        canvas.Save();
        canvas.Concat(place);
    }

    // A round frame that is open at the top.
    static SKPath OpenCircle(float x, float y, float radius)
    {
        using var circle = new SKPathBuilder();
        circle.AddCircle(x, y, radius, SKPathDirection.Clockwise);
        circle.AddRect(new SKRect(x - radius * .75f, y - radius * 1.75f, x + radius * .75f, y), SKPathDirection.Clockwise);
        return circle.Detach();
    }

    static void Draw(SKCanvas canvas, FigurePiece[] pieces)
    {
        foreach (var piece in pieces)
        {
            var colour = piece.Alpha < 1 ? piece.Swatch.Colour.Fade(piece.Alpha) : piece.Swatch.Colour;
            canvas.DrawPath(piece.Path, piece.Stroke > 0 ? Ink.Stroke(colour, piece.Stroke) : Ink.Fill(colour));
        }
    }

    void Fill(SKCanvas canvas, SKPath path, string colour)
    {
        canvas.DrawPath(path, Ink.Fill(tints[colour].Colour));
        path.Dispose();
    }

    void Line(SKCanvas canvas, SKPath path, string colour, float width)
    {
        canvas.DrawPath(path, Ink.Stroke(tints[colour].Colour, width));
        path.Dispose();
    }
}
