namespace LanternStreet.Game.Street.BlackOut;

/// <summary>What has happened in the dark: a small scene if there is one, its text, and what the player can answer.</summary>
sealed record BlackOutPage(Node? Scene, string Text, params IReadOnlyList<Button> Answers);

/// <summary>The dark itself. Nothing behind it can be seen or touched.</summary>
sealed class BlackOutView : Node
{
    const float TimeToFall = .3f;
    const float TimeToRise = .8f;
    const float WidestText = 1400;

    static readonly SKColor Night = Colors.Rgb(0x120c2c);

    float darkness;

    public BlackOutView()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
    }

    public Tween Fall() => Animate(TimeToFall, Darken);

    public Tween Rise()
    {
        foreach (var part in this) part.FadeTo(0, TimeToRise / 2);
        return Animate(TimeToRise, at => Darken(1 - at), Ease.InQuad);
    }

    /// <summary>Tells a story instead of the one before.</summary>
    public void Tell(BlackOutPage story)
    {
        Clear();
        var words = new Label(story.Text, TextStyle.Title, SKColors.White) { MaxWidth = WidestText }.Centered();
        var page = AddChild(new Column(Gap.Wide)
        {
            story.Scene == null ? new IconTile("lantern", 96, Theme.Main, round: true).AlignSelf(Alignment.Center) : new FittedBox(story.Scene).AlignSelf(Alignment.Center),
            words.AlignSelf(Alignment.Center),
            new Row(Gap.Block) { Justify = Alignment.Center }.WithChildren(story.Answers),
        }.Dock(Alignment.Center, Alignment.Center));
        page.Opacity = 0;
        page.FadeTo(1, TimeToRise);
    }

    protected override void Draw(SKCanvas canvas) => canvas.Box(0, 0, Width, Height, Night.Fade(darkness));

    void Darken(float value)
    {
        darkness = value;
        Redraw();
    }
}
