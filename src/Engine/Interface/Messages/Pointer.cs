namespace LanternStreet.Engine.Interface;

/// <summary>
/// A tutorial hint that points at a node with a ring, a hand and, unless the node explains itself, one sentence. The hand and the
/// sentence stay on the screen and keep clear of other texts. It does not block input.
/// </summary>
public sealed class Pointer : Node
{
    const float RingRadius = 22;
    const float TextWidth = 460;

    /// <summary>Small, so that the ring around a button leaves the price above it readable.</summary>
    const float PulseDistance = 3;

    const float PlacementSeconds = .25f;
    const float TapDistance = 10;

    static readonly SKColor RingColor = Colors.Rgb(0xffd75e);

    readonly Column? caption;
    PointerPlacement? placement;
    SKRect ringBounds;
    float elapsedSeconds;
    float secondsToPlacement;

    /// <summary>The node that is pointed at. The hint removes itself when the node leaves the stage.</summary>
    public Node Target { get; }

    /// <summary>Whether the keyboard focus has been at the target. Until then, Tab leads there.</summary>
    internal bool IsFollowed { get; private set; }

    /// <summary>Whether this hint is hidden while another one is shown, so that there is only one hand.</summary>
    public bool HasLowPriority { get; init; }

    bool IsTargetInFront => Target.IsInSubtreeOf(Stage.Popups.Top ?? Stage.Root);

    bool IsAnotherShown => Stage.Notices.Children.OfType<Pointer>().Any(other => other != this && other.IsTargetInFront);

    /// <param name="target">The node that is pointed at.</param>
    /// <param name="text">The sentence, or "" for none.</param>
    public Pointer(Node target, string text)
    {
        Target = target;
        Width = Scene.Stage.Width;
        Height = Scene.Stage.Height;
        if (text == "") return;
        caption = AddChild(new Column { new Label(text, TextStyle.Body.Strong, SKColors.White) }
            .WithSurface(CaptionSurface, (20, 14)).Dock(Alignment.Start, Alignment.Start));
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
        IsFollowed |= Stage.Focus is { } focus && Target.IsInSubtreeOf(focus);
        elapsedSeconds += seconds;
        secondsToPlacement -= seconds;
        FollowTarget();
    }

    void FollowTarget()
    {
        Opacity = IsTargetInFront && !(HasLowPriority && IsAnotherShown) ? 1 : 0;
        ringBounds = SKRect.Inflate(Target.StageBounds, Gap.Tight, Gap.Tight);
        var size = caption?.PreferredSize(TextWidth) ?? default;
        // The search is repeated, because the screen around the target may still be sliding in or changing.
        if (placement == null || secondsToPlacement <= 0)
        {
            secondsToPlacement = PlacementSeconds;
            placement = PointerPlacement.Find(Stage.Popups.Top ?? Stage.Screen, ringBounds, size, placement);
        }
        var bounds = placement.CaptionBounds(ringBounds, size);
        caption?.Margin = new Padding(bounds.Left, bounds.Top, 0, 0);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var pulse = (1 + MathF.Sin(elapsedSeconds * 4)) / 2;
        for (var i = 2; i >= 0; i--)
        {
            var spread = i * PulseDistance * pulse;
            canvas.Frame(ringBounds.Left - spread, ringBounds.Top - spread, ringBounds.Width + 2 * spread,
                ringBounds.Height + 2 * spread, RingColor.Fade(1f / (i + 1)), RingRadius + spread, 5);
        }
        if (placement != null) DrawHand(canvas, placement);
    }

    /// <summary>Draws the hand. Its picture points up and to the left, and is mirrored for the other corners.</summary>
    void DrawHand(SKCanvas canvas, PointerPlacement placed)
    {
        var hand = placed.HandBounds(ringBounds);
        var tap = MathF.Abs(MathF.Sin(elapsedSeconds * 3.2f)) * TapDistance;
        canvas.Save();
        canvas.Translate(hand.MidX, hand.MidY);
        canvas.Scale(placed.HandCorner.X, placed.HandCorner.Y);
        canvas.DrawArt("icon/hand", SKRect.Create(tap - hand.Width / 2, tap - hand.Height / 2, hand.Width, hand.Height));
        canvas.Restore();
    }

    /// <summary>A dark plate with a border in the ring's colour, which shows that the two belong together.</summary>
    static void CaptionSurface(SKCanvas canvas, Element element)
    {
        canvas.Shadow(0, 0, element.Width, element.Height, Corner.Card, 10, .35f, 6);
        canvas.GradientBox(0, 0, element.Width, element.Height, Theme.DarkHighlight, Theme.Dark, Corner.Card);
        canvas.Frame(1.5f, 1.5f, element.Width - 3, element.Height - 3, RingColor, Corner.Card - 1, 3);
    }
}
