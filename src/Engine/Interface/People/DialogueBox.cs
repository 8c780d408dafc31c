namespace LanternStreet.Engine.Interface;

/// <summary>
/// The dialogue box at the bottom of the stage, with the speaker's name plate on its top edge. The answers stand above the box:
/// whoever clicks on it for each line does not hit one of them.
/// </summary>
sealed class DialogueBox : Element
{
    const float BoxWidth = 1600;
    const float PlateInset = 56;
    const float PlateRise = 34;
    const float ArrowInset = 22;
    const float AnswerGap = PlateRise + Gap.Inner;
    static readonly TextStyle SpeechStyle = TextStyle.Head with { Bold = false, Leading = 1.45f };

    /// <summary>Narration is bold and centred.</summary>
    static readonly TextStyle NarrationStyle = TextStyle.Head with { Leading = 1.45f };

    readonly Column page = new(Gap.Edge) { Padding = new Padding(56, 44, 56, 38) };
    readonly Label earlierLabel = new("", TextStyle.Body, Theme.Soft);
    readonly Label textLabel = new("", SpeechStyle);
    readonly Row namePlate = new() { MinHeight = 68, Padding = (Gap.Wide, 0), Justify = Alignment.Center };
    readonly Label nameLabel = new("", TextStyle.Head, SKColors.White);
    readonly Column extra = new();
    readonly AnswerButtons answers = new(maxColumns: 2, Gap.Block) { Visible = false };
    readonly NextArrow nextArrow = new() { Opacity = 0 };

    /// <summary>The centre of the arrow, in the margin beside the text. The arrow aligns itself around this point.</summary>
    readonly Node corner = new();

    Motion? typing;
    bool plateAtRight;

    public bool IsTyping => typing is { Ended: false };
    public bool HasAnswers { get; private set; }
    public Node Arrow => nextArrow;

    public Element? ExtraInput
    {
        get;
        set
        {
            extra.Clear();
            field = value;
            extra.Add(value);
            extra.Visible = value != null;
        }
    }

    /// <summary>Controls that stand where the answers do. They are for choices with more than a text. Null removes them.</summary>
    public Element? Choices
    {
        get;
        set
        {
            field?.Remove();
            field = value;
            Add(value);
            value?.Opacity = corner.Opacity;
        }
    }

    public DialogueBox()
    {
        FixedWidth = BoxWidth;
        Dock = (Alignment.Center, Alignment.End);
        Margin = new Padding(0, 0, 0, 36);
        // The box is not touchable, so a click that misses a button advances the dialogue.
        page.MinHeight = 250;
        page.Surface = DrawPage;
        namePlate.Surface = (canvas, element) =>
        {
            canvas.Shadow(0, 0, element.Width, element.Height, 24, 6, .25f, 4);
            canvas.GradientBox(0, 0, element.Width, element.Height, Theme.Main.Lighten(.06f), Theme.Price, 24);
        };
        namePlate.Add(nameLabel);
        page.Add(earlierLabel);
        page.Add(textLabel);
        page.Add(extra);
        extra.Visible = false;
        corner.Add(nextArrow);
        Add(page);
        Add(corner);
        Add(namePlate);
        Add(answers);
    }

    public void ShowLine(string text, string speaker = "", bool atRight = false)
    {
        SetAnswersVisible(false);
        earlierLabel.Visible = false;
        namePlate.Visible = speaker != "";
        plateAtRight = atRight;
        nameLabel.Text = speaker;
        var isNarration = speaker == "";
        page.Justify = isNarration ? Alignment.Center : Alignment.Start;
        earlierLabel.TextAlign = textLabel.TextAlign = isNarration ? Align.Center : Align.Left;
        textLabel.Style = isNarration ? NarrationStyle : SpeechStyle;
        SetControlsOpacity(0);
        typing = textLabel.Typewrite(text).Then(() => SetControlsOpacity(1));
    }

    /// <summary>Shows a line that came before the current one above it, until the next line.</summary>
    public void ShowEarlierLine(string text)
    {
        earlierLabel.Text = text;
        earlierLabel.Visible = true;
    }

    public void ShowAnswers(IReadOnlyList<string> choices, Action<int> onAnswer)
    {
        SetAnswersVisible(true);
        answers.Offer(choices, index =>
        {
            SetAnswersVisible(false);
            onAnswer(index);
        });
    }

    public void ShowPrice(int answer, string price) => answers.ShowPrice(answer, price);

    public void ShowRefusal(int answer, string reason) => answers.ShowRefusal(answer, reason);

    /// <summary>Shows or hides the arrow, which keeps its space. Hide it while a click would do nothing.</summary>
    public void ShowNextArrow(bool shown) => nextArrow.Opacity = shown ? 1 : 0;

    /// <summary>Shows the rest of the line at once.</summary>
    public void FinishTyping()
    {
        typing?.Stop();
        textLabel.VisibleLetters = int.MaxValue;
        SetControlsOpacity(1);
    }

    protected override SKSize Measure(float width) => page.PreferredSize(width);

    protected override void Arrange()
    {
        page.SetBounds(0, 0, Width, Height);
        corner.X = Width - ArrowInset - NextArrow.Size / 2;
        corner.Y = Height - ArrowInset - NextArrow.Size / 2;
        var size = namePlate.PreferredSize(Width / 2);
        namePlate.SetBounds(plateAtRight ? Width - PlateInset - size.Width : PlateInset, -PlateRise, size.Width, size.Height);
        PlaceAbove(answers);
        if (Choices != null) PlaceAbove(Choices);

        void PlaceAbove(Element controls)
        {
            var height = controls.PreferredSize(Width).Height;
            controls.SetBounds(0, -AnswerGap - height, Width, height);
        }
    }

    /// <summary>The answers and the arrow are transparent until the line is complete.</summary>
    void SetControlsOpacity(float opacity)
    {
        answers.Opacity = corner.Opacity = opacity;
        Choices?.Opacity = opacity;
    }

    void SetAnswersVisible(bool shown)
    {
        HasAnswers = shown;
        answers.Visible = shown;
        nextArrow.Visible = !shown;
    }

    static void DrawPage(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, element.Width, element.Height, Corner.Panel, 22, .4f, 12);
        canvas.Box(0, 0, element.Width, element.Height, Theme.Paper, Corner.Panel);
        canvas.Frame(7, 7, element.Width - 14, element.Height - 14, Colors.Rgb(0xf6e3d6), Corner.Panel - 7, 2.5f);
    }

    /// <summary>The bobbing arrow that tells the player to click for the next line.</summary>
    sealed class NextArrow : Element
    {
        public const float Size = 30;

        protected override SKSize Measure(float width) => new(Size, Size);

        protected override void OnEnterStage()
        {
            base.OnEnterStage();
            Float(5, .9f);
        }

        protected override void Draw(SKCanvas canvas) => canvas.Icon("down", Size / 2, Size / 2, Size, Theme.Main);
    }
}
