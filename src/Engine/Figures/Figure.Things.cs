using SkiaSharp;

namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    const float Palm = 14;

    /// <summary>What is in a hand now: what the movement needs there, or the person's own.</summary>
    Part? Held(int side) =>
        movement.Pose.Slots.TryGetValue(side < 0 ? "holdL" : "holdR", out var name) ? Known("extra", name) : Own(side);

    /// <summary>What the person carries in a hand all day.</summary>
    Part? Own(int side)
    {
        foreach (var name in Who.Extras)
            if (Known("extra", name) is { } extra && extra.Text("on") == (side < 0 ? "handL" : "handR")) return extra;
        return null;
    }

    /// <summary>Things hang or stand upright from the palm, whatever the arm does. Some, like a pen, go with the hand.</summary>
    void DrawThing(SKCanvas canvas, Part? thing, string layer, float armAngle)
    {
        if (thing == null || thing[layer].Length == 0) return;
        canvas.Save();
        canvas.RotateDegrees(armAngle);
        canvas.Translate(0, Palm);
        if (thing.Text("hangs", "yes") == "yes") canvas.RotateDegrees(-armAngle);
        canvas.Translate(0, -Palm);
        Draw(canvas, tailor.Cut(thing, layer));
        canvas.Restore();
    }
}
