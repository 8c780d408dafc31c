namespace LanternStreet.Engine.Drawing;

/// <summary>Records one picture file as it looks in one light and season.</summary>
sealed class SvgPainter(ArtFiles files, Look look, SvgPaints paints, SKCanvas canvas)
{
    const int DeepestUse = 32;
    const int Overhang = 200;

    static readonly string[] Lights = [.. Enum.GetNames<Light>().Select(name => name.ToLowerInvariant())];
    static readonly string[] Seasons = [.. Enum.GetNames<Season>().Select(name => name.ToLowerInvariant())];

    // These describe something for others and draw nothing where they stand.
    static readonly string[] Silent =
    [
        "defs", "symbol", "clipPath", "linearGradient", "radialGradient", "filter", "style", "title", "desc", "metadata",
    ];

    readonly string light = Lights[(int)look.Light];
    readonly string season = Seasons[(int)look.Season];
    readonly Dictionary<string, SKRect> slots = [];
    int uses;

    public static Artwork Record(ArtFiles files, SvgFile file, Look look, NamedColor[] colors)
    {
        using var recorder = new SKPictureRecorder();
        using var paints = new SvgPaints(files, look);
        // Roof objects and glows may reach over the planned box.
        var canvas = recorder.BeginRecording(SKRect.Inflate(file.Box, Overhang, Overhang));
        var painter = new SvgPainter(files, look, paints, canvas);
        var palette = Palette.Add(look.Palette, colors);
        painter.Draw(file.Root, new SvgStyle(palette, new("black", file), new("none", file)));
        return new Artwork(recorder.EndRecording(), file.Box, painter.slots);
    }

    void Draw(SvgElement element, SvgStyle outer)
    {
        if (element.Classes.Contains("slot")) Keep(element);
        else if (Shown(element, outer.Palette)) Place(element, outer.Inside(element));
    }

    void Keep(SvgElement slot)
    {
        var box = SKRect.Create(slot.Number("x"), slot.Number("y"), slot.Number("width"), slot.Number("height"));
        slots[slot["id"] ?? throw slot.Trouble("a slot needs an id.")] = canvas.TotalMatrix.MapRect(box);
    }

    // "dusk night" is drawn at dusk and at night, "winter" in winter only, everything else always.
    bool Shown(SvgElement element, Palette? palette)
    {
        var classes = element.Classes;
        if (element["display"] is { } display && Palette.Resolve(palette, display) == "none") return false;
        if (classes.Intersect(Lights).Any() && !classes.Contains(light)) return false;
        return !classes.Intersect(Seasons).Any() || classes.Contains(season);
    }

    void Place(SvgElement element, SvgStyle style)
    {
        var clip = element["clip-path"] is { } text and not "none" ? files.Follow(text, element.File, element).Outline : null;
        if (element.Place == null && clip == null && element.Tag != "use")
        {
            Fill(element, style);
            return;
        }
        canvas.Save();
        if (element.Place is { } place) canvas.Concat(place);
        if (clip != null) canvas.ClipPath(clip, SKClipOperation.Intersect, antialias: true);
        Fill(element, style);
        canvas.Restore();
    }

    void Fill(SvgElement element, SvgStyle style)
    {
        switch (element.Tag)
        {
            case "svg" or "g" or "a":
                Draw(element.Children, style);
                break;
            case "use":
                Use(element, style);
                break;
            case var tag when Silent.Contains(tag):
                break;
            case var tag:
                Shape(element, element.Outline ?? throw element.Trouble($"I can't draw a {tag}."), style);
                break;
        }
    }

    void Draw(SvgElement[] elements, SvgStyle style)
    {
        foreach (var element in elements) Draw(element, style);
    }

    void Use(SvgElement use, SvgStyle style)
    {
        if (uses == DeepestUse) throw use.Trouble("this piece is made of itself.");
        var piece = files.Follow(use["href"] ?? throw use.Trouble("a use needs a href."), use.File, use);

        uses++;
        canvas.Translate(use.Number("x"), use.Number("y"));
        if (piece.Tag == "symbol") Draw(piece.Children, style.Inside(piece));
        else Draw(piece, style);
        uses--;
    }

    void Shape(SvgElement shape, SKPath outline, SvgStyle style)
    {
        if (shape.Tag != "line" && paints.Fill(shape, style) is { } fill) canvas.DrawPath(outline, fill);
        if (paints.Stroke(shape, style) is { } stroke) canvas.DrawPath(outline, stroke);
    }
}
