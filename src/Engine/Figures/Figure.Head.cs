/*
 * Draws the head in two passes. DrawPerson calls DrawBackOfHead before the body and DrawHead after
 * it, so back hair falls behind the shoulders while the face covers the top of the neck. Both
 * passes take the hair from FittedHair, so a hat alters front and back alike. Within a pass,
 * painting order alone decides what covers what, and the turn of the skeleton shifts the features
 * sideways.
 */
namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    FigurePart? FittedHair()
    {
        var hair = PartInSlot("hair");
        return hair != null && WornHat() is { } hat ? wardrobe.HairUnderHat(hair, hat) : hair;
    }

    /// <summary>
    /// The first extra with a non-empty visible-hair layer counts as the hat, so the order of
    /// Person.Extras decides between two. On null, FittedHair leaves the hair as it is.
    /// </summary>
    FigurePart? WornHat()
    {
        foreach (var name in Person.Extras)
            if (GetPart("extra", name) is { } extra && extra[HatFitter.VisibleHairLayer].Length > 0) return extra;
        return null;
    }

    void DrawBackOfHead(SKCanvas canvas)
    {
        if (FittedHair() is { } hair) Draw(canvas, fitter.Fit(hair, "back", warpKey, warp.BackOfHead));
        DrawExtras(canvas, "head", "back", warp.BackOfHead);
    }

    void DrawHead(SKCanvas canvas)
    {
        if (PartInSlot("face") is not { } face) return;
        var turned = MathF.Abs(skeleton.Turn) >= .3f;
        var hair = FittedHair();
        var showsEars = hair?.Text("ears") != "hidden";

        // In a front view the face is painted over both ears and hides their inner edges.
        if (showsEars && !turned) DrawEar(canvas, face, -1, skeleton.Turn * 10);
        if (showsEars && !turned) DrawEar(canvas, face, 1, skeleton.Turn * 10);
        Draw(canvas, fitter.Fit(face, "main", warpKey, warp.Face));
        // From a turn of .3 on, one ear lies on top of the face, on the side opposite the turn: at
        // .5 that is side -1, moved by 7.5.
        if (showsEars && turned) DrawEar(canvas, face, -Math.Sign(skeleton.Turn), skeleton.Turn * 15);
        // Shadows must fall on the bare face, before the features, or they would darken eyes and
        // mouth too.
        if (hair != null) Draw(canvas, fitter.Shadow(hair, "front", face, warpKey, warp));
        if (WornHat() is { } hat) Draw(canvas, fitter.Shadow(hat, "main", face, warpKey, warp));

        DrawFeatures(canvas, face);
        if (hair != null) Draw(canvas, fitter.Fit(hair, "front", warpKey, warp.Hair));
        // Brows come after the front hair, so a fringe does not hide them.
        DrawBrows(canvas, face);
        DrawExtras(canvas, "head", "main", warp.Hair);
    }

    void DrawFeatures(SKCanvas canvas, FigurePart face)
    {
        var features = Person.Features;
        var turn = skeleton.Turn;
        var eyeX = face.Number("eye-x", 26) + features.EyeGap;
        var eyeY = face.Number("eye-y", 9) + features.EyeDrop;
        // The minimum keeps a closed eye visible as a thin line instead of scaling it to nothing.
        var openness = Math.Max(.08f, animation.Pose[PoseChannel.Lid]);

        for (var side = -1; side <= 1; side += 2)
        {
            var blushX = warp.TurnedHeadX(side * (eyeX + 12)) + turn * 2;
            // At turn 1, side 1 shrinks to .7, while side -1 would grow to 1.3 and is held at 1.
            var blushWidth = Math.Clamp(1 - turn * side * .3f, .6f, 1);
            DrawPartAt(canvas, GetPart("head", "_blush"), blushX, eyeY + 19, blushWidth, 1);
        }
        DrawExtras(canvas, "face", "main", warp.Face);

        var eye = new FeaturePlacement(eyeX, eyeY, Depth: 19, features.EyeTilt, features.EyeSize, openness);
        for (var side = -1; side <= 1; side += 2) DrawEyeOrBrow(canvas, PartInSlot("eyes"), side, eye);

        var noseY = face.Number("nose-y", 23) + features.NoseDrop;
        DrawPartAt(canvas, PartInSlot("nose"), turn * 21, noseY, features.NoseSize, features.NoseSize);

        var mouthY = face.Number("mouth-y", 40) + features.MouthDrop;
        var mouthWidth = features.MouthWidth * (1 - .12f * MathF.Abs(turn));
        DrawPartAt(canvas, PartInSlot("mouth", "_smile"), turn * 19, mouthY, mouthWidth, 1);

        if (PartInSlot("glasses") is not { } glasses) return;
        canvas.Save();
        // Glasses are laid out for eyes at 26,9. With an eyeX of 29 they are stretched by 29/26,
        // so the lenses stay over the eyes.
        canvas.Translate(0, eyeY - 9);
        canvas.Scale(eyeX / 26, 1);
        Draw(canvas, fitter.Fit(glasses, "main", warpKey, warp.Glasses));
        canvas.Restore();
    }

    void DrawBrows(SKCanvas canvas, FigurePart face)
    {
        var features = Person.Features;
        // Brows follow EyeDrop as well as their own offset. By default they sit at 9 - 25 = -16,
        // and a positive Brow pose raises them.
        var y = face.Number("eye-y", 9) + features.EyeDrop + features.BrowDrop - 25 - animation.Pose[PoseChannel.Brow];
        var x = face.Number("eye-x", 26) + features.EyeGap + 1;
        for (var side = -1; side <= 1; side += 2)
            DrawEyeOrBrow(canvas, PartInSlot("brows"), side, new(x, y, 18, animation.Pose[PoseChannel.BrowTilt]));
    }

    // The file holds one eye or brow, which is mirrored for the left side. Highlights are not mirrored.
    void DrawEyeOrBrow(SKCanvas canvas, FigurePart? part, int side, FeaturePlacement placement)
    {
        if (part == null) return;
        canvas.Save();
        canvas.Translate(warp.TurnedHeadX(side * placement.X, placement.Depth) + skeleton.Turn * 1.5f, placement.Y);
        canvas.RotateDegrees(side * placement.Tilt);
        var foreshortening = Math.Clamp(1 - skeleton.Turn * side * .2f, .8f, 1.03f);
        canvas.Scale(placement.Size * foreshortening, placement.Size * placement.Openness);
        canvas.Save();
        // Only the main layer is inside this mirrored state. The highlights below still get the
        // tilt, size and openness.
        canvas.Scale(side, 1);
        Draw(canvas, fitter.Fit(part, "main"));
        canvas.Restore();
        Draw(canvas, fitter.Fit(part, "lit"));
        canvas.Restore();
    }

    readonly record struct FeaturePlacement(float X, float Y, float Depth, float Tilt, float Size = 1, float Openness = 1);

    void DrawEar(SKCanvas canvas, FigurePart face, int side, float shift)
    {
        var x = side * face.Number("ear-x", 60) + shift;
        var size = Person.Features.EarSize;
        // The negative width for side -1 mirrors the ear. The shift is not mirrored, so both ears
        // move the same way.
        DrawPartAt(canvas, GetPart("head", "_ear"), x, face.Number("ear-y", 12), side * size, size);
    }

    void DrawPartAt(SKCanvas canvas, FigurePart? part, float x, float y, float scaleX, float scaleY)
    {
        if (part == null) return;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scaleX, scaleY);
        Draw(canvas, fitter.Fit(part, "main"));
        canvas.Restore();
    }
}
