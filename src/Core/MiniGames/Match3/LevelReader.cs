/*
 * Turns the text lines of a level into a LevelData in one forward pass, then checks each field as
 * a whole. Read hands each line's words to ReadLine, and commands with a grid read on through
 * ReadGrid. They share the cursor lineIndex, which Error also uses to name the line. Commands
 * about a field apply to the last one begun, so its "field" line must come before them. The final
 * checks build a board with FieldBuilder, as LevelManager does, and follow the ways that pieces
 * fall.
 */
using System.Globalization;

namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Reads a level file. <c>content/levels/match3/README.md</c> describes the format.</summary>
public sealed class LevelReader
{
    /// <summary>
    /// Limits the columns and the rows in play. A field that scrolls may have more rows in total,
    /// up to MaxScrollRows.
    /// </summary>
    const int MaxSize = 9;
    const int MaxScrollRows = 40;
    const int MaxTeleports = 3;
    const int BigBlockLayers = 4;

    /// <summary>
    /// Signs are case-sensitive: 's' has one layer of sugar, 'S' two. The tables are separate for
    /// each kind of grid, so 'o' is a block here and a piece in ItemSigns.
    /// </summary>
    static readonly Dictionary<char, (SquareTypes Type, int Layers)> BlockSigns = new()
    {
        ['.'] = (SquareTypes.EmptySquare, 0),
        ['-'] = (SquareTypes.NONE, 0),
        ['s'] = (SquareTypes.SugarSquare, 1),
        ['S'] = (SquareTypes.SugarSquare, 2),
        ['w'] = (SquareTypes.WireBlock, 1),
        ['1'] = (SquareTypes.SolidBlock, 1),
        ['2'] = (SquareTypes.SolidBlock, 2),
        ['3'] = (SquareTypes.SolidBlock, 3),
        ['t'] = (SquareTypes.ThrivingBlock, 1),
        ['h'] = (SquareTypes.JellyBlock, 1),
        ['o'] = (SquareTypes.SpiralBlock, 1),
        ['x'] = (SquareTypes.UndestrBlock, 0),
        ['B'] = (SquareTypes.BigBlock, BigBlockLayers),
        ['m'] = (SquareTypes.Marshmello, 1),
        ['c'] = (SquareTypes.ChocoSpread, 0),
    };

    /// <summary>
    /// NoColor leaves the colour to be drawn for pieces that need one. Plain pieces are missing
    /// here because ReadLine takes their colour straight from the digit.
    /// </summary>
    static readonly Dictionary<char, (ItemsTypes Type, int Color)> ItemSigns = new()
    {
        ['*'] = (ItemsTypes.MULTICOLOR, FieldItem.NoColor),
        ['y'] = (ItemsTypes.MARMALADE, FieldItem.NoColor),
        ['p'] = (ItemsTypes.PACKAGE, FieldItem.NoColor),
        ['|'] = (ItemsTypes.VERTICAL_STRIPED, FieldItem.NoColor),
        ['='] = (ItemsTypes.HORIZONTAL_STRIPED, FieldItem.NoColor),
        ['i'] = (ItemsTypes.INGREDIENT, FieldItem.NoColor),
        ['o'] = (ItemsTypes.SPIRAL, FieldItem.NoColor),
        ['b'] = (ItemsTypes.TimeBomb, FieldItem.NoColor),
    };

    /// <summary>
    /// Rows count downwards, so 'v' is +1 row, which is also the default of SquareBlocks.Direction.
    /// </summary>
    static readonly Dictionary<char, (int Rows, int Cols)> FlowSigns = new()
    {
        ['v'] = (1, 0),
        ['^'] = (-1, 0),
        ['>'] = (0, 1),
        ['<'] = (0, -1),
    };

    readonly string name;
    readonly string[] lines;
    readonly LevelData level;
    /// <summary>
    /// Zero-based. ReadGrid moves it too, so after a grid it stands on the last row, and the loop
    /// in Read goes on with the line below.
    /// </summary>
    int lineIndex;

    LevelReader(string name, string[] lines, int levelNum)
    {
        this.name = name;
        this.lines = lines;
        // What the lines don't mention keeps the defaults of LevelData, such as 25 moves and 5
        // colours.
        level = new LevelData { LevelNum = levelNum };
    }

