namespace LanternStreet.Game.Exam.Questions;

/// <summary>The state of an answer card: open, or marked after the answer was given.</summary>
public enum AnswerState
{
    Open,
    Right,
    Wrong,
}

/// <summary>One option of a multiple-choice question, with its letter.</summary>
public sealed class AnswerCard : Pressable
{
    const float LetterSize = 56;

    /// <summary>Longer than usual: a click that was meant to call the next question must not answer it.</summary>
    const double SecondsToNotice = .6;

    const float Thickness = 5;
    const string IconPrefix = "icon/";
    static readonly SKColor EdgeColor = Colors.Rgb(0xe2d3b8);
    static readonly SKColor[] TileColors =
        [Colors.Rgb(0x5aa9e6), Colors.Rgb(0xf08a4b), Colors.Rgb(0x43b89a), Colors.Rgb(0xa78bda)];

    public string Letter { get; }

    public AnswerState State
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            if (OnStage && value != AnswerState.Open) Pop(.05f);
        }
    }

    public AnswerCard(string letter, Element answer, bool tall = false) : base(Gap.Block)
    {
        Letter = letter;
        SettleSeconds = SecondsToNotice;
        IsCostly = true;
        IsDefaultFocus = true;
        Padding = new Padding(Gap.Block, Gap.Inner, Gap.Block, Gap.Inner + Thickness);
        Justify = Alignment.Start;
        CornerRadius = Corner.Card;
        Surface = DrawFace;
        var badge = new LetterBadge(this);
        if (tall) Add(new Column(Gap.Tight) { answer.AlignSelf(Alignment.Center), badge.AlignSelf(Alignment.Center) }.Grow());
        else this.WithChildren(badge, answer.Grow());
    }

    /// <summary>Creates the content of a picture option. Icons are put on coloured tiles.</summary>
    public static Element CreatePicture(string path, float size, int index) => path.StartsWith(IconPrefix)
        ? new IconTile(path[IconPrefix.Length..], size, TileColors[index % TileColors.Length])
        : new Picture(path, size, size) { CropsToFill = false };

    SKColor Color => State switch
    {
        AnswerState.Right => Theme.Good,
        AnswerState.Wrong => Theme.Bad,
        _ => Theme.Soft,
    };

    void DrawFace(SKCanvas canvas, Element element)
    {
        var marked = State != AnswerState.Open;
        var face = marked ? Colors.Mix(Color, SKColors.White, .86f) : Hovered ? Colors.Rgb(0xfff6e6) : SKColors.White;
        canvas.Shadow(2, 4, Width - 4, Height - 6, CornerRadius, 6, .12f, 4);
        canvas.Box(0, 0, Width, Height, marked ? Color : EdgeColor, CornerRadius);
        canvas.Box(0, 0, Width, Height - Thickness, face, CornerRadius);
        canvas.Frame(1.5f, 1.5f, Width - 3, Height - Thickness - 3, marked ? Color : EdgeColor, CornerRadius - 1.5f, 3);
    }

    /// <summary>A disc with the option's letter, or with a tick or cross once it is marked.</summary>
    sealed class LetterBadge : Element
    {
        readonly AnswerCard card;

        public LetterBadge(AnswerCard card)
        {
            this.card = card;
            CanShrink = false;
        }

        protected override SKSize Measure(float width) => new(LetterSize, LetterSize);

        protected override void Draw(SKCanvas canvas)
        {
            var middle = LetterSize / 2;
            canvas.Dot(middle, middle, middle, card.State == AnswerState.Open ? Colors.Rgb(0xf3e7d0) : card.Color);
            if (card.State is AnswerState.Right or AnswerState.Wrong)
            {
                var mark = card.State == AnswerState.Right ? "check" : "close";
                canvas.Icon(mark, middle, middle, LetterSize * .6f, SKColors.White);
                return;
            }
            var letter = Paragraph.Layout(card.Letter, TextStyle.Head, Language);
            letter.Draw(canvas, middle, middle - letter.Height / 2, Theme.Text, Engine.Text.Align.Center);
        }
    }
}
