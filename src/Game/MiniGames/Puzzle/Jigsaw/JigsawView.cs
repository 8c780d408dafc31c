namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>
/// The jigsaw's playing field: the board, and the lid of the box with the loose pieces. A piece is moved by dragging it,
/// or by clicking it and then a slot.
/// </summary>
public sealed class JigsawView : Node
{
    public const float FieldWidth = 1240;
    public const float FieldHeight = 620;
    public const int PieceCount = Columns * Rows;

    const int Columns = 4;
    const int Rows = 3;
    const int LidColumns = 3;
    const float LidScale = .52f;
    const float FadeSeconds = .5f;

    static readonly JigsawCut cut = new(Columns, Rows, new SKSize(192, 144));
    static readonly SKRect BoardBounds = SKRect.Create(36, 94, Columns * 192, Rows * 144);
    static readonly SKRect LidBounds = new(842, 40, 1214, 584);

    readonly GameStage game;
    readonly bool showsPicture;
    readonly Node scene;
    readonly JigsawBoard board;
    readonly Node lid = new() { X = LidBounds.Left, Y = LidBounds.Top, Width = LidBounds.Width, Height = LidBounds.Height };
    readonly List<DragOnPicExam> pieces = [];
    SKImage? picture;

    /// <summary>How many pieces lie where they belong.</summary>
    public int resultCount => pieces.Count(piece => piece.Slot == piece.sign);

    /// <summary>Whether every piece lies where it belongs. No piece can be moved then.</summary>
    public bool IsSolved => resultCount == cut.Count;

    public IReadOnlyList<DragOnPicExam> Pieces => pieces;

