namespace LanternStreet.Game.Exam.Choice;

/// <summary>A large card that is one of two ways to go. Whoever looks closer is told something by somebody in the scene.</summary>
public sealed class ChooseModeTips : Pressable
{
    readonly SKColor color;

    /// <summary>Who speaks up, and what they say.</summary>
    public (Node Who, string Words)? tips { get; init; }

    SpeechBubble? hint;

    public ChooseModeTips(string icon, SKColor color, string title, string brings) : base(Gap.Edge)
    {
        this.color = color;
        Justify = Alignment.Start;
        Padding = (Gap.Wide, Gap.Edge);
        CornerRadius = Corner.Panel;
        Surface = DrawCard;
        Add(new IconTile(icon, 92, color));
        Add(new Column(Gap.Tiny)
        {
            new Label(title, TextStyle.Title, color.Darken(.12f)).ShrinkToFit(),
            new Label(brings, TextStyle.Lead with { Bold = false }),
        }.Grow());
    }

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        if (over) Play();
        else StopAnimation();
    }

    protected override void OnFocus(bool focused)
    {
        base.OnFocus(focused);
        if (focused) Play();
        else StopAnimation();
    }

    void Play()
    {
        StopAnimation();
        Pulse(.025f);
        if (tips is not var (who, words)) return;
        hint = new SpeechBubble(words).ShowAbove(who);
        hint.Float(6, 1.4f);
        who.Pop(.08f);
    }

    void StopAnimation()
    {
        if (OnStage) ResetVisualOffset();
        hint?.Remove();
        hint = null;
    }

    void DrawCard(SKCanvas canvas, Element on)
    {
        canvas.Shadow(0, 0, Width, Height, Corner.Panel, 18, .34f, 10);
        canvas.Box(0, 6, Width, Height, color.Darken(.2f), Corner.Panel);
        canvas.Box(0, 0, Width, Height, Hovered ? SKColors.White : Theme.Paper, Corner.Panel);
        canvas.Frame(3, 3, Width - 6, Height - 6, color, Corner.Panel - 3, 5);
    }
}
