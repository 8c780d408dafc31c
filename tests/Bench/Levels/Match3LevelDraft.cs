using System.Text;
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>A generated level before its limit is known: symmetrical fields with one or two kinds of obstacles.</summary>
sealed class Match3LevelDraft(int number, Random random)
{
    const int FirstFreeRow = 2;

    /// <summary>Whether a square belongs to a pattern, by its distances from the centre, the row and the size.</summary>
    delegate bool Pattern(double down, double across, int row, int col, int size);

    static readonly Pattern[] Patterns =
    [
        (down, _, _, _, _) => down is > 0 and < 2.2,
        (down, across, _, _, _) => down + across <= 2.6,
        (down, across, _, _, _) => Math.Abs(down) < 1 || across < 1,
        (_, _, row, col, _) => (row + col) % 2 == 0,
        (_, _, _, col, _) => col % 3 == 1,
        (down, across, _, _, _) => Math.Abs(down) > 1 && across > 1.6,
        (_, across, _, _, size) => across > size / 2.0 - 2,
        (down, across, _, _, _) => Math.Max(Math.Abs(down), across) is > 1.4 and < 2.6,
        (down, across, _, _, _) => Math.Abs(Math.Abs(down) - across) < .6,
        (down, _, _, _, _) => down > 1.4,
    ];

    static readonly Pattern[] Holes =
    [
        (_, _, _, _, _) => false,
        (down, across, _, _, size) => Math.Abs(down) + across > size - 1.6,
        (down, across, _, _, size) => Math.Abs(down) + across > size - 2.6,
        (down, across, _, _, size) => Math.Abs(down) < 1 && across > size / 2.0 - 1,
        (down, across, _, _, _) => Math.Abs(down) < 1 && across < 1,
        (down, across, _, _, size) => down > size / 2.0 - 2 && across < 1,
        (down, across, _, _, size) => Math.Abs(down) > size / 2.0 - 1.6 && across is > .6 and < 1.6,
        (down, across, _, _, size) => down < 2 - size / 2.0 && across > size / 2.0 - 2,
    ];

    /// <summary>The signs of the ground or block, and the target that counts it.</summary>
    static readonly (string Signs, TargetType Target, bool BlocksWay)[] Obstacles =
    [
        ("s", TargetType.Sugar, false), ("1", TargetType.Crate, true), ("w", TargetType.Cage, false),
        ("S", TargetType.Sugar, false), ("m", TargetType.Marshmallow, true), ("2", TargetType.Crate, true),
        ("h", TargetType.Honey, false),
        ("o", TargetType.Coil, false), ("t", TargetType.Syrup, true), ("B", TargetType.Steamer, true),
    ];

    // Every 25th level has each of these.
    readonly bool scrolls = number % 25 == 8;
    readonly bool hasSeparators = number % 25 is 3 or 13;
    readonly bool hasTeleports = number % 25 is 1 or 17;

    readonly StringBuilder text = new();
    readonly bool isTimed = number % 9 == 5 && number % 25 != 8;

    public int FieldCount => isTimed || hasTeleports ? 1 : number % 25 == 0 ? 3 : number % 10 == 6 ? 2 : 1;

    public string ToText()
    {
        text.Append(isTimed ? "seconds 60\n" : "moves 25\n");
        var colors = number % 7 == 3 ? 4 : number > 400 && number % 8 == 4 ? 6 : 5;
        text.Append($"colours {colors}\n");
        if (colors > 4 && number % 3 != 0) text.Append("bears\n");
        var hasBombs = number % 13 == 7;
        if (hasBombs) text.Append($"fuse {random.Next(12, 18)}\n");

        if (scrolls) AddFieldThatScrolls();
        else for (var i = 0; i < FieldCount; i++) AddField(FieldCount > 1, colors, hasBombs && i == 0);
        return text.ToString();
    }