    /// <summary>Called when a piece has been put down.</summary>
    public Action? PieceMoved { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="createScene">Creates the scene that is cut into pieces.</param>
    /// <param name="showsPicture">Whether the empty board shows a faint copy of the picture.</param>
    /// <param name="desk">The area that the table covers, if it is larger than this node.</param>
    public JigsawView(GameStage game, Func<GameStage, Node> createScene, bool showsPicture, SKRect? desk = null)
    {
        this.game = game;
        this.showsPicture = showsPicture;
        Width = FieldWidth;
        Height = FieldHeight;
        scene = createScene(game);
        scene.Visible = false;
        scene.IsScenery = true;
        scene.TimeScale = 0;
        scene.Pivot = default;
        scene.Scale = BoardBounds.Width / scene.Width;

        board = new JigsawBoard(cut) { Name = "board", X = BoardBounds.Left, Y = BoardBounds.Top, SlotClicked = MoveSelectedTo };
        board.DropTarget = new DropTarget(dragged => dragged.Source is DragOnPicExam, Drop) { Hovered = HighlightSlot };
        board.Add(scene);
        lid.DropTarget = new DropTarget(dragged => dragged.Source is DragOnPicExam, ReturnToLid) { HasFrame = false };
        Add(new JigsawDeskPicture(desk ?? Bounds, BoardBounds, LidBounds));
        Add(board);
        Add(lid);
    }

    // Waits one frame, so that the scene is laid out before it is rendered to an image.
    protected override void OnEnterStage() => After(0, CreatePieces);

    protected override void OnExitStage() => picture?.Dispose();

    void CreatePieces()
    {
        picture = scene.RenderToImage(scene.Scale * Scale);
        board.Picture = showsPicture ? picture : null;
        var order = Enumerable.Range(0, cut.Count).ToArray();
        game.DataManager.Random.Shuffle(order);
        for (var index = 0; index < order.Length; index++)
        {
            var piece = CreatePiece(order[index], index);
            pieces.Add(piece);
            SetSlot(piece, null);
            piece.Opacity = 0;
            piece.Y -= 60;
            piece.FadeTo(1, .2f).Delay(index * .04f);
            piece.MoveTo(piece.X, piece.Y + 60, .3f, Ease.OutBack).Delay(index * .04f);
        }
    }

    DragOnPicExam CreatePiece(int sign, int index)
    {
        var cell = new SKSize(LidBounds.Width / LidColumns, LidBounds.Height / (cut.Count / LidColumns));
        var corner = new SKPoint(
            index % LidColumns * cell.Width + (cell.Width - cut.PieceSize.Width * LidScale) / 2,
            index / LidColumns * cell.Height + (cell.Height - cut.PieceSize.Height * LidScale) / 2);
        DragOnPicExam? piece = null;
        return piece = new DragOnPicExam(cut, sign, picture!)
        {
            LidPose = (corner, game.Random.Next(-5, 6)),
            Clicked = () => ToggleSelection(piece!),
            Drag = new Drag { CanStart = () => !IsSolved, Scale = 1, Started = () => ToggleSelection(null) },
        };
    }

    /// <summary>The slot whose centre is nearest to that of the dragged piece.</summary>
    int NearestSlot(DragGhost dragged)
    {
        var corner = dragged.PositionIn(board);
        var column = Math.Clamp((int)MathF.Round(corner.X / cut.PieceSize.Width), 0, Columns - 1);
        var row = Math.Clamp((int)MathF.Round(corner.Y / cut.PieceSize.Height), 0, Rows - 1);
        return row * Columns + column;
    }

    void HighlightSlot(DragGhost? dragged) => board.HighlightedSlot = dragged == null ? null : NearestSlot(dragged);

    void Drop(DragGhost dragged) => MoveToSlot((DragOnPicExam)dragged.Source, NearestSlot(dragged));

    void ReturnToLid(DragGhost dragged)
    {
        SetSlot((DragOnPicExam)dragged.Source, null);
        PieceMoved?.Invoke();
    }

    /// <summary>Selects or deselects a piece. A click on another piece on the board moves the selected one there.</summary>
    void ToggleSelection(DragOnPicExam? piece)
    {
        if (IsSolved) return;
        var selected = pieces.Find(candidate => candidate.Selected);
        selected?.Selected = false;
        if (piece == null || piece == selected) return;
        if (selected != null && piece is { Slot: { } slot })
        {
            Stage.Rearrange(() => MoveToSlot(selected, slot), selected);
            return;
        }
        piece.Selected = true;
        Stage.Sound.Play(Sfx.Click);
    }

    /// <summary>Moves the selected piece, if there is one, to an empty slot.</summary>
    void MoveSelectedTo(int slot)
    {
        if (pieces.Find(candidate => candidate.Selected) is not { } piece) return;
        piece.Selected = false;
        var isUsingKeyboard = Stage.Focus != null;
        Stage.Rearrange(() => MoveToSlot(piece, slot), piece);
        if (isUsingKeyboard) Stage.MoveFocus(pieces.Find(other => other.Slot == null) ?? piece);
    }

    /// <summary>Puts a piece into a slot. A piece that already lies there goes where the first came from.</summary>
    internal void MoveToSlot(DragOnPicExam piece, int slot)
    {
        var from = piece.Slot;
        var other = pieces.Find(candidate => candidate.Slot == slot);
        if (other != null && other != piece) Stage.Rearrange(() => SetSlot(other, from), other);
        SetSlot(piece, slot);
        Stage.Sound.Play(slot == piece.sign ? Sfx.BlockPlace : Sfx.Drop);
        PieceMoved?.Invoke();
    }

    void SetSlot(DragOnPicExam piece, int? slot)
    {
        piece.Slot = slot;
        for (var i = 0; i < cut.Count; i++) board.SetFree(i, !pieces.Exists(other => other.Slot == i));
        if (slot is { } index)
        {
            var corner = cut.CornerOf(index);
            board.Add(piece);
            piece.X = corner.X;
            piece.Y = corner.Y;
            piece.Rotation = 0;
            piece.Scale = 1;
            return;
        }
        lid.Add(piece);
        piece.X = piece.LidPose.Corner.X;
        piece.Y = piece.LidPose.Corner.Y;
        piece.Rotation = piece.LidPose.Rotation;
        piece.Scale = LidScale;
    }

    /// <summary>Fades the pieces out and shows the animated scene in their place.</summary>
    public void PlaySolvedAnimation()
    {
        scene.Visible = true;
        scene.TimeScale = 1;
        board.Picture = null;
        foreach (var piece in pieces) piece.FadeTo(0, FadeSeconds);
        foreach (var person in scene.Subtree().OfType<PersonView>()) person.Play(game.Random.Next(2) == 0 ? "wave" : "cheer");
        board.Burst(ParticleStyle.Confetti, 90);
    }
}
