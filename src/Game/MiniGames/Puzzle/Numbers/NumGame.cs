using LanternStreet.Core.MiniGames.Numbers;
using LanternStreet.Core.MiniGames.Sudoku;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Puzzle.Numbers;

/// <summary>The number puzzle with wooden chips. Only a check says whether they are right.</summary>
public sealed class NumGame : MiniGameScreen
{
    const int ClipSlot = 10;
    const float ChipSize = 104;
    const float ChipGap = 14;
    const float SecondsBeforeResult = .7f;

    readonly NumSingle board;
    readonly NumBoardView boardView;
    bool isSolved;

    /// <summary>Called after the game has closed.</summary>
    public Action? gameOverAction { get; set; }

    /// <summary>Null, because leaving costs nothing and the board keeps its digits.</summary>
    protected override string? LeaveWarning => null;

    public NumGame(GameStage game) : base(game, Txt.Title)
    {
        board = Life.NumGame.ResumeBoard();
        boardView = new NumBoardView(board);
        boardView.X = (Width - boardView.Width) / 2;
        boardView.Y = (Height - boardView.Height) / 2;
        Field.Add(new SceneryPicture("sudoku/table", Light.Noon, Season.Summer));
        Field.Add(boardView);

        var checkButton = new Button(game.Text(Txt.Check)) { Name = "numbers.check", Icon = "check", Pressed = CheckGameResult };
        var clearButton = new Button(game.Text(Txt.Clear)) { Icon = "broom", Kind = ButtonKind.Secondary, Pressed = ClearInput };
        var answerButton = new Button(game.Text(Txt.ShowAnswer)) { Icon = "film", Kind = ButtonKind.Secondary };
        answerButton.Pressed = ShowVideoTip;
        RightColumn.Add(new FittedBox(CreateChips()));
        RightColumn.Add(new Card
        {
            CostRow(),
            checkButton,
            clearButton,
            answerButton,
        });
    }

    protected override void Settle() => gameOverAction?.Invoke();

    protected override MiniGameHelp CreateHelp() => new(new NumExampleView(), Game.Text(Txt.Rules), "star", "hand", "clock");

    protected override bool OnKey(KeyPress key) => base.OnKey(key) || (!isSolved && boardView.HandleKey(key.Key));

    /// <summary>The box of chips, from 1 to 9.</summary>
    Node CreateChips()
    {
        const float Step = ChipSize + ChipGap;
        var box = new Node { Width = 3 * Step - ChipGap, Height = 3 * Step - ChipGap };
        for (var index = 0; index < SudokuGrid.Size; index++)
        {
            var chip = new DragNum(index + 1, ChipSize) { Pressed = boardView.PutIntoSelected };
            chip.X = index % 3 * Step;
            chip.Y = index / 3 * Step;
            box.Add(chip);
        }
        return box;
    }

    /// <summary>What a check costs.</summary>
    Row CostRow()
    {
        var energy = EffectCaption.ForVitals(Game, -NumGameRules.EnergyCost, 0, 0).Select(cost => cost.ToChip());
        var row = new Row(Gap.Tight) { Justify = Alignment.Center };
        row.Add(DurationText.HoursChip(Game, NumGameRules.Hours));
        return row.WithChildren(energy);
    }

    void ClearInput()
    {
        if (isSolved) return;
        board.ClearInput();
        boardView.ShowDigits();
    }

    void CheckGameResult()
    {
        if (isSolved) return;
        if (Game.GlobalTip.ShowIfRefused(NumGameRules.RefusalOfCheck(board))) return;
        isSolved = Life.NumGame.CheckGameResult(board);
        ShowGameOver();
    }

    void ShowVideoTip()
    {
        if (isSolved) return;
        var watchButton = ClipButton.Create(Game, Game.Text(Txt.ShowAnswer), VideoLogic, ClipReward.NumberPuzzle);
        var cancelButton = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var icon = new IconTile("film", 84, Theme.Good, round: true);
        var title = Game.Text(Txt.ShowAnswer);
        new ConfirmDialog(icon, title, Game.Text(Txt.ClipOffer), CostRow(), cancelButton, watchButton).Open(Game);
    }

    void VideoLogic() => Game.ZumoVideo.LoadRewardAd(ClipReward.NumberPuzzle, 0, ClipSlot, GameWin);

    void GameWin()
    {
        Life.NumGame.GameWin(board);
        isSolved = true;
        boardView.ShowDigits();
        After(SecondsBeforeResult, ShowGameOver);
    }

    void ShowGameOver()
    {
        var verdict = Game.Text(isSolved ? Txt.Solved : Txt.Unsolved);
        var result = new MiniGameResultPanel(isSolved, isSolved ? "star" : "search", verdict, isBesideBoard: true) { CostRow() };
        result.AddChoice(new Button(Game.Text(Txt.Ok)) { Name = "numbers.ok", Pressed = isSolved ? Close : null });
        ShowResult(result);
    }

    internal static class Txt
    {
        public const int Clear = 11174;
        public const int Check = 11175;
        public const int ShowAnswer = 14129;
        public const int ClipOffer = 14130;
        public const int Solved = 15339;
        public const int Unsolved = 15340;
        public const int Ok = 18004;
        public const int Title = 777030;
        public const int Rules = 777031;
    }
}
