namespace LanternStreet.Game.Exam.Questions;

/// <summary>How an answer stands: as one of several, chosen, or marked by the invigilator's pen.</summary>
public enum AnswerState
{
    Open,
    Chosen,
    Right,
    Wrong,
}

/// <summary>One of the large answers to choose from, with its letter in front.</summary>
public sealed class AnswerCard : Pressable
{
    const float LetterSize = 56;
    const float Thickness = 5;
    const int ShortAnswer = 18;
    const string Icons = "icon/";
    static readonly SKColor Edge = Colors.Rgb(0xe2d3b8);
    static readonly SKColor[] Tiles = [Colors.Rgb(0x5aa9e6), Colors.Rgb(0xf08a4b), Colors.Rgb(0x43b89a), Colors.Rgb(0xa78bda)];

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
        Padding = new Padding(Gap.Block, Gap.Inner, Gap.Block, Gap.Inner + Thickness);
        Justify = Alignment.Start;
        CornerRadius = Corner.Card;
        Surface = DrawFace;
        if (tall) Add(new Column(Gap.Tight) { answer.AlignSelf(Alignment.Center), new Disc(this).AlignSelf(Alignment.Center) }.Grow());
        else this.WithChildren(new Disc(this), answer.Grow());
    }

    /// <summary>An answer in words, as large as there is room.</summary>
    public static Element Words(string text) => new Label(text, text.Length < ShortAnswer ? TextStyle.Title : TextStyle.Head);

    /// <summary>An answer that is a picture. Icons are put on coloured tiles.</summary>
    public static Element Drawing(string path, float size, int place) => path.StartsWith(Icons)
        ? new IconTile(path[Icons.Length..], size, Tiles[place % Tiles.Length])
        : new Picture(path, size, size) { CropsToFill = false };

    SKColor Color => State switch
    {
        AnswerState.Right => Theme.Good,
        AnswerState.Wrong => Theme.Bad,
        AnswerState.Chosen => Theme.Main,
        _ => Theme.Soft,
    };

    void DrawFace(SKCanvas canvas, Element on)
    {
        var marked = State != AnswerState.Open;
        var face = marked ? Colors.Mix(Color, SKColors.White, .86f) : Hovered ? Colors.Rgb(0xfff6e6) : SKColors.White;
        canvas.Shadow(2, 4, Width - 4, Height - 6, CornerRadius, 6, .12f, 4);
        canvas.Box(0, 0, Width, Height, marked ? Color : Edge, CornerRadius);
        canvas.Box(0, 0, Width, Height - Thickness, face, CornerRadius);
        canvas.Frame(1.5f, 1.5f, Width - 3, Height - Thickness - 3, marked ? Color : Edge, CornerRadius - 1.5f, 3);
    }

    /// <summary>The letter, or what the invigilator thinks of it.</summary>
    sealed class Disc : Element
    {
        readonly AnswerCard card;

        public Disc(AnswerCard card)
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
            var ink = card.State == AnswerState.Chosen ? SKColors.White : Theme.Text;
            letter.Draw(canvas, middle, middle - letter.Height / 2, ink, Engine.Text.Align.Center);
        }
    }
}
