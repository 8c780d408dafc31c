namespace LanternStreet.Game.Shopping.Lottery;

/// <summary>A numbered ball. Its colour follows from its number, so that equal numbers look alike.</summary>
sealed class LotteryBall : Node
{
    static readonly SKColor[] BallColors =
        [Colors.Rgb(0xe4586a), Colors.Rgb(0xf5b02e), Colors.Rgb(0x46a07f), Colors.Rgb(0x5aa9e6), Colors.Rgb(0x9a78d6)];

    public int Number { get; }

    public LotteryBall(int number, float size)
    {
        Number = number;
        Width = size;
        Height = size;
        BitmapCacheMargin = 1;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var radius = Width / 2;
        var color = BallColors[Number % BallColors.Length];
        canvas.Dot(radius, radius, radius, color.Darken(.25f));
        canvas.Dot(radius * .96f, radius * .94f, radius * .92f, color);
        canvas.DrawArc(SKRect.Inflate(Bounds, -radius * .2f, -radius * .2f), 205, 50, false,
            Ink.Stroke(SKColors.White.Fade(.6f), radius * .1f));
        canvas.Dot(radius, radius, radius * .62f, SKColors.White);
        var style = new TextStyle(Math.Max(TextStyle.MinSize, MathF.Round(radius * .74f)), Bold: true);
        var label = Paragraph.Layout($"{Number:00}", style, Language.English);
        label.Draw(canvas, radius, radius - label.Height / 2, Theme.Text, Align.Center);
    }
}
