namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    const float TwinOffset = 68;

    // False in portraits, where a held item such as an open umbrella would cover the face.
    bool showsHands = true;

    /// <summary>Draws the figure standing on 0,0, with a shadow on the ground.</summary>
    public void Draw(SKCanvas canvas)
    {
        UpdateSkeleton();
        if (HasShadow) DrawGroundShadow(canvas);
        DrawPeople(canvas, withLegs: true);
    }

    /// <summary>
    /// Draws head and shoulders, clipped to a circle around a point. Hair and hats may rise above the circle. The caller draws
    /// the background and the border.
    /// </summary>
    public void DrawPortrait(SKCanvas canvas, float x, float y, float radius)
    {
        UpdateSkeleton();
        using var clip = PortraitClip(x, y, radius);
        canvas.Save();
        canvas.ClipPath(clip, SKClipOperation.Intersect, true);
        canvas.Translate(x, y);
        canvas.Scale(radius / (HeadRadius * (Person.Twin ? 1.9f : 1.31f)));
        canvas.Translate(-FaceCenter.X, -FaceCenter.Y);
        DrawPeople(canvas, withLegs: false);
        canvas.Restore();
    }

    // Draws one person, or two for twins. In a front view one twin is mirrored; in a side view both face the same way.
    void DrawPeople(SKCanvas canvas, bool withLegs)
    {
        showsHands = withLegs;
        if (!Person.Twin)
        {
            DrawPerson(canvas, withLegs);
            return;
        }
        for (var side = -1; side <= 1; side += 2)
        {
            canvas.Save();
            canvas.Translate(side * TwinOffset, 0);
            canvas.Scale(MathF.Abs(skeleton.Turn) < .25f ? -side : 1, 1);
            DrawPerson(canvas, withLegs);
            canvas.Restore();
        }
    }

    void DrawPerson(SKCanvas canvas, bool withLegs)
    {
        PushTransform(canvas, skeleton.Head);
        DrawBackOfHead(canvas);
        canvas.Restore();

        PushTransform(canvas, skeleton.Neck);
        DrawArms(canvas, ArmLayer.BehindBody);
        DrawBack(canvas);
        canvas.Restore();

        if (withLegs)
        {
            PushTransform(canvas, skeleton.Hips);
            DrawLegs(canvas);
            canvas.Restore();
        }

        PushTransform(canvas, skeleton.Neck);
        DrawChest(canvas);
        DrawArms(canvas, ArmLayer.BeforeBody);
        DrawOverShoulders(canvas);
        canvas.Restore();

        PushTransform(canvas, skeleton.Head);
        DrawHead(canvas);
        canvas.Restore();

        PushTransform(canvas, skeleton.Neck);
        DrawArms(canvas, ArmLayer.BeforeHead);
        canvas.Restore();
    }

    void DrawGroundShadow(SKCanvas canvas)
    {
        var scale = Person.Height * body.Scale;
        var halfWidth = skeleton.IsLying ? 190 : 62 * Person.Build + (Person.Twin ? TwinOffset : 0);
        canvas.DrawOval(skeleton.Turn * 8 * scale, 1, halfWidth * scale, 9 * scale, Ink.Fill(Colors.Rgb(0x140e32, .27f)));
    }

    // The caller must call Restore.
    static void PushTransform(SKCanvas canvas, SKMatrix transform)
    {
        canvas.Save();
        canvas.Concat(transform);
    }

    // A circle that is open at the top.
    static SKPath PortraitClip(float x, float y, float radius)
    {
        using var circle = new SKPathBuilder();
        circle.AddCircle(x, y, radius, SKPathDirection.Clockwise);
        circle.AddRect(new SKRect(x - radius * .75f, y - radius * 1.75f, x + radius * .75f, y), SKPathDirection.Clockwise);
        return circle.Detach();
    }

    static void Draw(SKCanvas canvas, FittedShape[] shapes)
    {
        foreach (var shape in shapes)
        {
            var colour = shape.Alpha < 1 ? shape.Swatch.Colour.Fade(shape.Alpha) : shape.Swatch.Colour;
            canvas.DrawPath(shape.Path, shape.StrokeWidth > 0 ? Ink.Stroke(colour, shape.StrokeWidth) : Ink.Fill(colour));
        }
    }

    void FillAndDispose(SKCanvas canvas, SKPath path, string colour)
    {
        canvas.DrawPath(path, Ink.Fill(palette[colour].Colour));
        path.Dispose();
    }

    void StrokeAndDispose(SKCanvas canvas, SKPath path, string colour, float width)
    {
        canvas.DrawPath(path, Ink.Stroke(palette[colour].Colour, width));
        path.Dispose();
    }
}
