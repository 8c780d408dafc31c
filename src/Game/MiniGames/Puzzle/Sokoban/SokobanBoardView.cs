using LanternStreet.Core.MiniGames.Sokoban;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Puzzle.Sokoban;

/// <summary>
/// Shows a <see cref="SokobanBoard"/> as a depot with a courier. A step counts at once, and the courier follows: the more steps
/// wait, the faster. A click on the floor walks there, and a parcel can be dragged.
/// </summary>
public sealed class SokobanBoardView : Node
{
    const float MaxSquareSize = 118;
    const float StepSeconds = .14f;
    const float CheerDelay = .05f;
    const float ShakeReach = 5;
    const float ShakeSeconds = .25f;

    /// <summary>The height of the courier in squares, and the height of a figure at size 1.</summary>
    const float CourierHeight = 1.3f;
    const float FigureHeight = 500;

    readonly SokobanBoard board;
    readonly float size;
    readonly Node[] rows;
    readonly Dictionary<Square, ParcelView> parcels = [];
    readonly PersonView courier = new(ContactAppearance.Of(ContactId.Courier));
    readonly Queue<SokobanMove> waiting = new();
    Square? draggedBox;
    Direction? dragDirection;
    Motion? walking;

    /// <summary>Called after every step, before it is shown.</summary>
    public Action? Moved { get; init; }

    /// <summary>Whether a player acts on the board. An example that plays itself is silent.</summary>
    public bool IsInteractive { get => Touchable; init => Touchable = value; }

    /// <param name="map">The level.</param>
    /// <param name="board">The level in play.</param>
    /// <param name="maxSize">The space that the board fills as far as it can.</param>
    public SokobanBoardView(SokobanMap map, SokobanBoard board, SKSize maxSize)
    {
        this.board = board;
        size = MathF.Floor(Math.Min(MaxSquareSize, Math.Min(maxSize.Width / map.Columns, maxSize.Height / map.Rows)));
        Width = map.Columns * size;
        Height = map.Rows * size;
        Touchable = true;
        AllowsRapidPresses = true;

        var floor = FloorOf(map);
        Add(new DepotFloor(map, floor, size));
        rows = [.. Enumerable.Range(0, map.Rows).Select(_ => AddChild(new Node()))];
        var walls = map.Squares.Where(square => map[square] == TileType.WALL && IsBeside(floor, square)).ToHashSet();
        foreach (var (row, layer) in rows.Index())
            layer.Add(new DepotWallRow(row, map.Columns, size, (row, column) => walls.Contains(new Square(row, column))));
        foreach (var square in map.SquaresOf(TileType.BOX, TileType.BOX_TARGET))
        {
            var parcel = new ParcelView(size) { IsOnTarget = map[square] == TileType.BOX_TARGET };
            parcels[square] = parcel;
            rows[square.Row].Add(parcel);
            PlaceParcel(parcel, square.Row, square.Column);
        }
        courier.Scale = CourierHeight * size / FigureHeight;
        rows[board.Player.Row].Add(courier);
        PlaceCourier(board.Player.Row, board.Player.Column);
    }

    /// <summary>Steps in a direction. Returns whether the way was free.</summary>
    public bool Move(Direction direction)
    {
        courier.Figure.Turn = direction switch
        {
            Direction.LEFT => -1,
            Direction.RIGHT => 1,
            _ => 0,
        };
        if (board.Move(direction) is not { } move) return false;
        waiting.Enqueue(move);
        if (walking is not { Ended: false }) walking = Run(Walk());
        Moved?.Invoke();
        return true;
    }

    public void Undo()
    {
        if (board.Undo() is not { } move) return;
        FinishWalk();
        if (move.BoxTo is { } boxSquare)
        {
            var parcel = TakeParcel(boxSquare, move.To);
            PlaceParcel(parcel, move.To.Row, move.To.Column);
            rows[move.To.Row].Add(parcel);
        }
        foreach (var (square, parcel) in parcels) parcel.IsOnTarget = board[square] == TileType.BOX_TARGET;
        rows[move.From.Row].Add(courier);
        PlaceCourier(move.From.Row, move.From.Column);
        Moved?.Invoke();
    }

    /// <summary>Lets the courier cheer once the last parcel has arrived.</summary>
    public void PlaySolvedAnimation() => Run(Celebrate());

    protected override void OnPress(Touch touch)
    {
        dragDirection = null;
        draggedBox = SquareAt(touch) is var square && IsInside(square) && board.HasBox(square) ? square : null;
        if (draggedBox == null) WalkTo(square);
    }

    /// <summary>A parcel follows the pointer in a straight line. Pushing it around a corner takes another drag.</summary>
    protected override void OnDrag(Touch touch)
    {
        if (draggedBox is not { } box) return;
        var target = SquareAt(touch);
        var (down, right) = (target.Row - box.Row, target.Column - box.Column);
        var direction = dragDirection ?? (Math.Abs(right) >= Math.Abs(down)
            ? right > 0 ? Direction.RIGHT : Direction.LEFT
            : down > 0 ? Direction.DOWN : Direction.UP);
        var steps = direction switch
        {
            Direction.RIGHT => right,
            Direction.LEFT => -right,
            Direction.DOWN => down,
            _ => -down,
        };
        for (; steps > 0 && Push(box, direction); steps--)
        {
            dragDirection = direction;
            box = box.Next(direction);
            draggedBox = box;
        }
    }

