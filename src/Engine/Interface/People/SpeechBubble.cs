namespace LanternStreet.Engine.Interface;

/// <summary>A screen that keeps the speech bubbles of its people in one part of the stage, for example beside a sheet.</summary>
public interface ISpeechArea
{
    /// <summary>The free area, in stage coordinates.</summary>
    SKRect SpeechArea { get; }
}

/// <summary>
/// A speech bubble. It is a child of the speaker, so it moves with the speaker. It shifts sideways to stay on the stage or, inside an
/// <see cref="ISpeechArea"/>, in that area.
/// </summary>
public sealed class SpeechBubble : Column
{
    const float TailHeight = 14;

    /// <summary>The longest tail that is drawn. That of a bubble that was raised higher only points to the speaker.</summary>
    const float LongestTail = 130;

    const float SideOverhang = 210;
    const float MaxBubbleWidth = 420;
    const float TailInset = 32;

    /// <summary>The time to look up from what the player is doing, often in a sheet on the other side of the screen.</summary>
    const float SecondsToLookUp = 1.5f;

    /// <summary>How far the bubble is right of its centred position. The tail stays above the speaker.</summary>
    float shift;

    /// <summary>How much longer the tail is than usual, because the bubble was raised.</summary>
    float lift;

    /// <summary>Whether the bubble ends by itself.</summary>
    bool isTemporary;

    /// <summary>Whether the speaker has stood where the whole bubble fits on the stage.</summary>
    bool hasFitted;

    /// <summary>Called when the player presses the bubble. Without it, a press goes to what is behind.</summary>
    public Action? Pressed
    {
        get;
        init
        {
            field = value;
            Touchable = value != null;
        }
    }

    protected override void OnClick() => Pressed?.Invoke();

    float TailLength => TailHeight + lift;

    /// <summary>How far the bubble can shift while its tail still reaches the speaker.</summary>
    float TailReach => Math.Max(0, Width / 2 - TailInset);

    public SpeechBubble(Element content)
    {
        Padding = new Padding(Gap.Block, 10, Gap.Block, 10 + TailHeight);
        MaxWidth = MaxBubbleWidth;
        Pivot = new SKPoint(.5f, 1);
        Surface = DrawBubble;
        Add(content);
    }

    public SpeechBubble(string text) : this(new Label(text, TextStyle.Body.Strong).Centered()) { }

    /// <summary>How long a bubble must stay, so that it can be read by a player who was looking elsewhere.</summary>
    public static float SecondsFor(string text) => SecondsToLookUp + ReadingTime.Of(text);

    /// <summary>
    /// Shows the bubble above a node, or above the head of a <see cref="PersonView"/>. It fades out after the given time;
    /// by default it stays until it is removed.
    /// </summary>
    public SpeechBubble ShowAbove(Node speaker, float above = 0, float seconds = float.PositiveInfinity)
    {
        if (speaker is PersonView person) above -= person.HeadTop;
        Dock = (Alignment.Center, Alignment.Start);
        var height = PreferredSize(MaxWidth).Height;
        // Earlier bubbles move up.
        foreach (var earlier in speaker.Children.OfType<SpeechBubble>()) earlier.MakeRoomBelow(height + Gap.Tiny);
        // Negative side margins let the bubble be wider than the speaker.
        Margin = new Padding(-SideOverhang, -height - above, -SideOverhang, 0);
        speaker.Add(this);
        Scale = 0;
        ScaleTo(1, .25f, Ease.OutBack);
        isTemporary = float.IsFinite(seconds);
        if (isTemporary) After(seconds, End);
        return this;
    }

    /// <summary>
    /// Raises bubbles of several speakers, given in the order in which they spoke, so that each is completely above the next. A talk is
    /// then read from top to bottom.
    /// </summary>
    public static void Stagger(IReadOnlyList<SpeechBubble> bubbles)
    {
        for (var i = bubbles.Count - 2; i >= 0; i--)
        {
            var (earlier, later) = (bubbles[i], bubbles[i + 1]);
            earlier.Raise(Math.Max(0, earlier.StageTop + earlier.BoxHeight + Gap.Tiny - later.StageTop));
        }
    }

    protected override bool IsPaintedByAncestor => Parent is PersonView { Parent: PeopleLayer };

    /// <summary>The upper edge on the stage, also before the layout has placed the bubble.</summary>
    float StageTop => Parent!.ToStage(new SKPoint(0, Margin.Top)).Y;

    /// <summary>The height without the tail.</summary>
    float BoxHeight => PreferredSize(MaxWidth).Height - TailLength;

    /// <summary>Moves the bubble up. Its tail becomes longer.</summary>
    void Raise(float distance)
    {
        Margin = Margin with { Top = Margin.Top - distance };
        SetLift(lift + distance);
    }

    /// <summary>Lets a later bubble of the same speaker stand below this one.</summary>
    void MakeRoomBelow(float height)
    {
        Margin = Margin with { Top = Margin.Top - Math.Max(0, height - lift) };
        SetLift(Math.Max(0, lift - height));
    }

    void SetLift(float value)
    {
        lift = value;
        Padding = Padding with { Bottom = 10 + TailLength };
    }

    protected override void Update(float seconds)
    {
        // Before the first layout, there is nothing to place.
        if (Width == 0) return;
        var speechArea = FindArea();
        var area = speechArea ?? Stage.Root.Bounds;
        var left = Parent!.FromStage(new SKPoint(area.Left + Gap.Inner, 0)).X;
        var right = Parent.FromStage(new SKPoint(area.Right - Gap.Inner, 0)).X;
        var centered = (Parent.Width - Width) / 2;
        var wanted = MathF.Round(Math.Max(left, Math.Min(centered, right - Width)) - centered);
        if (float.IsNaN(wanted)) return;
        if (speechArea == null && !IsFadingOut) wanted = FollowSpeaker(wanted);
        if (wanted == shift) return;
        shift = wanted;
        Margin = Margin with { Left = shift - SideOverhang, Right = -shift - SideOverhang };
    }

    /// <summary>
    /// Limits a shift so that the bubble leaves the stage with its speaker. One that ends anyway ends then, while it is still whole.
    /// </summary>
    float FollowSpeaker(float wanted)
    {
        var fits = Math.Abs(wanted) <= TailReach;
        hasFitted |= fits;
        if (fits || !isTemporary || !hasFitted) return Math.Clamp(wanted, -TailReach, TailReach);
        End();
        return wanted;
    }

    void End() => FadeTo(0, .2f).Then(Remove);

    SKRect? FindArea()
    {
        for (var node = Parent; node != null; node = node.Parent)
            if (node is ISpeechArea screen) return screen.SpeechArea;
        return null;
    }

    void DrawBubble(SKCanvas canvas, Element element)
    {
        var height = element.Height - TailLength;
        canvas.Shadow(0, 0, element.Width, height, 20, 7, .25f, 4);
        var centerX = element.Width / 2 - Math.Clamp(shift, -TailReach, TailReach);
        canvas.Polygon(SKColors.White, centerX - 13, height - 2, centerX + 13, height - 2, centerX, height + Math.Min(TailLength, LongestTail));
        canvas.Box(0, 0, element.Width, height, SKColors.White, 20);
    }
}
