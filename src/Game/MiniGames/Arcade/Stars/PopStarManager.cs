using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>
/// The screen of the star game, which is played as a shift. The player may end the shift at any time, and keeps the score
/// and the attribute gains.
/// </summary>
public sealed partial class PopStarManager : MiniGameScreen
{
    const float PlayerScale = .86f;
    const float PlayerX = 232;
    const float GroundY = 1046;
    const double TipSeconds = 2;

    readonly ShiftTask? task;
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

    PopStarRules Rules => Life.PopStar;

    protected override bool HasSeenRules => Game.PlayerData.PopStarPlayed;

    protected override (int Button, int Question) LeaveTextIds => (MiniGamesTxt.EndShift, MiniGamesTxt.EndShiftNow);

    protected override string LeaveWarning => Game.Text(Rules switch
    {
        { HasWonThisShift: true } => MiniGamesTxt.BonusIsKept,
        { HasReachedTarget: true } => Txt.BoardNotFinished,
        _ => Txt.NoBonusYet,
    });

    /// <param name="game">The stage.</param>
    /// <param name="task">What the game stands for in this shift.</param>
    public PopStarManager(GameStage game, ShiftTask? task = null) : base(game, task?.TitleText ?? Txt.Title)
    {
        this.task = task;
        Field.Add(task == null ? new TerraceBackdrop() : RoomPicture.CreateBackdrop(game, task.RoomArt));
        playerView = Field.AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PlayerScale).StandAt(PlayerX, GroundY));
        boardLayer = Field.AddChild(new Node { Width = Width, Height = Height });
        scoreCard = LeftColumn.AddChild(new StarScoreCard(game));
        toolPanel = RightColumn.AddChild(new StarToolPanel(game, PiecesName, ShowVideoTip));
        hintBar = new Row { hintLabel }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner));
        Add(hintBar.Dock(Alignment.Center, Alignment.End).Margin(Gap.Tiny));
        InitGame();
    }

    /// <summary>Opens the game as a popup, or shows a tip if today's levels are used up.</summary>
    public void StartGame()
    {
        if (Rules.CanPlay) Open();
        else Game.GlobalTip.showTips(Game.Text(Txt.NoMoreToday), TipSeconds);
    }

    /// <summary>Closes the game and ends the shift, also in the middle of a level.</summary>
    public void ExitGame() => Close();

    protected override void Settle() => WorkResult(Life.workTimes, Life.workValue, shiftGains, WorkRules.GameWithGains);

    protected override MiniGameHelp CreateHelp() =>
        new(new StarExampleView(Game.Random, task?.PieceArt), TextWithPieces(Txt.Rules), "hand", "rise", "target");

    protected override void MarkRulesSeen() => Rules.MarkRulesShown();

    protected override void OnPress(Touch touch) => FastForwardEnding();

    /// <summary>What the employer calls the pieces.</summary>
    string PiecesName => Game.Text(task?.PiecesText ?? Txt.Stars);

    string TextWithPieces(int textId) => string.Format(Game.Text(textId), PiecesName);

    /// <summary>Shows a line of text below the board.</summary>
    void ShowHint(int textId)
    {
        hintLabel.Text = TextWithPieces(textId);
        hintBar.Visible = true;
    }

    public static class Txt
    {
        public const int TooLateToShuffle = 15287;
        public const int LastLevelToday = 69215;
        public const int NoMoreToday = 69216;
        public const int Title = 69219;
        public const int Rules = 220012;
        public const int NoBonusYet = 775006;
        public const int NoGroupsLeft = 775008;
        public const int BackToFirstLevel = 775010;
        public const int FinishBoard = 775024;
        public const int BoardNotFinished = 775025;
        public const int Stars = 779802;

        /// <summary>From the smallest group to the largest.</summary>
        public static readonly TextRange Compliments = new(69200, 3);
    }
}
