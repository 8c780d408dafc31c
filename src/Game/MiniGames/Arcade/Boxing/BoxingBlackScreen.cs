namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>Tells on a dark screen how the player comes to the ring or goes home.</summary>
public sealed class BoxingBlackScreen : Node
{
    const float FadeSeconds = .3f;
    const float TextWidth = 1000;

    static readonly SKColor Background = Colors.Rgb(0x120c2c);

    readonly Action next;
    bool isLeft;

    /// <param name="game">The stage.</param>
    /// <param name="textId">The text to show.</param>
    /// <param name="next">Called when the player goes on.</param>
    public BoxingBlackScreen(GameStage game, int textId, Action next)
    {
        this.next = next;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        Add(new Column(Gap.Wide)
        {
            new Icon("glove", 96, Theme.Gold).AlignSelf(Alignment.Center),
            new Label(game.Text(textId), TextStyle.Head, SKColors.White).Centered(),
            new Button(game.Text(SharedTxt.Continue)) { Name = "boxing.next-page", Pressed = GoOn }.AlignSelf(Alignment.Center),
        }.FixedWidth(TextWidth).Dock(Alignment.Center, Alignment.Center));
    }

    /// <summary>Shows a text, and brings the player home afterwards.</summary>
    public static void ShowWayHome(GameStage game, int textId) =>
        new BoxingBlackScreen(game, textId, () => game.LoadingPanel.readyLoading(SceneName.Home)).Open(game);

    public void Open(GameStage game) => game.Popups.Open(this);

    protected override void OnEnterStage()
    {
        Opacity = 0;
        FadeTo(1, FadeSeconds);
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape || key.Repeated) return base.OnKey(key);
        GoOn();
        return true;
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Background);

    void GoOn()
    {
        if (isLeft) return;
        isLeft = true;
        next();
    }
}
