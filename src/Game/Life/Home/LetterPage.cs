namespace LanternStreet.Game.Life.Home;

/// <summary>A letter on paper, with the face of whoever writes it on the stamp.</summary>
class LetterPage : Paper
{
    const float PageWidth = 860;
    const float LetterSize = 30;
    const float Spacious = 1.6f;
    const float StampSize = 104;
    const float LeastHeight = 440;

    /// <summary>The greeting, the letter and the signature.</summary>
    protected IReadOnlyList<Label> Lines { get; }

    public LetterPage(GameStage game, Letter letter, Person from) : base(PageWidth)
    {
        Lines = [Ink(game.Text(letter.npcName)), Ink(game.Text(letter.contact)), Ink(game.Text(letter.fromName))];
        Add(new Row(Gap.Block) { Lines[0].Grow(), new Column { new Portrait(from, StampSize) }.WithSurface(Stamp, Gap.Tight) });
        Add(Lines[1]);
        Add(new Space());
        Add(Lines[2].AlignSelf(Alignment.End));
        Body.MinHeight = LeastHeight;
    }

    static Label Ink(string text)
    {
        var line = PrintedLabel(text, LetterSize);
        line.Style = line.Style with { Leading = Spacious };
        return line;
    }

    /// <summary>White, with teeth at the edge.</summary>
    static readonly Surface Stamp = (canvas, on) =>
    {
        const float tooth = 7;
        canvas.Shadow(0, 0, on.Width, on.Height, 3, 3, .25f, 2);
        canvas.Box(0, 0, on.Width, on.Height, SKColors.White);
        for (var at = tooth; at < on.Width; at += 2 * tooth)
            foreach (var edge in new[] { 0, on.Height }) canvas.Dot(at, edge, tooth / 2, Perforated);
        for (var at = tooth; at < on.Height; at += 2 * tooth)
            foreach (var edge in new[] { 0, on.Width }) canvas.Dot(edge, at, tooth / 2, Perforated);
    };

    static readonly SKColor Perforated = Colors.Rgb(0xfaf1dd);
}
