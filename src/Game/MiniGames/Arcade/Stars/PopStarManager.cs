using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// The screen of the star game, which is played as a shift. The player may end the shift at any time, and keeps the score
/// and the attribute gains.
/// </summary>
public sealed partial class PopStarManager : Node, ISettlesOnQuit
{
    const float SidebarWidth = 400;
    const float PlayerScale = .86f;
    const float PlayerX = 232;
    const float GroundY = 1046;
    const float SkyScale = 1.7f;
    const float SkyX = -900;

    readonly GameStage game;
    readonly Node boardLayer;
    readonly StarScoreCard scoreCard;
    readonly StarToolPanel toolPanel;
    readonly PersonView playerView;
    readonly Button exitButton;
    readonly Label aimHintLabel = new("", TextStyle.Body.Strong, SKColors.White);
    readonly Row aimHintBar;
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
        AddBackdrop();
        playerView = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PlayerScale).StandAt(PlayerX, GroundY));
        boardLayer = AddChild(new Node { Width = Width, Height = Height });
        scoreCard = new StarScoreCard(game);
        Add(scoreCard.FixedWidth(SidebarWidth).Dock(Alignment.Start, Alignment.Start).Margin(Gap.Edge));
        toolPanel = new StarToolPanel(game, CostDiamond, ShowVideoTip);
        Add(toolPanel.FixedWidth(SidebarWidth).Dock(Alignment.End, Alignment.Start).Margin(Gap.Edge));
        exitButton = new Button(game.Text(PopStarTxt.EndShift))
        {
            Icon = "exit",
            Kind = ButtonKind.Secondary,
            Pressed = ExitGame,
        };
        Add(new Row(Gap.Block)
        {
            new Button(game.Text(Txt.Rules)) { Icon = "help", Kind = ButtonKind.Secondary, Pressed = ShowInfoPanel }.Grow(),
            exitButton.Grow(),
        }.FixedWidth(SidebarWidth).Dock(Alignment.End, Alignment.End).Margin(Gap.Edge));
        aimHintBar = new Row { aimHintLabel }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner));
        Add(aimHintBar.Dock(Alignment.Center, Alignment.End).Margin(Gap.Tiny));
        InitGame();
    }

    /// <summary>Opens the game as a popup, or shows a tip if today's levels are used up.</summary>
    public void StartGame()
    {
        if (Rules.CanPlay) game.Popups.Open(this);
        else game.GlobalTip.showTips(game.Text(Txt.NoMoreToday), 2);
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
            // Escape only focuses the exit button, so that a shift does not end by accident.
            case Key.Escape:
                Stage.MoveFocus(exitButton);
                return true;
            default:
                return false;
        }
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

        /// <summary>From the smallest group to the largest.</summary>
        public static readonly TextRange Compliments = new(69200, 3);
    }
}
