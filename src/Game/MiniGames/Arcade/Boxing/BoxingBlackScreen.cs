using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>Tells in the dark how the player comes to the ring or goes home.</summary>
public sealed class BoxingBlackScreen : Node
{
    const float FadeSeconds = .3f;
    const float Darkness = .62f;
    const float FigureScale = 1.35f;
    const float GroundY = 1010;

    readonly GameStage game;
    readonly string text;
    readonly SceneTalk talk;

    /// <param name="game">The stage.</param>
    /// <param name="textId">The text to tell.</param>
    /// <param name="animation">What the player does.</param>
    /// <param name="next">Called once, when the player goes on.</param>
    public BoxingBlackScreen(GameStage game, int textId, string animation, Action next)
    {
        this.game = game;
        text = game.Text(textId);
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        Add(new RingScenery(Darkness));
        AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), FigureScale).StandAt(Width / 2, GroundY)).Play(animation);
        talk = AddChild(new SceneTalk());
        talk.NextRequested = () =>
        {
            talk.NextRequested = null;
            next();
        };
    }

    /// <summary>Tells a text, and brings the player home afterwards.</summary>
    public static void ShowWayHome(GameStage game, int textId, string animation) =>
        new BoxingBlackScreen(game, textId, animation, () => game.LoadingPanel.readyLoading(SceneName.Home)).Open();

    public void Open() => game.Popups.Open(this);

    protected override void OnEnterStage()
    {
        Opacity = 0;
        FadeTo(1, FadeSeconds);
        Stage.KeyListener = talk;
        talk.ShowNarration(text);
    }
}
