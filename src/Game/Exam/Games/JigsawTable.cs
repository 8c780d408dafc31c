/*
 * Plays a jigsaw of 4 by 3 pieces cut from a rendered image of a scene node. After entering the
 * stage, CutUp renders the scene and puts the shuffled pieces into the lid. Dragging and touching
 * then both end in PutDown, which keeps a piece's Slot, parent and position in step; a null Slot
 * means that it lies in the lid. PieceLaid reports each move of the player, and Wake ends the play
 * by fading the pieces over the live scene.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// A board with a faint picture on it, and the lid of the box with the pieces. They can be dragged, or touched one after the
/// other with the place where they go.
/// </summary>
public sealed class JigsawTable : Node
{
    const int Columns = 4;
    const int Rows = 3;
    const int InLid = 3;
    const float InLidScale = .52f;
    const float Faint = .16f;
    const float TimeToFade = .5f;

    static readonly JigsawCut cut = new(Columns, Rows, new SKSize(192, 144));
    /// <summary>
    /// Repeats the piece size given to the cut: 4 * 192 by 3 * 144 makes 768 by 432. Change both
    /// lines together, or the places no longer fill the board.
    /// </summary>
    static readonly SKRect Board = SKRect.Create(36, 94, Columns * 192, Rows * 144);
    static readonly SKRect Lid = new(842, 40, 1214, 584);

    readonly GameStage game;
    readonly Node motif;
    readonly JigsawBoard board;
    readonly Node lid = new() { X = Lid.Left, Y = Lid.Top, Width = Lid.Width, Height = Lid.Height };
    readonly List<DragOnPicExam> pieces = [];
    SKImage? picture;
    bool done;

    /// <summary>How many pieces lie where they belong.</summary>
    public int resultCount => pieces.Count(piece => piece.Slot == piece.sign);

    public IReadOnlyList<DragOnPicExam> Pieces => pieces;

    /// <summary>Called when a piece has been put down.</summary>
    public Action? PieceLaid { get; init; }

    public JigsawTable(GameStage game, Func<GameStage, Node> motif)
    {
        this.game = game;
        Width = GamePage.FieldWidth;
        Height = GamePage.FieldHeight;
        this.motif = motif(game);
        // Hidden and with its time stopped until Wake, so the live scene goes on from the moment
        // that the pieces show.
        this.motif.Visible = false;
        this.motif.TimeScale = 0;
        this.motif.Pivot = default;
        // Only the width is fitted. The height fills the board just for a scene of the same 16 to
        // 9 shape.
        this.motif.Scale = Board.Width / this.motif.Width;

        board = new JigsawBoard(cut) { Name = "board", X = Board.Left, Y = Board.Top, Touched = Lay };
        board.DropTarget = new DropTarget(dragged => dragged.Source is DragOnPicExam, Drop) { Hovered = Mark };
        board.Add(this.motif);
        lid.DropTarget = new DropTarget(dragged => dragged.Source is DragOnPicExam, TakeBack)
        {
            Hovered = _ => { },
        };
        Add(new Desktop(Board, Lid) { Width = Width, Height = Height });
        Add(board);
        Add(lid);
    }

    // A frame later everything in the picture has found its place, and it can be photographed.
    protected override void OnEnterStage() => After(0, CutUp);

    /// <summary>
    /// The pieces were given this same image, so it has to last as long as they are shown. It is
    /// still null if the table leaves before CutUp has run.
    /// </summary>
    protected override void OnExitStage() => picture?.Dispose();

    void CutUp()
    {
        picture = motif.RenderToImage(motif.Scale);
        board.Guide = (picture, Faint);
        // Maps each place in the lid to the number of the piece that starts there.
        var order = Enumerable.Range(0, cut.Count).ToArray();
        game.DataManager.Random.Shuffle(order);
        for (var place = 0; place < order.Length; place++)
        {
            var piece = Piece(order[place], place);
            pieces.Add(piece);
            // Sets the resting position first, because the lines below lift the piece by 60 from
            // there and let it drop back. Each piece starts .04 after the one before, the twelfth
            // at .44.
            PutDown(piece, null);
            piece.Opacity = 0;
            piece.Y = piece.Y - 60;
            piece.FadeTo(1, .2f).Delay(place * .04f);
            piece.MoveTo(piece.X, piece.Y + 60, .3f, Ease.OutBack).Delay(place * .04f);
        }
    }

    DragOnPicExam Piece(int sign, int place)
    {
        // A cell of the lid is 124 by 136 (372 / 3 and 544 / 4). A piece at .52 measures 99.84 by
        // 74.88, so it is centred with 12.08 to its left and 30.56 above it.
        var room = new SKSize(Lid.Width / InLid, Lid.Height / (cut.Count / InLid));
        var corner = new SKPoint(
            place % InLid * room.Width + (room.Width - cut.Piece.Width * InLidScale) / 2,
            place / InLid * room.Height + (room.Height - cut.Piece.Height * InLidScale) / 2);
        // Declared before it is created, so that the click handler can refer to the piece itself.
        DragOnPicExam? piece = null;
        return piece = new DragOnPicExam(cut, sign, picture!)
        {
            Home = (corner, game.Random.Next(-5, 6)),
            Clicked = () => Choose(piece!),
            Drag = new Drag { CanStart = () => !done, Scale = 1, Started = () => Choose(null) },
        };
    }

    /// <summary>The place whose middle is nearest to that of the piece in the player's hand.</summary>
    int Nearest(DragGhost dragged)
    {
        // Piece and place have the same size, so comparing upper left corners is the same as
        // comparing middles. A corner at (300, 100) gives column 2 (1.56 rounded) and row 1 (.69
        // rounded), thus place 6. Clamping sends a piece held past the edge to the nearest outer
        // place.
        var corner = dragged.PositionIn(board);
        var column = Math.Clamp((int)MathF.Round(corner.X / cut.Piece.Width), 0, Columns - 1);
        return Math.Clamp((int)MathF.Round(corner.Y / cut.Piece.Height), 0, Rows - 1) * Columns + column;
    }

    void Mark(DragGhost? dragged) => board.Marked = dragged == null ? null : Nearest(dragged);

    void Drop(DragGhost dragged) => Lay((DragOnPicExam)dragged.Source, Nearest(dragged));

    void TakeBack(DragGhost dragged)
    {
        PutDown((DragOnPicExam)dragged.Source, null);
        PieceLaid?.Invoke();
    }

    /// <summary>
    /// Takes the touched piece, or null when a drag begins, which only clears the choice. If
    /// another piece was chosen before and the touched one lies on the board, the earlier one goes
    /// to that place and the two swap. Touching the chosen piece again drops the choice; otherwise
    /// the touched piece becomes the chosen one.
    /// </summary>
    void Choose(DragOnPicExam? piece)
    {
        if (done) return;
        var before = pieces.Find(each => each.Chosen);
        before?.Chosen = false;
        if (before != null && piece is { Slot: { } slot } && before != piece) Stage.Rearrange(() => Lay(before, slot), before);
        else if (before != piece) piece?.Chosen = true;
    }

    /// <summary>The player has touched an empty place.</summary>
    void Lay(int slot)
    {
        if (pieces.Find(each => each.Chosen) is not { } piece) return;
        piece.Chosen = false;
        Stage.Rearrange(() => Lay(piece, slot), piece);
    }

    /// <summary>Puts a piece into a place. One that lies there already goes where the first has come from.</summary>
    void Lay(DragOnPicExam piece, int slot)
    {
        // Read before PutDown overwrites it. A piece moved from place 2 to an occupied 5 sends the
        // other to 2; one from the lid has null here, so the other goes to the lid.
        var from = piece.Slot;
        var other = pieces.Find(each => each.Slot == slot);
        if (other != null && other != piece) Stage.Rearrange(() => PutDown(other, from), other);
        PutDown(piece, slot);
        Stage.Sound.Play(slot == piece.sign ? 75 : 32);
        PieceLaid?.Invoke();
    }

    /// <summary>
    /// Position, turn and scale are relative to the parent, so they are set anew whenever a piece
    /// moves between board and lid.
    /// </summary>
    void PutDown(DragOnPicExam piece, int? slot)
    {
        piece.Slot = slot;
        if (slot is { } place)
        {
            var corner = cut.CornerOf(place);
            board.Add(piece);
            piece.X = corner.X;
            piece.Y = corner.Y;
            piece.Rotation = 0;
            piece.Scale = 1;
            return;
        }
        lid.Add(piece);
        piece.X = piece.Home.Corner.X;
        piece.Y = piece.Home.Corner.Y;
        piece.Rotation = piece.Home.Turn;
        piece.Scale = InLidScale;
    }

    /// <summary>The joints vanish, and the picture comes alive.</summary>
    public void Wake()
    {
        // From here on Choose returns at once and no new drag can start.
        done = true;
        motif.Visible = true;
        motif.TimeScale = 1;
        foreach (var piece in pieces) piece.FadeTo(0, TimeToFade);
        foreach (var person in motif.Subtree().OfType<PersonView>()) person.Play(game.Random.Next(2) == 0 ? "wave" : "cheer");
        board.Burst(ParticleStyle.Confetti, 90);
    }
}
