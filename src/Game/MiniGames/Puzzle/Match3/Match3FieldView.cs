using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>
/// Shows a field, takes the player's swaps and plays turns. The rules have finished a turn before it is played, so the squares
/// here may still show an earlier state.
/// </summary>
public sealed partial class Match3FieldView : Node
{
    public const float MaxCellSize = 126;

    const float DragDistance = .42f;
    const float RimWidth = 22;
    const float FlowInterval = .09f;
    const float FlowSeconds = .4f;

    readonly FieldBoard board;
    readonly Match3Sprites sprites;

    /// <summary>What moves when the field scrolls. Its squares keep their places in it.</summary>
    readonly Node tray = new();
    readonly Node grounds = new();
    readonly Node pieceLayer = new();
    readonly Node blocks = new();
    readonly Node effects = new();
    readonly Dictionary<Square, SquareView> groundViews = [];
    readonly Dictionary<Square, SquareView> blockViews = [];
    readonly Dictionary<FieldItem, PieceView> pieces = [];
    readonly FieldCursor cursor;
    readonly FieldCursor keyCursor;
    readonly RowsBelowSign rowsBelowSign = new();
    readonly List<(Square Enter, TeleportView EnterView, TeleportView ExitView)> teleports = [];
    Square? pressedSquare;
    Square? selectedSquare;

    /// <summary>The square that the keyboard points at.</summary>
    Square? keySquare;

    public float CellSize { get; }

    /// <summary>Called when the player swaps two pieces. During a turn, the last swap is kept until it has been played.</summary>
    public Action<Move>? SwapRequested { get; init; }

    /// <summary>Called when the player clicks a square while a boost is aimed.</summary>
    public Action<Square>? SquareChosen { get; init; }

    /// <summary>The text of the sign that counts the rows still to come. {0} is their number.</summary>
    public string RowsBelowText { init => rowsBelowSign.Text = value; }

    /// <summary>The radius of the aimed boost in squares, or null if none is aimed.</summary>
    public float? AimRadius
    {
        get;
        set
        {
            field = value;
            Select(null);
        }
    }

    internal Match3FieldView(Match3Sprites sprites, FieldBoard board, bool isInteractive = true)
    {
        this.sprites = sprites;
        this.board = board;
        var area = Shell.Games.MiniGameScreen.BoardArea;
        CellSize = Math.Min(MaxCellSize, MathF.Floor(Math.Min(
            (area.Width - 2 * RimWidth) / board.Cols, (area.Height - 2 * RimWidth) / board.Rows)));
        Width = board.Cols * CellSize;
        Height = board.Rows * CellSize;
        Touchable = isInteractive;
        AllowsRapidPresses = true;
        cursor = new FieldCursor(CellSize, Colors.Rgb(0xffe08a)) { Visible = false };
        keyCursor = new FieldCursor(CellSize, SKColors.White) { Visible = false };
        tray.Y = -board.FirstRow * CellSize;
        // New pieces slide in from behind the rim, as do the rows of a field that scrolls.
        var window = new Node { Width = Width, Height = Height, ClipsChildren = true };
        window.Add(tray);
        foreach (var layer in new[] { tray, grounds, pieceLayer, blocks })
        {
            layer.Width = Width;
            layer.Height = board.AllSquares.Count / board.Cols * CellSize;
        }
        effects.Width = Width;
        effects.Height = Height;
        tray.Add(new CellsView(board, CellSize));
        tray.Add(grounds);
        tray.Add(pieceLayer);
        tray.Add(blocks);
        tray.Add(new SeparatorsView(board, CellSize));
        Add(new TrayView(board, CellSize));
        Add(window);
        foreach (var (index, (enter, exit)) in board.Teleports.Index()) AddTeleport(index, enter, exit);
        Add(rowsBelowSign);
        Add(cursor);
        Add(keyCursor);
        Add(effects);
        rowsBelowSign.X = (Width - rowsBelowSign.Width) / 2;
        rowsBelowSign.Y = Height - rowsBelowSign.Height / 2 + 4;
        rowsBelowSign.Show(board.RowsBelow);
        foreach (var square in board.AllSquares) AddSquare(square);
        HasSeveralFlows = board.Squares.Where(square => !square.IsNone).DistinctBy(square => square.Direction).Count() > 1;
    }

