namespace LanternStreet.Engine.Interface;

/// <summary>A thing to look at before one buys it.</summary>
public sealed class Goods : Card
{
    public Goods(string icon, SKColor color, string title, string text, Element? action = null, Element? mark = null)
        : base(gap: Gap.Tight)
    {
        Padding = Gap.Inner;
        Add(new Pile { new Shelf(icon, color), mark?.At(Place.Start) });
        Add(new Column(2)
        {
            new Label(title, TextStyle.Body.Strong).Centered().Fitted(),
            text == "" ? null : new Label(text, TextStyle.Note, Role.Soft).Centered(),
        });
        Add(new Space());
        Add(action);
    }

    /// <summary>The thing on a soft ground of its own colour.</summary>
    sealed class Shelf(string icon, SKColor color) : Element
    {
        const float Size = 68;

        protected override SKSize Measure(float width) => new(width, 104);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Grad(0, 0, Width, Height, Colors.Mix(color, SKColors.White, .72f), Colors.Mix(color, SKColors.White, .86f),
                Corner.Picture);
            canvas.Glow(Width / 2, Height - 14, 40, 6, 5, color.Dark(.3f).Fade(.3f));
            Tile.Paint(canvas, icon, (Width - Size) / 2, (Height - Size) / 2, Size, color);
        }
    }
}
