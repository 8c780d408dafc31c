namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    FigurePart? Hair => InSlot("hair") is { } hair && WornHat() is { } hat ? wardrobe.Under(hair, hat) : InSlot("hair");

    FigurePart? WornHat()
    {
        foreach (var name in Who.Extras)
            if (Known("extra", name) is { } extra && extra[Hat.Room].Length > 0) return extra;
        return null;
    }

    void DrawBackOfHead(SKCanvas canvas)
    {
        if (Hair is { } hair) Draw(canvas, tailor.Cut(hair, "back", fit, bend.BackOfHead));
        DrawExtras(canvas, "head", "back", bend.BackOfHead);
    }

    void DrawHead(SKCanvas canvas)
    {
        if (InSlot("face") is not { } face) return;
        var turned = MathF.Abs(bones.Turn) >= .3f;
        var hair = Hair;
        var ears = hair?.Text("ears") != "hidden";

        if (ears && !turned) DrawEar(canvas, face, -1, bones.Turn * 10);
        if (ears && !turned) DrawEar(canvas, face, 1, bones.Turn * 10);
        Draw(canvas, tailor.Cut(face, "main", fit, bend.Face));
        if (ears && turned) DrawEar(canvas, face, -Math.Sign(bones.Turn), bones.Turn * 15);
        if (hair != null) Draw(canvas, tailor.Shadow(hair, "front", face, fit, bend));
        if (WornHat() is { } hat) Draw(canvas, tailor.Shadow(hat, "main", face, fit, bend));

        DrawFeatures(canvas, face);
        if (hair != null) Draw(canvas, tailor.Cut(hair, "front", fit, bend.Hair));
        DrawBrows(canvas, face);
        DrawExtras(canvas, "head", "main", bend.Hair);
    }

    void DrawFeatures(SKCanvas canvas, FigurePart face)
    {
        var own = Who.Features;
        var turn = bones.Turn;
        float eyeX = face.Number("eye-x", 26) + own.EyeGap, eyeY = face.Number("eye-y", 9) + own.EyeDrop;

        var open = Math.Max(.08f, animation.Pose[Channel.Lid]);

        for (var side = -1; side <= 1; side += 2)
            Place(canvas, Known("head", "_blush"), bend.OnHead(side * (eyeX + 12)) + turn * 2, eyeY + 19,
                Math.Clamp(1 - turn * side * .3f, .6f, 1), 1);
        DrawExtras(canvas, "face", "main", bend.Face);
        for (var side = -1; side <= 1; side += 2)
            DrawPaired(canvas, InSlot("eyes"), side, new(eyeX, eyeY, 19, own.EyeTilt, own.EyeSize, open));

        Place(canvas, InSlot("nose"), turn * 21, face.Number("nose-y", 23) + own.NoseDrop, own.NoseSize, own.NoseSize);
        Place(canvas, InSlot("mouth", "_smile"), turn * 19, face.Number("mouth-y", 40) + own.MouthDrop,
            own.MouthWidth * (1 - .12f * MathF.Abs(turn)), 1);

        if (InSlot("glasses") is not { } glasses) return;
        canvas.Save();
        canvas.Translate(0, eyeY - 9);
        canvas.Scale(eyeX / 26, 1);
        Draw(canvas, tailor.Cut(glasses, "main", fit, bend.Glasses));
        canvas.Restore();
    }

    void DrawBrows(SKCanvas canvas, FigurePart face)
    {
        var own = Who.Features;
        var y = face.Number("eye-y", 9) + own.EyeDrop + own.BrowDrop - 25 - animation.Pose[Channel.Brow];
        var x = face.Number("eye-x", 26) + own.EyeGap + 1;
        for (var side = -1; side <= 1; side += 2)
            DrawPaired(canvas, InSlot("brows"), side, new(x, y, 18, animation.Pose[Channel.BrowTilt]));
    }

    // An eye or a brow is drawn once, with its outer corner to the right. Highlights stay on the side of the light.
    void DrawPaired(SKCanvas canvas, FigurePart? part, int side, Spot spot)
    {
        if (part == null) return;
        canvas.Save();
        canvas.Translate(bend.OnHead(side * spot.X, spot.Depth) + bones.Turn * 1.5f, spot.Y);
        canvas.RotateDegrees(side * spot.Tilt);
        canvas.Scale(spot.Size * Math.Clamp(1 - bones.Turn * side * .2f, .8f, 1.03f), spot.Size * spot.Open);
        canvas.Save();
        canvas.Scale(side, 1);
        Draw(canvas, tailor.Cut(part, "main"));
        canvas.Restore();
        Draw(canvas, tailor.Cut(part, "lit"));
        canvas.Restore();
    }

    readonly record struct Spot(float X, float Y, float Depth, float Tilt, float Size = 1, float Open = 1);

    void DrawEar(SKCanvas canvas, FigurePart face, int side, float shift) =>
        Place(canvas, Known("head", "_ear"), side * face.Number("ear-x", 60) + shift, face.Number("ear-y", 12),
            side * Who.Features.EarSize, Who.Features.EarSize);

    void Place(SKCanvas canvas, FigurePart? part, float x, float y, float scaleX, float scaleY)
    {
        if (part == null) return;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scaleX, scaleY);
        Draw(canvas, tailor.Cut(part, "main"));
        canvas.Restore();
    }
}
