namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Looks for the way to win a field without new pieces. All that can happen there can be known in advance.</summary>
static class FieldSolver
{
    /// <summary>Enough for the fields of our levels, and no noticeable pause for a hint.</summary>
    const int MaxTries = 3000;

    /// <summary>The next move on a way that reaches the targets, or null if none is found.</summary>
    public static Move? FindMove(LevelManager game)
    {
        var tries = 0;
        var lostFields = new HashSet<string>();
        return Search(game) is var (col, row, isDown) && game.Field.GetSquare(col, row) is { } first
            ? new Move(first, game.Field.GetNeighbour(first, isDown ? 1 : 0, isDown ? 0 : 1)!)
            : null;

        (int Col, int Row, bool IsDown)? Search(LevelManager state)
        {
            foreach (var move in new MoveFinder(state).FindAll().ToArray())
            {
                if (++tries > MaxTries) return null;
                var next = new LevelManager(state, new Random(0));
                next.Swap(new Move(CopyOf(move.First), CopyOf(move.Second)));
                var isReached = next.TargetCounters.TrueForAll(counter => counter.IsReached);
                if (isReached || next.GameStatus == GameState.Playing && lostFields.Add(KeyOf(next)) && Search(next) != null)
                    return (move.First.Col, move.First.Row, move.Second.Row > move.First.Row);

                Square CopyOf(Square square) => next.Field.GetSquare(square.Col, square.Row)!;
            }
            return null;
        }
    }

    static string KeyOf(LevelManager game) => string.Concat(game.Field.Squares.Select(square => square.Item is { } item
        ? (char)('A' + 16 * (int)item.CurrentType + item.Color + 1)
        : '.')) + game.Limit;
}
