using LanternStreet.Core.MiniGames.Ball;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Game.MiniGames.Arcade.Ball;

/// <summary>
/// The screen of the ball escape, which is played as a shift. A click, Space or the up arrow starts the ball, and then makes it
/// jump. The player may end the shift at any time, and keeps what the cleared levels have earned.
/// </summary>
public sealed class BallLevelManager : MiniGameScreen
{
    const float SecondsBeforeResult = .3f;
    const float SecondsBeforeFocus = .1f;
    const float ShadeHeight = 190;
    const int StepsBetweenMeters = 10;

    readonly BallSkyline skyline;
    readonly Node levelLayer;
    readonly StartHint startHint;
    readonly ShiftTask? task;
    readonly Label pointsLabel = new("", TextStyle.Title, SKColors.White);
    readonly Meter wayMeter = new(0, Theme.Gold, 14);
    readonly Label levelsLeftLabel = new("", TextStyle.Note, SKColors.White);
    BallLevelView? view;
    BallPlayer ball;
    bool startGame;
    bool isJumpPressed;
    IReadOnlyList<int> demoJumps = [];

    /// <summary>The steps to the goal. Null if the solver finds no way to it.</summary>
    int? courseSteps;

    /// <summary>The ball that came farthest in this level, and the level.</summary>
    (BallPlayer Ball, int Level) bestTry;

    /// <summary>The folder of the levels.</summary>
    public string LevelFolder { get; init; } = ContentFolder.PathOf(LevelLoader.Folder);

    /// <summary>Called when the shift ends, with its hours, the points, the attribute gains and the game type.</summary>
    public required Action<int, int, Attributes, int> WorkResult { get; init; }

    /// <summary>The ball as it is now.</summary>
    public BallPlayer Ball => ball;

    BallEscapeRules Rules => Life.BallEscape;

    int LevelsLeft => ShiftGame.Ball.LevelsLeft(Life);

    protected override (int Button, int Question) LeaveTextIds => (MiniGamesTxt.EndShift, MiniGamesTxt.EndShiftNow);

    protected override string LeaveWarning => Game.Text(Life.workValue > 0 ? MiniGamesTxt.BonusIsKept : Txt.NoBonusYet);

