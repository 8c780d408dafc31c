using System.Globalization;

namespace LanternStreet.Core.MiniGames.Sokoban;

/// <summary>A level. Its file has a line for each row, with the <see cref="TileType"/> codes separated by commas.</summary>
public sealed class SokobanMap
{
    public const string Folder = "levels/sokoban";

    readonly TileType[][] tiles;

    public int Rows => tiles.Length;
    public int Columns => tiles[0].Length;

    public TileType this[Square square] => tiles[square.Row][square.Column];

    public IEnumerable<Square> Squares =>
        from row in Enumerable.Range(0, Rows)
        from column in Enumerable.Range(0, Columns)
        select new Square(row, column);

    SokobanMap(TileType[][] tiles) => this.tiles = tiles;

    public static string FileNameOf(int level) => $"{level}.txt";

    /// <summary>Loads a level from the folder <see cref="Folder"/> of the content.</summary>
    public static SokobanMap Load(string folder, int level)
    {
        var fileName = FileNameOf(level);
        return Parse(fileName, File.ReadAllText(Path.Combine(folder, fileName)));
    }

    /// <exception cref="FormatException">The text is no level. The message names the file and the line.</exception>
    public static SokobanMap Parse(string fileName, string text)
    {
        var lines = text.ReplaceLineEndings("\n").TrimEnd('\n').Split('\n');
        var tiles = lines.Select((line, row) => line.Split(',').Select(word => ParseTile(word, row)).ToArray());
        var map = new SokobanMap([.. tiles]);
        foreach (var (row, squares) in map.tiles.Index())
            if (squares.Length != map.Columns) throw Error(row, $"expected {map.Columns} squares, found {squares.Length}");

        var players = map.SquaresOf(TileType.PLAYER, TileType.PLAYER_TARGET);
        var boxes = map.SquaresOf(TileType.BOX, TileType.BOX_TARGET);
        var targets = map.SquaresOf(TileType.TARGET, TileType.PLAYER_TARGET, TileType.BOX_TARGET);
        if (players.Length != 1) throw Error(map.Rows - 1, $"expected one player, found {players.Length}");
        if (targets.Length == 0 || boxes.Length < targets.Length)
            throw Error(map.Rows - 1, $"found {boxes.Length} boxes for {targets.Length} targets");
        if (map.FindGap(players[0]) is { } gap) throw Error(gap.Row, $"there is no wall at column {gap.Column + 1}");
        return map;

        TileType ParseTile(string word, int row) =>
            int.TryParse(word, NumberStyles.None, CultureInfo.InvariantCulture, out var code) && Enum.IsDefined((TileType)code)
                ? (TileType)code
                : throw Error(row, $"unknown square '{word}'");

        FormatException Error(int row, string message) => new($"{fileName}, line {row + 1}: {message}.");
    }

    public Square[] SquaresOf(params TileType[] types) => [.. Squares.Where(square => types.Contains(this[square]))];

    /// <summary>The text of the level's file.</summary>
    public override string ToString() => string.Join('\n', tiles.Select(row => string.Join(',', row.Cast<int>())));

    /// <summary>A square at the edge of the map that the player could reach if no box were in the way, or null.</summary>
    Square? FindGap(Square start)
    {
        var reached = new HashSet<Square> { start };
        var open = new Queue<Square>(reached);
        while (open.TryDequeue(out var square))
        {
            if (square.Row == 0 || square.Row == Rows - 1 || square.Column == 0 || square.Column == Columns - 1) return square;
            foreach (var direction in Enum.GetValues<Direction>())
            {
                var next = square.Next(direction);
                if (this[next] != TileType.WALL && reached.Add(next)) open.Enqueue(next);
            }
        }
        return null;
    }
}
