/*
 * Runs the sums game as a screen of its own, passed when a run reaches the target number. Entering
 * the stage starts a run; the view then calls ShowProgress when it scores and showResultPanel when
 * it ends. From the panel the player starts again through InitGame or asks to leave. Settle hands
 * the number of the last run to endAction, so a worse replay replaces a better one.
 */
using LanternStreet.Game.MiniGames;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Exam.Games;

/// <summary>The quick sums game outside an exam. It can be replayed any number of times; the last run counts.</summary>
public sealed class OneSecondGame : MiniGameScreen
{
    const float BoardScale = 1.25f;
    const float ExampleWidth = 730;
    const float ExampleHeight = 236;

    readonly int target;
    readonly QuickSumsView run;
    readonly LanternProgressBar progress;

    MiniGameResultPanel? resultPanel;

    /// <summary>Called with the score of the last run when the player leaves.</summary>
    public Action<int>? endAction { get; init; }

    /// <summary>
    /// Null once the target is reached, since leaving then gives nothing up.
    /// </summary>
    protected override string? LeaveWarning => HasPassed ? null : string.Format(Game.Text(Txt.GivingUpIsFinal), target);

    protected override bool IsRunning => run.countdown;

    /// <summary>
    /// Looks at the present run only; a pass in an earlier run is not kept here.
    /// </summary>
    bool HasPassed => run.num >= target;

    /// <param name="game">The stage.</param>
    /// <param name="target">The number of right answers that passes.</param>
    /// <param name="examiner">Who sets the sums, or null for the usual person.</param>
    public OneSecondGame(GameStage game, int target, SumsExaminer? examiner = null) : base(game, Txt.Title)
    {
        this.target = target;
        examiner ??= SumsExaminer.AuntieHua;
        progress = new LanternProgressBar(target);
        run = new QuickSumsView(game, ExamGameDifficulty.StandaloneSecondsPerSum, examiner, showsRoom: false)
        {
            Pivot = default,
            Scale = BoardScale,
            Scored = ShowProgress,
            Ended = showResultPanel,
        };
        // With the pivot in the upper left corner the view grows to the right and down, so its
        // size has to be multiplied by the scale to centre it and to keep it above the lower edge.
        run.X = (Width - run.Width * BoardScale) / 2;
        run.Y = Height - run.Height * BoardScale - Gap.Edge;
        Field.AddChild(new RoomView(examiner.Room, game, Daylight.LightOf(game.PlayerData), Daylight.SeasonOf(game.PlayerData))).ZoomBelowSign();
        Field.Add(run);
        LeftColumn.Add(new Column { progress.AlignSelf(Alignment.Center) }.WithSurface(Surfaces.Card, Gap.Inner));
    }

    /// <summary>Reports a run that has passed. Any other is dropped, because quitting the game is not giving up.</summary>
    public override void SettleOnQuit()
    {
        if (HasPassed) Close();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        InitGame();
    }

    protected override void Settle()
    {
        // Null when the player leaves in the middle of a run, as no panel is open then.
        resultPanel?.Close();
        // A run left before its end has not come through showResultPanel, so its score is recorded
        // here.
        Life.QuickSums.RecordScore(run.num);
        endAction?.Invoke(run.num);
    }

    protected override MiniGameHelp CreateHelp()
    {
        var example = new SumDisplay { Width = ExampleWidth, Height = ExampleHeight };
        // Shows a first sum at once; otherwise the example would stay blank until the first tick.
        ShowNextSum();
        example.Tick(1, ShowNextSum);
        return new MiniGameHelp(example, string.Format(Game.Text(Txt.Rules), target), "check", "hourglass", "star");

        void ShowNextSum() => example.Show(SumQuestion.CreateRandom(Game.Random), count: 0);
    }

    void InitGame()
    {
        // Forgets the panel of the previous run, so that Settle does not close it again during
        // this one.
        resultPanel = null;
        progress.LitCount = 0;
        run.InitGame();
    }

    void ShowProgress()
    {
        progress.LitCount = run.num;
        // Tests for equality, so the celebration comes once in a run: with a target of 10 it
        // starts at 10 and is not repeated at 11.
        if (run.num != target) return;
        Stage.Sound.Play(Sfx.Success);
        progress.Burst(ParticleStyle.Confetti, 60);
        run.Praise(Game.Text(Txt.Passed));
    }

    void showResultPanel()
    {
        // Recorded before the best score is read for the note below, so that the note can take
        // this run into account.
        Life.QuickSums.RecordScore(run.num);
        resultPanel = new MiniGameResultPanel(HasPassed, "star", string.Format(Game.Text(MiniGamesTxt.Score), run.num));
        resultPanel.AddNote(HasPassed ? Game.Text(Txt.Passed) : string.Format(Game.Text(Txt.NotPassed), target));
        resultPanel.AddNote(string.Format(Game.Text(Txt.BestScore), Game.PlayerData.oneSecondGameBestScore));
        // The emphasis follows the result: leaving is the main button after a pass, another try
        // after a miss.
        var leaveButton = new Button(Game.Text(HasPassed ? Txt.Leave : Txt.GiveUp))
        {
            Name = "sums.leave",
            Kind = HasPassed ? ButtonKind.Main : ButtonKind.Secondary,
            Pressed = AskToLeave,
        };
        var againButton = new Button(Game.Text(Txt.Again))
        {
            Name = "sums.again",
            Icon = "again",
            Kind = HasPassed ? ButtonKind.Secondary : ButtonKind.Main,
            Pressed = InitGame,
        };
        // The panel stays open while the player is asked, so there is something to return to if
        // the answer is no. Settle closes it.
        resultPanel.AddChoice(leaveButton, closes: false);
        resultPanel.AddChoice(againButton);
        ShowResult(resultPanel);
    }

    /// <summary>
    /// Ids for Game.Text. GivingUpIsFinal, Rules and NotPassed are formatted with the target,
    /// BestScore with the best score.
    /// </summary>
    static class Txt
    {
        public const int Again = 18008;
        public const int Leave = 100004;
        public const int Passed = 741075;
        public const int GivingUpIsFinal = 741076;
        public const int GiveUp = 741077;
        public const int Title = 742001;
        public const int Rules = 742002;
        public const int NotPassed = 742003;
        public const int BestScore = 775017;
    }
}