    protected override void OnClick()
    {
        // A click on a parcel beside the courier pushes it.
        if (dragDirection != null || draggedBox is not { } box) return;
        foreach (var direction in Enum.GetValues<Direction>())
            if (board.Player.Next(direction) == box) Move(direction);
    }

    /// <summary>Walks behind a box and pushes it. Returns false and stays if that is impossible.</summary>
    bool Push(Square box, Direction direction)
    {
        var ahead = box.Next(direction);
        var behind = new Square(2 * box.Row - ahead.Row, 2 * box.Column - ahead.Column);
        if (board[ahead] is not (TileType.NULL or TileType.TARGET or TileType.PLAYER or TileType.PLAYER_TARGET)) return false;
        if (board.FindWay(behind) is not { } way) return false;
        foreach (var step in way) Move(step);
        return Move(direction);
    }

    void WalkTo(Square square)
    {
        if (!IsInside(square)) return;
        if (board.FindWay(square) is not { } way)
        {
            courier.Shake(ShakeReach, ShakeSeconds);
            return;
        }
        foreach (var step in way) Move(step);
    }

    /// <summary>Shows the waiting steps one after the other.</summary>
    IEnumerable<Wait> Walk()
    {
        courier.Play("walk");
        while (waiting.Count > 0)
        {
            var move = waiting.Peek();
            var parcel = move.BoxTo is { } boxSquare ? TakeParcel(move.To, boxSquare) : null;
            if (IsInteractive) Stage.Sound.Play(parcel == null ? Sfx.Footstep : Sfx.PushParcel);

            // Whoever walks down is drawn in front of the walls of both rows, and so is its parcel.
            rows[Math.Max(move.From.Row, move.To.Row)].Add(courier);
            if (parcel != null) rows[Math.Max(move.To.Row, move.BoxTo!.Value.Row)].Add(parcel);
            yield return Animate(StepSeconds / Math.Max(1, waiting.Count - 1), progress =>
            {
                var row = (move.To.Row - move.From.Row) * progress;
                var column = (move.To.Column - move.From.Column) * progress;
                PlaceCourier(move.From.Row + row, move.From.Column + column);
                if (parcel != null) PlaceParcel(parcel, move.To.Row + row, move.To.Column + column);
            }, Ease.Linear).Named(nameof(Walk));
            EndStep(move, parcel);
        }
        courier.Play("stand");
    }

    void EndStep(SokobanMove move, ParcelView? parcel)
    {
        waiting.Dequeue();
        rows[move.To.Row].Add(courier);
        if (parcel == null) return;
        var square = move.BoxTo!.Value;
        rows[square.Row].Add(parcel);
        var isOnTarget = board[square] is TileType.BOX_TARGET;
        if (isOnTarget && !parcel.IsOnTarget && IsInteractive)
        {
            Stage.Sound.Play(Sfx.BlockPlace);
            parcel.Pop(.12f, .3f);
        }
        parcel.IsOnTarget = isOnTarget;
    }

    /// <summary>Shows all waiting steps at once.</summary>
    void FinishWalk()
    {
        walking?.Stop();
        StopMotions(nameof(Walk));
        courier.Play("stand");
        while (waiting.TryDequeue(out var move))
        {
            if (move.BoxTo is not { } square) continue;
            // The parcel of the step that was being shown has been taken already.
            if (!parcels.ContainsKey(square)) TakeParcel(move.To, square);
            PlaceParcel(parcels[square], square.Row, square.Column);
            rows[square.Row].Add(parcels[square]);
        }
    }

    IEnumerable<Wait> Celebrate()
    {
        yield return Wait.Until(() => waiting.Count == 0);
        yield return CheerDelay;
        courier.Figure.Turn = 0;
        courier.Play("cheer");
        foreach (var parcel in parcels.Values) parcel.Burst(ParticleStyle.Stars, 6);
    }

    ParcelView TakeParcel(Square from, Square to)
    {
        parcels.Remove(from, out var parcel);
        return parcels[to] = parcel!;
    }

    void PlaceParcel(ParcelView parcel, float row, float column)
    {
        parcel.X = column * size;
        parcel.Y = (row + .97f) * size - parcel.Height;
    }

    void PlaceCourier(float row, float column) => courier.StandAt((column + .5f) * size, (row + .84f) * size);

    Square SquareAt(Touch touch) => new((int)MathF.Floor(touch.Y / size), (int)MathF.Floor(touch.X / size));

    bool IsInside(Square square) =>
        square is { Row: >= 0, Column: >= 0 } && square.Row < board.Rows && square.Column < board.Columns;

    /// <summary>The squares that the player could reach if there were no boxes.</summary>
    static List<Square> FloorOf(SokobanMap map)
    {
        var floor = new List<Square>(map.SquaresOf(TileType.PLAYER, TileType.PLAYER_TARGET));
        for (var index = 0; index < floor.Count; index++)
        {
            foreach (var direction in Enum.GetValues<Direction>())
            {
                var next = floor[index].Next(direction);
                if (map[next] != TileType.WALL && !floor.Contains(next)) floor.Add(next);
            }
        }
        return floor;
    }

    static bool IsBeside(List<Square> floor, Square wall) =>
        floor.Exists(square => Math.Abs(square.Row - wall.Row) <= 1 && Math.Abs(square.Column - wall.Column) <= 1);
}
