namespace LanternStreet.Game.MiniGames.Arcade.Bird;

public enum GameState
{
    NotReady,
    Ready,
    Playing,
    Over,
}

/// <summary>
/// A sparrow over the roofs of the street. A touch or the space key makes it flap; every chimney that it passes counts, and
/// the first thing it bumps into ends the run. The first chimneys leave plenty of room.
/// </summary>
public sealed class BirdFlight : Node
{
    public const float FieldWidth = 1240;
    public const float FieldHeight = 620;
    const float Ground = 560;
    const float Pace = 215;
    const float TimeToMourn = 1.2f;
    const float createPipesRate = 3;
    const float WidestGap = 310;
    const float NarrowestGap = 215;
    const float NarrowerEach = 8;
    const int Rules = 220001;

    static readonly SKPoint birdSpawn = new(300, 270);

    readonly GameStage game;
    readonly string scoreName;
    readonly Rooftops roofs;
    readonly Node pipesPanel = new();
    readonly MovingGround ridge;
    readonly Bird player = new();
    readonly Label countText = new("", TextStyle.Title, SKColors.White);
    readonly Row readyPanel;

    float untilNext;
    int made;

    public GameState state { get; private set; }

    /// <summary>Chimneys passed in this run.</summary>
    public int count { get; private set; }

    /// <summary>How far the ways through lie above or below the middle.</summary>
    public float Spread { get; init; } = 110;

    /// <summary>Called after each chimney.</summary>
    public Action? Counted { get; init; }

    /// <summary>Called when the last feather has come down.</summary>
    public Action? Ended { get; init; }

    /// <param name="game">Where it is played.</param>
    /// <param name="scoreName">What stands before the points.</param>
    public BirdFlight(GameStage game, string scoreName)
    {
        this.game = game;
        this.scoreName = scoreName;
        Width = FieldWidth;
        Height = FieldHeight;
        Touchable = true;
        Focusable = true;
        ClipsChildren = true;
        ClipRadius = Corner.Card;
        readyPanel = new Row(Gap.Block)
        {
            new Icon("hand", 44, SKColors.White),
            new Label(game.Text(Rules), TextStyle.Lead, SKColors.White) { MaxWidth = 620 },
        }.WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Block)).Dock(Alignment.Center, Alignment.End).Margin(Gap.Wide);

        Add(roofs = new Rooftops(game.GameData, Width, Ground));
        Add(pipesPanel);
        Add(ridge = new MovingGround(Width, Height - Ground) { Y = Ground });
        Add(player);
        Add(countText.Dock(Alignment.Center, Alignment.Start).Margin(Gap.Edge));
        Add(readyPanel);
    }

    /// <summary>A new sky without chimneys. The sparrow waits.</summary>
    public void InitGame()
    {
        pipesPanel.Clear();
        player.SetFree(birdSpawn);
        count = 0;
        made = 0;
        untilNext = 0;
        state = GameState.NotReady;
        countText.Text = scoreName + count;
        readyPanel.Visible = false;
        roofs.Pace = ridge.Pace = Pace;
    }

    /// <summary>From now on the first touch begins the run.</summary>
    public void GameReadyStart()
    {
        if (state is not (GameState.NotReady or GameState.Over)) return;
        state = GameState.Ready;
        readyPanel.Visible = true;
        // A neighbour that has the focus would hear the space key first.
        if (OnStage) Stage.MoveFocus(this);
    }

    protected override void OnEnterStage() => Stage.KeyListener = this;

    protected override void OnPress(Touch touch) => Flap();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Space || state == GameState.Over) return false;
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
        untilNext -= seconds;
        if (untilNext <= 0) MakePipes();
        foreach (var pipes in pipesPanel.Children.Cast<Pipes>().ToList())
        {
            pipes.X -= Pace * seconds;
            if (pipes.X < -2 * Pipes.Broad) pipes.Remove();
            if (!pipes.Passed && pipes.X + Pipes.Broad / 2 < player.Middle.X) PassOnePip(pipes);
            if (pipes.Hits(player.Middle, Bird.Radius)) GameOver();
            if (state == GameState.Over) return;
        }
        // The sky has no ceiling, but nobody gets lost in it.
        player.Y = Math.Max(player.Y, -player.Height / 2);
        if (player.Middle.Y > Ground - Bird.Radius) GameOver();
    }

    void MakePipes()
    {
        untilNext += createPipesRate;
        // The first one stands where the sparrow is anyway.
        var reach = Spread * Math.Min(1, made / 4f);
        var middle = birdSpawn.Y + 10 + (game.DataManager.Random.NextSingle() * 2 - 1) * reach;
        var gap = Math.Max(NarrowestGap, WidestGap - made * NarrowerEach);
        pipesPanel.Add(new Pipes(middle, gap, Ground + 20) { X = Width });
        made++;
    }

    void PassOnePip(Pipes pipes)
    {
        pipes.Passed = true;
        count++;
        countText.Text = scoreName + count;
        countText.Pop(.3f);
        Stage.Sound.Play(68);
        pipes.Burst(ParticleStyle.Sparks, 12);
        Counted?.Invoke();
    }

    void GameOver()
    {
        state = GameState.Over;
        roofs.Pace = ridge.Pace = 0;
        player.Die();
        pipesPanel.Tremble();
        After(TimeToMourn, () => Ended?.Invoke());
    }
}
