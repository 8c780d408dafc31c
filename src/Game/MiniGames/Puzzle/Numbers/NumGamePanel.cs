namespace LanternStreet.Game.MiniGames.Puzzle.Numbers;

/// <summary>A number puzzle that costs and pays nothing. It can be checked once, and then closes.</summary>
public sealed class NumGamePanel : NumBoardScreen
{
    const float ClosingSeconds = 1;

    protected override string? LeaveWarning => !IsOver && Board.HasInput ? Game.Text(Txt.LeaveWarning) : null;

    protected override int CheckRuleTextId => Txt.CheckRule;

    public NumGamePanel(GameStage game) : base(game, game.DataManager.NumGame.CreateBoard()) =>
        RightColumn.Add(new Card { CreateCheckButton(checkNumGameResult), CreateClearButton() });

    protected override void Settle() { }

    void checkNumGameResult()
    {
        IsOver = true;
        var isSolved = Board.FinishNumSingle();
        if (isSolved) BoardView.PlaySolvedAnimation();
        Game.Sound.Play(isSolved ? Sfx.Success : Sfx.Wrong);
        Game.GlobalTip.showTips(Game.Text(isSolved ? Txt.Solved : Txt.Unsolved), ClosingSeconds);
        After(ClosingSeconds, Close);
    }

    static class Txt
    {
        public const int Solved = 777032;
        public const int Unsolved = 777035;
        public const int CheckRule = 777038;
        public const int LeaveWarning = 777039;
    }
}
