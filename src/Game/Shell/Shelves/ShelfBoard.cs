namespace LanternStreet.Game.Shell.Shelves;

/// <summary>One wooden board of a shelf, with a row of items on it.</summary>
sealed class ShelfBoard : Grid
{
    /// <summary>The number of items that fit on a board.</summary>
    public const int Capacity = 4;
    const float Thickness = 16;
    const float SidePadding = 10;

    static readonly SKColor WoodColor = Colors.Rgb(0xe8b384);

    public ShelfBoard(IEnumerable<ShelfItemButton> items) : base(Capacity, Gap.Tight)
    {
        Padding = (SidePadding, 0);
        Surface = DrawBoard;
        foreach (var item in items) Add(item);
    }

    void DrawBoard(SKCanvas canvas, Element board)
    {
        var y = ShelfItemButton.BoardY;
        canvas.GradientBox(0, y - 70, Width, 70, WoodColor.Fade(0), WoodColor.Fade(.2f));
        canvas.Shadow(6, y, Width - 12, Thickness, 6, 6, .22f, 6);
        canvas.GradientBox(0, y, Width, Thickness, WoodColor.Lighten(.25f), WoodColor, 6);
        canvas.Box(8, y + 2, Width - 16, 3, SKColors.White.Fade(.45f), 1.5f);
    }
}