    void AddField(bool isSmall, int colors, bool hasBombs)
    {
        var rows = isSmall ? random.Next(5, 7) : random.Next(7, 10);
        var cols = isSmall ? random.Next(6, 8) : random.Next(7, 10);
        // Holes would close ways that separators and teleports need.
        var hole = Holes[hasSeparators || hasTeleports ? 0 : random.Next(Holes.Length)];
        // A new kind of obstacle joins every few levels, and then comes back again and again.
        var known = Math.Min(Obstacles.Length, 4 + number / 12);
        var main = Obstacles[random.Next(known)];
        var second = Obstacles[random.Next(known)];
        var hasOrders = random.Next(4) == 0;
        var targets = new List<string>();

        // Stoves take the place of the holes in some levels, but only where pieces can slide past them.
        var hasStoves = random.Next(4) == 0;
        var shape = Draw(rows, cols, (down, across, row, col) =>
        {
            if (!hole(down, across, row, col, Math.Min(rows, cols))) return '.';
            return hasStoves && row >= FirstFreeRow && col > 0 && col < cols - 1 ? 'x' : '-';
        });
        hasOrders &= shape[0].Contains('.');
        var layer = AddObstacle(shape, main, targets);
        var isSecondUsed = !isSmall && main.Target != second.Target && main.BlocksWay != second.BlocksWay && random.Next(2) == 0;
        var upperLayer = isSecondUsed ? AddObstacle(Draw(rows, cols, (_, _, _, _) => '.'), second, targets, layer) : null;
        if (hasOrders && targets.Count < 2) targets.Add("order");
        if (targets.Count < 2 || random.Next(3) == 0)
        {
            var color = random.Next(colors);
            targets.Add($"{(TargetType)color} {random.Next(isSmall ? 8 : 14, isSmall ? 14 : 30)}".ToLowerInvariant());
        }

        text.Append("\nfield\n");
        foreach (var target in targets) text.Append($"target {target}\n");
        Append("layer", layer);
        if (upperLayer != null) Append("layer", upperLayer);
        if (hasSeparators) Append("separators", DrawSeparators(rows, cols));
        if (hasTeleports) Append("teleports", DrawTeleports(rows, cols));
        if (hasOrders && targets.Contains("order") || hasBombs) AddPieces(shape, targets.Contains("order"), hasBombs);
    }

    /// <summary>Adds a deep field with a band of crates, sugar or cages every few rows.</summary>
    void AddFieldThatScrolls()
    {
        const int ViewRows = 8;
        const int FirstBand = 5;
        var rows = random.Next(14, 22);
        var cols = random.Next(6, 9);
        var signs = new[] { ("1", "crate"), ("s", "sugar"), ("w", "cage"), ("2", "crate") }[random.Next(4)];
        var pattern = Patterns[random.Next(Patterns.Length)];
        var layer = Draw(rows, cols, (_, across, row, col) =>
            row >= FirstBand && row % 4 != 0 && pattern(row % 4 - 2, across, row, col, cols) ? signs.Item1[0] : '.');
        // The last row is worth the way.
        for (var col = 1; col < cols - 1; col++) layer[^1][col] = signs.Item1[0];
        text.Append($"\nfield scroll {ViewRows}\ntarget {signs.Item2}\n");
        Append("layer", layer);
    }

    /// <summary>Two long canes, a wall with a door in the middle, or a row of short canes.</summary>
    char[][] DrawSeparators(int rows, int cols)
    {
        var kind = random.Next(3);
        var side = random.Next(2, 4);
        return Draw(rows, cols, (down, _, row, col) => kind switch
        {
            0 => row > 0 && row < rows - 1 && (col == side - 1 || col == cols - 1 - side) ? '|' : '.',
            1 => Math.Abs(down) > 1 && col == cols / 2 - 1 ? '|' : '.',
            _ => row == rows / 2 && col % 2 == 1 ? '_' : '.',
        });
    }

    /// <summary>Lets the pieces from the foot of the outer columns come out at the top of those on the other side.</summary>
    char[][] DrawTeleports(int rows, int cols)
    {
        var pairs = random.Next(1, 3);
        return Draw(rows, cols, (_, _, row, col) =>
        {
            if (row == rows - 1 && col < pairs) return (char)('a' + col);
            return row == 0 && cols - 1 - col < pairs ? (char)('A' + cols - 1 - col) : '.';
        });
    }

