namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    const float LongSkirtLength = .7f;

    void DrawLegs(SKCanvas canvas)
    {
        var clothes = Clothes;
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
        var length = clothes.Number("bottom-length", trousers ? .97f : .5f);

        if (!trousers || length < .9f) DrawSection(canvas, leg, new(0, 1, clothes.Text("tights", "skin")) { InShade = far });
        if (clothes.Text(side > 0 ? "sock-right" : "socks", clothes.Text("socks")) is { Length: > 0 } socks)
            DrawSection(canvas, leg, new(clothes.Number("socks-from", .84f), 1, socks) { ExtraWidth = 1.2f, InShade = far });
        DrawShoe(canvas, leg, side, clothes);
        if (trousers) DrawTrouserLeg(canvas, leg, clothes, length, far);
        else if (SitsSideways) DrawLap(canvas, leg, clothes.Text("bottom-tint", "cloth2"), length);
        if (SitsSideways && clothes.Number("coat") is > 0 and var coat) DrawLap(canvas, leg, "cloth", coat);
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
        FillAndDispose(canvas, leg.Outline(0, .48f, section.ExtraWidth + 1, 0, roundEnd: true), section.Colour);
    }

    bool SitsSideways => skeleton.IsSitting && MathF.Abs(skeleton.Turn) >= .25f;

    // Draws a skirt or coat on the thigh of a figure that sits sideways. Only a long one continues past the knee.
    void DrawLap(SKCanvas canvas, Limb leg, string colour, float length)
    {
        var end = length < LongSkirtLength ? MathF.Min(length, .5f) : length;
        DrawSection(canvas, leg, new(0, end, colour) { ExtraWidth = 3, Flare = 4 });
    }

    void DrawShoe(SKCanvas canvas, Limb leg, int side, FigurePart clothes)
    {
        var name = Person.Look.GetValueOrDefault("shoes") ?? clothes.Text("shoes", "sneaker");
        if (GetPart("shoes", name) is not { } shoe) return;

        var sideways = MathF.Abs(skeleton.Turn) >= .25f;
        canvas.Save();
        canvas.Translate(leg.End.X, leg.End.Y);
        if (sideways) canvas.RotateDegrees(skeleton.IsSitting ? 0 : leg.EndAngle * .6f);
        float scaleX = sideways ? Math.Sign(skeleton.Turn) : side * .78f;
        canvas.Scale(scaleX * body.LimbScale, body.LimbScale);
        Draw(canvas, fitter.Fit(shoe, "main"));
        canvas.Restore();
    }

    void DrawHips(SKCanvas canvas, FigurePart clothes)
    {
        var halfWidth = 47 * warp.WidthAt(150) * (1 - .16f * MathF.Abs(skeleton.Turn));
        var left = skeleton.Turn * 3 - halfWidth;
        var right = skeleton.Turn * 3 + halfWidth;
        var colour = SitsSideways && clothes.Number("coat") > 0 ? "cloth" : clothes.Text("bottom-tint", "cloth2");

        var skirt = clothes.Text("bottom", "trousers") != "trousers";
        var length = clothes.Number("bottom-length", .5f);
        var flare = clothes.Number("bottom-flare", 12);

        if (skirt && !SitsSideways) DrawSkirt(canvas, Hanging(length, flare), colour, clothes.Text("hem"));
        else canvas.Box(left + 3, -9, halfWidth * 2 - 6, 28, palette[colour].Colour, 13);
        if (skirt && SitsSideways && length > LongSkirtLength)
            FillAndDispose(canvas, Hanging(.56f, 5).DrapeTo(Hanging(length, 7)), colour);

        if (SitsSideways || clothes.Number("coat") <= 0) return;
        var coat = Hanging(clothes.Number("coat"), clothes.Number("coat-flare", 9));
        DrawSkirt(canvas, coat, "cloth", clothes.Text("hem"));
        FillAndDispose(canvas, coat.Opening(), "cloth2-d");

        SkirtShape Hanging(float length, float flare) =>
            SkirtShape.Around(skeleton.Leg(-1), skeleton.Leg(1), left, right, length, flare);
    }

    void DrawSkirt(SKCanvas canvas, SkirtShape skirt, string colour, string hem)
    {
        var shade = ShadeName(colour);
        FillAndDispose(canvas, skirt.Outline(), colour);
        FillAndDispose(canvas, skirt.Shadow(), shade);
        StrokeAndDispose(canvas, skirt.Fold(.27f), shade, 2.6f);
        StrokeAndDispose(canvas, skirt.Fold(.52f), shade, 2.6f);
        if (hem.Length > 0) StrokeAndDispose(canvas, skirt.Hem(), hem, 4);
    }
}