    /// <param name="game">The stage.</param>
    /// <param name="task">What the game stands for in this shift.</param>
    public BallLevelManager(GameStage game, ShiftTask? task = null) : base(game, task?.TitleText ?? Txt.Title)
    {
        this.task = task;
        AllowsRapidPresses = true;
        skyline = Field.AddChild(new BallSkyline());
        levelLayer = Field.AddChild(new Node { Width = Width, Height = Height });
        Field.Add(new TopShade { Width = Width, Height = ShadeHeight, BitmapCacheMargin = 0 });
        LeftColumn.Add(new Column(Gap.Tiny)
        {
            new Row(Gap.Inner)
            {
                new Icon("star", 36, Theme.Gold),
                new Label(game.Text(SharedTxt.TalentPoints), TextStyle.Body, SKColors.White).Grow(),
                pointsLabel,
            },
            levelsLeftLabel,
            wayMeter,
        }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Inner)));
        startHint = new StartHint(game.Text(Txt.StartHint));
        Add(startHint.Dock(Alignment.Center, Alignment.Center));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        StartLevel();
    }

    protected override MiniGameHelp CreateHelp() => new(new BallExampleView(task), TextWithBall(Txt.Rules), "hand", "warn", "target");

    /// <summary>A text with what the employer calls the ball.</summary>
    string TextWithBall(int textId) => string.Format(Game.Text(textId), Game.Text(task?.BallText ?? Txt.Parcel));

    protected override void Settle() => WorkResult(Life.workTimes, Life.workValue, default, ShiftGame.Ball.GameType);

    /// <summary>Lets the ball clear the level by itself. The first steps are played at once.</summary>
    internal void PlayDemo(int stepsAtOnce)
    {
        demoJumps = BallSolver.Solve(LevelLoader.Load(LevelFolder, Rules.Level))!;
        StartOrJump();
        while (ball.Steps < stepsAtOnce && !ball.IsOver) Step();
    }

    /// <summary>Lets the ball run until it is lost.</summary>
    internal void PlayLostRun()
    {
        StartOrJump();
        while (!ball.IsOver) Step();
    }

    protected override void OnPress(Touch touch) => StartOrJump();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Space or Key.Up or Key.W)) return base.OnKey(key);
        if (!key.Repeated) StartOrJump();
        return true;
    }

    void StartOrJump()
    {
        if (startGame)
        {
            isJumpPressed = true;
            return;
        }
        if (view == null) return;
        startGame = true;
        startHint.Visible = false;
        StartSteps(BallPlayer.StepsPerSecond, Step);
    }

    /// <summary>Loads the level afresh, so that a changed file counts at the next try.</summary>
    void StartLevel()
    {
        StopSteps();
        levelLayer.Clear();
        view = null;
        startGame = false;
        isJumpPressed = false;
        wayMeter.Value = 0;
        if (bestTry.Level != Rules.Level) bestTry = default;
        ShowLevel(Rules.Level);
        ShowShift();
        try
        {
            var level = LevelLoader.Load(LevelFolder, Rules.Level);
            ball = new BallPlayer(level);
            courseSteps = BallSolver.CountSteps(level);
            view = levelLayer.AddChild(new BallLevelView(level, ball, Width, Height, task: task) { Moved = skyline.MoveTo });
            if (bestTry.Level != 0) view.MarkBestTry(bestTry.Ball);
        }
        catch (BallLevelException error)
        {
            ShowNoLevelPanel(error);
        }
        startHint.Visible = view != null;
    }

    void ShowShift()
    {
        pointsLabel.Text = $"+{Life.workValue}";
        levelsLeftLabel.Text = string.Format(Game.Text(MiniGamesTxt.LevelsLeftInShift), LevelsLeft);
    }

    void Step()
    {
        var events = ball.Step(isJumpPressed || demoJumps.Contains(ball.Steps));
        isJumpPressed = false;
        view!.ShowStep(ball, events);
        if (events.HasFlag(BallEvents.Jumped)) Stage.Sound.Play(Sfx.BallJump);
        if (events.HasFlag(BallEvents.Turned)) Stage.Sound.Play(Sfx.PipeTurn);
        if (ball.IsOver || ball.Steps % StepsBetweenMeters == 0) wayMeter.Value = ShareOfWay(ball);
        if (bestTry.Level != 0 && ball.Steps == bestTry.Ball.Steps + 1)
        {
            view.PassBestTry();
            Stage.Sound.Play(Sfx.BirdPoint);
        }
        if (!ball.IsOver) return;

        StopSteps();
        if (ball.IsAtGoal) Rules.ClearLevel();
        else Stage.Sound.Play(Sfx.BallLost);
        ShowShift();
        After(SecondsBeforeResult, () => ShowLevelResult(ball.IsAtGoal));
    }

    internal void ShowLevelResult(bool isWon)
    {
        var hasTime = LevelsLeft > 0;
        var title = Game.Text(isWon ? MiniGamesTxt.LevelWon : Txt.NotDelivered);
        var result = new MiniGameResultPanel(isWon, isWon ? "target" : "undo", title)
        {
            PlaysEffects = isWon,
        };
        if (isWon)
        {
            var chips = ShiftRewardChips.Of(Game, ShiftGame.Ball);
            result.Add(new Row(Gap.Tight).WithChildren(chips).AlignSelf(Alignment.Center));
        }
        if (ball.IsDead) AddLossNotes(result);
        result.AddNote(Game.Text(NoteOf(isWon, hasTime)));
        AddEndShiftChoice(result, hasTime ? ButtonKind.Secondary : ButtonKind.Main);
        var caption = Game.Text(isWon ? MiniGamesTxt.NextLevel : SharedTxt.TryAgain);
        var againButton = new Button(caption) { Name = "ball.again", Pressed = StartLevel };
        if (hasTime) result.AddChoice(againButton);
        ShowResult(result);

        // So that Space leads on, too. A hidden button cannot have the focus, so the panel must have begun to appear.
        if (hasTime && Stage.IsUsingKeyboard) result.After(SecondsBeforeFocus, () => Stage.MoveFocus(againButton));
    }

    /// <summary>Says what ended the run and how far it went, and keeps the farthest one as the mark to beat.</summary>
    void AddLossNotes(MiniGameResultPanel result)
    {
        result.AddNote(TextWithBall(Txt.Losses[ball.Loss - BallLoss.Wall]));
        var isFirst = bestTry.Level == 0;
        var isBest = ball.Steps > bestTry.Ball.Steps;
        if (isBest) bestTry = (ball, Rules.Level);
        if (courseSteps == null) return;
        var text = Game.Text(isFirst ? Txt.Way : isBest ? Txt.BestWay : Txt.WayAndBest);
        result.AddNote(string.Format(text, PercentOfWay(ball), PercentOfWay(bestTry.Ball)));
    }

    /// <summary>How much of the way to the goal a ball has made, from 0 to 1.</summary>
    float ShareOfWay(BallPlayer player) => courseSteps is { } steps ? Math.Min(1, (float)player.Steps / steps) : 0;

    /// <summary>At most 99, because the goal was not reached.</summary>
    int PercentOfWay(BallPlayer player) => Math.Min(99, (int)(100 * ShareOfWay(player)));

    static int NoteOf(bool isWon, bool hasTime)
    {
        if (!hasTime) return MiniGamesTxt.NoTimeForLevel;
        return isWon ? MiniGamesTxt.StopOrPlayAnother : Txt.StopOrTryAgain;
    }

    /// <summary>Says which file cannot be used and why. It can be mended and tried again, or left out.</summary>
    void ShowNoLevelPanel(BallLevelException error)
    {
        var reason = string.Format(Game.Text(error.TextId), error.Values);
        ErrorOutput.WriteLine($"{error.FileName}: {reason}");
        var result = new MiniGameResultPanel(isWon: false, "warn", Game.Text(Txt.LevelUnusable)) { PlaysEffects = false };
        result.Add(new Label(error.FileName, TextStyle.Lead).Centered());
        result.AddNote(reason);
        AddEndShiftChoice(result, ButtonKind.Secondary);
        result.AddChoice(new Button(Game.Text(SharedTxt.TryAgain)) { Kind = ButtonKind.Secondary, Pressed = StartLevel });
        result.AddChoice(new Button(Game.Text(MiniGamesTxt.NextLevel)) { Name = "ball.skip", Pressed = SkipLevel });
        ShowResult(result);

        void SkipLevel()
        {
            Rules.SkipLevel();
            StartLevel();
        }
    }

    void AddEndShiftChoice(MiniGameResultPanel result, ButtonKind kind) =>
        result.AddChoice(new Button(Game.Text(MiniGamesTxt.EndShift)) { Name = "ball.end", Kind = kind, Pressed = Close });

    /// <summary>Darkens the top of the view, where the score and the buttons lie over tall levels.</summary>
    sealed class TopShade : Node
    {
        protected override void Draw(SKCanvas canvas) =>
            canvas.GradientBox(0, 0, Width, Height, Theme.Shadow.Fade(.6f), Theme.Shadow.Fade(0));
    }

    static class Txt
    {
        public const int Title = 778502;
        public const int StartHint = 778503;
        public const int Rules = 778504;
        public const int NoBonusYet = 778505;
        public const int LevelUnusable = 778506;
        public const int NotDelivered = 778507;
        public const int StopOrTryAgain = 779201;
        public const int Parcel = 779803;

        /// <summary>One for each <see cref="BallLoss"/>, from <see cref="BallLoss.Wall"/> on.</summary>
        public static readonly TextRange Losses = new(779400, 4);

        /// <summary>{0} is how much of the way was made, in percent, and {1} the most of any try.</summary>
        public const int BestWay = 779404;
        public const int WayAndBest = 779405;
        public const int Way = 779406;
    }
}