    /// <exception cref="FormatException">The message names the file and the line.</exception>
    public static LevelData Parse(string name, string[] lines, int levelNum) => new LevelReader(name, lines, levelNum).Read();

    LevelData Read()
    {
        for (lineIndex = 0; lineIndex < lines.Length; lineIndex++)
        {
            var words = lines[lineIndex].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            // The "#" must be a word of its own: "# note" is skipped, but "#note" is refused as
            // not understood.
            if (words is [] or ["#", ..]) continue;
            ReadLine(words);
        }
        if (level.Fields.Count == 0) throw Error("The level has no field.");
        // This waits for the last line, because targets, flow and further layers may follow a
        // field's first grid.
        foreach (var field in level.Fields) Check(field);
        return level;
    }

    void ReadLine(string[] words)
    {
        // The patterns also fix the number of words, so "moves" without a count ends in the
        // default case and is refused.
        switch (words)
        {
            case ["moves", var count]:
                level.LimitType = LIMIT.MOVES;
                level.Limit = Number(count, 1, 99);
                break;
            case ["seconds", var count]:
                level.LimitType = LIMIT.TIME;
                level.Limit = Number(count, 10, 300);
                break;
            case ["colours", var count]:
                level.ColorLimit = Number(count, 3, LevelData.MaxColors);
                break;
            case ["stars", var one, var two, var three]:
                level.Stars = [Number(one, 1), Number(two, 1), Number(three, 1)];
                if (level.Stars[0] >= level.Stars[1] || level.Stars[1] >= level.Stars[2])
                    throw Error("The scores for the stars must rise.");
                break;
            case ["bears"]:
                level.EnableMarmalade = true;
                break;
            case ["playon"]:
                level.NotFinishUntilMoveOut = true;
                break;
            case ["fuse", var count]:
                level.BombTimer = Number(count, 3, 50);
                break;
            case ["field"]:
                ReadField(viewRows: null);
                break;
            case ["field", "scroll", var viewRows]:
                ReadField(Number(viewRows, 5, MaxSize));
                break;
            case ["noreshuffle"]:
                Field.NoRegenLevel = true;
                break;
            // Without a number the count is 0, which stands for all that the field holds. A
            // written 0 is refused, so the two can't be confused.
            case ["target", var type, .. var count] when count.Length <= 1:
                AddTarget(type, count is [var number] ? Number(number, 1) : 0);
                break;
            case ["layer"]:
                // Each "layer" grid adds one entry to every square's list, so several grids stack
                // from the ground up in the order of the lines.
                ReadGrid((square, sign) =>
                {
                    // Only the corner of a big block is marked as one. Its other squares are "b".
                    if (sign == 'b') square.Blocks.Add((SquareTypes.BigBlock, 0));
                    else if (BlockSigns.TryGetValue(sign, out var block)) square.Blocks.Add(block);
                    else throw Error($"'{sign}' is no kind of square.");
                });
                break;
            case ["pieces"]:
                ReadGrid((square, sign) =>
                {
                    // Item stays null, which asks for a random plain piece.
                    if (sign == '.') return;
                    if (sign is >= '0' and < (char)('0' + LevelData.MaxColors)) square.Item = (ItemsTypes.NONE, sign - '0');
                    else if (ItemSigns.TryGetValue(sign, out var item)) square.Item = item;
                    else throw Error($"'{sign}' is no kind of piece.");
                });
                break;
            case ["flow"]:
                ReadGrid((square, sign) =>
                {
                    // There is no sign for "unchanged" here: every square of the grid needs a
                    // direction, holes included.
                    if (!FlowSigns.TryGetValue(sign, out var step)) throw Error($"'{sign}' is no direction.");
                    square.Direction = step;
                });
                break;
            case ["separators"]:
                ReadGrid((square, sign) =>
                {
                    if (sign is not ('.' or '|' or '_' or '+')) throw Error($"'{sign}' is no separator.");
                    square.HasSeparatorRight = sign is '|' or '+';
                    square.HasSeparatorBelow = sign is '_' or '+';
                });
                break;
            case ["teleports"]:
                ReadTeleports();
                break;
            default:
                throw Error($"'{string.Join(' ', words)}' is not understood.");
        }
    }

