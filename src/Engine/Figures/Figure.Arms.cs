namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    enum ArmPlace { Behind, Before, OverHead }

    // Turned to the left, the arm towards the partner is the other one. But a hand that holds something keeps it, and the
    // free one waves.
    bool SwapsArms(Pose pose, int hand)
    {
        var swap = FullTurn(pose) < -.2f;
        if (swap) hand = -hand;
        return hand != 0 && Own(hand) != null && Own(-hand) == null ? !swap : swap;
    }

    void DrawArms(SKCanvas canvas, ArmPlace place)
    {
        if (PlaceOf(1) == place) DrawArm(canvas, 1, Clothes);
        if (PlaceOf(-1) == place) DrawArm(canvas, -1, Clothes);
    }

    ArmPlace PlaceOf(int side) =>
        animation.Pose[Channel.OverL, side] > .5f ? ArmPlace.OverHead
        : IsFar(side) ? ArmPlace.Behind
        : ArmPlace.Before;

    // The side that the body has turned away from us. Seen from the front, neither is.
    bool IsFar(int side) => bones.Turn * side >= .25f;

    void DrawArm(SKCanvas canvas, int side, FigurePart clothes)
    {
        var arm = bones.Arm(side);
        var far = IsFar(side);
        float sleeve = clothes.Number("sleeve", .9f), wide = clothes.Number("sleeve-wide", 2.5f);

        if (sleeve < .95f) DrawTube(canvas, arm, new(sleeve > 0 ? sleeve - .1f : 0, 1, "skin") { RoundEnd = true, Far = far });
        if (showsHands) DrawHand(canvas, arm, side);
        if (sleeve <= 0) return;

        if (clothes.Text("cuff") is { Length: > 0 } cuff)
            DrawTube(canvas, arm, new(sleeve - .08f, sleeve + .05f, cuff) { Wider = wide - 1.2f, Far = far });
        DrawTube(canvas, arm, new(0, sleeve, clothes.Text("sleeve-tint", "cloth"))
        {
            Wider = wide,
            Flare = clothes.Number("sleeve-flare", 1),
            Far = far,
        });
        if (clothes.Text("stripe") is { Length: > 0 } stripe && !far) Line(canvas, Stripe(arm, sleeve), stripe, 4.5f);
    }

    static SKPath Stripe(Limb arm, float sleeve)
    {
        using var line = new SKPathBuilder();
        var side = -arm.DarkSide * .35f;
        line.MoveTo(arm.Edge(.04f, side));
        for (var i = 1; i <= 8; i++) line.LineTo(arm.Edge(.04f + i / 8f * (sleeve - .05f), side));
        return line.Detach();
    }

    void DrawHand(SKCanvas canvas, Limb arm, int side)
    {
        var thing = Held(side);
        var shape = animation.Pose.Slots.GetValueOrDefault(side < 0 ? "handL" : "handR", "rest");
        if (thing != null && shape is "open" or "point") shape = "fist";

        // Thumbs point forward: inwards from the front, ahead from the side.
        var flip = MathF.Abs(bones.Turn) > .3f ? -Math.Sign(bones.Turn) : side;
        canvas.Save();
        canvas.Translate(arm.End.X, arm.End.Y);
        canvas.Scale(body.Limb);
        DrawThing(canvas, thing, "back", arm.EndAngle);
        canvas.Save();
        canvas.RotateDegrees(arm.EndAngle);
        canvas.Scale(flip, 1);
        if (Known("hand", shape) is { } hand) Draw(canvas, tailor.Cut(hand, "main"));
        canvas.Restore();
        DrawThing(canvas, thing, "main", arm.EndAngle);
        canvas.Restore();
    }
}
