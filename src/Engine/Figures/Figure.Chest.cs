namespace LanternStreet.Engine.Figures;

public sealed partial class Figure
{
    /// <summary>Draws what hangs behind the shoulders, such as hoods and rucksacks.</summary>
    void DrawBack(SKCanvas canvas)
    {
        Draw(canvas, fitter.Fit(Clothes, "back", warpKey, warp.Chest));
        DrawExtras(canvas, "chest", "back", warp.Chest);
    }

    void DrawChest(SKCanvas canvas)
    {
        DrawNeck(canvas);
        Draw(canvas, fitter.Fit(Clothes, "main", warpKey, warp.Chest));
        DrawExtras(canvas, "chest", "main", warp.Chest);
        DrawBetweenHands(canvas);
    }

    /// <summary>Draws what lies over the shoulders and arms, such as scarves and straps.</summary>
    void DrawOverShoulders(SKCanvas canvas)
    {
        Draw(canvas, fitter.Fit(Clothes, "over", warpKey, warp.Chest));
        DrawExtras(canvas, "chest", "over", warp.Chest);
    }

    // The neck turns with the chest, as collars do. Otherwise it would show beside the collar in a side view.
    void DrawNeck(SKCanvas canvas)
    {
        var left = warp.TurnedChestX(-body.NeckHalfWidth);
        var right = warp.TurnedChestX(body.NeckHalfWidth);
        var chin = -body.NeckLength;

        // Both ends are hidden, by the head and by the clothes, so that no gap opens when the head nods or tilts.
        var top = chin - 14;
        var bottom = 16;
        canvas.Box(left, top, right - left, bottom - top, palette["skin"].Colour, 6);

        using var chinShadow = new SKPathBuilder();
        chinShadow.MoveTo(left, chin - 10);
        chinShadow.LineTo(right, chin - 10);
        chinShadow.LineTo(right, chin + 17);
        chinShadow.QuadTo(new(warp.TurnedChestX(0), chin + 22), new(left, chin + 12));
        chinShadow.Close();
        FillAndDispose(canvas, chinShadow.Detach(), "skin-d");
    }
}
