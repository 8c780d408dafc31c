namespace LanternStreet.Game.Life.Home;

/// <summary>A letter on paper, with the sender's portrait on the stamp.</summary>
class LetterPage : Paper
{
    const float PageWidth = 860;
    const float FontSize = 30;
    const float LineSpacing = 1.6f;
    const float StampSize = 104;
    const float MinPageHeight = 440;
    const float PictureWidth = 680;

    static readonly SKColor PerforationColor = Colors.Rgb(0xfaf1dd);

    /// <summary>The greeting, the letter and the signature.</summary>
    protected IReadOnlyList<Label> Lines { get; }

    public LetterPage(GameStage game, Letter letter, Person sender) : base(PageWidth)
    {
        Lines =
        [
            CreateLine(game.Text(letter.npcName)),
            CreateLine(game.Text(letter.contact)),
            CreateLine(string.Format(game.Text(letter.fromName), game.PlayerData.name)),
        ];
        var stamp = new Column { new Portrait(sender, StampSize) }.WithSurface(StampSurface, Gap.Tight);
        Add(new Row(Gap.Block) { Lines[0].Grow(), stamp });
        if (letter.picture != "") Add(CreatePicture($"letter/{letter.picture}"));
        Add(Lines[1]);
        Add(new Space());
        Add(Lines[2].AlignSelf(Alignment.End));
        Body.MinHeight = MinPageHeight;
    }

    static Element CreatePicture(string path)
    {
        var bounds = Art.Get(path).ViewBox;
        return new Picture(path, PictureWidth, PictureWidth * bounds.Height / bounds.Width).AlignSelf(Alignment.Center);
    }

    static Label CreateLine(string text)
    {
        var line = PrintedLabel(text, FontSize);
        line.Style = line.Style with { Leading = LineSpacing };
        return line;
    }

    /// <summary>A white rectangle with perforated edges.</summary>
    static readonly Surface StampSurface = (canvas, size) =>
    {
        const float holeSize = 7;
        canvas.Shadow(0, 0, size.Width, size.Height, 3, 3, .25f, 2);
        canvas.Box(0, 0, size.Width, size.Height, SKColors.White);
        for (var offset = holeSize; offset < size.Width; offset += 2 * holeSize)
            foreach (var edge in new[] { 0, size.Height }) canvas.Dot(offset, edge, holeSize / 2, PerforationColor);
        for (var offset = holeSize; offset < size.Height; offset += 2 * holeSize)
            foreach (var edge in new[] { 0, size.Width }) canvas.Dot(edge, offset, holeSize / 2, PerforationColor);
    };
}
