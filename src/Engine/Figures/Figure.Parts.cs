namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    readonly Dictionary<(string Folder, string Name), FigurePart?> known = [];

    /// <summary>What a slot shows now: what the animation puts there, or what the person wears.</summary>
    FigurePart? InSlot(string slot, string otherwise = "") =>
        Known(slot, animation.Pose.Slots.GetValueOrDefault(slot) ?? Who.Look.GetValueOrDefault(slot) ?? otherwise);

    FigurePart Clothes => InSlot("clothes") ?? FigurePart.None;

    FigurePart? Known(string folder, string name)
    {
        if (name.Length == 0) return null;
        if (known.TryGetValue((folder, name), out var part)) return part;
        return known[(folder, name)] = Dyed(folder, name);
    }

    // "scarf#1f9a6a" is the scarf with an accent of its own.
    FigurePart? Dyed(string folder, string name)
    {
        if (name.Split('#') is not [var plain, var accent]) return wardrobe.Part($"{folder}/{name}");
        return wardrobe.Part($"{folder}/{plain}")
            ?.With(shape => shape with { Tint = shape.Tint.Replace("accent", "#" + accent) });
    }

    /// <summary>Draws a layer of all extras that belong on a place: head, face or chest.</summary>
    void DrawExtras(SKCanvas canvas, string on, string layer, Func<SKPoint, SKPoint> bent)
    {
        foreach (var name in Who.Extras) DrawExtra(canvas, name, on, layer, bent);
        if (animation.Pose.Slots.GetValueOrDefault("sign") is { } sign) DrawExtra(canvas, sign, on, layer, bent);
    }

    void DrawExtra(SKCanvas canvas, string name, string on, string layer, Func<SKPoint, SKPoint> bent)
    {
        if (Known("extra", name) is { } extra && extra.Text("on") == on) Draw(canvas, tailor.Cut(extra, layer, fit, bent));
    }
}
