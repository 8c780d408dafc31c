namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    const float Palm = 14;

    /// <summary>What is in a hand now: what the animation needs there, or the person's own.</summary>
    FigurePart? Held(int side) =>
        animation.Pose.Slots.TryGetValue(HoldSlot(side), out var name) ? Known("extra", name) : Own(side);

    static string HoldSlot(int side) => side < 0 ? "holdL" : "holdR";

    /// <summary>What the person carries in a hand all day.</summary>
    FigurePart? Own(int side)
    {
        foreach (var name in Who.Extras)
            if (Known("extra", name) is { } extra && extra.Text("on") == (side < 0 ? "handL" : "handR")) return extra;
        return null;
    }

    // What an animation puts into a hand, it also moves.
    Load LoadOf(int side)
    {
        if (animation.Pose.Slots.ContainsKey(HoldSlot(side)) || Own(side) is not { } thing) return Load.None;
        return thing.Text("arm") switch
        {
            "bent" => Load.Carried,
            "free" => Load.None,
            _ => Load.Hanging,
        };
    }

    /// <summary>Things hang or stand upright from the palm, whatever the arm does. Some, like a pen, go with the hand.</summary>
    void DrawThing(SKCanvas canvas, FigurePart? thing, string layer, float armAngle)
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

    /// <summary>A book or a tray, between both hands and behind their fingers.</summary>
    void DrawBetweenHands(SKCanvas canvas)
    {
        if (Known("extra", animation.Pose.Slots.GetValueOrDefault("holdBoth", "")) is not { } thing) return;
        SKPoint left = bones.Arm(-1).End, right = bones.Arm(1).End;
        var narrower = 1 - .3f * MathF.Abs(bones.Turn);
        Place(canvas, thing, (left.X + right.X) / 2, (left.Y + right.Y) / 2, body.Limb * narrower, body.Limb);
    }
}
