/*
 * Looks for pieces of equal MatchColor in straight runs of three or more and, if enableMarmalade
 * is set, in two-by-two blocks, and decides which bonus piece they make. GetCombines scans the
 * field, collects runs and blocks as separate parts, then lets Merge join the parts that share a
 * square and TypeOf rate the joined shape. MatchAt instead looks outwards from one square for a
 * colour passed in, so a move can be judged without making it. No results are kept between calls.
 */
namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Finds the matches of a field.</summary>
public sealed class CombineManager(FieldBoard field, bool enableMarmalade)
{
    const int MinRun = 3;
    const int RunForStripes = 4;
    const int RunForMulticolor = 5;

    /// <summary>All matches. Runs and blocks of one colour that share a square are one match.</summary>
    public List<Combine> GetCombines()
    {
        var parts = new List<(List<Square> Squares, ItemsTypes Type)>();
        for (var row = 0; row < field.Rows; row++) AddRuns(parts, field.GetSquare(0, field.FirstRow + row)!, (0, 1));
        for (var col = 0; col < field.Cols; col++) AddRuns(parts, field.GetSquare(col, field.FirstRow)!, (1, 0));
        if (enableMarmalade) AddBlocks(parts);
        return parts.Count == 0 ? [] : Merge(parts);
    }

    /// <summary>
    /// The match that a piece of this colour would be part of on this square, as its size and the bonus piece that it makes.
    /// The size is 0 if it would match nothing.
    /// </summary>
    /// <param name="ignored">The square that the piece comes from.</param>
    public (int Size, ItemsTypes NextType) MatchAt(Square square, int color, Square? ignored = null)
    {
        if (color == FieldItem.NoColor) return default;
        var across = Reach(0, 1) + Reach(0, -1) + 1;
        var down = Reach(1, 0) + Reach(-1, 0) + 1;
        // The piece itself is left out of both directions and added once below, so a crossing is
        // not counted twice: across 3 and down 4 give 2 + 3 + 1 = 6. A direction shorter than a
        // run adds nothing.
        var size = (across >= MinRun ? across - 1 : 0) + (down >= MinRun ? down - 1 : 0);
        if (size > 0) return (size + 1, TypeOfRuns(across, down));
        return enableMarmalade && IsInBlock() ? (4, ItemsTypes.MARMALADE) : default;

        int Reach(int rows, int cols)
        {
            var count = 0;
            var next = field.GetNeighbour(square, rows, cols);
            while (Matches(next))
            {
                count++;
                next = field.GetNeighbour(next!, rows, cols);
            }
            return count;
        }

        bool IsInBlock()
        {
            // Tries the four diagonal directions, since the square can be any corner of the block.
            for (var rows = -1; rows <= 1; rows += 2)
            {
                for (var cols = -1; cols <= 1; cols += 2)
                {
                    var above = field.GetNeighbour(square, rows, 0);
                    var beside = field.GetNeighbour(square, 0, cols);
                    if (!Matches(above) || !Matches(beside)) continue;
                    var across = field.GetNeighbour(above!, 0, cols);
                    // The steps so far never cross the edge between these two squares, so a
                    // separator there needs its own check.
                    if (Matches(across) && !FieldBoard.HasSeparator(beside!, across!)) return true;
                }
            }
            return false;
        }

        // The ignored square still holds the piece that is about to leave it, so it must not count
        // as a partner.
        bool Matches(Square? other) => other != null && other != ignored && other.MatchColor == color;
    }

    static ItemsTypes TypeOfRuns(int across, int down)
    {
        // The longest run decides first, so across 5 and down 3 make a multicolour piece, not a
        // package.
        if (Math.Max(across, down) >= RunForMulticolor) return ItemsTypes.MULTICOLOR;
        if (across >= MinRun && down >= MinRun) return ItemsTypes.PACKAGE;
        if (across >= RunForStripes) return ItemsTypes.VERTICAL_STRIPED;
        return down >= RunForStripes ? ItemsTypes.HORIZONTAL_STRIPED : ItemsTypes.NONE;
    }

