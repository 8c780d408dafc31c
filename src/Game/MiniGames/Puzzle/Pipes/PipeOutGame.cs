using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Clips;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// The screen of the pipe puzzle. It plays the level that the player has reached, has <see cref="PipeOutRules"/> settle a win,
/// and reports the end to the feature that opened it.
/// </summary>
public sealed class PipeOutGame : Node
{
    const int ClipSlot = 14;
    const string HintClipName = "AD_PipeOutTip";
    const float RopeInset = 110;

    static readonly SKSize MaxBoardSize = new(1040, 1010);

    readonly GameStage game;
    readonly PipeLevelCatalog catalog = new();
    readonly Node boardLayer;
    readonly PipeOutSidebars sidebars;
    PipeBoardView? boardView;

    /// <summary>The diamonds for a solved level.</summary>
    public int addDiamond { get; init; } = PipeOutRules.DefaultDiamonds;

    /// <summary>The free talent points for a solved level.</summary>
    public int addTalent { get; init; } = PipeOutRules.DefaultPoints;

    /// <summary>Called as soon as a win is settled, before its animation.</summary>
    public Action? Won { get; set; }

    /// <summary>Called when the game closes at university or in an event, with 1 if it was solved and 0 if not.</summary>
    public Action<int>? endAction { get; set; }

    /// <summary>Called when the game closes in a course, in a shift or while founding a company.</summary>
    public Action? ExitAction { get; set; }

    /// <summary>Asks the player before an unsolved level is left. Its argument leaves the level.</summary>
    public Action<Action>? ConfirmGiveUp { get; set; }

    public PipeOutType enterType { get; private set; }

    /// <summary>How many times the reward of this level has been paid: 1, or more after a sponsor's clip.</summary>
    public int num { get; private set; } = 1;

    PipeOutRules Rules => game.DataManager.PipeOut;

    PipeOutReward Reward => new(addDiamond, addTalent);

    bool IsSingleAttempt => enterType is PipeOutType.University or PipeOutType.Event;

    public PipeOutGame(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Add(new SceneryPicture("pipes/workshop", Light.Dusk, Season.Autumn));
        boardLayer = AddChild(new Node { Width = Width, Height = Height });
        sidebars = AddChild(new PipeOutSidebars(game, catalog)
        {
            Undo = () => boardView?.Undo(),
            Hint = GiveHint,
            Leave = Leave,
        });
    }

    /// <summary>Starts the level that the player has reached.</summary>
    public void InitGame(PipeOutType type)
    {
        enterType = type;
        num = 1;
        var level = catalog.GetLevel(Rules.StartLevel());
        boardView = new PipeBoardView(game, level, MaxBoardSize) { Solved = GameWin, WinAnimationEnded = ShowResult };
        boardView.X = MathF.Round((Width - boardView.Width) / 2);
        boardView.Y = MathF.Round((Height - boardView.Height) / 2);
        boardLayer.Clear();
        AddRope(boardView.X + RopeInset, boardView.Y);
        AddRope(boardView.X + boardView.Width - RopeInset, boardView.Y);
        boardLayer.Add(boardView);
        sidebars.ShowLevel(level);
    }

    /// <summary>Adds one of the ropes from which the board hangs.</summary>
    void AddRope(float x, float boardTop) =>
        boardLayer.Add(new Polyline(new SKPoint(x, 0), new(x, boardTop + Gap.Tight)) { Color = Theme.Dark, Thickness = 6 });

    /// <summary>Settles the win before its animation, so that quitting meanwhile loses nothing.</summary>
    void GameWin()
    {
        Rules.SettleWin(enterType, Reward);
        Won?.Invoke();
    }

    void ShowResult()
    {
        // The college ends a finished course in its Won callback.
        var isLastLesson = enterType == PipeOutType.Certificate && game.PlayerData.cer == null;
        var result = new PipeOutResultPanel(game, enterType, addDiamond, addTalent, isLastLesson)
        {
            PlayNext = () => InitGame(enterType),
            Leave = () => Exit(isSolved: true),
        };
        result.WatchClip = () => game.ZumoVideo.LoadRewardAd("AD_DiamondReward", 0, ClipSlot, () => MultiplyReward(result));
        sidebars.HideButtons();
        result.Open(game);
    }

    void MultiplyReward(PipeOutResultPanel result)
    {
        Rules.PayClipBonus(Reward, timesPaid: num);
        num = PipeOutRules.ClipMultiplier;
        result.ShowReward(num);
    }

    void GiveHint()
    {
        if (boardView is not { CanGiveHint: true }) return;
        if (!Rules.HasHints)
        {
            OfferHintsForClip();
            return;
        }
        // Spent first, because a hint can solve the level, and a win may save the life.
        Rules.SpendHint();
        boardView.GiveHint();
        sidebars.Refresh();
    }

    void OfferHintsForClip()
    {
        var reward = string.Format(game.Text(Txt.HintsGained), PipeOutRules.HintsPerClip);
        var watchButton = ClipButton.Create(game, reward, () => game.ZumoVideo.LoadRewardAd(HintClipName, 0, ClipSlot, AddHints));
        var declineButton = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        new ConfirmDialog("idea", Theme.Gold, game.Text(Txt.NoHintsLeft), "", declineButton, watchButton).Open(game);
    }

    void AddHints()
    {
        Rules.AddHintsForClip();
        sidebars.Refresh();
    }

    /// <summary>Closes the game. Leaving during the win animation counts as solved.</summary>
    void Leave()
    {
        var isSolved = boardView is { IsGameOver: true };
        if (isSolved || ConfirmGiveUp == null) Exit(isSolved);
        else ConfirmGiveUp(() => Exit(isSolved: false));
    }

    void Exit(bool isSolved)
    {
        Remove();
        if (IsSingleAttempt) endAction?.Invoke(isSolved ? 1 : 0);
        else ExitAction?.Invoke();
    }

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        switch (key.Key)
        {
            case Key.Z or Key.Backspace:
                boardView?.Undo();
                return true;
            case Key.Left or Key.Right or Key.Up or Key.Down when Stage.Focus == null:
                boardView?.FocusFirstCell();
                return true;
            // A single attempt ignores Escape, so that it is not lost by accident.
            case Key.Escape when !IsSingleAttempt:
                Leave();
                return true;
            default:
                return false;
        }
    }

    static class Txt
    {
        public const int NoHintsLeft = 15253;
        public const int HintsGained = 775018;
    }
}
