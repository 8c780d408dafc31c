using LanternStreet.Game.MiniGames;

namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// The quick sums game as a popup, outside an exam. It can be replayed any number of times; the last run counts.
/// </summary>
public sealed class OneSecondGame : Sheet
{
    const float HiddenY = -800;
    const float SlideSeconds = .4f;
    const float ExitSeconds = .6f;

    readonly GameStage game;
    readonly QuickSumsView run;
    readonly LanternProgressBar progress;

    /// <summary>Holds the result card, and slides in from above when a run ends.</summary>
    readonly Node resultBg;

    readonly Label scoreText = new("", TextStyle.Figure);
    readonly Label bestText = new("", TextStyle.Lead, Theme.Soft);

    /// <summary>Called with the score of the last run when the player leaves.</summary>
    public Action<int>? endAction { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="target">The number of right answers that fills the progress bar.</param>
    public OneSecondGame(GameStage game, int target)
    {
        this.game = game;
        Closable = false;
        // No bitmap cache, since the content changes every frame.
        BitmapCacheMargin = null;
        progress = new LanternProgressBar(target);
        run = new QuickSumsView(game, ExamGameDifficulty.StandaloneSecondsPerSum)
        {
            Scored = () => progress.LitCount = run!.num,
            Ended = showResultPanel,
        };
        var field = new Node { Width = run.Width, Height = run.Height, ClipsChildren = true, ClipRadius = Corner.Card };
        field.Add(run);
        resultBg = field.AddChild(new Node { Width = run.Width, Height = run.Height, Y = HiddenY });
        resultBg.Add(CreateResultCard());
        Body.AlignChildren = Alignment.Center;
        AddSection(Body);
        Add(progress);
        Add(new FittedBox(field));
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

    Column CreateResultCard() => new Column(Gap.Block)
    {
        scoreText.Centered(),
        bestText.Centered(),
        new Row(Gap.Block)
        {
            new Button(game.Text(Txt.Leave)) { Kind = ButtonKind.Secondary, Pressed = EndGame },
            new Button(game.Text(Txt.Again)) { Icon = "again", Pressed = reStartGame },
        },
    }.AlignChildren(Alignment.Center).WithSurface(Surfaces.Sheet, Gap.Huge);

    void showResultPanel()
    {
        game.DataManager.QuickSums.RecordScore(run.num);
        scoreText.Text = string.Format(game.Text(MiniGamesTxt.Score), run.num);
        bestText.Text = string.Format(game.Text(Txt.BestScore), game.PlayerData.oneSecondGameBestScore);
        resultBg.MoveTo(0, 0, SlideSeconds, Ease.OutBack);
    }

    void reStartGame() => resultBg.MoveTo(0, HiddenY, SlideSeconds, Ease.InQuad).Then(InitGame);

    void EndGame() => resultBg.MoveTo(0, HiddenY, ExitSeconds, Ease.InQuad).Then(() => ExitGame(run.num));

    void ExitGame(int score)
    {
        Close();
        endAction?.Invoke(score);
    }

    static class Txt
    {
        public const int Again = 18008;
        public const int Leave = 100004;
        public const int BestScore = 775017;
    }
}
