namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    /// <summary>Hoods, rucksacks and whatever else hangs behind the shoulders.</summary>
    void DrawBack(SKCanvas canvas)
    {
        Draw(canvas, tailor.Cut(Clothes, "back", fit, bend.Chest));
        DrawExtras(canvas, "chest", "back", bend.Chest);
    }

    void DrawChest(SKCanvas canvas)
    {
        DrawNeck(canvas);
        Draw(canvas, tailor.Cut(Clothes, "main", fit, bend.Chest));
        DrawExtras(canvas, "chest", "main", bend.Chest);
        DrawBetweenHands(canvas);
    }

    /// <summary>What lies over the shoulders and the arms: scarves, straps, a sleeping cat.</summary>
    void DrawCollar(SKCanvas canvas)
    {
        Draw(canvas, tailor.Cut(Clothes, "over", fit, bend.Chest));
        DrawExtras(canvas, "chest", "over", bend.Chest);
    }

    void DrawNeck(SKCanvas canvas)
    {
        float half = body.NeckWidth, x = bones.Turn * 4, top = -body.Neck;
        canvas.Box(x - half, top - 14, half * 2, 30 - top, tints["skin"].Colour, 6);

        using var shadow = new SKPathBuilder();
        shadow.MoveTo(x - half, top - 10);
        shadow.LineTo(x + half, top - 10);
        shadow.LineTo(x + half, top + 17);
        shadow.QuadTo(new(bones.Turn * 10, top + 22), new(x - half, top + 12));
        shadow.Close();
        Fill(canvas, shadow.Detach(), "skin-d");
    }
}