    /// <summary>Adds the runs of a row or a column.</summary>
    void AddRuns(List<(List<Square>, ItemsTypes)> parts, Square first, (int Rows, int Cols) step)
    {
        var run = new List<Square>();
        for (var square = first; square != null; square = field.GetSquare(square.Col + step.Cols, square.Row + step.Rows))
        {
            // A square without a colour also ends the run here, because the run holds only
            // coloured squares.
            if (run.Count > 0 && (run[0].MatchColor != square.MatchColor || FieldBoard.HasSeparator(run[^1], square))) EndRun();
            if (square.MatchColor != FieldItem.NoColor) run.Add(square);
        }
        // A run that reaches the edge meets no differing square, so it is closed here.
        EndRun();

        void EndRun()
        {
            if (run.Count >= MinRun)
            {
                // The other direction is passed as 1, so a single run never yields a package;
                // TypeOf finds crossings later.
                parts.Add((run, step.Cols == 1 ? TypeOfRuns(run.Count, 1) : TypeOfRuns(1, run.Count)));
                // The stored part keeps the old list, so a new one is needed before the Clear
                // below, which would otherwise empty it.
                run = [];
            }
            run.Clear();
        }
    }

    void AddBlocks(List<(List<Square>, ItemsTypes)> parts)
    {
        // Takes the square as the top left corner, so a block is found once. A two-by-three area
        // gives two overlapping blocks, which Merge joins.
        foreach (var corner in field.Squares)
        {
            if (field.GetNeighbour(corner, 0, 1) is not { } right || field.GetNeighbour(corner, 1, 0) is not { } below) continue;
            if (field.GetNeighbour(right, 1, 0) is not { } last || FieldBoard.HasSeparator(below, last)) continue;
            List<Square> block = [corner, right, below, last];
            if (corner.MatchColor != FieldItem.NoColor && block.TrueForAll(square => square.MatchColor == corner.MatchColor))
                parts.Add((block, ItemsTypes.MARMALADE));
        }
    }

    static List<Combine> Merge(List<(List<Square> Squares, ItemsTypes Type)> parts)
    {
        var combines = new List<Combine>();
        while (parts.Count > 0)
        {
            var group = new List<(List<Square> Squares, ItemsTypes Type)> { parts[0] };
            parts.RemoveAt(0);
            // The group grows while it is walked, so parts that touch only through another part
            // are joined too. The list passed in is emptied on the way.
            for (var i = 0; i < group.Count; i++)
            {
                var touching = parts.FindAll(part => part.Squares.Exists(group[i].Squares.Contains));
                group.AddRange(touching);
                parts.RemoveAll(touching.Contains);
            }
            var squares = group.SelectMany(part => part.Squares).Distinct().ToArray();
            combines.Add(new Combine(squares, TypeOf(group)));
        }
        return combines;
    }

    static ItemsTypes TypeOf(List<(List<Square> Squares, ItemsTypes Type)> parts)
    {
        if (parts.Exists(part => part.Type == ItemsTypes.MULTICOLOR)) return ItemsTypes.MULTICOLOR;
        var runs = parts.FindAll(part => part.Type != ItemsTypes.MARMALADE);
        // A row run and a column run in one group make a package, even if only a block links them.
        // The first two squares of a run show its direction.
        var crosses = runs.Exists(first => runs.Exists(second => first.Squares != second.Squares
            && first.Squares[0].Row == first.Squares[1].Row && second.Squares[0].Col == second.Squares[1].Col));
        if (crosses) return ItemsTypes.PACKAGE;
        var striped = runs.Find(part => part.Type != ItemsTypes.NONE);
        // Find returns a default tuple when nothing fits, and its list is null.
        if (striped.Squares != null) return striped.Type;
        // Fewer runs than parts means that the group contains a block. A plain run of three that
        // shares a square with one therefore makes a marmalade piece.
        return runs.Count < parts.Count ? ItemsTypes.MARMALADE : ItemsTypes.NONE;
    }
}
