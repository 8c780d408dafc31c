namespace LanternStreet.Game.Ecommerce;

/// <summary>A number with a caption above it, in a row about a good.</summary>
sealed class GoodsNumber : Column
{
    const float ColumnWidth = 100;

    readonly Label caption = new Label("", TextStyle.Tiny, Theme.Soft).ShrinkToFit().Centered();
    readonly Label number;

    public GoodsNumber(TextStyle style) : base(2)
    {
        number = new Label("", style).Centered();
        Add(caption);
        Add(number);
        FixedWidth = ColumnWidth;
    }

    public void ShowPrice(string text, int price)
    {
        caption.Text = text;
        number.Text = $"{price}";
        number.Color = Theme.Price;
    }

    /// <summary>Shows what a parcel earns, or loses.</summary>
    public void ShowMargin(string text, int margin)
    {
        caption.Text = text;
        number.Text = margin > 0 ? $"+{margin}" : $"{margin}".Replace('-', '−');
        number.Color = margin > 0 ? Theme.Good : Theme.Bad;
    }
}
