using LanternStreet.Core.MiniGames.Numbers;

namespace LanternStreet.Game.MiniGames.Puzzle.Numbers;

/// <summary>The number puzzle without chips: the digits are typed, and a check costs nothing and closes the panel.</summary>
public sealed class NumGamePanel : Sheet
{
    const float PanelWidth = 840;
    const float ClosingSeconds = 1;

    readonly GameStage game;
    readonly NumSingle board;
    readonly NumBoardView boardView;

    public NumGamePanel(GameStage game)
    {
        this.game = game;
        board = game.DataManager.NumGame.CreateBoard();
        boardView = new NumBoardView(board);
        FixedWidth = PanelWidth;
        BitmapCacheMargin = null;
        Body.Padding = Gap.Edge;
        AddSection(Body);
        Add(new FittedBox(boardView));
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(NumGame.Txt.Clear)) { Kind = ButtonKind.Secondary, Pressed = ClearInput }.Grow(),
            new Button(game.Text(NumGame.Txt.Check)) { Pressed = checkNumGameResult }.Grow(),
        });
    }

    protected override bool OnKey(KeyPress key) => boardView.HandleKey(key.Key) || base.OnKey(key);

    void ClearInput()
    {
        board.ClearInput();
        boardView.ShowDigits();
    }

    void checkNumGameResult()
    {
        var verdict = board.FinishNumSingle() ? Txt.Solved : Txt.Unsolved;
        game.GlobalTip.showTips(game.Text(verdict), ClosingSeconds);
        After(ClosingSeconds, Close);
    }

    static class Txt
    {
        public const int Solved = 777032;
        public const int Unsolved = 777035;
    }
}
