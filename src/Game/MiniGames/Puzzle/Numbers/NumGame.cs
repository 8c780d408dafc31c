using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Puzzle.Numbers;

/// <summary>The number puzzle of the computer at home. Every check takes time and energy.</summary>
public sealed class NumGame : NumBoardScreen
{
    const float SecondsBeforeResult = 1.2f;

    /// <summary>Called after the game has closed.</summary>
    public Action? gameOverAction { get; set; }

    /// <summary>Null, because leaving costs nothing and the board keeps its digits.</summary>
    protected override string? LeaveWarning => null;

    protected override int CheckRuleTextId => Txt.CheckRule;

    public NumGame(GameStage game) : base(game, game.DataManager.NumGame.ResumeBoard())
    {
        var answerButton = new Button(game.Text(Txt.ShowAnswer)) { Icon = "film", Kind = ButtonKind.Secondary };
        answerButton.Pressed = ShowVideoTip;
        RightColumn.Add(new Card
        {
            CostRow(),
            CreateCheckButton(CheckGameResult),
            CreateClearButton(),
            answerButton,
        });
    }

    protected override void Settle() => gameOverAction?.Invoke();

    /// <summary>What a check costs.</summary>
    Row CostRow()
    {
        var energy = EffectCaption.ForVitals(Game, -NumGameRules.EnergyCost, 0, 0).Select(cost => cost.ToChip());
        return new Row(Gap.Tight) { Justify = Alignment.Center }
            .WithChildren([.. DurationText.FreeTimeChips(Game, NumGameRules.Hours), .. energy]);
    }

    void CheckGameResult()
    {
        IsOver = Life.NumGame.CheckGameResult(Board);
        ShowGameOver();
    }

    void ShowVideoTip()
    {
        if (IsOver) return;
        var watchButton = ClipButton.Create(Game, Game.Text(Txt.ShowAnswer), VideoLogic, ClipReward.NumberPuzzle);
        var cancelButton = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var title = Game.Text(Txt.ShowAnswer);
        new ConfirmDialog("film", Theme.Good, title, Game.Text(Txt.ClipOffer), CostRow(), cancelButton, watchButton).Open(Game);
    }

    void VideoLogic() => Game.ZumoVideo.LoadRewardAd(ClipReward.NumberPuzzle, GameWin);

    void GameWin()
    {
        Life.NumGame.GameWin(Board);
        IsOver = true;
        BoardView.ShowDigits();
        ShowGameOver();
    }

    void ShowGameOver()
    {
        var verdict = Game.Text(IsOver ? Txt.Solved : Txt.Unsolved);
        var result = new MiniGameResultPanel(IsOver, IsOver ? "star" : "search", verdict, isBesideBoard: true) { CostRow() };

        // A player without energy for another check falls asleep.
        var isLastCheck = IsOver || Game.PlayerData.energy <= 0;
        result.AddChoice(new Button(Game.Text(Txt.Ok)) { Name = "numbers.ok", Pressed = isLastCheck ? Close : null });
        if (IsOver) BoardView.PlaySolvedAnimation();
        After(IsOver ? SecondsBeforeResult : 0, () => ShowResult(result));
    }

    internal static class Txt
    {
        public const int ShowAnswer = 14129;
        public const int ClipOffer = 14130;
        public const int Solved = 15339;
        public const int Unsolved = 15340;
        public const int Ok = 18004;
        public const int Title = 777030;
        public const int CheckRule = 777037;
    }
}
