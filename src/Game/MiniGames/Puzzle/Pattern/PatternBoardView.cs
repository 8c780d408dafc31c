/*
 * Lays out the cloth, its table and its rollers, and turns presses into changes of the cloth and
 * delayed animation. PatternCloth holds the true state and changes at once, while each ClothTile
 * shows its new dye only when the roller gets there. A press therefore updates the cloth first,
 * then starts the roll, schedules the changed tiles and finally calls Changed. Tiles are numbered
 * row by row, and the same index is used for the level's tiles, the cloth's results and the tile
 * nodes.
 */
using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Game.MiniGames.Puzzle.Pattern;

/// <summary>The cloth on its table, with the rollers around it. A press counts at once, and the roller follows.</summary>
public sealed class PatternBoardView : Node
{
    const float MaxTileSize = 165;
    const float TableMargin = 14;
    const float HemWidth = 9;
    const float RollSeconds = .3f;
    const float MarkSeconds = 1.5f;

    readonly PatternCloth cloth;
    readonly float tileSize;
    readonly SKPoint clothCorner;
    readonly ClothTile[] tiles;
    readonly ColorSwitcherButton[] rollers;
    /// <summary>
    /// Numbers the presses, so that a tile can tell a late roller from a newer one.
    /// </summary>
    int presses;

    SKSize ClothSize => new(cloth.Level.Columns * tileSize, cloth.Level.Rows * tileSize);

    /// <summary>
    /// Asks the cloth and not the tiles, so it can be true while rollers are still on their way.
    /// </summary>
    public bool IsMatching => cloth.CheckIfTilesAndPatternTillesColorsAreTheSame();

    /// <summary>The colours that the tiles show. They follow the rollers.</summary>
    public IEnumerable<DyeColor> ShownTiles => tiles.Select(tile => tile.Dye);

    /// <summary>Whether the player can press the rollers. An example that plays itself is silent too.</summary>
    public bool IsInteractive { get; init; } = true;

    /// <summary>Called after every press.</summary>
    public Action? Changed { get; init; }

    public PatternBoardView(PatternLevel level, SKSize size)
    {
        Width = size.Width;
        Height = size.Height;
        cloth = new PatternCloth(level);
        // Keeps space on both sides for a roller, the hem and the table's margin: 2 * (104 + 14 +
        // 9) = 254. A board of 880 by 900 leaves 626, and with four columns and three rows the
        // tiles become 156 wide.
        var room = Math.Min(size.Width, size.Height) - 2 * (ColorSwitcherButton.Depth + TableMargin + HemWidth);
        tileSize = Math.Min(MaxTileSize, MathF.Floor(room / Math.Max(level.Columns, level.Rows)));
        clothCorner = new SKPoint(MathF.Round((Width - ClothSize.Width) / 2), MathF.Round((Height - ClothSize.Height) / 2));
        // Column is the remainder and row the quotient: with five columns, tile 7 lies in column 2
        // of row 1.
        tiles = [.. level.Tiles.Select((dye, tile) => new ClothTile(tileSize, dye)
        {
            X = clothCorner.X + tile % level.Columns * tileSize,
            Y = clothCorner.Y + tile / level.Columns * tileSize,
        })];
        // CreateRoller reads the cloth, tileSize and clothCorner, so these must be set before.
        rollers = [.. level.Switchers.Select(CreateRoller)];
        // The order of adding is the order of drawing: table, tiles, then rollers.
        Add(new Table(this));
        foreach (var tile in tiles) Add(tile);
        foreach (var roller in rollers) Add(roller);
    }

    /// <summary>The middle of a roller.</summary>
    public SKPoint CenterOf(int switcher)
    {
        // Reads the present position, so during a roll the result moves along with the roller.
        var roller = rollers[switcher];
        return new SKPoint(roller.X + roller.Width / 2, roller.Y + roller.Height / 2);
    }

    /// <summary>Rolls a switcher over the cloth.</summary>
    public void Press(int switcher) => Press(rollers[switcher]);

    /// <summary>Marks the tiles that differ from the pattern for a moment.</summary>
    public void MarkWrongTiles()
    {
        foreach (var index in cloth.WrongTiles)
        {
            var tile = tiles[index];
            tile.IsMarked = true;
            tile.Shake(5);
            tile.After(MarkSeconds, () => tile.IsMarked = false);
        }
    }

    /// <summary>Lets the finished cloth flutter, tile after tile.</summary>
    public void Celebrate()
    {
        // Stops further touches, so that the finished cloth isn't dyed again.
        foreach (var roller in rollers) roller.Touchable = false;
        // Tiles on the same diagonal move together. Column 2 of row 1 waits .04 * 3 = .12 seconds.
        foreach (var (index, tile) in tiles.Index())
            tile.After(.04f * (index % cloth.Level.Columns + index / cloth.Level.Columns), () => tile.Pop(.16f, .4f));
    }

