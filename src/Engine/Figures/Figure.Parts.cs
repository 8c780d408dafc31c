namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    readonly Dictionary<(string Folder, string Name), FigurePart?> partCache = [];

    /// <summary>The part that a slot shows now. The animation overrides the person's look.</summary>
    FigurePart? PartInSlot(string slot, string fallback = "")
    {
        var name = animation.Pose.Slots.GetValueOrDefault(slot) ?? Person.Look.GetValueOrDefault(slot) ?? fallback;
        return GetPart(slot, name);
    }

    FigurePart Clothes => PartInSlot("clothes") ?? FigurePart.None;

    FigurePart? GetPart(string folder, string name)
    {
        if (name.Length == 0) return null;
        if (partCache.TryGetValue((folder, name), out var part)) return part;
        return partCache[(folder, name)] = LoadPart(folder, name);
    }

    // "scarf#1f9a6a" loads the part "scarf" and replaces its accent colour.
    FigurePart? LoadPart(string folder, string name)
    {
        if (name.Split('#') is not [var partName, var accent]) return wardrobe.Part($"{folder}/{name}");
        return wardrobe.Part($"{folder}/{partName}")
            ?.MapShapes(shape => shape with { ColourName = shape.ColourName.Replace("accent", "#" + accent) });
    }

    /// <summary>Draws one layer of all extras that are attached to "head", "face" or "chest".</summary>
    void DrawExtras(SKCanvas canvas, string attachment, string layer, Func<SKPoint, SKPoint> warpPoint)
    {
        foreach (var name in Person.Extras) DrawExtra(canvas, name, attachment, layer, warpPoint);
        if (animation.Pose.Slots.GetValueOrDefault("sign") is { } sign) DrawExtra(canvas, sign, attachment, layer, warpPoint);
    }

    void DrawExtra(SKCanvas canvas, string name, string attachment, string layer, Func<SKPoint, SKPoint> warpPoint)
    {
        if (GetPart("extra", name) is { } extra && extra.Text("on") == attachment)
            Draw(canvas, fitter.Fit(extra, layer, warpKey, warpPoint));
    }
}
