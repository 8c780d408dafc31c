namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    readonly Dictionary<(string Folder, string Name), Part?> known = [];

    /// <summary>What a slot shows now: what the movement puts there, or what the person wears.</summary>
    Part? InSlot(string slot, string otherwise = "") =>
        Known(slot, movement.Pose.Slots.GetValueOrDefault(slot) ?? Who.Look.GetValueOrDefault(slot) ?? otherwise);

    Part? Known(string folder, string name)
    {
        if (name.Length == 0) return null;
        if (known.TryGetValue((folder, name), out var part)) return part;
        return known[(folder, name)] = wardrobe.Part($"{folder}/{name}");
    }

    /// <summary>Draws a layer of all extras that belong on a place: head, face or chest.</summary>
    void DrawExtras(SkiaSharp.SKCanvas canvas, string on, string layer, Func<SkiaSharp.SKPoint, SkiaSharp.SKPoint> bent)
    {
        foreach (var name in Who.Extras)
            if (Known("extra", name) is { } extra && extra.Text("on") == on)
                Draw(canvas, tailor.Cut(extra, layer, fit, bent));
    }
}
