namespace LanternStreet.Game.Ecommerce;

/// <summary>The orders that wait to be sent, as a pile of parcels.</summary>
sealed class ParcelPileView : Node
{
    const float ParcelWidth = 88;
    const float ParcelHeight = 56;

    /// <summary>The parcels in each row of the pile, from the floor up.</summary>
    static readonly int[] RowSizes = [4, 3, 2, 1];

    int count;

    public ParcelPileView(SKRect floor)
    {
        Width = floor.Width;
        Height = floor.Height;
        BitmapCacheMargin = (int)(RowSizes.Length * ParcelHeight);
    }

    /// <summary>Shows one more parcel each time the waiting orders double, beginning with ten.</summary>
    public void Show(long waitingOrders)
    {
        var parcels = waitingOrders == 0 ? 0 : Math.Clamp((int)Math.Log2(waitingOrders / 10.0) + 1, 1, RowSizes.Sum());
        if (parcels == count) return;
        count = parcels;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var left = count;
        for (var row = 0; row < RowSizes.Length && left > 0; row++)
        {
            for (var i = 0; i < RowSizes[row] && left > 0; i++, left--)
            {
                var x = Width / 2 + (i - RowSizes[row] / 2f) * ParcelWidth;
                canvas.DrawArt("prop/parcel", SKRect.Create(x, Height - (row + 1) * ParcelHeight, ParcelWidth, ParcelHeight + 6));
            }
        }
    }
}
