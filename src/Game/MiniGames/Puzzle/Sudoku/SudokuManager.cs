using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Sudoku;

/// <summary>The sudoku on the puzzle page of the newspaper.</summary>
public sealed class SudokuManager : LeisurePuzzleScreen
{
    const float BoardTop = 148;
    const float FooterBottom = 48;
    const float SecondsBeforeResult = 1.2f;

    static readonly string folder = ContentFolder.PathOf(DataGame.Folder);

    readonly bool isFirstVisit;
    readonly Node boardLayer;
    readonly DigitKey[] digitKeys;
    readonly Button pencilButton;
    readonly Button hintButton;
    SudokuBoard? board;
    SudokuBoardView? boardView;
    bool isSolved;

    SudokuRules Rules => Life.Sudoku;
    int HintsLeft => PuzzleHints.Sudoku.CountOf(Game.PlayerData);

    protected override bool HasSeenRules => !isFirstVisit;

    public SudokuManager(GameStage game) : base(game, Txt.Title, LeisurePuzzle.Sudoku)
    {
        isFirstVisit = Rules.IsFirstVisit;
        Field.Add(new SceneryPicture("sudoku/desk", Light.Noon, Season.Summer));
        Field.Add(CreateMasthead());
        var footer = Paper.PrintedLabel(game.Text(Txt.AnswersOnBack), TextStyle.Note.Size);
        Field.Add(footer.Dock(Alignment.Center, Alignment.End).Margin(new Padding(0, 0, 0, FooterBottom)));
        boardLayer = Field.AddChild(new Node { X = (Width - SudokuBoardView.BoardSize) / 2, Y = BoardTop });

        digitKeys = [.. Enumerable.Range(1, SudokuGrid.Size).Select(CreateDigitKey)];
        pencilButton = PuzzleTool.Create(game, Txt.Notes, "pen", PencilClick);
        hintButton = PuzzleTool.Create(game, MiniGamesTxt.Hint, "idea", GetHint);
        RightColumn.Add(new Grid(3, Gap.Inner).WithChildren(digitKeys));
        RightColumn.Add(new Grid(2, Gap.Inner)
        {
            pencilButton,
            PuzzleTool.Create(game, Txt.Erase, "eraser", EraserClick),
            PuzzleTool.Create(game, MiniGamesTxt.Undo, "undo", OnUndoAction),
            hintButton,
        });
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Rules.RecordVisit();
    }

    protected override void StartLevel(int level)
    {
        var data = DataGame.Load(folder, level);
        board = new SudokuBoard(data);
        // So that the first digit can be typed at once.
        board.Select(data.blocks.FindIndex(block => block.num == 0));
        isSolved = false;
        boardLayer.Clear();
        boardView = boardLayer.AddChild(new SudokuBoardView(board) { BlockClicked = OnBlockClick });
        UpdateUI();
    }

    protected override MiniGameHelp CreateHelp() =>
        new(new SudokuExampleView(), string.Join('\n', Txt.Rules.Select(Game.Text)), "star", "hand", "pen");

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        if (SudokuKeys.DigitOf(key.Key) is not 0 and var digit) SetNumber(digit);
        else if (key.Key is Key.Backspace or Key.Delete) EraserClick();
        else if (key.Key == Key.Z) OnUndoAction();
        else if (Stage.Focus != null) return false;
        else if (key.Key == Key.Space) PencilClick();
        else if (SudokuKeys.CellTowards(board?.CurrentSelectedIndex ?? -1, key.Key) is { } cell) OnBlockClick(cell);
        else return false;
        return true;
    }

    /// <summary>Acts on the board unless it is solved, and shows the result.</summary>
    void Act(Func<SudokuBoard, bool> action, string sound)
    {
        if (board == null || isSolved || !action(board)) return;
        RecordMove();
        Game.Sound.Play(sound);
        UpdateAllBlockUI();
    }

    void UpdateAllBlockUI()
    {
        boardView!.UpdateAllBlockUI();
        UpdateUI();
        if (isSolved || !board!.IsGameCompleted) return;
        isSolved = true;
        boardView.PlaySolvedAnimation();
        CompleteLevel(SecondsBeforeResult);
    }

    void UpdateUI()
    {
        foreach (var key in digitKeys) key.Update(board!);
        pencilButton.Kind = board!.PencilOn ? ButtonKind.Good : ButtonKind.Secondary;
        hintButton.Text = $"{Game.Text(MiniGamesTxt.Hint)} ×{HintsLeft}";
    }

    void OnBlockClick(int index)
    {
        if (board == null || isSolved) return;
        board.Select(index);
        UpdateAllBlockUI();
    }

    void SetNumber(int digit) => Act(board => board.SetNumber(digit), Sfx.Pencil);

    void EraserClick() => Act(board => board.Erase(), Sfx.Eraser);

    void OnUndoAction() => Act(board => board.Undo(), Sfx.Eraser);

    void PencilClick()
    {
        if (board == null || isSolved) return;
        board.PencilOn = !board.PencilOn;
        UpdateUI();
    }

    void GetHint()
    {
        if (board == null || isSolved) return;
        if (HintsLeft <= 0) HintOffer.Open(Game, PuzzleHints.Sudoku, UpdateUI);
        else if (board.CanHint) Act(Rules.GetHint, Sfx.Pencil);
        else Game.GlobalTip.showTips(Game.Text(Txt.ChooseCell), 1.5);
    }

    DigitKey CreateDigitKey(int digit) => new(digit) { Pressed = () => SetNumber(digit) };

    /// <summary>The name of the newspaper and of the page, above the grid.</summary>
    Row CreateMasthead()
    {
        var name = Paper.PrintedLabel(Game.Text(SharedTxt.Newspaper), TextStyle.Figure.Size, bold: true);
        var page = Paper.PrintedLabel(Game.Text(Txt.PuzzlePage), TextStyle.Lead.Size);
        var masthead = new Row(Gap.Block) { name.Grow(), page }.FixedWidth(SudokuBoardView.BoardSize);
        return masthead.Dock(Alignment.Center, Alignment.Start).Margin(new Padding(0, Gap.Wide, 0, 0));
    }

    internal static class Txt
    {
        public const int Title = 15206;
        public const int Notes = 777012;
        public const int Erase = 777013;
        public const int PuzzlePage = 777014;
        public const int ChooseCell = 777015;
        public const int AnswersOnBack = 777016;
        public static readonly int[] Rules = [15307, 777010, 777011];
    }
}
