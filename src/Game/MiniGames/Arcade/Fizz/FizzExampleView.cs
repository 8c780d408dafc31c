namespace LanternStreet.Game.MiniGames.Arcade.Fizz;

/// <summary>The picture of the rules card: a bot plays round after round. It changes no state.</summary>
sealed class FizzExampleView : Node
{
    static readonly SKRect ShownArea = SKRect.Create(340, 30, 1160, 870);

    readonly FizzSceneView scene;

    public FizzExampleView(GameStage game, string bottlePath)
    {
        Width = 560;
        Height = 420;
        ClipsChildren = true;
        ClipRadius = Corner.Card;
        var scale = Width / ShownArea.Width;
        scene = AddChild(new FizzSceneView(game, bottlePath) { IsQuiet = true, Pivot = default, Scale = scale });
        scene.X = -ShownArea.Left * scale;
        scene.Y = -ShownArea.Top * scale;
    }

    protected override void OnEnterStage() => PlayRound();

    void PlayRound()
    {
        var round = new FizzRound(Stage.Random);
        var bot = new FizzBot(round, () =>
        {
            if (round.Grab()) scene.ShowCatch();
        });
        Tick(FizzRound.StepsPerSecond, () =>
        {
            bot.Act();
            scene.Show(round, round.Step());
            if (round.IsRunning) return;
            StopMotions(nameof(PlayRound));
            PlayRound();
        }).Named(nameof(PlayRound));
    }
}
