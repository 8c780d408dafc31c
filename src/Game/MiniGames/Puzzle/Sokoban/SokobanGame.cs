/*
 * Runs the box-pushing levels on top of the common puzzle screen. StartLevel makes a board and a
 * view that share the same state; keys and arrow buttons go through DetectInput to the view's
 * Move, while undo goes straight to the view. The view reports back through Moved, and OnMoved
 * then records the move, refreshes the figures and ends the level once the board is won.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sokoban;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Sokoban;

/// <summary>The box pushing: a courier brings the parcels of a depot to their places.</summary>
public sealed class SokobanGame : LeisurePuzzleScreen
{
    const float SecondsBeforeResult = 1;
    const float ArrowSize = 92;

    static readonly string folder = ContentFolder.PathOf(SokobanMap.Folder);

    readonly Node boardLayer;
    readonly Ledger figures = new();
    /// <summary>
    /// Null until the first StartLevel, which is why the input paths use a null-conditional call.
    /// Board and view are replaced together, since the figures are read from the board that the
    /// view plays on.
    /// </summary>
    SokobanBoard? board;
    SokobanBoardView? boardView;
    bool isSolved;

    public SokobanGame(GameStage game) : base(game, Txt.Title, LeisurePuzzle.BoxPushing)
    {
        Field.Add(new SceneryPicture("sokoban/depot", Light.Noon, Season.Summer));
        // A layer of its own lets StartLevel clear the old board view without removing the
        // scenery.
        boardLayer = Field.AddChild(new Node { Width = Width, Height = Height });
        LeftColumn.Add(new Card { figures });
        RightColumn.Add(CreateArrows());
        RightColumn.Add(new Grid(2, Gap.Inner)
        {
            PuzzleTool.Create(game, MiniGamesTxt.Undo, "undo", () => boardView?.Undo()),
            PuzzleTool.Create(game, Txt.Restart, "again", reTryLogic),
        });
    }

    protected override void StartLevel(int level)
    {
        var map = SokobanMap.Load(folder, level);
        isSolved = false;
        board = new SokobanBoard(map);
        // The board must be assigned before the view can report a move and before ShowFigures
        // runs, because both paths read it without a null check.
        boardView = new SokobanBoardView(map, board, BoardArea.Size) { Moved = OnMoved };
        boardView.X = MathF.Round(BoardArea.MidX - boardView.Width / 2);
        boardView.Y = MathF.Round(BoardArea.MidY - boardView.Height / 2);
        boardLayer.Clear();
        boardLayer.Add(boardView);
        ShowFigures();
    }

    protected override MiniGameHelp CreateHelp() => new(new SokobanExampleView(), Game.Text(Txt.Rules), "box", "target", "hand");

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        switch (key.Key)
        {
            case Key.Z or Key.Backspace:
                boardView?.Undo();
                return true;
            // This case has to stand before the direction cases. While something has the focus,
            // the arrow keys are reported as unused, but W, A, S and D still move the courier.
            case Key.Up or Key.Down or Key.Left or Key.Right when Stage.Focus != null:
                return false;
            case Key.Up or Key.W:
                return DetectInput(Direction.UP);
            case Key.Down or Key.S:
                return DetectInput(Direction.DOWN);
            case Key.Left or Key.A:
                return DetectInput(Direction.LEFT);
            case Key.Right or Key.D:
                return DetectInput(Direction.RIGHT);
            default:
                return false;
        }
    }

    /// <summary>Steps in a direction. Returns true, because the key is used even if the way is blocked.</summary>
    bool DetectInput(Direction direction)
    {
        boardView?.Move(direction);
        return true;
    }

    /// <summary>Starts the level again, unless it has just been solved.</summary>
    void reTryLogic()
    {
        if (!isSolved) StartLevel(Level);
    }

    /// <summary>
    /// The figures are refreshed before the early return, so the winning move is counted on screen
    /// too. isSolved then lets the level complete only once, even if Moved is called again during
    /// the wait before the result.
    /// </summary>
    void OnMoved()
    {
        RecordMove();
        ShowFigures();
        if (isSolved || !board!.gameWin) return;
        isSolved = true;
        boardView!.PlaySolvedAnimation();
        CompleteLevel(SecondsBeforeResult);
    }

    void ShowFigures()
    {
        // The rows are rebuilt on each call, so the old ones are cleared first. With one of three
        // targets filled, the second row reads "1 / 3".
        figures.Clear();
        figures.Add(Game.Text(Txt.Steps), $"{board!.steps}");
        figures.Add(Game.Text(Txt.Delivered), $"{board.currentCompleteNum} / {board.targetNum}");
    }

    /// <summary>
    /// Centring the single up button over the row of three places it above the down button.
    /// </summary>
    Element CreateArrows()
    {
        var lowerRow = new Row(Gap.Inner)
        {
            CreateArrow("left", Direction.LEFT),
            CreateArrow("down", Direction.DOWN),
            CreateArrow("right", Direction.RIGHT),
        };
        var arrows = new Column(Gap.Inner) { CreateArrow("up", Direction.UP), lowerRow };
        return arrows.AlignChildren(Alignment.Center).AlignSelf(Alignment.Center);
    }

    IconButton CreateArrow(string icon, Direction direction) => new(icon, () => DetectInput(direction), size: ArrowSize)
    {
        Name = $"boxes.{icon}",
        ClickSound = 0,
        AllowsRapidPresses = true,
    };

    internal static class Txt
    {
        public const int Title = 14059;
        public const int Steps = 101003;
        public const int Rules = 777020;
        public const int Delivered = 777021;
        public const int Restart = 777022;
    }
}