    protected override bool CapturesDrag => true;

    /// <summary>The top left corner of a square.</summary>
    public SKPoint PositionOf(Square square) => PlaceOf(square) + new SKSize(0, tray.Y);

    /// <summary>Whether the piece of a square is seen on it.</summary>
    public bool Shows(Square square) =>
        pieces.TryGetValue(square.Item!, out var piece) && SKPoint.Distance(new SKPoint(piece.X, piece.Y), PlaceOf(square)) < 1;

    public SKPoint CenterOf(Square square) => PositionOf(square) + new SKSize(CellSize / 2, CellSize / 2);

    /// <summary>The middle of a piece that is shown.</summary>
    internal SKPoint CenterOf(FieldItem item) => new(pieces[item].X + CellSize / 2, pieces[item].Y + tray.Y + CellSize / 2);

    /// <summary>Points at a possible move.</summary>
    public void ShowHint(Move move)
    {
        var (first, second) = move;
        Nudge(first, second, .7f)?.Repeat(2);
        Nudge(second, first, .7f)?.Repeat(2);
    }

    /// <summary>Whether pieces fall in different directions on this field.</summary>
    public bool HasSeveralFlows { get; }

    /// <summary>Sends a wave through the pieces, the way that they fall.</summary>
    public void ShowFlow()
    {
        foreach (var start in board.Squares.Where(square => square is { IsNone: false, PreviousSquare: null }))
        {
            var delay = 0f;
            for (var square = start; square != null; square = square.NextSquare)
            {
                delay += FlowInterval;
                if (square.Item == null || !pieces.TryGetValue(square.Item, out var piece)) continue;
                var (rows, cols) = square.Direction;
                piece.After(delay, () => piece.PointTowards(cols * CellSize * .14f, rows * CellSize * .14f, FlowSeconds));
            }
        }
    }

    /// <summary>Lets a piece bump into the separator that keeps it from being swapped.</summary>
    public void ShowSeparated(Move move)
    {
        Stage.Sound.Play(Sfx.WrongMatch);
        Nudge(move.First, move.Second, .25f);
    }

    Tween? Nudge(Square from, Square to, float seconds) => from.Item != null && pieces.TryGetValue(from.Item, out var piece)
        ? piece.PointTowards((to.Col - from.Col) * CellSize * .12f, (to.Row - from.Row) * CellSize * .12f, seconds)
        : null;

    /// <summary>Arrows or WASD move the cursor. Space takes the piece under it, which the next arrow then swaps.</summary>
    public bool MoveCursor(KeyPress key)
    {
        if (key.Key is Key.Space or Key.Enter && keySquare != null)
        {
            Press(keySquare);
            return true;
        }
        (int Rows, int Cols)? step = key.Key switch
        {
            Key.Up or Key.W => (-1, 0),
            Key.Down or Key.S => (1, 0),
            Key.Left or Key.A => (0, -1),
            Key.Right or Key.D => (0, 1),
            _ => null,
        };
        if (step is not var (rows, cols)) return false;

        // Otherwise Enter would press the button that has the focus, not the square.
        Stage.MoveFocus(null);
        var start = keySquare ?? board.GetSquare(board.Cols / 2, board.FirstRow + board.Rows / 2)!;
        var next = keySquare == null ? start : board.GetSquare(start.Col + cols, start.Row + rows);
        while (next is { IsNone: true }) next = board.GetSquare(next.Col + cols, next.Row + rows);
        if (next == null) return true;
        if (selectedSquare != null && selectedSquare == keySquare && next.IsBeside(start)) Request(start, next);
        PointAt(next);
        return true;
    }