    FieldData Field => level.Fields.Count > 0 ? level.Fields[^1] : throw Error("A 'field' line must come first.");

    /// <summary>Creates a field of the size of the grid that follows.</summary>
    /// <param name="viewRows">The rows in play, if the field scrolls.</param>
    void ReadField(int? viewRows)
    {
        // Only looks ahead for the size. The cursor stays on the "field" line, and the main loop
        // reads the layer itself later. FindIndex gives -1 if there is none, so 0 means not found.
        var first = Array.FindIndex(lines, lineIndex, line => line.Trim() == "layer") + 1;
        if (first == 0) throw Error("The field has no layer.");
        // Only a blank line or the end of the text closes the grid. If "pieces" followed 9 rows
        // directly, it would count as a tenth row and the field would be refused.
        var rows = lines.Skip(first).TakeWhile(line => line.Trim().Length > 0).ToArray();
        if (viewRows != null && (rows.Length <= viewRows || rows.Length > MaxScrollRows))
            throw Error($"A field that scrolls by {viewRows} rows has more, and at most {MaxScrollRows}.");
        // Only the first row sets the width. ReadGrid compares each row with it later.
        if (rows.Length < 3 || viewRows == null && rows.Length > MaxSize || rows[0].Trim().Length is < 3 or > MaxSize)
            throw Error($"A field has 3 to {MaxSize} rows and columns.");
        // Without scrolling, ViewRows equals the number of rows, which makes ScrollLevel false.
        level.Fields.Add(new FieldData(rows.Length, rows[0].Trim().Length) { ViewRows = viewRows ?? rows.Length });
    }

    /// <summary>Reads the rows below this line, one sign for each square.</summary>
    void ReadGrid(Action<SquareBlocks, char> read)
    {
        var field = Field;
        for (var row = 0; row < field.MaxRows; row++)
        {
            lineIndex++;
            // Past the end an empty row is used, so a grid that is cut short gives the error below
            // and not an index out of range.
            var signs = lineIndex < lines.Length ? lines[lineIndex].Trim() : "";
            if (signs.Length != field.MaxCols) throw Error($"This row must have {field.MaxCols} signs.");
            // Squares are stored row by row: in a field 9 wide, row 2 and column 3 have the index
            // 2 * 9 + 3 = 21.
            for (var col = 0; col < field.MaxCols; col++) read(field.LevelSquares[row * field.MaxCols + col], signs[col]);
        }
    }

    /// <summary>Reads pairs of letters: a small one where pieces fall in, and the same in large where they come out.</summary>
    void ReadTeleports()
    {
        var ends = new Dictionary<char, SquareBlocks>();
        ReadGrid((square, sign) =>
        {
            if (sign == '.') return;
            // With three teleports the letters end before 'd', so a to c and A to C are allowed.
            if (!char.IsAsciiLetter(sign) || char.ToLowerInvariant(sign) >= 'a' + MaxTeleports)
                throw Error($"'{sign}' is no teleport.");
            if (!ends.TryAdd(sign, square)) throw Error($"There are two squares '{sign}'.");
        });
        foreach (var (sign, square) in ends)
        {
            // A space is 32, the bit by which small and large ASCII letters differ: 'a' (97)
            // becomes 'A' (65), and back. This relies on the check for letters above.
            if (!ends.TryGetValue((char)(sign ^ ' '), out var other)) throw Error($"The teleport '{sign}' has only one end.");
            // The loop meets both ends of a pair, so that either one is missed if it stands alone.
            // Only the small letter adds the pair, or it would be listed twice.
            if (char.IsLower(sign)) Field.Teleports.Add((IndexOf(square), IndexOf(other)));
        }

        int IndexOf(SquareBlocks square) => Array.IndexOf(Field.LevelSquares, square);
    }

