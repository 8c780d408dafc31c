using System.Numerics;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Kite;

/// <summary>The kite among fireworks. A click or a key starts it. The kite follows the pointer, or the arrow keys and WASD.</summary>
public sealed class PlaneGame : EventGameScreen
{
    const float SecondsBeforeResult = 1;
    const float PlayerScale = .62f;
    const float PlayerX = 640;
    const float GroundY = 1050;
    const float HeartSize = 44;
    const float StartHintTop = 540;

    /// <summary>The share of the kite's top speed that a key gives. At full speed small gaps are hard to hit.</summary>
    const float KeySpeedShare = .55f;

    static readonly SKPoint StringEnd = new(738, 856);

    readonly KiteSkyView sky;
    readonly PersonView playerView;
    readonly CountdownCard countdownCard;
    readonly Row hearts = new(Gap.Tight);
    readonly StartHint startHint;
    SKPoint? lastPointer;
    Vector2 target;

    public KiteFlight Flight { get; }

    /// <param name="game">The stage.</param>
    /// <param name="landscape">The art path of the picture that the kite flies in, or empty for a terrace in town.</param>
    public PlaneGame(GameStage game, string landscape = "") : base(game, Txt.Title)
    {
        Flight = new KiteFlight(Life.Random);
        target = Flight.Kite;
        Field.Add(landscape == "" ? new TerraceBackdrop() : new SceneryPicture(landscape, Light.Night, Daylight.SeasonOf(game.PlayerData)));
        sky = Field.AddChild(new KiteSkyView(Flight, StringEnd));
        playerView = Field.AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PlayerScale).StandAt(PlayerX, GroundY));
        playerView.Figure.Turn = .4f;
        playerView.Play("point");
        for (var i = 0; i < KiteFlight.MaxLives; i++) hearts.Add(new Icon("heart", HeartSize, Theme.BrightBad));
        var goal = new Label(game.Text(Txt.Goal), TextStyle.Note, SKColors.White);
        countdownCard = LeftColumn.AddChild(new CountdownCard(game, KiteFlight.Seconds) { goal, hearts });
        startHint = new StartHint(string.Format(game.Text(Txt.StartHint), KiteFlight.Seconds));
        Field.Add(startHint.Dock(Alignment.Center, Alignment.Start).Margin(new Padding(0, StartHintTop, 0, 0)));
        AllowsRapidPresses = true;
    }

    /// <summary>Lets the fireworks begin.</summary>
    internal void Start()
    {
        if (!startHint.Visible) return;
        startHint.Visible = false;
        Stage.Sound.Play(Sfx.Start);
        StartSteps(KiteFlight.StepsPerSecond, Step);
    }

    protected override void OnPress(Touch touch) => Start();

    protected override bool OnKey(KeyPress key)
    {
        if (base.OnKey(key)) return true;
        if (Stage.Focus != null || key.Key == Key.Tab) return false;
        Start();
        return true;
    }

    protected override MiniGameHelp CreateHelp() =>
        new(new KiteExampleView(Game.Random), Game.Text(Txt.Rules), "hand", "rocket", "heart");

    void Step()
    {
        Steer();
        var step = Flight.Step(target);
        countdownCard.ShowSeconds((int)MathF.Ceiling(Flight.SecondsLeft));
        if (step.LaunchedFastBullet) Stage.Sound.Play(Sfx.Stripes);
        if (step.LostLife) ShowHit();
        if (!Flight.IsOver) return;

        sky.ShowEnd();
        if (!Flight.IsWon) playerView.Play("sad");
        var loss = string.Format(Game.Text(Txt.Lost), MathF.Ceiling(Flight.SecondsLeft));
        if (Flight.IsWon) Decide(isWon: true, SecondsBeforeResult, "kite", Txt.WonTitle, Game.Text(Txt.Won));
        else Decide(isWon: false, SecondsBeforeResult, "kite", Txt.LostTitle, loss);
    }

    /// <summary>Sets the target from the keys that are held, else from the pointer if it has moved.</summary>
    void Steer()
    {
        var direction = new Vector2(
            Axis(Key.Right, Key.D) - Axis(Key.Left, Key.A),
            Axis(Key.Up, Key.W) - Axis(Key.Down, Key.S));
        const float keyStep = KiteFlight.KiteSpeed * KeySpeedShare / KiteFlight.StepsPerSecond;
        if (direction != Vector2.Zero) target = Flight.Kite + Vector2.Normalize(direction) * keyStep;
        else if (lastPointer is { } last && last != Stage.Pointer) target = KiteSkyView.ToSky(sky.FromStage(Stage.Pointer));
        lastPointer = Stage.Pointer;

        int Axis(Key arrow, Key letter) => Stage.IsHeld(arrow) || Stage.IsHeld(letter) ? 1 : 0;
    }

    void ShowHit()
    {
        Stage.Sound.Play(Sfx.Explosion);
        sky.ShowHit();
        var heart = hearts.Children[Flight.Lives];
        heart.Pop(.8f);
        heart.FadeTo(.2f, .4f);
    }

    static class Txt
    {
        public const int Title = 775530;
        public const int Rules = 775531;
        public const int Goal = 775532;
        public const int WonTitle = 775533;
        public const int Won = 775534;
        public const int LostTitle = 775535;
        public const int Lost = 775536;
        public const int StartHint = 779601;
    }
}
