namespace LanternStreet.Engine.Interface;

/// <summary>A card for a product in a shop: a picture, a title, a description and an optional button.</summary>
public sealed class ProductCard : Card
{
    public ProductCard(
        string picturePath, SKColor color, string title, string text, Element? action = null, Element? badge = null)
        : base(gap: Gap.Tight)
    {
        Padding = Gap.Inner;
        Add(new ZStack { new ProductPicture(picturePath, color), badge?.AlignSelf(Alignment.Start) });
        Add(new Column(2)
        {
            new Label(title, TextStyle.Body.Strong).Centered().ShrinkToFit(),
            text == "" ? null : new Label(text, TextStyle.Note, Theme.Soft).Centered(),
        });
        Add(new Space());
        Add(action);
    }

    /// <summary>The product's picture on a pale background.</summary>
    sealed class ProductPicture(string path, SKColor color) : Element
    {
        protected override SKSize Measure(float width) => new(width, 104);

        protected override void Draw(SKCanvas canvas)
        {
            var top = Colors.Mix(color, SKColors.White, .72f);
            var bottom = Colors.Mix(color, SKColors.White, .86f);
            canvas.GradientBox(0, 0, Width, Height, top, bottom, Corner.Picture);
            canvas.DrawArt(path, Bounds);
        }
    }
}
