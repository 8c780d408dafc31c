namespace LanternStreet.Engine.Interface;

/// <summary>A tutorial hint that points at a node with a ring, a hand and one sentence. It does not block input.</summary>
public sealed class Pointer : Node
{
    const float RingRadius = 22;
    const float TextWidth = 380;
    const float HandClearance = 86;

    readonly Column caption;
    SKRect ringBounds;
    float elapsedSeconds;

    /// <summary>The node that is pointed at. The hint removes itself when the node leaves the stage.</summary>
    public Node Target { get; }

    public Pointer(Node target, string text)
    {
        Target = target;
        Width = Scene.Stage.Width;
        Height = Scene.Stage.Height;
        caption = AddChild(new Column { new Label(text, TextStyle.Body.Strong, SKColors.White) }
            .WithSurface(Surfaces.Dark, (20, 14)).Dock(Alignment.Start, Alignment.Start));
        caption.MaxWidth = TextWidth;
    }

    public void Show(Stage stage) => stage.Notices.Add(this);

    protected override void OnEnterStage() => FollowTarget();

    protected override void Update(float seconds)
    {
        if (!Target.OnStage)
        {
            Remove();
            return;
        }
        FollowTarget();
        elapsedSeconds += seconds;
    }

    void FollowTarget()
    {
        // Hidden while a popup covers the target.
        Opacity = Target.IsInSubtreeOf(Stage.Popups.Top ?? Stage.Root) ? 1 : 0;
        ringBounds = SKRect.Inflate(Target.StageBounds, Gap.Tight, Gap.Tight);
        var size = caption.PreferredSize(TextWidth);
        var x = Math.Clamp(ringBounds.MidX - size.Width / 2, Gap.Inner, Width - size.Width - Gap.Inner);
        var above = ringBounds.Top - size.Height - Gap.Block;
        // If the caption does not fit above the target, it goes below the hand.
        var y = above < Gap.Inner ? Math.Min(ringBounds.Bottom + HandClearance, Height - size.Height - Gap.Inner) : above;
        caption.Margin = new Padding(x, y, 0, 0);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var pulse = (1 + MathF.Sin(elapsedSeconds * 4)) / 2;
        for (var i = 2; i >= 0; i--)
        {
            var spread = i * 6 * pulse;
            var color = Colors.Rgb(0xffd75e, 1f / (i + 1));
            canvas.Frame(ringBounds.Left - spread, ringBounds.Top - spread, ringBounds.Width + 2 * spread,
                ringBounds.Height + 2 * spread, color, RingRadius + spread, 5);
        }
        var tap = MathF.Abs(MathF.Sin(elapsedSeconds * 3.2f)) * 10;
        canvas.DrawArt("icon/hand", SKRect.Create(ringBounds.Right - 40 + tap, ringBounds.Bottom - 22 + tap, 76, 92));
    }
}
