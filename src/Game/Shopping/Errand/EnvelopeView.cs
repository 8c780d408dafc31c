namespace LanternStreet.Game.Shopping.Errand;

/// <summary>The envelope of a letter that the player has written, with recipient, sender and stamp.</summary>
sealed class EnvelopeView : Column
{
    const float EnvelopeWidth = 430;
    const float EnvelopeHeight = 270;
    const float StripeWidth = 26;
    const float BorderWidth = 12;
    const float StampWidth = 70;
    const float StampHeight = 84;

    static readonly SKColor PaperColor = Colors.Rgb(0xfdf6e6);
    static readonly SKColor Red = Colors.Rgb(0xe4586a);
    static readonly SKColor Blue = Colors.Rgb(0x5aa9e6);

    public EnvelopeView(GameStage game, Letter letter) : base(Gap.Tight)
    {
        FixedWidth = EnvelopeWidth;
        FixedHeight = EnvelopeHeight;
        Justify = Alignment.End;
        Padding = new Padding(44, 0, 44, 48);
        Surface = DrawEnvelope;
        Add(Paper.PrintedLabel(AddressOf(game, letter), TextStyle.Head.Size, bold: true));
        Add(Paper.Divider());
        Add(Paper.PrintedLabel(string.Format(game.Text(letter.fromName), game.PlayerData.name), TextStyle.Body.Size));
    }

    /// <summary>The address line. The recipient is the person who signs the reply.</summary>
    static string AddressOf(GameStage game, Letter letter) => game.GameData.AllLetters.Find(letter.nextId) is { } reply
        ? string.Format(game.Text(Txt.Address), game.Text(reply.fromName))
        : game.Text(letter.npcName);

    void DrawEnvelope(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, Width, Height, Corner.Chip, 16, .34f, 10);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, Corner.Chip), antialias: true);
        canvas.DrawColor(PaperColor);

        // The airmail border: diagonal stripes over the whole envelope, whose middle is then covered again.
        var color = Red;
        for (var x = 0f; x < Width + Height; x += StripeWidth * 2)
        {
            canvas.Polygon(color, x, 0, x + StripeWidth, 0, x + StripeWidth - Height, Height, x - Height, Height);
            color = color == Red ? Blue : Red;
        }
        var innerWidth = Width - 2 * BorderWidth;
        var innerHeight = Height - 2 * BorderWidth;
        var topColor = PaperColor.Lighten(.5f);
        canvas.GradientBox(BorderWidth, BorderWidth, innerWidth, innerHeight, topColor, PaperColor, Corner.Chip / 2);
        canvas.Restore();
        DrawStamp(canvas, Width - StampWidth - 34, 34);
    }

    static void DrawStamp(SKCanvas canvas, float x, float y)
    {
        canvas.Box(x, y, StampWidth, StampHeight, SKColors.White, 3);
        for (var holeY = 5f; holeY < StampHeight; holeY += 10)
        {
            canvas.Dot(x, y + holeY, 2.6f, PaperColor);
            canvas.Dot(x + StampWidth, y + holeY, 2.6f, PaperColor);
        }
        canvas.GradientBox(x + 7, y + 7, StampWidth - 14, StampHeight - 14, Colors.Rgb(0x40386d), Colors.Rgb(0x8a5f9e), 3);
        canvas.Icon("lantern", x + StampWidth / 2, y + StampHeight / 2, 46, Colors.Rgb(0xffc94d));
    }

    static class Txt
    {
        public const int Address = 745025;
    }
}
