/*
 * Lists the swaps that make a match or a pair, and picks the one of highest value. FindBest takes
 * the moves from FindAll one by one; a pair is rated by fixed numbers, any other move by swapping
 * its pieces on the live field, rating both squares and swapping back. The open targets are read
 * once, when the finder is made, so it needs replacing after they change.
 */
namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Finds the moves of a field, and rates them by what their first match does.</summary>
public sealed class MoveFinder(LevelManager game)
{
    const int ValueOfItem = 1;
    const int ValueOfPair = 20;

    readonly TargetNeeds needs = new(game, hasHoney: false);
    readonly TargetNeeds needsWithHoney = new(game, hasHoney: true);

    /// <summary>
    /// Looks only right and down, so that two neighbours come up as one move, not two. The search
    /// runs while the caller iterates, so the field must be as it was whenever the next move is
    /// asked for.
    /// </summary>
    public IEnumerable<Move> FindAll()
    {
        foreach (var square in game.Field.Squares)
        {
            if (!square.CanGoOut) continue;
            if (game.Field.GetNeighbour(square, 0, 1) is { CanGoOut: true } right && IsMatch(square, right))
                yield return new Move(square, right);
            if (game.Field.GetNeighbour(square, 1, 0) is { CanGoOut: true } below && IsMatch(square, below))
                yield return new Move(square, below);
        }
    }

    /// <summary>The move that helps the targets most, or null if there is none.</summary>
    public Move? FindBest()
    {
        Move? best = null;
        var bestValue = int.MinValue;
        foreach (var move in FindAll())
        {
            var value = ValueOf(move);
            // On a tie the move found first stays.
            if (value <= bestValue) continue;
            (best, bestValue) = (move, value);
        }
        return best;
    }

    /// <summary>
    /// Tries each piece's colour on the other's square without swapping. The square that the piece
    /// would leave is ignored, or it would count towards its own match.
    /// </summary>
    bool IsMatch(Square first, Square second) => LevelManager.IsPair(first.Item!, second.Item!)
        || game.CombineManager.MatchAt(second, first.Item!.Color, ignored: first).Size > 0
        || game.CombineManager.MatchAt(first, second.Item!.Color, ignored: second).Size > 0;

    int ValueOf(Move move)
    {
        var (first, second) = move;
        if (LevelManager.IsPair(first.Item!, second.Item!))
            return ValueOfPair + BonusValue(first.Item!) + BonusValue(second.Item!);
        (first.Item, second.Item) = (second.Item, first.Item);
        var value = ValueAt(first) + ValueAt(second);
        (first.Item, second.Item) = (second.Item, first.Item);
        return value;
    }

    /// <summary>The value of the match around a square.</summary>
    int ValueAt(Square square)
    {
        var (size, nextType) = game.CombineManager.MatchAt(square, square.MatchColor);
        if (size == 0) return 0;
        var matched = SquaresOfMatch(square);
        // Jelly on one matched square spreads to the others, so only then can they gain honey.
        var relevantNeeds = matched.Exists(part => part.HasJelly) ? needsWithHoney : needs;
        var value = size * ValueOfItem + ValueOf(nextType);
        foreach (var part in matched)
        {
            value += relevantNeeds.ValueOf(part) + BonusValue(part.Item!);
            foreach (var neighbour in game.Field.GetNeighbours(part))
            {
                // Neighbours are hit but not covered, so honey is left out. One that touches two
                // matched squares adds its value twice.
                if (neighbour.BlockLayers > 0 || neighbour.BigBlockCorner != null
                    || neighbour.Item?.CurrentType == ItemsTypes.SPIRAL) value += needs.ValueOf(neighbour);
            }
        }
        return value;
    }

    List<Square> SquaresOfMatch(Square square)
    {
        var matched = new List<Square> { square };
        foreach (var (rows, cols) in new[] { (0, 1), (1, 0) })
        {
            var run = new List<Square>();
            for (var direction = -1; direction <= 1; direction += 2)
            {
                var next = game.Field.GetNeighbour(square, direction * rows, direction * cols);
                while (next != null && next.MatchColor == square.MatchColor)
                {
                    run.Add(next);
                    next = game.Field.GetNeighbour(next, direction * rows, direction * cols);
                }
            }
            // The run leaves out the square itself, so one piece on each side already makes a line
            // of three.
            if (run.Count >= 2) matched.AddRange(run);
        }
        return matched;
    }

    static int BonusValue(FieldItem item) => ValueOf(item.CurrentType);

    static int ValueOf(ItemsTypes type) => type switch
    {
        ItemsTypes.MULTICOLOR => 16,
        ItemsTypes.PACKAGE => 9,
        ItemsTypes.VERTICAL_STRIPED or ItemsTypes.HORIZONTAL_STRIPED => 7,
        ItemsTypes.MARMALADE => 6,
        _ => 0,
    };
}
