namespace LanternStreet.Game.Career.Study;

/// <summary>
/// A book that lies open: on the left its title, on the right what one has just read. A leaf turns between two hours.
/// </summary>
sealed class OpenBook : Row
{
    const float Turning = .4f;
    const float TextSize = 30;
    const float LettersASecond = 60;
    const float IconSize = 58;

    const int Bend = 7;

    static readonly SKColor Page = Colors.Rgb(0xfdf6e6);
    static readonly SKColor Edge = Colors.Rgb(0xe4d3b2);
    static readonly SKColor Cover = Colors.Rgb(0x8a4a5a);
    static readonly SKColor Shade = Colors.Rgb(0xb08a5a, .05f);

    readonly Label text = Paper.PrintedLabel("", TextSize).Centered();
    readonly Flow gains = new(Gap.Tight);
    float leaf = 1;

    public OpenBook(string icon, string title)
    {
        Surface = DrawBook;
        Padding = (Gap.Huge, Gap.Edge);
        Add(new Column(Gap.Inner)
        {
            new Icon(icon, IconSize, Cover).AlignSelf(Alignment.Center), Paper.PrintedLabel(title, 26, bold: true).Centered(),
        }.Grow(.32f));
        Add(new Column(Gap.Inner) { text.Grow(), gains.AlignSelf(Alignment.Center) }.Padding(new Padding(Gap.Wide, 0, 0, 0)).Grow(.68f)
            .AlignSelf(Alignment.Stretch));
    }

    /// <summary>Turns to another page, and shows what it has taught.</summary>
    public void TurnTo(string page, IEnumerable<Chip> taught)
    {
        gains.Clear();
        gains.WithChildren(taught);
        text.Text = page;
        if (!OnStage) return;
        Stage.Sound.Play("drop");
        StopMotions(nameof(TurnTo));
        text.VisibleLetters = 0;
        Animate(Turning, Show, Ease.InOutQuad).Named(nameof(TurnTo)).Then(() => text.Typewrite(lettersASecond: LettersASecond));
        foreach (var chip in gains.Children) chip.Pop(.3f, Turning * 2);
    }

    void Show(float at)
    {
        leaf = at;
        Redraw();
    }

    void DrawBook(SKCanvas canvas, Element on)
    {
        var fold = Width * .35f;
        canvas.Shadow(0, 8, Width, Height - 8, 12, 12, .3f, 6);
        canvas.Box(0, 6, Width, Height - 6, Cover, 12);
        canvas.Box(8, 2, Width - 16, Height - 8, Edge, 8);
        canvas.GradientBox(10, 0, fold - 10, Height - 12, Page, Page.Darken(.02f), 8);
        canvas.GradientBox(fold, 0, Width - fold - 10, Height - 12, Page, Page.Darken(.02f), 8);
        // Where the pages meet they bend into the shade.
        for (var depth = 1; depth <= Bend; depth++)
            canvas.Box(fold - depth * 4, 0, depth * 7, Height - 12, Shade);
        if (leaf >= 1) return;
        var reach = MathF.Cos(leaf * MathF.PI) * (leaf < .5f ? Width - fold - 10 : fold - 10);
        var lift = MathF.Sin(leaf * MathF.PI) * 26;
        canvas.Polygon(Page.Darken(.05f), fold, 0, fold + reach, -lift, fold + reach, Height - 12 - lift, fold, Height - 12);
    }
}