    void AddTarget(string word, int count)
    {
        // Enum.TryParse also accepts numbers, so a word like "3" has to be ruled out separately.
        if (!Enum.TryParse<TargetType>(word, ignoreCase: true, out var type) || int.TryParse(word, out _))
            throw Error($"'{word}' is no target.");
        // Relies on the order of TargetType: the values up to Score have no "all" to count.
        if (count == 0 && type <= TargetType.Score) throw Error($"The target '{word}' needs a number.");
        // The lowest values of TargetType are the colour indexes. The limit is the one known so
        // far, so a "colours" line has to come before the targets: with 4 colours, values 4 and 5
        // are refused.
        if ((int)type < LevelData.MaxColors && (int)type >= level.ColorLimit)
            throw Error($"The pieces '{word}' are not among the {level.ColorLimit} colours.");
        Field.Targets.Add((type, count));
    }

    void Check(FieldData field)
    {
        if (field.Targets.Count is 0 or > 3) throw Error("Each field needs one to three targets.");
        var board = FieldBuilder.CreateSquares(field);
        foreach (var (type, count) in field.Targets)
        {
            // LevelManager replaces a count of 0 with the same CountOf, so a result of 0 would
            // leave a target with nothing to collect.
            if (count == 0 && FieldBuilder.CountOf(type, board, field) == 0)
                throw Error($"The field has nothing for the target '{type}'.");
        }
        if (field.ScrollLevel) CheckScrolling(field);
        CheckWays(board);
    }

    /// <summary>The rows of a field that scrolls come from below and leave above. Pieces must fall straight down on all of them.</summary>
    void CheckScrolling(FieldData field)
    {
        // Only the lowest entry of a square is compared with NONE, as that is what makes it a
        // hole.
        if (field.Teleports.Count > 0 || field.Targets.Exists(target => target.Type == TargetType.Order)
            || Array.Exists(field.LevelSquares, square => square.Direction != (1, 0) || square.Blocks is [(SquareTypes.NONE, _), ..]))
            throw Error("A field that scrolls can have no holes, orders, teleports or flow.");
    }

    /// <summary>Finds squares that pieces never leave, or that stay empty for ever.</summary>
    void CheckWays(FieldBoard board)
    {
        if (board.Teleports.Any(teleport => teleport.Enter.IsNone || teleport.Exit.IsNone))
            throw Error("A teleport needs a square at both ends.");
        foreach (var start in board.Squares)
        {
            var next = start.NextSquare;
            while (next != null && next != start) next = next.NextSquare;
            if (next == start) throw Error($"Pieces would fall in a circle from column {start.Col + 1}, row {start.Row + 1}.");
        }
        // Where every piece falls the same way, none can come back. Elsewhere it could slide from street to street round a block.
        if (board.Squares.Any(square => square.Direction != board.Squares[0].Direction) && board.Squares.Any(IsBarred))
            throw Error("A field with several directions can have no blocks, separators or teleports.");
        // A square without a PreviousSquare or new pieces can only be filled from the side. All is
        // also true for an empty list, so a square with no feeds counts as closed. Feeds under
        // other blocks, such as SolidBlock, pass.
        var closed = board.Squares.FirstOrDefault(square => square.CanHoldItem && square is { PreviousSquare: null, IsEnterPoint: false }
            && board.GetSidewaysFeeds(square).All(feed => feed.Block is SquareTypes.NONE or SquareTypes.UndestrBlock or SquareTypes.ChocoSpread));
        if (closed != null) throw Error($"No piece can reach column {closed.Col + 1}, row {closed.Row + 1}.");

        // Besides blocks, this finds squares whose way from above is cut although nothing stands
        // on them.
        static bool IsBarred(Square square) => !square.IsNone
            && (square.Block != SquareTypes.EmptySquare || square is { PreviousSquare: null, IsEnterPoint: false });
    }

    /// <summary>
    /// Both bounds are allowed. Text that is no number, or too large for an int, gives the same
    /// error as one out of range.
    /// </summary>
    int Number(string word, int min, int max = 100_000) =>
        int.TryParse(word, CultureInfo.InvariantCulture, out var number) && number >= min && number <= max
            ? number
            : throw Error($"'{word}' should be a number from {min} to {max}.");

    FormatException Error(string message) => new($"{name}, line {Math.Min(lineIndex + 1, lines.Length)}: {message}");
}
