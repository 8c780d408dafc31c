namespace LanternStreet.Game.Exam.Games;

/// <summary>
/// Quick sums on their own, above whatever is open: <c>new OneSecondGame(game, 8) { endAction = right => … }.Open(game)</c>.
/// It can be played again as often as one likes; the last run counts.
/// </summary>
public sealed class OneSecondGame : Sheet
{
    const int Again = 18008;
    const int Leave = 100004;
    const float Above = -800;
    const float TimeToFall = .4f;
    const float TimeToLeave = .6f;

    readonly GameStage game;
    readonly SumRun run;
    readonly LanternString lanterns;
    readonly Node resultBg;
    readonly Label scoreText = new("", TextStyle.Figure), bestText = new("", TextStyle.Lead, Theme.Soft);

    /// <summary>Receives the right calls of the last run when the player leaves.</summary>
    public Action<int>? endAction { get; init; }

    /// <param name="game">Where it is played.</param>
    /// <param name="target">How many right calls are wanted.</param>
    public OneSecondGame(GameStage game, int target)
    {
        this.game = game;
        Closable = false;
        // It moves all the time.
        BitmapCacheMargin = null;
        lanterns = new LanternString(target);
        run = new SumRun(game, Goals.SecondsForADonor) { Counted = () => lanterns.Lit = run!.num, Ended = showResultPanel };
        var field = new Node { Width = run.Width, Height = run.Height, ClipsChildren = true, ClipRadius = Corner.Card };
        field.Add(run);
        resultBg = field.AddChild(new Node { Width = run.Width, Height = run.Height, Y = Above });
        resultBg.Add(Card());
        Body.AlignChildren = Alignment.Center;
        AddSection(Body);
        Add(lanterns);
        Add(new FittedBox(field));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        InitGame();
    }

    void InitGame()
    {
        lanterns.Lit = 0;
        run.InitGame();
    }

    Column Card() => new Column(Gap.Block)
    {
        scoreText.Centered(),
        bestText.Centered(),
        new Row(Gap.Block)
        {
            new Button(game.Text(Leave)) { Kind = ButtonKind.Secondary, Pressed = EndGame },
            new Button(game.Text(Again)) { Icon = "again", Pressed = reStartGame },
        },
    }.AlignChildren(Alignment.Center).WithSurface(Surfaces.Sheet, Gap.Huge);

    void showResultPanel()
    {
        var life = game.PlayerData;
        life.oneSecondGameBestScore = Math.Max(life.oneSecondGameBestScore, run.num);
        scoreText.Text = $"Now    {run.num}";
        bestText.Text = $"Best    {life.oneSecondGameBestScore}";
        resultBg.MoveTo(0, 0, TimeToFall, Ease.OutBack);
    }

    void reStartGame() => resultBg.MoveTo(0, Above, TimeToFall, Ease.InQuad).Then(InitGame);

    void EndGame() => resultBg.MoveTo(0, Above, TimeToLeave, Ease.InQuad).Then(() => ExitGame(run.num));

    void ExitGame(int r)
    {
        Close();
        endAction?.Invoke(r);
    }
}