    protected override void OnPress(Touch touch)
    {
        if (SquareAt(touch.Position) is not { } square) return;
        PointAt(null);
        Press(square);
    }

    void PointAt(Square? square)
    {
        keySquare = square;
        keyCursor.Visible = square != null;
        if (square != null) keyCursor.PointAt(PositionOf(square), 0);
    }

    void Press(Square square)
    {
        if (AimRadius != null)
        {
            SquareChosen?.Invoke(square);
            return;
        }
        if (selectedSquare is { } selected && selected.IsBeside(square))
        {
            Request(selected, square);
            return;
        }
        pressedSquare = square;
        Select(square == selectedSquare ? null : square);
    }

    protected override void OnDrag(Touch touch)
    {
        if (pressedSquare is not { } pressed) return;
        var offset = touch.Position - CenterOf(pressed);
        if (Math.Max(Math.Abs(offset.X), Math.Abs(offset.Y)) < CellSize * (.5f + DragDistance / 4)) return;
        var isHorizontal = Math.Abs(offset.X) > Math.Abs(offset.Y);
        var neighbour = isHorizontal
            ? board.GetSquare(pressed.Col + Math.Sign(offset.X), pressed.Row)
            : board.GetSquare(pressed.Col, pressed.Row + Math.Sign(offset.Y));
        if (neighbour != null) Request(pressed, neighbour);
        pressedSquare = null;
    }

    protected override void OnRelease(Touch touch) => pressedSquare = null;

    protected override void Update(float seconds)
    {
        if (AimRadius is not { } radius) return;
        var aimed = SquareAt(FromStage(Stage.Pointer));
        cursor.Visible = aimed != null;
        if (aimed != null) cursor.PointAt(PositionOf(aimed), radius);
    }

    void Request(Square first, Square second)
    {
        Select(null);
        pressedSquare = null;
        SwapRequested?.Invoke(new Move(first, second));
    }

    void Select(Square? square)
    {
        selectedSquare = square is { CanGoOut: true } ? square : null;
        cursor.Visible = selectedSquare != null;
        if (selectedSquare != null) cursor.PointAt(PositionOf(selectedSquare), 0);
    }

    /// <summary>The top left corner of a square on the tray, wherever that has scrolled to.</summary>
    SKPoint PlaceOf(Square square) => new(square.Col * CellSize, square.Row * CellSize);

    Square? SquareAt(SKPoint point) => point.X >= 0 && point.Y >= 0
        && board.GetSquare((int)(point.X / CellSize), (int)((point.Y - tray.Y) / CellSize)) is { IsNone: false } square ? square : null;

    void AddSquare(Square square)
    {
        if (square.IsNone) return;
        var position = PlaceOf(square);
        groundViews[square] = AddView(grounds, isGround: true);
        blockViews[square] = AddView(blocks, isGround: false);
        if (square.Item != null) AddPiece(square.Item, position);

        SquareView AddView(Node layer, bool isGround)
        {
            var isCorner = square.BigBlockCorner == null || square.BlockLayers > 0;
            var view = new SquareView(sprites, CellSize, isGround) { IsCorner = isCorner, X = position.X, Y = position.Y };
            layer.Add(view);
            view.Show(SquareLook.Of(square));
            return view;
        }
    }

    void AddTeleport(int index, Square enter, Square exit)
    {
        teleports.Add((enter, AddEnd(enter, 1), AddEnd(exit, -1)));

        TeleportView AddEnd(Square square, int side)
        {
            var (rows, cols) = square.Direction;
            var edge = CenterOf(square) + new SKSize(side * cols * CellSize / 2, side * rows * CellSize / 2);
            return this.AddChild(new TeleportView(index, edge, square.Direction, CellSize, isExit: side < 0));
        }
    }

    PieceView AddPiece(FieldItem item, SKPoint position)
    {
        var view = pieceLayer.AddChild(new PieceView(sprites, item, CellSize) { X = position.X, Y = position.Y });
        pieces[item] = view;
        return view;
    }
}
