namespace LanternStreet.Engine.Interface;

/// <summary>A card for a product in a shop: a picture, a title, a description and an optional button.</summary>
public sealed class ProductCard : Card
{
    public ProductCard(string icon, SKColor color, string title, string text, Element? action = null, Element? badge = null)
        : base(gap: Gap.Tight)
    {
        Padding = Gap.Inner;
        Add(new ZStack { new ProductPicture(icon, color), badge?.AlignSelf(Alignment.Start) });
        Add(new Column(2)
        {
            new Label(title, TextStyle.Body.Strong).Centered().ShrinkToFit(),
            text == "" ? null : new Label(text, TextStyle.Note, Theme.Soft).Centered(),
        });
        Add(new Space());
        Add(action);
    }

    /// <summary>The product's icon tile on a pale background of the same colour.</summary>
    sealed class ProductPicture(string icon, SKColor color) : Element
    {
        const float TileSize = 68;

        protected override SKSize Measure(float width) => new(width, 104);

        protected override void Draw(SKCanvas canvas)
        {
            var top = Colors.Mix(color, SKColors.White, .72f);
            var bottom = Colors.Mix(color, SKColors.White, .86f);
            canvas.GradientBox(0, 0, Width, Height, top, bottom, Corner.Picture);
            canvas.Glow(Width / 2, Height - 14, 40, 6, 5, color.Darken(.3f).Fade(.3f));
            IconTile.Paint(canvas, icon, (Width - TileSize) / 2, (Height - TileSize) / 2, TileSize, color);
        }
    }
}
