/*
 * Draws everything below the waist: legs, socks, shoes, trousers, skirts and the lower part of
 * coats. DrawPerson calls DrawLegs under the hip transform and before the chest, so upper clothes
 * overlap the waist. Each leg is built up from skin to cloth, then DrawHips covers the tops of
 * both. Skirts and coats take one of two routes: they hang around the legs as a SkirtShape, or lie
 * on the thighs through DrawLap when the skeleton has a lap. Lengths are fractions of the leg,
 * from 0 at the hip to 1 at its end.
 */
namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    /// <summary>
    /// Garments longer than this get a part that hangs below the knees when they lie on a lap.
    /// </summary>
    const float LongSkirtLength = .7f;

    /// <summary>Trousers of this length reach the shoe. Below shorter ones the leg is seen.</summary>
    const float FullTrouserLength = .97f;

    void DrawLegs(SKCanvas canvas)
    {
        var clothes = Clothes;
        // The far leg is drawn first so that the near one covers it. In a front view neither is
        // far, and side 1 simply goes first.
        var farSide = IsTurnedAway(-1) ? -1 : 1;
        DrawLeg(canvas, farSide, clothes);
        DrawLeg(canvas, -farSide, clothes);
        DrawHips(canvas, clothes);
    }

    void DrawLeg(SKCanvas canvas, int side, FigurePart clothes)
    {
        var leg = skeleton.Leg(side);
        var far = IsTurnedAway(side);
        var trousers = clothes.Text("bottom", "trousers") == "trousers";
        var length = clothes.Number("bottom-length", trousers ? FullTrouserLength : .5f);

        // Full-length trousers hide the leg, so it is skipped. Under a skirt it is drawn at any
        // length.
        if (!trousers || length < FullTrouserLength)
            DrawSection(canvas, leg, new(0, 1, clothes.Text("tights", "skin")) { InShade = far });
        // Only side 1 can have a sock of its own, and it falls back to the common one. An empty
        // name means no sock.
        if (clothes.Text(side > 0 ? "sock-right" : "socks", clothes.Text("socks")) is { Length: > 0 } socks)
            DrawSection(canvas, leg, new(clothes.Number("socks-from", .84f), 1, socks) { ExtraWidth = 1.2f, InShade = far });
        DrawShoe(canvas, leg, side, clothes);
        // Trousers come after the shoe, so their hem falls over it.
        if (trousers) DrawTrouserLeg(canvas, leg, clothes, length, far);
    }

    void DrawTrouserLeg(SKCanvas canvas, Limb leg, FigurePart clothes, float length, bool far)
    {
        var section = new LimbSection(0, length, clothes.Text("bottom-tint", "cloth2"))
        {
            ExtraWidth = clothes.Number("bottom-wide", 1.5f),
            Flare = clothes.Number("bottom-flare", 2.5f),
            InShade = far,
        };
        if (!skeleton.IsSitting || SitsSideways)
        {
            DrawSection(canvas, leg, section);
            return;
        }
        // Sitting, seen from the front: the shins are in shadow and the thigh is drawn over them.
        DrawSection(canvas, leg, section with { InShade = true });
        // The thigh stops at .48, just short of half the leg, and its round end forms the knee in
        // front of the shaded shin.
        FillAndDispose(canvas, leg.Outline(0, .48f, section.ExtraWidth + 1, 0, roundEnd: true), section.Colour);
    }

    /// <summary>
    /// The threshold matches IsTurnedAway, so one leg counts as far whenever this is true.
    /// </summary>
    bool SitsSideways => skeleton.IsSitting && MathF.Abs(skeleton.Turn) >= .25f;

    void DrawShoe(SKCanvas canvas, Limb leg, int side, FigurePart clothes)
    {
        // The person's own shoes win over those that belong to the clothes. Pose slots are not
        // consulted here.
        var name = Person.Look.GetValueOrDefault("shoes") ?? clothes.Text("shoes", "sneaker");
        if (GetPart("shoes", name) is not { } shoe) return;

        var sideways = MathF.Abs(skeleton.Turn) >= .25f;
        canvas.Save();
        canvas.Translate(leg.End.X, leg.End.Y);
        // Seen from the side, a shoe follows 60% of the leg's angle, so 20 degrees tilt it by 12.
        // When sitting it stays level.
        if (sideways) canvas.RotateDegrees(skeleton.IsSitting ? 0 : leg.EndAngle * .6f);
        // In a side view both shoes point the way the figure faces. In a front view they mirror
        // each other and are narrowed to .78.
        var scaleX = sideways ? Math.Sign(skeleton.Turn) : side * .78f;
        canvas.Scale(scaleX * body.LimbScale, body.LimbScale);
        Draw(canvas, fitter.Fit(shoe, "main"));
        canvas.Restore();
    }

    void DrawHips(SKCanvas canvas, FigurePart clothes)
    {
        // The hips narrow by up to 16% at a full turn.
        var halfWidth = 47 * warp.WidthAt(150) * (1 - .16f * MathF.Abs(skeleton.Turn));
        var left = skeleton.Turn * 3 - halfWidth;
        var right = skeleton.Turn * 3 + halfWidth;
        var colour = clothes.Text("bottom-tint", "cloth2");

        if (clothes.Text("bottom", "trousers") == "trousers")
            canvas.Box(left + 3, -9, halfWidth * 2 - 6, 28, palette[colour].Colour, 13);
        else DrawGarment(colour, clothes.Number("bottom-length", .5f), clothes.Number("bottom-flare", 12));

        // The coat is drawn last because it covers trousers or skirt. Its opening is left out on a
        // lap, where nothing hangs down in front.
        var coatLength = clothes.Number("coat");
        if (coatLength <= 0) return;
        var coatFlare = clothes.Number("coat-flare", 9);
        DrawGarment("cloth", coatLength, coatFlare);
        if (!skeleton.HasLap) FillAndDispose(canvas, Hanging(coatLength, coatFlare).Opening(), "cloth2-d");

        void DrawGarment(string garmentColour, float length, float flare)
        {
            // A lap ignores flare and hem. A hanging coat gets the same hem colour as a skirt.
            if (skeleton.HasLap) DrawLap(canvas, garmentColour, length);
            else DrawSkirt(canvas, Hanging(length, flare), garmentColour, clothes.Text("hem"));
        }

        SkirtShape Hanging(float length, float flare) =>
            SkirtShape.Around(skeleton.Leg(-1), skeleton.Leg(1), left, right, length, flare);
    }

    // Draws a skirt or coat that lies on the thighs. A long one also hangs from the knees, in shade.
    void DrawLap(SKCanvas canvas, string colour, float length)
    {
        var left = skeleton.Leg(-1);
        var right = skeleton.Leg(1);
        var radius = left.TopHalfWidth + 1;
        var shade = ShadeName(colour);
        if (length > LongSkirtLength)
        {
            // The hanging part is painted first, so the lap covers its upper edge. A length of .9
            // makes it reach .8, measured before the radius is added.
            var hem = length - .1f;
            FillRounded(canvas, shade, radius - 2, left.Joint, right.Joint, right.CenterAt(hem), left.CenterAt(hem));
        }

        // However long the garment, the lap ends before the knee: a length of .5 or more gives
        // .46, and .3 gives .26.
        var end = MathF.Min(length, .5f) - .04f;
        var leftEnd = left.CenterAt(end);
        var rightEnd = right.CenterAt(end);
        var shadeOffset = new SKPoint(0, 5);
        // This copy lies 5 units lower, so a shaded rim shows below the lap.
        FillRounded(canvas, shade, radius, left.Top, right.Top, rightEnd + shadeOffset, leftEnd + shadeOffset);

        // The seat of the garment reaches back as far as the waist, or the figure would seem to sit on its thighs only.
        var seatOffset = new SKPoint(-skeleton.Turn * 9, 9);
        FillRounded(canvas, colour, radius, left.Top + seatOffset, right.Top + seatOffset, rightEnd, leftEnd);
        FillRounded(canvas, colour, radius, left.Top, right.Top, rightEnd, leftEnd);
    }

    // Fills a polygon that is grown by a radius, which rounds its corners.
    void FillRounded(SKCanvas canvas, string colour, float radius, params ReadOnlySpan<SKPoint> corners)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(corners[0]);
        foreach (var corner in corners[1..]) builder.LineTo(corner);
        builder.Close();
        var path = builder.Detach();
        // Half of the stroke falls outside the polygon, which grows it by exactly the radius. The
        // stroke must come first, because FillAndDispose releases the path. At least one corner is
        // required.
        canvas.DrawPath(path, Ink.Stroke(palette[colour].Colour, 2 * radius));
        FillAndDispose(canvas, path, colour);
    }

    void DrawSkirt(SKCanvas canvas, SkirtShape skirt, string colour, string hem)
    {
        var shade = ShadeName(colour);
        FillAndDispose(canvas, skirt.Outline(), colour);
        FillAndDispose(canvas, skirt.Shadow(), shade);
        StrokeAndDispose(canvas, skirt.Fold(.27f), shade, 2.6f);
        StrokeAndDispose(canvas, skirt.Fold(.52f), shade, 2.6f);
        // The hem goes over the folds and shadow, which would otherwise cross it. An empty colour
        // means no hem.
        if (hem.Length > 0) StrokeAndDispose(canvas, skirt.Hem(), hem, 4);
    }
}
