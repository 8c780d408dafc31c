using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// The screen of the star game, which is played as a shift. The player may end the shift at any time, and keeps the score
/// and the attribute gains.
/// </summary>
public sealed partial class PopStarManager : Node, ISettlesOnQuit
{
    const float SidebarWidth = 430;
    const float PlayerScale = .86f;
    const float PlayerX = 232;
    const float GroundY = 1046;
    const float SkyScale = 1.7f;
    const float SkyX = -900;
    const double TipSeconds = 2;

    readonly GameStage game;
    readonly Node boardLayer;
    readonly StarScoreCard scoreCard;
    readonly StarToolPanel toolPanel;
    readonly PersonView playerView;
    readonly Label hintLabel = new("", TextStyle.Body.Strong, SKColors.White);
    readonly Row hintBar;
    StarBoard board;
    StarBoardView boardView;

    /// <summary>The attribute points of all levels of this shift. They are paid when the shift is settled.</summary>
    Attributes shiftGains;

    /// <summary>Called when the shift ends, with its hours, its work value, the attribute gains and the game type.</summary>
    public required Action<int, int, Attributes, int> WorkResult { get; init; }

    PopStarRules Rules => game.DataManager.PopStar;

    public PopStarManager(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        AddBackdrop();
        playerView = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PlayerScale).StandAt(PlayerX, GroundY));
        boardLayer = AddChild(new Node { Width = Width, Height = Height });
        scoreCard = new StarScoreCard(game);
        Add(scoreCard.FixedWidth(SidebarWidth).Dock(Alignment.Start, Alignment.Start).Margin(Gap.Edge));
        toolPanel = new StarToolPanel(game, CostDiamond, ShowVideoTip);
        Add(toolPanel.FixedWidth(SidebarWidth).Dock(Alignment.End, Alignment.Start).Margin(Gap.Edge));
        var exitButton = new Button(game.Text(PopStarTxt.EndShift))
        {
            Icon = "exit",
            Kind = ButtonKind.Secondary,
            Pressed = ConfirmExit,
        };
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(Txt.Rules)) { Icon = "help", Kind = ButtonKind.Secondary, Pressed = ShowInfoPanel },
            exitButton.Grow(),
        }.FixedWidth(SidebarWidth).Dock(Alignment.End, Alignment.End).Margin(Gap.Edge));
        hintBar = new Row { hintLabel }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner));
        Add(hintBar.Dock(Alignment.Center, Alignment.End).Margin(Gap.Tiny));
        InitGame();
    }

    /// <summary>Opens the game as a popup, or shows a tip if today's levels are used up.</summary>
    public void StartGame()
    {
        if (Rules.CanPlay) game.Popups.Open(this);
        else game.GlobalTip.showTips(game.Text(Txt.NoMoreToday), TipSeconds);
    }

    /// <summary>Opens the rules.</summary>
    public void ShowInfoPanel()
    {
        Rules.MarkRulesShown();
        new InfoPanel(game).Open(game);
    }

    /// <summary>Closes the game and ends the shift, also in the middle of a level.</summary>
    public void ExitGame()
    {
        Remove();
        var life = game.DataManager;
        WorkResult(life.workTimes, life.workValue, shiftGains, WorkRules.GameWithGains);
    }

    public void SettleOnQuit() => ExitGame();

    protected override void OnEnterStage()
    {
        if (!game.PlayerData.PopStarPlayed) After(0, ShowInfoPanel);
    }

    protected override void OnPress(Touch touch) => FastForwardEnding();

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        switch (key.Key)
        {
            case Key.Left or Key.Right or Key.Up or Key.Down when Stage.Focus == null:
                boardView.FocusNearestStar();
                return true;
            case Key.Escape:
                ConfirmExit();
                return true;
            default:
                return false;
        }
    }

    /// <summary>Asks before the shift ends, and says whether it has earned its bonus.</summary>
    internal void ConfirmExit()
    {
        var outcome = game.Text(Rules switch
        {
            { HasWonThisShift: true } => Txt.BonusIsKept,
            { HasReachedTarget: true } => Txt.BoardNotFinished,
            _ => Txt.NoBonusYet,
        });
        var stayButton = new Button(game.Text(Txt.KeepPlaying)) { Kind = ButtonKind.Secondary };
        var exitButton = new Button(game.Text(PopStarTxt.EndShift)) { Pressed = ExitGame };
        new ConfirmDialog("exit", Theme.Main, game.Text(Txt.EndShiftNow), outcome, stayButton, exitButton).Open(game);
    }

    /// <summary>Shows a line of text below the board.</summary>
    void ShowHint(int textId)
    {
        hintLabel.Text = game.Text(textId);
        hintBar.Visible = true;
    }

    /// <summary>Adds the sky and the terrace, cached together as one bitmap.</summary>
    void AddBackdrop()
    {
        var backdrop = AddChild(new Node { Width = Width, Height = Height, BitmapCacheMargin = 0 });
        backdrop.Add(new SceneryPicture("city/sky", Light.Night, Season.Summer)
        {
            Pivot = default,
            Scale = SkyScale,
            X = SkyX,
            BitmapCacheMargin = null,
        });
        backdrop.Add(new SceneryPicture("stars/terrace", Light.Dusk, Season.Summer) { BitmapCacheMargin = null });
    }

    public static class Txt
    {
        public const int Rules = 11022;
        public const int TooLateToShuffle = 15287;
        public const int NoMoreToday = 69216;
        public const int EndShiftNow = 775004;
        public const int BonusIsKept = 775005;
        public const int NoBonusYet = 775006;
        public const int KeepPlaying = 775007;
        public const int NoGroupsLeft = 775008;
        public const int TargetReached = 775024;
        public const int BoardNotFinished = 775025;

        /// <summary>From the smallest group to the largest.</summary>
        public static readonly TextRange Compliments = new(69200, 3);
    }
}
