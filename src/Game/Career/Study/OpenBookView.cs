namespace LanternStreet.Game.Career.Study;

/// <summary>An open book. The left page shows its cover and title, the right page a passage and the attributes gained.</summary>
sealed class OpenBookView : Row
{
    const float TurnSeconds = .4f;
    const float LettersPerSecond = 60;
    const float CoverSize = 120;
    const int FoldShadowLayers = 7;

    static readonly SKColor PageColor = Colors.Rgb(0xfdf6e6);
    static readonly SKColor PageEdgeColor = Colors.Rgb(0xe4d3b2);
    static readonly SKColor FoldShadowColor = Colors.Rgb(0xb08a5a, .05f);

    readonly SKColor coverColor;
    readonly Label passage = Paper.PrintedLabel("", TextStyle.Lead.Size).Centered();
    readonly Flow gains = new(Gap.Tight);
    float turnProgress = 1;

    public OpenBookView(string coverPath, string title, SKColor coverColor)
    {
        this.coverColor = coverColor;
        Name = "reading.book";
        Surface = DrawBook;
        Padding = (Gap.Huge, Gap.Edge);
        var leftPage = new Column(Gap.Inner)
        {
            // It becomes smaller above a title in two lines.
            new Picture(coverPath, CoverSize, CoverSize) { CropsToFill = false, Radius = 0, Light = Light.Noon }.AlignSelf(Alignment.Center).Grow(),
            Paper.PrintedLabel(title, TextStyle.Lead.Size, bold: true).Centered(),
        };
        var rightPage = new Column(Gap.Tight) { passage.Grow(), gains.AlignSelf(Alignment.Center) };
        Add(leftPage.Grow(.32f));
        Add(rightPage.Padding(new Padding(Gap.Wide, 0, 0, 0)).Grow(.68f).AlignSelf(Alignment.Stretch));
    }

    /// <summary>Turns the page, then types a new passage and shows its gains.</summary>
    public void TurnTo(string text, IEnumerable<Chip> gainChips)
    {
        gains.Clear();
        gains.WithChildren(gainChips);
        passage.Text = text;
        if (!OnStage) return;
        Stage.Sound.Play(Sfx.Drop);
        StopMotions(nameof(TurnTo));
        passage.VisibleLetters = 0;
        Animate(TurnSeconds, SetTurnProgress, Ease.InOutQuad)
            .Named(nameof(TurnTo))
            .Then(() => passage.Typewrite(lettersASecond: LettersPerSecond));
        foreach (var chip in gains.Children) chip.Pop(.3f, TurnSeconds * 2);
    }

    void SetTurnProgress(float progress)
    {
        turnProgress = progress;
        Redraw();
    }

    void DrawBook(SKCanvas canvas, Element element)
    {
        var foldX = Width * .35f;
        var leftWidth = foldX - 10;
        var rightWidth = Width - foldX - 10;
        var pageHeight = Height - 12;
        canvas.Shadow(0, 8, Width, Height - 8, 12, 12, .3f, 6);
        canvas.Box(0, 6, Width, Height - 6, coverColor, 12);
        canvas.Box(8, 2, Width - 16, Height - 8, PageEdgeColor, 8);
        canvas.GradientBox(10, 0, leftWidth, pageHeight, PageColor, PageColor.Darken(.02f), 8);
        canvas.GradientBox(foldX, 0, rightWidth, pageHeight, PageColor, PageColor.Darken(.02f), 8);
        for (var layer = 1; layer <= FoldShadowLayers; layer++)
        {
            canvas.Box(foldX - layer * 4, 0, layer * 7, pageHeight, FoldShadowColor);
        }
        if (turnProgress >= 1) return;

        // The turning page: its free edge moves in an arc from right to left.
        var angle = turnProgress * MathF.PI;
        var edgeX = foldX + MathF.Cos(angle) * (turnProgress < .5f ? rightWidth : leftWidth);
        var lift = MathF.Sin(angle) * 26;
        canvas.Polygon(PageColor.Darken(.05f), foldX, 0, edgeX, -lift, edgeX, pageHeight - lift, foldX, pageHeight);
    }
}
