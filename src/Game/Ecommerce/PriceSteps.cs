namespace LanternStreet.Game.Ecommerce;

/// <summary>Marks below a price slider: one for each price that brings more orders than the next.</summary>
sealed class PriceSteps : Element
{
    const float MarkWidth = 4;

    /// <summary>The distance of the slider's ends from its edges.</summary>
    const float SliderInset = 17;

    readonly int steps;

    public PriceSteps(BusinessCompanyGoods line)
    {
        steps = ShopStockRules.MostBuyersOf(line);
        FixedHeight = 8;
    }

    protected override void Draw(SKCanvas canvas)
    {
        for (var step = 0; step < steps; step++)
        {
            var x = SliderInset + (Width - 2 * SliderInset) * step / Math.Max(steps - 1, 1);
            canvas.Box(x - MarkWidth / 2, 0, MarkWidth, Height, Theme.Soft, MarkWidth / 2);
        }
    }
}
