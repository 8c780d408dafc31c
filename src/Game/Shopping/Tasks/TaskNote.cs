namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>The base of the cards in <see cref="WeekTaskPanel"/>: a tilted sheet of coloured paper under a magnet.</summary>
abstract class TaskNote : Column
{
    public const float NoteHeight = 340;
    const float FoldSize = 34;
    const float MagnetSize = 46;

    /// <summary>A red that is dark enough for text on every paper colour.</summary>
    protected static readonly SKColor AccentColor = Theme.Price.Darken(.2f);

    static readonly SKColor[] PaperColors =
        [Colors.Rgb(0xffec9e), Colors.Rgb(0xffd0da), Colors.Rgb(0xc9e8ff), Colors.Rgb(0xd3f0cd), Colors.Rgb(0xffdcb8)];

    static readonly float[] TiltDegrees = [-1.6f, 1.1f, -.7f, 1.5f, -1.2f, .8f];

    readonly SKColor paperColor;
    readonly SKColor magnetColor;
    readonly string magnetIcon;

    /// <param name="index">The position among the notes, which decides colour and tilt.</param>
    /// <param name="magnetIcon">The icon on the magnet.</param>
    /// <param name="magnetColor">The colour of the magnet.</param>
    protected TaskNote(int index, string magnetIcon, SKColor magnetColor) : base(Gap.Tight)
    {
        this.magnetIcon = magnetIcon;
        this.magnetColor = magnetColor;
        paperColor = PaperColors[index % PaperColors.Length];
        Rotation = TiltDegrees[index % TiltDegrees.Length];
        MinHeight = NoteHeight;
        Padding = new Padding(28, 38, 28, 22);
        Surface = DrawPaper;
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        var x = Width / 2;
        canvas.Glow(x + 2, 10, MagnetSize / 2, MagnetSize / 2, 5, Theme.Shadow.Fade(.3f));
        canvas.Dot(x, 4, MagnetSize / 2, magnetColor.Darken(.15f));
        canvas.Dot(x, 2, MagnetSize / 2 - 1, magnetColor);
        canvas.Icon(magnetIcon, x, 2, MagnetSize * .56f, SKColors.White);
    }

    void DrawPaper(SKCanvas canvas, Element element)
    {
        canvas.Shadow(4, 6, Width - 8, Height - 8, 6, 12, .26f, 8);
        canvas.GradientBox(0, 0, Width, Height, paperColor.Lighten(.3f), paperColor, 5);

        // The folded corner at the bottom right.
        var foldX = Width - FoldSize;
        var foldY = Height - FoldSize;
        canvas.Polygon(paperColor.Darken(.14f), Width, foldY, foldX, Height, foldX + 4, foldY + 4);
    }
}
