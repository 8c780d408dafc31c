namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    enum ArmLayer { BehindBody, BeforeBody, BeforeHead }

    // Animations gesture with the right arm, so the arms are swapped when the figure faces left. If the gesturing hand
    // carries an item and the other is free, the free one gestures instead.
    bool ShouldSwapArms(Pose pose, int hand)
    {
        var facesLeft = TotalTurn(pose) < -.2f;
        var gesturingHand = facesLeft ? -hand : hand;
        var needsOtherHand = gesturingHand != 0 && CarriedItem(gesturingHand) != null && CarriedItem(-gesturingHand) == null;
        return needsOtherHand ? !facesLeft : facesLeft;
    }

    void DrawArms(SKCanvas canvas, ArmLayer layer)
    {
        if (LayerOfArm(1) == layer) DrawArm(canvas, 1, Clothes);
        if (LayerOfArm(-1) == layer) DrawArm(canvas, -1, Clothes);
    }

    ArmLayer LayerOfArm(int side)
    {
        if (animation.Pose[PoseChannel.OverL, side] > .5f) return ArmLayer.BeforeHead;
        if (IsTurnedAway(side)) return ArmLayer.BehindBody;

        // A hand above the shoulders would be hidden by long hair.
        var isRaised = skeleton.Arm(side).End.Y < 0;
        return isRaised ? ArmLayer.BeforeHead : ArmLayer.BeforeBody;
    }

    // Whether this side is turned away from the viewer. Seen from the front, neither side is.
    bool IsTurnedAway(int side) => skeleton.Turn * side >= .25f;

    void DrawArm(SKCanvas canvas, int side, FigurePart clothes)
    {
        var arm = skeleton.Arm(side);
        var far = IsTurnedAway(side);
        var sleeve = clothes.Number("sleeve", .9f);
        var skinStart = sleeve > 0 ? sleeve - .1f : 0;

        if (sleeve < .95f) DrawSection(canvas, arm, new(skinStart, 1, "skin") { RoundEnd = true, InShade = far });
        // The forearm of a bent arm points at the viewer, and its sleeve would hide what the hand holds.
        var holdsBeforeBody = !far && LoadOf(side) == ArmLoad.OnBentArm;
        if (showsHands && !holdsBeforeBody) DrawHand(canvas, arm, side);
        if (sleeve > 0) DrawSleeve(canvas, arm, clothes, far);
        if (showsHands && holdsBeforeBody) DrawHand(canvas, arm, side);
    }

    void DrawSleeve(SKCanvas canvas, Limb arm, FigurePart clothes, bool far)
    {
        var sleeve = clothes.Number("sleeve", .9f);
        var sleeveWidth = clothes.Number("sleeve-wide", 2.5f);

        if (clothes.Text("cuff") is { Length: > 0 } cuff)
            DrawSection(canvas, arm, new(sleeve - .08f, sleeve + .05f, cuff) { ExtraWidth = sleeveWidth - 1.2f, InShade = far });
        DrawSection(canvas, arm, new(0, sleeve, clothes.Text("sleeve-tint", "cloth"))
        {
            ExtraWidth = sleeveWidth,
            Flare = clothes.Number("sleeve-flare", 1),
            InShade = far,
        });
        if (clothes.Text("stripe") is { Length: > 0 } stripe && !far)
            StrokeAndDispose(canvas, StripePath(arm, sleeve), stripe, 4.5f);
    }

    static SKPath StripePath(Limb arm, float sleeve)
    {
        using var line = new SKPathBuilder();
        var side = -arm.ShadedSide * .35f;
        line.MoveTo(arm.Edge(.04f, side));
        for (var i = 1; i <= 8; i++) line.LineTo(arm.Edge(.04f + i / 8f * (sleeve - .05f), side));
        return line.Detach();
    }

    void DrawHand(SKCanvas canvas, Limb arm, int side)
    {
        var item = HeldItem(side);
        var shape = animation.Pose.Slots.GetValueOrDefault(side < 0 ? "handL" : "handR", "rest");
        if (item != null && shape is "open" or "point") shape = "fist";

        // Mirrors the hand so that the thumb points inwards in a front view and forwards in a side view.
        var flip = MathF.Abs(skeleton.Turn) > .3f ? -Math.Sign(skeleton.Turn) : side;
        canvas.Save();
        canvas.Translate(arm.End.X, arm.End.Y);
        canvas.Scale(body.LimbScale);
        DrawItem(canvas, item, "back", arm.EndAngle);
        canvas.Save();
        canvas.RotateDegrees(arm.EndAngle);
        canvas.Scale(flip, 1);
        if (GetPart("hand", shape) is { } hand) Draw(canvas, fitter.Fit(hand, "main"));
        canvas.Restore();
        DrawItem(canvas, item, "main", arm.EndAngle);
        canvas.Restore();
    }
}
