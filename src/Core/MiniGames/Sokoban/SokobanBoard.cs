namespace LanternStreet.Core.MiniGames.Sokoban;

/// <summary>A box-pushing level in play. It is won when every target holds a box.</summary>
public sealed class SokobanBoard
{
    readonly TileType[,] mapData;
    readonly Stack<SokobanMove> moves = new();

    public int Rows => mapData.GetLength(0);
    public int Columns => mapData.GetLength(1);

    public Square Player { get; private set; }

    /// <summary>The number of targets.</summary>
    public int targetNum { get; }

    /// <summary>The number of targets that hold a box.</summary>
    public int currentCompleteNum { get; private set; }

    /// <summary>The number of steps that the player has taken.</summary>
    public int steps => moves.Count;

    public bool gameWin { get; private set; }

    public TileType this[Square square] => mapData[square.Row, square.Column];

    public SokobanBoard(SokobanMap map)
    {
        mapData = new TileType[map.Rows, map.Columns];
        foreach (var square in map.Squares) mapData[square.Row, square.Column] = map[square];
        Player = map.SquaresOf(TileType.PLAYER, TileType.PLAYER_TARGET)[0];
        currentCompleteNum = map.SquaresOf(TileType.BOX_TARGET).Length;
        targetNum = currentCompleteNum + map.SquaresOf(TileType.TARGET, TileType.PLAYER_TARGET).Length;
    }

    /// <summary>Steps to the next square and pushes a box that stands there. Returns null if the way is blocked.</summary>
    public SokobanMove? Move(Direction direction)
    {
        if (gameWin) return null;
        var target = Player.Next(direction);
        var behind = target.Next(direction);
        var pushes = HasBox(target);
        if (pushes ? !IsFree(behind) : !IsFree(target)) return null;

        var move = new SokobanMove(Player, target, pushes ? behind : null);
        if (pushes) MoveTile(target, behind, TileType.BOX);
        MoveTile(Player, target, TileType.PLAYER);
        Player = target;
        moves.Push(move);
        // A level can begin with every box in place. It is won only by a push.
        gameWin = pushes && currentCompleteNum == targetNum;
        return move;
    }

    /// <summary>Takes the last step back. Returns it, or null if there is none.</summary>
    public SokobanMove? Undo()
    {
        if (gameWin || !moves.TryPop(out var move)) return null;
        MoveTile(move.To, move.From, TileType.PLAYER);
        if (move.BoxTo is { } boxSquare) MoveTile(boxSquare, move.To, TileType.BOX);
        Player = move.From;
        return move;
    }

    /// <summary>The shortest way to a free square without pushing a box, or null if there is none.</summary>
    public IReadOnlyList<Direction>? FindWay(Square goal)
    {
        var ways = new Dictionary<Square, (Square From, Direction Direction)>();
        var open = new Queue<Square>([Player]);
        while (open.TryDequeue(out var square))
        {
            if (square == goal) return TraceWay(ways, goal);
            foreach (var direction in Enum.GetValues<Direction>())
            {
                var next = square.Next(direction);
                if (next != Player && IsFree(next) && ways.TryAdd(next, (square, direction))) open.Enqueue(next);
            }
        }
        return null;
    }

    public bool HasBox(Square square) => this[square] is TileType.BOX or TileType.BOX_TARGET;

    bool IsFree(Square square) => this[square] is TileType.NULL or TileType.TARGET;

    Direction[] TraceWay(Dictionary<Square, (Square From, Direction Direction)> ways, Square goal)
    {
        var way = new List<Direction>();
        for (var square = goal; square != Player; square = ways[square].From) way.Add(ways[square].Direction);
        way.Reverse();
        return [.. way];
    }

    void MoveTile(Square from, Square to, TileType tile)
    {
        if (this[from] == TileType.BOX_TARGET) currentCompleteNum--;
        mapData[from.Row, from.Column] -= (int)tile;
        mapData[to.Row, to.Column] += (int)tile;
        if (this[to] == TileType.BOX_TARGET) currentCompleteNum++;
    }
}

/// <summary>A step of the player.</summary>
/// <param name="BoxTo">The square to which a box was pushed, or null.</param>
public sealed record SokobanMove(Square From, Square To, Square? BoxTo);
