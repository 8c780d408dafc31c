namespace LanternStreet.Engine.Interface;

/// <summary>The box at the foot of the stage in which a dialogue is written, with the speaker's name on its upper edge.</summary>
sealed class TalkBox : Element
{
    const float BoxWidth = 1600;
    const float PlateInset = 56;
    const float PlateRise = 34;
    static readonly TextStyle Letters = TextStyle.Head with { Bold = false, Leading = 1.45f };

    /// <summary>What is told, and not said, stands large in the middle.</summary>
    static readonly TextStyle Story = TextStyle.Title with { Leading = 1.4f };

    readonly Column page = new(Gap.Edge) { Padding = new Padding(56, 50, 56, 32) };
    readonly Label words = new("", Letters);
    readonly Space above = new() { Visible = false };
    readonly Row plate = new() { MinHeight = 68, Padding = (Gap.Wide, 0), Justify = Place.Middle };
    readonly Label name = new("", TextStyle.Head, SKColors.White);
    readonly Column extra = new();
    readonly Answers answers = new(mostBeside: 2, Gap.Block) { Visible = false };
    readonly NextMark mark = new();

    /// <summary>
    /// What can be done about a sentence. It has its place from the start, and is seen when the sentence has been said.
    /// </summary>
    readonly Column foot = new();
    Motion? writing;
    bool plateAtRight;

    public bool IsWriting => writing is { Ended: false };
    public bool Asks { get; private set; }

    public Element? Extra
    {
        get;
        set
        {
            extra.Clear();
            extra.Add(field = value);
            extra.Visible = value != null;
        }
    }

    public TalkBox()
    {
        FixedWidth = BoxWidth;
        Dock = (Place.Middle, Place.End);
        Margin = new Padding(0, 0, 0, 36);
        // A touch that misses a button reads on, as it does beside the box.
        page.MinHeight = 250;
        page.Surface = DrawPage;
        plate.Surface = (canvas, on) =>
        {
            canvas.Shadow(0, 0, on.Width, on.Height, 24, 6, .25f, 4);
            canvas.Grad(0, 0, on.Width, on.Height, Role.Main.Light(.12f), Role.Price, 24);
        };
        plate.Add(name);
        page.Add(above);
        page.Add(words);
        page.Add(extra);
        page.Add(new Space());
        page.Add(foot.Holding(answers, mark.At(Place.End)));
        extra.Visible = false;
        Add(page);
        Add(plate);
    }

    public void Say(string text, string speaker = "", bool atRight = false)
    {
        ShowAnswers(false);
        plate.Visible = speaker != "";
        plateAtRight = atRight;
        name.Text = speaker;
        (above.Visible, words.Side, words.Style) = speaker == "" ? (true, Align.Center, Story) : (false, Align.Left, Letters);
        foot.Opacity = 0;
        writing = words.Write(text).Then(() => foot.Opacity = 1);
    }

    public void Ask(IReadOnlyList<string> choices, Action<int> chosen)
    {
        ShowAnswers(true);
        answers.Offer(choices, index =>
        {
            ShowAnswers(false);
            chosen(index);
        });
    }

    /// <summary>Writes the rest of the sentence at once.</summary>
    public void Finish()
    {
        writing?.Stop();
        words.Written = int.MaxValue;
        foot.Opacity = 1;
    }

    protected override SKSize Measure(float width) => page.Ask(width);

    protected override void Arrange()
    {
        page.Put(0, 0, Width, Height);
        var size = plate.Ask(Width / 2);
        plate.Put(plateAtRight ? Width - PlateInset - size.Width : PlateInset, -PlateRise, size.Width, size.Height);
    }

    void ShowAnswers(bool shown)
    {
        Asks = shown;
        answers.Visible = shown;
        mark.Visible = !shown;
    }

    static void DrawPage(SKCanvas canvas, Element on)
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Corner.Panel, 22, .4f, 12);
        canvas.Box(0, 0, on.Width, on.Height, Role.Paper, Corner.Panel);
        canvas.Frame(7, 7, on.Width - 14, on.Height - 14, Colors.Rgb(0xf6e3d6), Corner.Panel - 7, 2.5f);
    }

    /// <summary>Says that there is more to read.</summary>
    sealed class NextMark : Element
    {
        const float Size = 30;

        protected override SKSize Measure(float width) => new(Size, Size);

        protected override void Entered()
        {
            base.Entered();
            Float(5, .9f);
        }

        protected override void Draw(SKCanvas canvas) => canvas.Icon("down", Size / 2, Size / 2, Size, Role.Main);
    }
}
