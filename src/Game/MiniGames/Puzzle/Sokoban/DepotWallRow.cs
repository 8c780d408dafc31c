namespace LanternStreet.Game.MiniGames.Puzzle.Sokoban;

/// <summary>The walls of one row, as shelves seen from above and from the front.</summary>
sealed class DepotWallRow : Node
{
    const float HeightShare = .34f;

    static readonly SKColor TopColor = Colors.Rgb(0x4f9a94);
    static readonly SKColor FrontColor = Colors.Rgb(0x2c5f68);
    static readonly SKColor[] GoodsColors =
        [Colors.Rgb(0xe6b374), Colors.Rgb(0xf5c04a), Colors.Rgb(0xea7a5c), Colors.Rgb(0x8fb7e8), Colors.Rgb(0xd69a5a)];

    readonly int row;
    readonly float size;
    readonly Func<int, int, bool> isWall;
    readonly int columns;

    public DepotWallRow(int row, int columns, float size, Func<int, int, bool> isWall)
    {
        this.row = row;
        this.columns = columns;
        this.size = size;
        this.isWall = isWall;
        Y = row * size;
        Width = columns * size;
        Height = size;
        BitmapCacheMargin = 2;
    }

    protected override void Draw(SKCanvas canvas)
    {
        for (var column = 0; column < columns; column++)
            if (isWall(row, column)) DrawWall(canvas, column);
    }

    void DrawWall(SKCanvas canvas, int column)
    {
        var x = column * size;
        var seed = row * 31 + column * 17;
        var hasFront = !isWall(row + 1, column);
        var frontHeight = hasFront ? size * HeightShare : 0;
        canvas.Box(x - .5f, -.5f, size + 1, size + 1, TopColor);
        if (!isWall(row - 1, column)) canvas.Box(x - .5f, -.5f, size + 1, size * .07f, TopColor.Lighten(.4f));
        if (!isWall(row, column - 1)) canvas.Box(x, 0, size * .06f, size, TopColor.Lighten(.22f));
        if (!isWall(row, column + 1)) canvas.Box(x + size * .94f, 0, size * .06f, size, TopColor.Darken(.2f));
        if (hasFront) DrawShelf(canvas, x, size - frontHeight, frontHeight, seed);
    }

    /// <summary>The front of a wall: a shelf with small parcels.</summary>
    void DrawShelf(SKCanvas canvas, float x, float y, float height, int seed)
    {
        canvas.Box(x - .5f, y, size + 1, height, FrontColor);
        var left = x + size * .06f;
        for (var item = 0; item < 4; item++)
        {
            var look = seed + item * 7;
            var width = size * (.15f + look % 3 * .025f);
            var itemHeight = height * (.42f + look % 4 * .09f);
            var color = GoodsColors[look % GoodsColors.Length].Darken(.12f);
            canvas.Box(left, y + height * .86f - itemHeight, width, itemHeight, color, 2);
            left += width + size * .045f;
        }
        canvas.Box(x - .5f, y + height * .86f, size + 1, height * .14f, FrontColor.Lighten(.3f));
        canvas.Box(x - .5f, y, size + 1, height * .1f, FrontColor.Darken(.3f));
    }
}
