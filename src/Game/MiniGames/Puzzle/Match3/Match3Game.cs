using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.MiniGames.Leisure;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>
/// The screen of the match-3 game. It plays one level after the other. A won level is paid when its celebration ends, or when the
/// player leaves before that.
/// </summary>
public sealed partial class Match3Game : MiniGameScreen
{
    readonly LoadingManager levels;
    readonly Match3Records records;
    readonly Match3ScoreCard scoreCard;
    readonly Match3BoostPanel boostPanel;
    readonly Label hintLabel = new("", TextStyle.Body.Strong, SKColors.White);
    readonly Row hintBar;
    readonly Node fieldLayer;

    /// <summary>Whether a card with the targets opens before each level. Gallery pages and tests turn it off.</summary>
    public bool ShowsStartCard { get; set; } = true;

    /// <summary>The level in play.</summary>
    public LevelManager? Level => level;

    Match3Rules Rules => Life.Match3;

    /// <summary>Whether a level has begun and is neither won nor lost.</summary>
    bool IsLevelOpen => level is { GameStatus: not (GameState.Win or GameState.GameOver) } && hasMoved;

    protected override string? LeaveWarning => IsLevelOpen ? Game.Text(Txt.LeavingLosesLevel) : null;

    public Match3Game(GameStage game) : this(game, ContentFolder.PathOf("levels/match3")) { }

    /// <param name="levelFolder">The folder of the level files.</param>
    public Match3Game(GameStage game, string levelFolder) : base(game, Txt.Title)
    {
        levels = new LoadingManager(levelFolder);
        records = new Match3Records(game.CoreSettings);
        Field.Add(new NightMarketBackdrop());
        fieldLayer = Field.AddChild(new Node { Width = Width, Height = Height });
        scoreCard = LeftColumn.AddChild(new Match3ScoreCard(game));
        boostPanel = RightColumn.AddChild(new Match3BoostPanel(game, PressBoost));
        RightColumn.Add(PuzzleTool.CreateRestart(game, Restart));
        hintBar = new Row { hintLabel }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner));
        hintBar.Visible = false;
        Add(hintBar.Dock(Alignment.Center, Alignment.End).Margin(Gap.Tiny));
    }

    /// <summary>Asks whether to play, and opens the game. On the first day it only says when the game opens.</summary>
    public static void ReadyToMatch3(GameStage game)
    {
        if (game.GlobalTip.ShowIfRefused(game.DataManager.FirstDay.RefusalOfLeisure())) return;
        game.GlobalTip.ShowTipsAddEvent(game.Text(Txt.PlayNow), () => new Match3Game(game).Open());
    }

    protected override void OnEnterStage()
    {
        PrepareLevel();
        base.OnEnterStage();
    }

    /// <summary>Pays a win that is still being celebrated. A level that was begun counts as lost.</summary>
    protected override void Settle()
    {
        if (level?.GameStatus == GameState.Win) PayWin();
        else if (IsLevelOpen || level?.GameStatus == GameState.GameOver) Rules.Lose();
    }

    protected override MiniGameHelp CreateHelp() => new(new Match3ExampleView(), Game.Text(Txt.Rules), "hand", "star", "target")
    {
        Introduction = level == null ? null : FieldGuide.ForField(Game, level, sprites!),
    };

    protected override void OnPress(Touch touch) => SkipAnimation();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Space or Key.Enter or Key.Escape) || !SkipAnimation())
            return (Stage.Focus == null && fieldView?.MoveCursor(key) == true) || base.OnKey(key);
        return true;
    }

    /// <summary>Ends the slide past the fields, or the celebration of a win. Returns whether there was one.</summary>
    bool SkipAnimation()
    {
        if (fieldsFlight != null) EndFieldsFlight();
        else if (celebration != null) SkipCelebration();
        else return false;
        return true;
    }

    void ShowHint(int textId)
    {
        hintLabel.Text = Game.Text(textId);
        hintBar.Visible = true;
    }

    static class Txt
    {
        public const int SoClose = 11020;
        public const int PlayNow = 15209;
        public const int Title = 776000;
        public const int Rules = 776001;
        public const int LeavingLosesLevel = 776010;
        public const int OutOfMoves = 776011;
        public const int OutOfTime = 776012;
        public const int BoiledOver = 776013;

        /// <summary>{0} is the number of moves, seconds, or moves for the pots.</summary>
        public const int MoreMoves = 776014;
        public const int MoreSeconds = 776015;
        public const int MoreForPots = 776016;
        public const int GiveUp = 776017;
        public const int NoMoves = 776018;
        public const int Celebration = 776019;
        public const int CelebrationWithoutMoves = 776059;
        public const int NothingLost = 776028;
        public const int StillMissing = 779604;

        /// <summary>{0} is the level, {1} what is wrong with its file.</summary>
        public const int LevelIsBroken = 776022;
        public const int AimMallet = 776023;
        public const int AimFirecracker = 776024;
        public const int AimFreeMove = 776025;
        public const int NothingToHit = 776026;

        /// <summary>{0} is the name of a boost.</summary>
        public const int NoneLeft = 776027;

        public const int PlayOn = 779801;
        public const int RestartLevel = 776037;

        /// <summary>{0} is the number of rows.</summary>
        public const int RowsBelow = 776039;

        /// <summary>{0} is the price in diamonds now, {1} the next time.</summary>
        public const int PriceRises = 776057;

        /// <summary>From good to best.</summary>
        public static readonly int[] Compliments = [69200, 69201, 776058];
    }
}
