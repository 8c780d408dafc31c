namespace LanternStreet.Game.Ecommerce;

/// <summary>Marks below a price slider: the highest prices that bring two, three, four and five times the orders.</summary>
sealed class PriceSteps : Element
{
    const int MostOrders = 5;
    const float MarkWidth = 4;

    /// <summary>The distance of the slider's ends from its edges.</summary>
    const float SliderInset = 17;

    readonly BusinessCompanyGoods line;

    public PriceSteps(BusinessCompanyGoods line)
    {
        this.line = line;
        FixedHeight = 8;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var lowest = ShopStockRules.LowestPriceOf(line);
        for (var factor = 1; factor <= MostOrders; factor++)
        {
            var share = (float)(line.mPrice / factor - lowest) / Math.Max(line.mPrice - lowest, 1);
            if (share < 0) continue;
            var x = SliderInset + share * (Width - 2 * SliderInset);
            canvas.Box(x - MarkWidth / 2, 0, MarkWidth, Height, Theme.Soft, MarkWidth / 2);
        }
    }
}
