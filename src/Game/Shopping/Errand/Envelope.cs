namespace LanternStreet.Game.Shopping.Errand;

/// <summary>A letter that was written at home, in its envelope, with a stamp of the street.</summary>
sealed class Envelope : Column
{
    const float Broadness = 430;
    const float Tallness = 270;
    const float Stripe = 26;
    const float Rim = 12;
    const float StampWidth = 70;
    const float StampHeight = 84;

    static readonly SKColor Page = Colors.Rgb(0xfdf6e6);
    static readonly SKColor Red = Colors.Rgb(0xe4586a);
    static readonly SKColor Blue = Colors.Rgb(0x5aa9e6);

    public Envelope(GameStage game, Letter letter) : base(Gap.Tight)
    {
        FixedWidth = Broadness;
        FixedHeight = Tallness;
        Justify = Alignment.End;
        Padding = new Padding(44, 0, 44, 48);
        Surface = Draw;
        Add(Paper.PrintedLabel(game.Text(letter.npcName), 30, bold: true));
        Add(Paper.Divider());
        Add(Paper.PrintedLabel(game.Text(letter.fromName), 20));
    }

    void Draw(SKCanvas canvas, Element on)
    {
        canvas.Shadow(0, 0, Width, Height, Corner.Chip, 16, .34f, 10);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Corner.Chip), antialias: true);
        canvas.DrawColor(Page);
        // The edge that says: this one travels.
        var color = Red;
        for (var x = 0f; x < Width + Height; x += Stripe * 2)
        {
            canvas.Polygon(color, x, 0, x + Stripe, 0, x + Stripe - Height, Height, x - Height, Height);
            color = color == Red ? Blue : Red;
        }
        canvas.GradientBox(Rim, Rim, Width - 2 * Rim, Height - 2 * Rim, Page.Lighten(.5f), Page, Corner.Chip / 2);
        canvas.Restore();
        DrawStamp(canvas, Width - StampWidth - 34, 34);
    }

    static void DrawStamp(SKCanvas canvas, float x, float y)
    {
        canvas.Box(x, y, StampWidth, StampHeight, SKColors.White, 3);
        for (var tooth = 5f; tooth < StampHeight; tooth += 10)
        {
            canvas.Dot(x, y + tooth, 2.6f, Page);
            canvas.Dot(x + StampWidth, y + tooth, 2.6f, Page);
        }
        canvas.GradientBox(x + 7, y + 7, StampWidth - 14, StampHeight - 14, Colors.Rgb(0x40386d), Colors.Rgb(0x8a5f9e), 3);
        canvas.Icon("lantern", x + StampWidth / 2, y + StampHeight / 2, 46, Colors.Rgb(0xffc94d));
    }
}
