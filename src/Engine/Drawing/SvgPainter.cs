/*
 * Walks the element tree of one SVG file and records its drawing commands into a Skia picture.
 * Record builds the starting style and passes the root to Draw, which stores slots as rectangles,
 * skips hidden elements and sends the rest through DrawTransformed to DrawContent. From there the
 * walk recurses into children or into the target of a use element. Styles are passed down by
 * value, so siblings cannot affect each other, while canvas, slots and useDepth are shared by the
 * whole walk.
 */
namespace LanternStreet.Engine.Drawing;

/// <summary>Records an SVG file as an <see cref="Artwork"/> for one light and season.</summary>
sealed class SvgPainter(ArtFiles files, Lighting look, SvgPaints paints, SKCanvas canvas)
{
    const int MaxUseDepth = 32;
    const int Overhang = 200;

    // These elements are only referenced or read as notes. They draw nothing themselves.
    static readonly string[] UndrawnTags =
        ["defs", "symbol", "clipPath", "linearGradient", "radialGradient", "title", "desc", "metadata"];

    readonly string light = LightingTable.LightNames[(int)look.Light];
    readonly string season = LightingTable.SeasonNames[(int)look.Season];
    readonly Dictionary<string, SKRect> slots = [];
    int useDepth;

    public static Artwork Record(ArtFiles files, SvgFile file, Lighting look, NamedColor[] colors)
    {
        // Without a viewBox, SvgFile falls back to 1920 by 1080 for a missing size. A picture must
        // therefore state its viewBox or both sizes, or recording fails here.
        if (file.Root["width"] == null || file.Root["height"] == null) file.Root.Required("viewBox");

        using var recorder = new SKPictureRecorder();
        using var paints = new SvgPaints(files, look);
        // Objects on roofs and glows may extend beyond the viewBox.
        var canvas = recorder.BeginRecording(SKRect.Inflate(file.ViewBox, Overhang, Overhang));
        var painter = new SvgPainter(files, look, paints, canvas);
        var palette = ColorScope.Add(look.Palette, colors);
        // A shape without any styling is filled black and has no stroke. The root passes through
        // Draw like other elements, so its own classes, transform and style count too.
        painter.Draw(file.Root, new SvgStyle(palette, new("black", file), new("none", file)));
        return new Artwork(recorder.EndRecording(), file.ViewBox, painter.slots);
    }

    void Draw(SvgElement element, SvgStyle outer)
    {
        // The slot test comes before the visibility test, so a slot is kept whatever its own light
        // or season classes say. Inside a hidden group it is not reached.
        if (element.Classes.Contains("slot")) AddSlot(element);
        else if (IsVisible(element, outer.Palette)) DrawTransformed(element, outer.Apply(element));
    }

    void AddSlot(SvgElement slot)
    {
        var box = SKRect.Create(slot.Number("x"), slot.Number("y"), slot.Number("width"), slot.Number("height"));
        // The matrix holds the ancestors' transforms at this point: a slot at x 10 in a group
        // moved by 100 is stored with left 110. In a rotated group the result is the upright box
        // around it. A later slot with the same id replaces the earlier one.
        slots[slot.Required("id")] = canvas.TotalMatrix.MapRect(box);
    }

    // class="dusk night" is drawn only at dusk and at night, class="winter" only in winter.
    bool IsVisible(SvgElement element, ColorScope? palette)
    {
        var classes = element.Classes;
        if (element["display"] is { } display && ColorScope.Resolve(palette, display) == "none") return false;
        if (classes.Intersect(LightingTable.LightNames).Any() && !classes.Contains(light)) return false;
        // Light and season must both fit: "night winter" shows on winter nights only. An element
        // without a season class passes here.
        return !classes.Intersect(LightingTable.SeasonNames).Any() || classes.Contains(season);
    }

    void DrawTransformed(SvgElement element, SvgStyle style)
    {
        var clip = element["clip-path"] is { } text and not "none" ? files.Resolve(text, element.File, element).Outline : null;
        var isClockHand = element.Classes.Any(ClockHands.Classes.Contains);
        // Nothing below would change the canvas, so Save and Restore can be skipped. A use element
        // may not take this shortcut, because DrawUse moves the canvas and relies on the Restore
        // below.
        if (element.Transform == null && clip == null && element.Tag != "use" && !isClockHand)
        {
            DrawContent(element, style);
            return;
        }
        canvas.Save();
        if (element.Transform is { } transform) canvas.Concat(transform);
        if (isClockHand) canvas.RotateDegrees(ClockHands.AngleOf(element, style.Palette));
        // Clipping comes after the transform and the rotation, so the clip lies in the element's
        // own coordinates and turns with a clock hand.
        if (clip != null) canvas.ClipPath(clip, SKClipOperation.Intersect, antialias: true);
        DrawContent(element, style);
        canvas.Restore();
    }

    void DrawContent(SvgElement element, SvgStyle style)
    {
        switch (element.Tag)
        {
            case "svg" or "g" or "a":
                Draw(element.Children, style);
                break;
            case "use":
                DrawUse(element, style);
                break;
            // This case must stay above the shape case: a clipPath has an outline and would
            // otherwise be painted.
            case var tag when UndrawnTags.Contains(tag):
                break;
            case var tag:
                DrawShape(element, element.Outline ?? throw element.Error($"<{tag}> cannot be drawn here."), style);
                break;
        }
    }

    void Draw(SvgElement[] elements, SvgStyle style)
    {
        foreach (var element in elements) Draw(element, style);
    }

    void DrawUse(SvgElement use, SvgStyle style)
    {
        // References that form a circle would recurse until the stack overflows. With 32 uses
        // open, the next one throws instead.
        if (useDepth == MaxUseDepth) throw use.Error("<use> refers to itself.");
        var target = files.Resolve(use.Required("href"), use.File, use);

        useDepth++;
        canvas.Translate(use.Number("x"), use.Number("y"));
        // Draw would skip a symbol as undrawn, so its children are drawn directly and its style is
        // applied here. Any other target gets its style in Draw; applying it here as well would
        // multiply its opacity twice.
        if (target.Tag == "symbol") Draw(target.Children, style.Apply(target));
        else Draw(target, style);
        useDepth--;
    }

    void DrawShape(SvgElement shape, SKPath outline, SvgStyle style)
    {
        // Fill and Stroke return the same paint object, so the fill must be drawn before Stroke is
        // called. This also puts the stroke on top.
        if (shape.Tag != "line" && paints.Fill(shape, style) is { } fill) canvas.DrawPath(outline, fill);
        if (paints.Stroke(shape, style) is { } stroke) canvas.DrawPath(outline, stroke);
    }
}
