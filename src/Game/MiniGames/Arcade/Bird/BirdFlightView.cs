namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>
/// The playing field of the sparrow game, used by the internet café and the exam. A click or Space flaps, each chimney passed
/// scores, and any collision ends the run.
/// </summary>
public sealed class BirdFlightView : Node
{
    public const float FieldWidth = 1240;
    public const float FieldHeight = 620;

    const float GroundY = 560;
    const float ScrollSpeed = 215;
    const float SecondsAfterCrash = 1.2f;

    /// <summary>The seconds between two obstacles.</summary>
    const float createPipesRate = 3;


    static readonly SKPoint birdSpawn = new(300, 270);

    readonly GameStage game;
    readonly RooftopBackdrop backdrop;
    readonly Node pipesPanel = new();
    readonly MovingGround ground;
    readonly Bird player = new();
    readonly Label countText = new("", TextStyle.Head, SKColors.White);
    readonly Row readyPanel;

    float secondsToNextObstacle;

    public GameState state { get; private set; }

    /// <summary>The chimneys passed in this run.</summary>
    public int count { get; private set; }

    public string ScoreText => string.Format(game.Text(MiniGamesTxt.Score), count);

    /// <summary>The height of all gaps.</summary>
    public float GapHeight { get; init; } = 220;

    /// <summary>The largest random vertical offset of a gap.</summary>
    public float MaxGapOffset { get; init; } = 110;

    /// <summary>Called after each chimney that is passed.</summary>
    public Action? Scored { get; init; }

    /// <summary>Called a moment after the crash.</summary>
    public Action? Ended { get; init; }

    public BirdFlightView(GameStage game)
    {
        this.game = game;
        Width = FieldWidth;
        Height = FieldHeight;
        Touchable = true;
        AllowsRapidPresses = true;
        Focusable = true;
        ClipsChildren = true;
        ClipRadius = Corner.Card;
        readyPanel = new Row(Gap.Block)
        {
            new Icon("hand", 44, SKColors.White),
            new Label(game.Text(Txt.Rules), TextStyle.Lead, SKColors.White) { MaxWidth = 860 },
        }.WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Block)).Dock(Alignment.Center, Alignment.End).Margin(Gap.Wide);

        backdrop = AddChild(new RooftopBackdrop(game.GameData, Width, GroundY));
        Add(pipesPanel);
        ground = AddChild(new MovingGround(Width, Height - GroundY) { Y = GroundY });
        Add(player);
        var scorePill = new Row { countText }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tiny));
        // On the roof below the chimneys, where it covers none of the obstacles.
        Add(scorePill.Dock(Alignment.Start, Alignment.End).Margin(Gap.Tiny));
        Add(readyPanel);
    }

    /// <summary>Resets the run. Input is ignored until <see cref="GameReadyStart"/>.</summary>
    public void InitGame()
    {
        pipesPanel.Clear();
        player.SetFree(birdSpawn);
        count = 0;
        secondsToNextObstacle = 0;
        state = GameState.NotReady;
        countText.Text = ScoreText;
        readyPanel.Visible = false;
        SetScenerySpeed(ScrollSpeed);
    }

    /// <summary>Shows the rules, and lets the next flap start the run.</summary>
    public void GameReadyStart()
    {
        if (state is not (GameState.NotReady or GameState.Over)) return;
        state = GameState.Ready;
        readyPanel.Visible = true;
        // Otherwise a focused button would get the space key first.
        if (OnStage) Stage.MoveFocus(this);
    }

    protected override void OnEnterStage() => Stage.KeyListener = this;

    protected override void OnPress(Touch touch) => Flap();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Space or Key.Up or Key.W) || state is not (GameState.Ready or GameState.Playing)) return false;
        if (!key.Repeated) Flap();
        return true;
    }

    void Flap()
    {
        if (state == GameState.Ready) GameStart();
        if (state == GameState.Playing) player.Fly();
    }

    void GameStart()
    {
        readyPanel.Visible = false;
        player.SetControl();
        state = GameState.Playing;
    }

    protected override void Update(float seconds)
    {
        if (state != GameState.Playing) return;
        secondsToNextObstacle -= seconds;
        if (secondsToNextObstacle <= 0) AddObstacle();
        foreach (var obstacle in pipesPanel.Children.Cast<Pipes>().ToList())
        {
            obstacle.X -= ScrollSpeed * seconds;
            if (obstacle.X < -2 * Pipes.ObstacleWidth) obstacle.Remove();
            if (!obstacle.IsPassed && obstacle.X + Pipes.ObstacleWidth / 2 < player.Center.X) PassOnePip(obstacle);
            if (obstacle.CollidesWith(player.Center, Bird.Radius)) GameOver();
            if (state == GameState.Over) return;
        }
        // The top edge stops the sparrow without ending the run.
        player.Y = Math.Max(player.Y, -player.Height / 2);
        if (player.Center.Y > GroundY - Bird.Radius) GameOver();
    }

    void AddObstacle()
    {
        secondsToNextObstacle += createPipesRate;
        var offset = (game.DataManager.Random.NextSingle() * 2 - 1) * MaxGapOffset;
        pipesPanel.Add(new Pipes(birdSpawn.Y + offset, GapHeight, GroundY + 20) { X = Width });
    }

    /// <summary>Scores an obstacle that the sparrow has passed.</summary>
    void PassOnePip(Pipes obstacle)
    {
        obstacle.IsPassed = true;
        count++;
        countText.Text = ScoreText;
        countText.Pop(.3f);
        Stage.Sound.Play(Sfx.BirdPoint);
        obstacle.Burst(ParticleStyle.Sparks, 12);
        Scored?.Invoke();
    }

    void GameOver()
    {
        state = GameState.Over;
        SetScenerySpeed(0);
        player.Die();
        pipesPanel.Tremble();
        After(SecondsAfterCrash, () => Ended?.Invoke());
    }

    void SetScenerySpeed(float speed)
    {
        backdrop.Speed = speed;
        ground.Speed = speed;
    }

    static class Txt
    {
        public const int Rules = 220001;
    }
}
