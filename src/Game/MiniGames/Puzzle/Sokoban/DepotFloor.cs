using LanternStreet.Core.MiniGames.Sokoban;

namespace LanternStreet.Game.MiniGames.Puzzle.Sokoban;

/// <summary>The floor of a level, with a yellow frame on every target.</summary>
sealed class DepotFloor : Node
{
    static readonly SKColor TileColor = Colors.Rgb(0xf0e3cd);
    static readonly SKColor JointColor = Colors.Rgb(0xd9c6a6);
    static readonly SKColor TargetColor = Colors.Rgb(0xf0a92b);

    readonly IReadOnlyList<Square> floor;
    readonly IReadOnlyList<Square> targets;
    readonly float size;

    public DepotFloor(SokobanMap map, IReadOnlyList<Square> floor, float size)
    {
        this.floor = floor;
        this.size = size;
        targets = map.SquaresOf(TileType.TARGET, TileType.PLAYER_TARGET, TileType.BOX_TARGET);
        Width = map.Columns * size;
        Height = map.Rows * size;
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var (row, column) in floor)
        {
            var color = (row + column) % 2 == 0 ? TileColor : TileColor.Darken(.045f);
            canvas.Box(column * size, row * size, size + .5f, size + .5f, JointColor);
            canvas.Box(column * size + 1, row * size + 1, size - 1.5f, size - 1.5f, color, 5);
        }
        foreach (var (row, column) in targets)
        {
            var inset = size * .1f;
            var side = size - 2 * inset;
            canvas.Box(column * size + inset, row * size + inset, side, side, TargetColor.Fade(.28f), 8);
            canvas.Frame(column * size + inset, row * size + inset, side, side, TargetColor, 8, size * .06f);
            canvas.Icon("down", (column + .5f) * size, (row + .5f) * size, size * .36f, TargetColor.Darken(.2f));
        }
    }
}
