/*
 * Builds the screen of a number puzzle: the board in the middle, the box of chips and the count of
 * empty cells beside it. Clicks on chips and keys go to BoardView, whose Changed callback leads to
 * ShowFigures, which counts the board anew. Derived screens supply the rule about the check and
 * the action behind its button. IsOver shuts off chip clicks, board keys, clearing and checking
 * here.
 */
using LanternStreet.Core.MiniGames.Numbers;
using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Numbers;

/// <summary>A number puzzle on a wooden board, with its box of chips. Only a check says whether they are right.</summary>
public abstract class NumBoardScreen : MiniGameScreen
{
    const float ChipSize = 104;
    const float ChipGap = 14;

    readonly Ledger figures = new();
    readonly DragNum[] chips;

    protected NumSingle Board { get; }

    protected NumBoardView BoardView { get; }

    /// <summary>Whether the board has been judged for the last time, so that it takes no more chips.</summary>
    protected bool IsOver { get; set; }

    /// <summary>The line of the rules that says what a check costs.</summary>
    protected abstract int CheckRuleTextId { get; }

    protected NumBoardScreen(GameStage game, NumSingle board) : base(game, NumGame.Txt.Title)
    {
        Board = board;
        // ShowFigures goes through chips, which is filled only further down, so Changed must not
        // be raised before that.
        BoardView = new NumBoardView(board) { Changed = ShowFigures };
        BoardView.X = (Width - BoardView.Width) / 2;
        BoardView.Y = (Height - BoardView.Height) / 2;
        Field.Add(new SceneryPicture("sudoku/table", Light.Noon, Season.Summer));
        Field.Add(BoardView);
        chips = [.. Enumerable.Range(1, SudokuGrid.Size).Select(digit => new DragNum(digit, ChipSize) { Pressed = PutIntoSelected })];
        LeftColumn.Add(new Card { figures });
        RightColumn.Add(new FittedBox(CreateBox()));
        // Fills in the first figures and dots, since no change has been reported yet.
        ShowFigures();
    }

    protected override MiniGameHelp CreateHelp()
    {
        var rules = $"{Game.Text(Txt.Rules)}\n{Game.Text(CheckRuleTextId)}";
        return new MiniGameHelp(new NumExampleView(), rules, "star", "hand", "check");
    }

    /// <summary>
    /// The base screen comes first, and a key that it takes does not reach the board. Its own keys
    /// still work when the game is over.
    /// </summary>
    protected override bool OnKey(KeyPress key) => base.OnKey(key) || (!IsOver && BoardView.HandleKey(key.Key));

    protected Button CreateClearButton() => new(Game.Text(Txt.Clear))
    {
        Icon = "broom",
        Kind = ButtonKind.Secondary,
        Pressed = ClearInput,
    };

    protected Button CreateCheckButton(Action check) => new(Game.Text(Txt.Check))
    {
        Name = "numbers.check",
        Icon = "check",
        IsCostly = true,
        Pressed = () =>
        {
            // IsOver is tested first, so that a finished game shows no tip about a refusal. The
            // check runs only if ShowIfRefused returns false.
            if (!IsOver && !Game.GlobalTip.ShowIfRefused(NumGameRules.RefusalOfCheck(Board))) check();
        },
    };

    /// <summary>The box of chips, from 1 to 9.</summary>
    Node CreateBox()
    {
        const float Step = ChipSize + ChipGap;
        // Three chips and the two gaps between them: 3 * 118 - 14 = 340.
        var box = new Node { Width = 3 * Step - ChipGap, Height = 3 * Step - ChipGap };
        foreach (var (index, chip) in chips.Index())
        {
            // Fills the box row by row: digit 5 has index 4, so column 1 and row 1, which puts it
            // at (118, 118) in the middle.
            chip.X = index % 3 * Step;
            chip.Y = index / 3 * Step;
            box.Add(chip);
        }
        return box;
    }

    void PutIntoSelected(int digit)
    {
        if (!IsOver) BoardView.PutIntoSelected(digit);
    }

    void ClearInput()
    {
        if (IsOver) return;
        // This changes the board directly and not through BoardView, so the view and the figures
        // both have to be brought up to date here.
        Board.ClearInput();
        BoardView.ShowDigits();
        ShowFigures();
    }

    void ShowFigures()
    {
        var digits = Enumerable.Range(0, SudokuGrid.CellCount).Select(cell => Board[cell]).ToArray();
        figures.Clear();
        figures.Add(Game.Text(Txt.EmptyCells), $"{digits.Count(digit => digit == 0)}");
        // Counts digits whether they are right or wrong, so the dots give no mistake away. If 7
        // stands in five cells, its chip shows 4 dots.
        foreach (var chip in chips) chip.Missing = SudokuGrid.Size - digits.Count(digit => digit == chip.Digit);
    }

    static class Txt
    {
        public const int Clear = 11174;
        public const int Check = 11175;
        public const int Rules = 777031;
        public const int EmptyCells = 777036;
    }
}
