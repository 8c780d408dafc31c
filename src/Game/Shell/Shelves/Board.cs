namespace LanternStreet.Game.Shell.Shelves;

/// <summary>One board of a shelf, with the things that stand on it.</summary>
sealed class Board : Grid
{
    public const int Places = 4;
    const float Thickness = 16;
    const float Overlap = 10;

    static readonly SKColor Wood = Colors.Rgb(0xe8b384);

    public Board(IEnumerable<Stand> stands) : base(Places, Gap.Tight)
    {
        Padding = (Overlap, 0);
        Surface = DrawBoard;
        foreach (var stand in stands) Add(stand);
    }

    void DrawBoard(SKCanvas canvas, Element on)
    {
        var y = Stand.Ground;
        canvas.GradientBox(0, y - 70, Width, 70, Wood.Fade(0), Wood.Fade(.2f));
        canvas.Shadow(6, y, Width - 12, Thickness, 6, 6, .22f, 6);
        canvas.GradientBox(0, y, Width, Thickness, Wood.Lighten(.25f), Wood, 6);
        canvas.Box(8, y + 2, Width - 16, 3, SKColors.White.Fade(.45f), 1.5f);
    }
}
