namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    const float LongSkirt = .7f;

    void DrawLegs(SKCanvas canvas)
    {
        var clothes = Clothes;
        var first = IsFar(-1) ? -1 : 1;
        DrawLeg(canvas, first, clothes);
        DrawLeg(canvas, -first, clothes);
        DrawHips(canvas, clothes);
    }

    void DrawLeg(SKCanvas canvas, int side, FigurePart clothes)
    {
        var leg = bones.Leg(side);
        var far = IsFar(side);
        var trousers = clothes.Text("bottom", "trousers") == "trousers";
        var length = clothes.Number("bottom-length", trousers ? .97f : .5f);

        if (!trousers || length < .9f) DrawTube(canvas, leg, new(0, 1, clothes.Text("tights", "skin")) { Far = far });
        if (clothes.Text(side > 0 ? "sock-right" : "socks", clothes.Text("socks")) is { Length: > 0 } socks)
            DrawTube(canvas, leg, new(clothes.Number("socks-from", .84f), 1, socks) { Wider = 1.2f, Far = far });
        DrawShoe(canvas, leg, side, clothes);
        if (trousers) DrawTrouserLeg(canvas, leg, clothes, length, far);
        else if (SitsSideways) DrawLap(canvas, leg, clothes.Text("bottom-tint", "cloth2"), length);
        if (SitsSideways && clothes.Number("coat") is > 0 and var coat) DrawLap(canvas, leg, "cloth", coat);
    }

    void DrawTrouserLeg(SKCanvas canvas, Limb leg, FigurePart clothes, float length, bool far)
    {
        var cloth = new Tube(0, length, clothes.Text("bottom-tint", "cloth2"))
        {
            Wider = clothes.Number("bottom-wide", 1.5f),
            Flare = clothes.Number("bottom-flare", 2.5f),
            Far = far,
        };
        if (!bones.Sits || SitsSideways)
        {
            DrawTube(canvas, leg, cloth);
            return;
        }
        // From the front, the knees come towards us and the shins are in their shadow.
        DrawTube(canvas, leg, cloth with { Far = true });
        Fill(canvas, leg.Tube(0, .48f, cloth.Wider + 1, 0, roundEnd: true), cloth.Colour);
    }

    bool SitsSideways => bones.Sits && MathF.Abs(bones.Turn) >= .25f;

    // From the side, a skirt or a coat lies on both thighs of somebody who sits. Only a long one hangs over the knees.
    void DrawLap(SKCanvas canvas, Limb leg, string colour, float length) =>
        DrawTube(canvas, leg, new(0, length < LongSkirt ? MathF.Min(length, .5f) : length, colour) { Wider = 3, Flare = 4 });

    void DrawShoe(SKCanvas canvas, Limb leg, int side, FigurePart clothes)
    {
        if (Known("shoes", Who.Look.GetValueOrDefault("shoes") ?? clothes.Text("shoes", "sneaker")) is not { } shoe) return;
        var sideways = MathF.Abs(bones.Turn) >= .25f;
        canvas.Save();
        canvas.Translate(leg.End.X, leg.End.Y);
        if (sideways) canvas.RotateDegrees(bones.Sits ? 0 : leg.EndAngle * .6f);
        canvas.Scale((sideways ? Math.Sign(bones.Turn) : side * .78f) * body.Limb, body.Limb);
        Draw(canvas, tailor.Cut(shoe, "main"));
        canvas.Restore();
    }

    void DrawHips(SKCanvas canvas, FigurePart clothes)
    {
        var half = 47 * bend.Width(150) * (1 - .16f * MathF.Abs(bones.Turn));
        float left = bones.Turn * 3 - half, right = bones.Turn * 3 + half;
        var colour = SitsSideways && clothes.Number("coat") > 0 ? "cloth" : clothes.Text("bottom-tint", "cloth2");

        var skirt = clothes.Text("bottom", "trousers") != "trousers";
        float length = clothes.Number("bottom-length", .5f), flare = clothes.Number("bottom-flare", 12);

        if (skirt && !SitsSideways) DrawSkirt(canvas, Hanging(length, flare), colour, clothes.Text("hem"));
        else canvas.Box(left + 3, -9, half * 2 - 6, 28, tints[colour].Colour, 13);
        if (skirt && SitsSideways && length > LongSkirt) Fill(canvas, Hanging(.56f, 5).Fall(Hanging(length, 7)), colour);

        if (SitsSideways || clothes.Number("coat") <= 0) return;
        var coat = Hanging(clothes.Number("coat"), clothes.Number("coat-flare", 9));
        DrawSkirt(canvas, coat, "cloth", clothes.Text("hem"));
        Fill(canvas, coat.Opening(), "cloth2-d");

        Skirt Hanging(float length, float flare) => Skirt.Around(bones.Leg(-1), bones.Leg(1), left, right, length, flare);
    }

    void DrawSkirt(SKCanvas canvas, Skirt skirt, string colour, string hem)
    {
        var shade = Shade(colour);
        Fill(canvas, skirt.Outline(), colour);
        Fill(canvas, skirt.Shadow(), shade);
        Line(canvas, skirt.Fold(.27f), shade, 2.6f);
        Line(canvas, skirt.Fold(.52f), shade, 2.6f);
        if (hem.Length > 0) Line(canvas, skirt.Hem(), hem, 4);
    }
}
