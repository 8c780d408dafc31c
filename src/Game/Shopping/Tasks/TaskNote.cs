namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>A sheet of coloured paper, held to the fridge by a magnet. No two of them hang straight.</summary>
abstract class TaskNote : Column
{
    const float Fold = 34;
    const float MagnetSize = 46;

    static readonly SKColor[] Papers =
        [Colors.Rgb(0xffec9e), Colors.Rgb(0xffd0da), Colors.Rgb(0xc9e8ff), Colors.Rgb(0xd3f0cd), Colors.Rgb(0xffdcb8)];

    static readonly float[] Turns = [-1.6f, 1.1f, -.7f, 1.5f, -1.2f, .8f];

    readonly SKColor paper, magnet;
    readonly string icon;

    protected TaskNote(int place, string icon, SKColor magnet) : base(Gap.Tight)
    {
        this.icon = icon;
        this.magnet = magnet;
        paper = Papers[place % Papers.Length];
        Rotation = Turns[place % Turns.Length];
        Padding = new Padding(28, 38, 28, 22);
        Surface = DrawPaper;
    }

    void DrawPaper(SKCanvas canvas, Element on)
    {
        canvas.Shadow(4, 6, Width - 8, Height - 8, 6, 12, .26f, 8);
        canvas.GradientBox(0, 0, Width, Height, paper.Lighten(.3f), paper, 5);
        // The lower corner has come loose.
        canvas.Polygon(paper.Darken(.14f), Width, Height - Fold, Width - Fold, Height, Width - Fold + 4, Height - Fold + 4);
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        var x = Width / 2;
        canvas.Glow(x + 2, 10, MagnetSize / 2, MagnetSize / 2, 5, Theme.Shadow.Fade(.3f));
        canvas.Dot(x, 4, MagnetSize / 2, magnet.Darken(.15f));
        canvas.Dot(x, 2, MagnetSize / 2 - 1, magnet);
        canvas.Icon(icon, x, 2, MagnetSize * .56f, SKColors.White);
    }
}