    /// <summary>Draws one kind of obstacle in a pattern. Obstacles that block the way stay out of the top rows.</summary>
    char[][] AddObstacle(
        char[][] grid, (string Signs, TargetType Target, bool BlocksWay) obstacle, List<string> targets, char[][]? below = null)
    {
        var (rows, cols) = (grid.Length, grid[0].Length);
        var pattern = Patterns[random.Next(Patterns.Length)];
        var firstRow = obstacle.BlocksWay ? FirstFreeRow : 0;
        var isSparse = obstacle.Signs is "o" or "w" or "B";
        var result = Draw(rows, cols, (down, across, row, col) =>
        {
            if (grid[row][col] != '.') return grid[row][col];
            // Only sugar and honey can lie below something else.
            if (below != null && below[row][col] is not ('.' or 's' or 'S' or 'h')) return '.';
            if (row < firstRow || !pattern(down, across, row, col, Math.Min(rows, cols))) return '.';
            return isSparse && (row + Math.Min(col, cols - 1 - col)) % 2 == 1 ? '.' : obstacle.Signs[0];
        });
        if (obstacle.Signs == "B") PlaceSteamers(result, below);
        if (obstacle.Signs == "h") KeepFew(result, 'h', 4);
        if (obstacle.Signs == "t" && random.Next(3) == 0) PlaceTaps(result);
        if (result.Sum(row => row.Count(sign => sign == obstacle.Signs[0])) == 0) return result;
        targets.Add($"{obstacle.Target}".ToLowerInvariant());
        return result;
    }

    /// <summary>Keeps only the corners of steamers that have room for all four squares.</summary>
    static void PlaceSteamers(char[][] grid, char[][]? below)
    {
        for (var row = 0; row < grid.Length; row++)
        {
            for (var col = 0; col < grid[0].Length; col++)
            {
                if (grid[row][col] != 'B') continue;
                grid[row][col] = '.';
                if (row + 1 >= grid.Length || col + 1 >= grid[0].Length || row < FirstFreeRow) continue;
                (int Row, int Col)[] parts = [(row, col), (row, col + 1), (row + 1, col), (row + 1, col + 1)];
                if (!Array.TrueForAll(parts, IsOpen)) continue;
                foreach (var part in parts) grid[part.Row][part.Col] = 'b';
                grid[row][col] = 'X';
            }
        }
        foreach (var row in grid) row.AsSpan().Replace('X', 'B');

        bool IsOpen((int Row, int Col) part) =>
            grid[part.Row][part.Col] is '.' or 'B' && below?[part.Row][part.Col] is null or '.';
    }

    /// <summary>Replaces the syrup at both ends of the first row that has some with the pots that it comes from.</summary>
    static void PlaceTaps(char[][] grid)
    {
        if (Array.Find(grid, row => row.Count(sign => sign == 't') > 2) is not { } first) return;
        first[Array.IndexOf(first, 't')] = 'c';
        first[Array.LastIndexOf(first, 't')] = 'c';
    }

    void KeepFew(char[][] grid, char sign, int count)
    {
        var places = grid.SelectMany((row, y) => row.Select((value, x) => (Value: value, X: x, Y: y)))
            .Where(place => place.Value == sign)
            .ToArray();
        random.Shuffle(places);
        foreach (var (_, x, y) in places.Skip(count)) grid[y][x] = '.';
    }

    void AddPieces(char[][] shape, bool hasOrders, bool hasBombs)
    {
        var (rows, cols) = (shape.Length, shape[0].Length);
        var orderCols = Enumerable.Range(0, cols).Where(col => shape[0][col] == '.').ToArray();
        random.Shuffle(orderCols);
        orderCols = hasOrders ? [.. orderCols.Take(random.Next(2, 5))] : [];
        var pieces = Draw(rows, cols, (_, _, row, col) =>
        {
            if (shape[row][col] != '.') return '.';
            if (row == 0 && orderCols.Contains(col)) return 'i';
            return hasBombs && row == 1 + col % 3 && col % 3 == 1 ? 'b' : '.';
        });
        Append("pieces", pieces);
    }

    static char[][] Draw(int rows, int cols, Func<double, double, int, int, char> signAt) =>
    [
        .. Enumerable.Range(0, rows).Select(row => Enumerable.Range(0, cols)
            .Select(col => signAt(row - (rows - 1) / 2.0, Math.Abs(col - (cols - 1) / 2.0), row, col))
            .ToArray()),
    ];

    void Append(string title, char[][] grid)
    {
        text.Append(title).Append('\n');
        foreach (var row in grid) text.Append(row).Append('\n');
        text.Append('\n');
    }
}
