namespace LanternStreet.Game.Exam.Choice;

/// <summary>A large card for one option of the exam choice. On hover or focus it pulses and shows a speech bubble.</summary>
public sealed class ChooseModeTips : Pressable
{
    // Whoever clicks through the narration, and does not move the pointer, has not chosen this card.
    const double SecondsToNotice = 2.5;

    readonly SKColor color;

    /// <summary>The node above which the speech bubble appears, and its text.</summary>
    public (Node Speaker, string Text)? tips { get; init; }

    SpeechBubble? bubble;

    public ChooseModeTips(string icon, SKColor color, string title, string description, Element rewards) : base(Gap.Edge)
    {
        this.color = color;
        SettleSeconds = SecondsToNotice;
        IsCostly = true;
        Justify = Alignment.Start;
        Padding = new Padding(Gap.Wide, Gap.Block, Gap.Wide, Gap.Edge);
        CornerRadius = Corner.Panel;
        Surface = DrawCard;
        Add(new IconTile(icon, 92, color));
        Add(new Column(Gap.Tight)
        {
            new Label(title, TextStyle.Title, color.Darken(.12f)).ShrinkToFit(),
            new Label(description, TextStyle.Body),
            rewards,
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
        if (tips is not var (speaker, text)) return;
        bubble = new SpeechBubble(text).ShowAbove(speaker);
        bubble.Float(6, 1.4f);
        speaker.Pop(.08f);
    }

    void StopAnimation()
    {
        if (OnStage) ResetVisualOffset();
        bubble?.Remove();
        bubble = null;
    }

    void DrawCard(SKCanvas canvas, Element card)
    {
        canvas.Shadow(0, 0, Width, Height, Corner.Panel, 18, .34f, 10);
        canvas.Box(0, 6, Width, Height, color.Darken(.2f), Corner.Panel);
        canvas.Box(0, 0, Width, Height, Hovered ? SKColors.White : Theme.Paper, Corner.Panel);
        canvas.Frame(3, 3, Width - 6, Height - 6, color, Corner.Panel - 3, 5);
    }
}
