using LanternStreet.Game.MiniGames;

namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// The quick sums game as a popup, outside an exam. It can be replayed any number of times; the last run counts.
/// </summary>
public sealed class OneSecondGame : Sheet, ISettlesOnQuit
{
    const float HiddenY = -800;
    const float SlideSeconds = .4f;
    const float ExitSeconds = .6f;

    readonly GameStage game;
    readonly int target;
    readonly QuickSumsView run;
    readonly LanternProgressBar progress;

    /// <summary>Holds the result card, and slides in from above when a run ends.</summary>
    readonly Node resultBg;

    /// <summary>Whether the result card is on its way out, so that its buttons must not act again.</summary>
    bool isLeavingResult;

    /// <summary>Called with the score of the last run when the player leaves.</summary>
    public Action<int>? endAction { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="target">The number of right answers that passes.</param>
    /// <param name="examiner">Who sets the sums, or null for the usual person.</param>
    public OneSecondGame(GameStage game, int target, SumsExaminer? examiner = null)
    {
        this.game = game;
        this.target = target;
        Closable = false;
        // No bitmap cache, since the content changes every frame.
        BitmapCacheMargin = null;
        progress = new LanternProgressBar(target);
        run = new QuickSumsView(game, ExamGameDifficulty.StandaloneSecondsPerSum, examiner)
        {
            Scored = ShowProgress,
            Ended = showResultPanel,
        };
        var field = new Node { Width = run.Width, Height = run.Height, ClipsChildren = true, ClipRadius = Corner.Card };
        field.Add(run);
        resultBg = field.AddChild(new Node { Width = run.Width, Height = run.Height, Y = HiddenY });
        Body.AlignChildren = Alignment.Center;
        AddSection(Body);
        Add(progress);
        Add(new FittedBox(field));
    }

    /// <summary>Reports a run that has passed. Any other is dropped, because quitting the game is not giving up.</summary>
    public void SettleOnQuit()
    {
        if (run.num >= target) ExitGame(run.num);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        InitGame();
    }

    void InitGame()
    {
        progress.LitCount = 0;
        run.InitGame();
    }

    void ShowProgress()
    {
        progress.LitCount = run.num;
        if (run.num != target) return;
        Stage.Sound.Play(Sfx.Success);
        progress.Burst(ParticleStyle.Confetti, 60);
        run.Praise(game.Text(Txt.Passed));
    }

    Column CreateResultCard()
    {
        var hasPassed = run.num >= target;
        var verdict = hasPassed ? game.Text(Txt.Passed) : string.Format(game.Text(Txt.NotPassed), target);
        var score = new Label(string.Format(game.Text(MiniGamesTxt.Score), run.num), TextStyle.Figure);
        var best = string.Format(game.Text(Txt.BestScore), game.PlayerData.oneSecondGameBestScore);
        var leaveButton = new Button(game.Text(hasPassed ? Txt.Leave : Txt.GiveUp))
        {
            Name = "sums.leave",
            Kind = hasPassed ? ButtonKind.Main : ButtonKind.Secondary,
            Pressed = EndGame,
        };
        var againButton = new Button(game.Text(Txt.Again))
        {
            Icon = "again",
            Kind = hasPassed ? ButtonKind.Secondary : ButtonKind.Main,
            Pressed = reStartGame,
        };
        var card = new Column(Gap.Inner)
        {
            new Row(Gap.Wide) { score, new Label(best, TextStyle.Lead, Theme.Soft) }.AlignSelf(Alignment.Center),
            new Label(verdict, TextStyle.Body.Strong, hasPassed ? Theme.Good : Theme.Bad).Centered(),
            new Row(Gap.Block) { leaveButton, againButton }.AlignSelf(Alignment.Center),
        };
        card.Justify = Alignment.Center;
        return card.WithSurface(Surfaces.Sheet, Gap.Edge);
    }

    void showResultPanel()
    {
        game.DataManager.QuickSums.RecordScore(run.num);
        isLeavingResult = false;
        resultBg.Clear();
        // Above the keys, so that a late click on one of them cannot give up.
        var area = QuickSumsView.DisplayArea;
        var card = CreateResultCard().FixedWidth(area.Width).FixedHeight(area.Height);
        resultBg.Add(card.Dock(Alignment.Start, Alignment.Start).Margin(new Padding(area.Left, area.Top, 0, 0)));
        run.HideSum();
        resultBg.MoveTo(0, 0, SlideSeconds, Ease.OutBack);
    }

    void reStartGame() => HideResult(SlideSeconds, InitGame);

    void EndGame() => HideResult(ExitSeconds, () => ExitGame(run.num));

    void HideResult(float seconds, Action then)
    {
        if (isLeavingResult) return;
        isLeavingResult = true;
        resultBg.MoveTo(0, HiddenY, seconds, Ease.InQuad).Then(then);
    }

    void ExitGame(int score)
    {
        Close();
        endAction?.Invoke(score);
    }

    static class Txt
    {
        public const int Again = 18008;
        public const int Leave = 100004;
        public const int Passed = 741075;
        public const int NotPassed = 741076;
        public const int GiveUp = 741077;
        public const int BestScore = 775017;
    }
}
