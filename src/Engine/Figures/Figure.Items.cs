namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    /// <summary>Distance from the wrist to the middle of the palm.</summary>
    const float PalmOffset = 14;

    /// <summary>The colour of the book that is held with both hands. Null for the person's accent colour.</summary>
    public SKColor? CoverColor
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }

    /// <summary>The item in a hand now. The animation overrides what the person carries.</summary>
    FigurePart? HeldItem(int side) =>
        animation.Pose.Slots.TryGetValue(HoldSlot(side), out var name) ? GetPart("extra", name) : CarriedItem(side);

    static string HoldSlot(int side) => side < 0 ? "holdL" : "holdR";

    /// <summary>The item among the person's extras that belongs in this hand.</summary>
    FigurePart? CarriedItem(int side)
    {
        foreach (var name in Person.Extras)
            if (GetPart("extra", name) is { } extra && extra.Text("on") == (side < 0 ? "handL" : "handR")) return extra;
        return null;
    }

    // An item that the animation supplies is no load, because the animation already poses the arm for it.
    ArmLoad LoadOf(int side)
    {
        if (animation.Pose.Slots.ContainsKey(HoldSlot(side)) || CarriedItem(side) is not { } item) return ArmLoad.None;
        return item.Text("arm") switch
        {
            "bent" => ArmLoad.OnBentArm,
            "free" => ArmLoad.None,
            _ => ArmLoad.Hanging,
        };
    }

    /// <summary>Draws an item at the palm. It stays upright, unless data-hangs="no" makes it rotate with the hand.</summary>
    void DrawItem(SKCanvas canvas, FigurePart? item, string layer, float armAngle)
    {
        if (item == null || item[layer].Length == 0) return;
        canvas.Save();
        canvas.RotateDegrees(armAngle);
        canvas.Translate(0, PalmOffset);
        if (item.Text("hangs", "yes") == "yes") canvas.RotateDegrees(-armAngle);
        canvas.Translate(0, -PalmOffset);
        Draw(canvas, fitter.Fit(item, layer));
        canvas.Restore();
    }

    /// <summary>Draws an item held with both hands, such as a book, behind the fingers.</summary>
    void DrawBetweenHands(SKCanvas canvas)
    {
        var name = animation.Pose.Slots.GetValueOrDefault("holdBoth", "");
        if (name != "" && CoverColor is { } color) name += $"#{(uint)color & 0xffffff:x6}";
        if (GetPart("extra", name) is not { } item) return;
        var left = skeleton.Arm(-1).End;
        var right = skeleton.Arm(1).End;
        var foreshortening = 1 - .3f * MathF.Abs(skeleton.Turn);
        DrawPartAt(canvas, item, (left.X + right.X) / 2, (left.Y + right.Y) / 2, body.LimbScale * foreshortening, body.LimbScale);
    }
}
