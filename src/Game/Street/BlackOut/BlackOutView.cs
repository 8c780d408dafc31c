namespace LanternStreet.Game.Street.BlackOut;

/// <summary>The content of a black-out: a picture, a text and buttons.</summary>
sealed record BlackOutPage(Node Picture, string Text, params IReadOnlyList<Button> Buttons);

/// <summary>The dark full-screen layer of a black-out. It hides the game and blocks all input to it.</summary>
sealed class BlackOutView : Node
{
    const float DarkenSeconds = .3f;
    const float BrightenSeconds = .8f;
    const float MaxTextWidth = 1400;

    static readonly SKColor DarkColor = Colors.Rgb(0x120c2c);

    float darkness;

    public BlackOutView()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
    }

    public Tween FadeToDark() => Animate(DarkenSeconds, SetDarkness);

    /// <summary>Fades out. The page's buttons cannot be pressed again meanwhile.</summary>
    public Tween FadeFromDark()
    {
        foreach (var button in Subtree().OfType<Button>()) button.Disabled = true;
        foreach (var child in this) child.FadeTo(0, BrightenSeconds / 2);
        return Animate(BrightenSeconds, progress => SetDarkness(1 - progress), Ease.InQuad);
    }

    /// <summary>Fades in a page, replacing the current one.</summary>
    public void ShowPage(BlackOutPage page)
    {
        Clear();
        var label = new Label(page.Text, TextStyle.Title, SKColors.White) { MaxWidth = MaxTextWidth }.Centered();
        var column = AddChild(new Column(Gap.Wide)
        {
            new FittedBox(page.Picture).AlignSelf(Alignment.Center),
            label.AlignSelf(Alignment.Center),
            new Row(Gap.Block) { Justify = Alignment.Center }.WithChildren(page.Buttons),
        }.Dock(Alignment.Center, Alignment.Center));
        column.Opacity = 0;
        column.FadeTo(1, BrightenSeconds);
    }

    /// <summary>Escape, Enter and Space press the only button. Where there are more, the player decides.</summary>
    protected override bool OnKey(KeyPress key)
    {
        if (key.Key is not (Key.Escape or Key.Enter or Key.Space)) return false;
        var buttons = Subtree().OfType<Button>().ToList();
        if (!key.Repeated && buttons is [{ Disabled: false } onlyButton]) onlyButton.Pressed?.Invoke();
        return buttons.Count < 2 || key.Key == Key.Escape;
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, DarkColor.Fade(darkness));

    void SetDarkness(float value)
    {
        darkness = value;
        Redraw();
    }
}