    ColorSwitcherButton CreateRoller(ColorSwitcher switcher)
    {
        // First and Last are both included, hence the + 1. A roller for rows 1 to 2 is centred at
        // (1 + 2 + 1) / 2 = 2 tiles, the border between them.
        var middle = (switcher.First + switcher.Last + 1) / 2f * tileSize;
        // Half a roller plus the hem, so that a waiting roller's box touches the hem's outer edge
        // without covering it.
        const float Distance = ColorSwitcherButton.Depth / 2 + HemWidth;
        var center = switcher.Side switch
        {
            SwitcherSide.Left => new SKPoint(-Distance, middle),
            SwitcherSide.Right => new(ClothSize.Width + Distance, middle),
            SwitcherSide.Top => new(middle, -Distance),
            _ => new(middle, ClothSize.Height + Distance),
        };
        var length = (switcher.Last - switcher.First + 1) * tileSize;
        return new ColorSwitcherButton(switcher, clothCorner + center, length) { Pressed = Press };
    }

    void Press(ColorSwitcherButton roller)
    {
        // The delayed calls below need the number of this press, so it is kept in a local; the
        // field may have grown by the time they run. If press 2 dyes a tile before the roller of
        // press 1 arrives, Show ignores press 1.
        var press = ++presses;
        var (columns, rows) = (cloth.Level.Columns, cloth.Level.Rows);
        var changed = cloth.Press(roller.Switcher);
        var steps = roller.Switcher.IsAlongRows ? columns : rows;
        roller.Roll(steps * tileSize, RollSeconds);
        foreach (var index in changed)
        {
            var tile = tiles[index];
            // Counts tiles from the edge where the roller starts. From the right with four
            // columns, column 3 is step 0.
            var step = roller.Switcher.Side switch
            {
                SwitcherSide.Left => index % columns,
                SwitcherSide.Right => columns - 1 - index % columns,
                SwitcherSide.Top => index / columns,
                _ => rows - 1 - index / columns,
            };
            // Matches the outward half of the roll, at the middle of each tile's share. Step 1 of
            // 4 comes after .3 * 1.5 / 4 = .1125 seconds.
            tile.After(RollSeconds * (step + .5f) / steps, () => tile.Show(roller.Switcher.Color, press));
        }
        if (IsInteractive) Stage.Sound.Play(changed.Count > 0 ? Sfx.TileColour : Sfx.ColourButton);
        Changed?.Invoke();
    }

    /// <summary>The wooden table, and the hem of the cloth.</summary>
    sealed class Table : Node
    {
        readonly PatternBoardView board;

        public Table(PatternBoardView board)
        {
            this.board = board;
            Width = board.Width;
            Height = board.Height;
            BitmapCacheMargin = 60;
        }

        protected override void Draw(SKCanvas canvas)
        {
            // The same three sizes that the constructor subtracts on each side, so the table fits
            // into the board.
            const float Edge = ColorSwitcherButton.Depth + HemWidth + TableMargin;
            var table = SKRect.Create(board.clothCorner, board.ClothSize);
            table.Inflate(Edge, Edge);
            canvas.Shadow(table.Left, table.Top, table.Width, table.Height, Corner.Panel, 24, .45f, 18);
            var (light, dark) = (Colors.Rgb(0xd8a070), Colors.Rgb(0xa86c48));
            canvas.GradientBox(table.Left, table.Top, table.Width, table.Height, light, dark, Corner.Panel);
            var rim = SKRect.Inflate(table, -3, -3);
            canvas.Frame(rim.Left, rim.Top, rim.Width, rim.Height, SKColors.White.Fade(.35f), Corner.Panel - 3, 3);
            for (var y = table.Top + 88; y < table.Bottom - 20; y += 88)
                canvas.Line(table.Left + 14, y, table.Right - 14, y, Theme.Shadow.Fade(.1f), 3);

            // Larger than the cloth by the hem's width on each side. The tiles cover the rest, so
            // only a border stays visible.
            var hem = SKRect.Create(board.clothCorner, board.ClothSize);
            hem.Inflate(HemWidth, HemWidth);
            canvas.Shadow(hem.Left, hem.Top, hem.Width, hem.Height, 6, 8, .35f, 5);
            canvas.Box(hem.Left, hem.Top, hem.Width, hem.Height, Colors.Rgb(0xe9dcc4), 6);
        }
    }
}
