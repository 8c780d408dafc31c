namespace LanternStreet.Engine.Interface;

/// <summary>
/// Points at something with a ring, a hand and one sentence, and holds nobody up: everything else can be touched as before.
/// </summary>
public sealed class Pointer : Node
{
    const float Rounding = 22;
    const float TextWidth = 380;
    const float HandRoom = 86;

    readonly Column sentence;
    SKRect spot;
    float beat;

    /// <summary>What it points at; it goes when that does.</summary>
    public Node Target { get; }

    public Pointer(Node target, string text)
    {
        Target = target;
        Width = Scene.Stage.Width;
        Height = Scene.Stage.Height;
        sentence = Put(new Column { new Label(text, TextStyle.Body.Strong, SKColors.White) }
            .On(Surfaces.Night, (20, 14)).Docked(Place.Start, Place.Start));
        sentence.MaxWidth = TextWidth;
    }

    public void Show(Stage stage) => stage.Notices.Add(this);

    protected override void Entered() => Look();

    protected override void Update(float seconds)
    {
        if (!Target.OnStage)
        {
            Remove();
            return;
        }
        Look();
        beat += seconds;
    }

    void Look()
    {
        // Nobody needs to be shown what lies behind a panel.
        Opacity = Target.IsBelow(Stage.Popups.Top ?? Stage.Root) ? 1 : 0;
        spot = SKRect.Inflate(Target.StageBounds, Gap.Tight, Gap.Tight);
        var size = sentence.Ask(TextWidth);
        var x = Math.Clamp(spot.MidX - size.Width / 2, Gap.Inner, Width - size.Width - Gap.Inner);
        var above = spot.Top - size.Height - Gap.Block;
        // Below, the sentence leaves room for the hand.
        var y = above < Gap.Inner ? Math.Min(spot.Bottom + HandRoom, Height - size.Height - Gap.Inner) : above;
        sentence.Margin = new Padding(x, y, 0, 0);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var breath = (1 + MathF.Sin(beat * 4)) / 2;
        for (var i = 2; i >= 0; i--)
            canvas.Frame(spot.Left - i * 6 * breath, spot.Top - i * 6 * breath, spot.Width + i * 12 * breath,
                spot.Height + i * 12 * breath, Colors.Rgb(0xffd75e, 1f / (i + 1)), Rounding + i * 6 * breath, 5);
        var tap = MathF.Abs(MathF.Sin(beat * 3.2f)) * 10;
        canvas.Show("icon/hand", SKRect.Create(spot.Right - 40 + tap, spot.Bottom - 22 + tap, 76, 92));
    }
}
