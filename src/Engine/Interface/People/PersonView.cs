using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>A node that draws and animates a <see cref="Figure"/>.</summary>
public sealed class PersonView : Node
{
    const float HitWidthShare = .37f;
    const float AdultHeight = 510;
    const float WaistAboveHips = 12;

    readonly float size;

    /// <summary>Shows the movements that repeat without end. Others are drawn directly.</summary>
    readonly MovingBitmap loop;

    bool isFrameSkipped;
    float skippedSeconds;

    /// <summary>The y below which the figure is hidden by a counter, or null.</summary>
    internal float? CounterY { get; private set; }

    /// <summary>Called on a click. Setting it makes the person clickable and react to hovering.</summary>
    public Action? Pressed
    {
        get;
        set
        {
            field = value;
            Touchable = value != null;
            Focusable = value != null;
        }
    }

    /// <summary>The figure. Set its direction, lighting and clothes here.</summary>
    public Figure Figure { get; }

    /// <summary>The y of the top of the head in this node. Use it to put something above the head.</summary>
    public float HeadTop => Pivot.Y * Height + Figure.HeadTop * size;

    /// <summary>The top of the head as a point in this node. It follows the pose, also when the person lies down.</summary>
    public SKPoint HeadTopPoint => new(Pivot.X * Width + Figure.FaceCenter.X * size, HeadTop);

    /// <summary><see cref="Figure.Wrist"/> as a point in this node.</summary>
    public SKPoint WristPoint(int side) =>
        new(Pivot.X * Width + Figure.Wrist(side).X * size, Pivot.Y * Height + Figure.Wrist(side).Y * size);

    /// <summary>Creates the view. An adult is about 510 units tall at size 1.</summary>
    public PersonView(Person person, float size = 1)
    {
        this.size = size;
        Figure = new Figure(person);
        var bounds = Figure.Bounds;
        Width = bounds.Width * size;
        Height = bounds.Height * size;
        // Somebody who lies down reaches beyond the bounds.
        loop = new MovingBitmap(this, SKRect.Inflate(Bounds, Height, Height), DrawFigure);
        Figure.Changed += () =>
        {
            loop.Clear();
            Redraw();
        };
        // The pivot is at the feet, so that scaling and rotation keep them on the ground.
        Pivot = new SKPoint(-bounds.Left / bounds.Width, -bounds.Top / bounds.Height);
    }

    /// <summary>Puts the feet on a point in the parent's coordinates.</summary>
    public PersonView StandAt(float x, float groundY)
    {
        X = x - Pivot.X * Width;
        Y = groundY - Pivot.Y * Height;
        Figure.HasShadow = true;
        return this;
    }

    /// <summary>Puts the feet on the bottom centre of a slot in a picture, such as a room's "guest" slot.</summary>
    public PersonView StandAt(SKRect slot) => StandAt(slot.MidX, slot.Bottom);

    /// <summary>
    /// Puts the person behind a counter whose top is the bottom of the slot, and hides the body below the waist.
    /// </summary>
    /// <param name="slot">The slot.</param>
    /// <param name="rise">How much higher the person stands, and so how much more of the body is visible.</param>
    public PersonView StandBehind(SKRect slot, float rise = 0)
    {
        StandAt(slot.MidX, slot.Bottom + (Figure.HipHeight + WaistAboveHips) * size - rise);
        CounterY = slot.Bottom - Y;
        return this;
    }

    /// <summary>
    /// Puts the person on a seat whose surface is at a point, whatever the length of the legs. Play a sitting animation with it.
    /// </summary>
    public PersonView SitOn(float x, float seatY)
    {
        StandAt(x, seatY + Figure.SeatHeight * size);
        Figure.HasShadow = false;
        return this;
    }

    /// <inheritdoc cref="Figure.Play"/>
    public void Play(string animation, int times = 0, Action? whenDone = null) =>
        Figure.Play(animation, times, whenDone: whenDone);

    /// <summary>Shows a speech bubble above the head, replacing any earlier one.</summary>
    /// <param name="seconds">How long it stays; by default, as long as it takes to read.</param>
    public SpeechBubble Say(string text, float? seconds = null)
    {
        StopSpeaking();
        return new SpeechBubble(text).ShowAbove(this, seconds: seconds ?? SpeechBubble.SecondsFor(text));
    }

    /// <summary>Removes the speech bubble, if there is one.</summary>
    public void StopSpeaking()
    {
        foreach (var bubble in Children.OfType<SpeechBubble>().ToArray()) bubble.Remove();
    }

    protected internal override void OnHover(bool over)
    {
        if (over) Pop(.06f);
    }

    protected override void OnClick()
    {
        if (Pressed == null) return;
        Stage.Sound.Play(Pressable.DefaultClickSound);
        Pressed();
    }

    protected override void DrawOver(SKCanvas canvas)
    {
        if (!Focused) return;
        var (x, y) = (Pivot.X * Width, Pivot.Y * Height - AdultHeight * 1.12f * size);
        canvas.Dot(x, y, 12, SKColors.White);
        canvas.Dot(x, y, 9, Theme.Info);
    }

    /// <summary>Hit-tests only the visible body, not the empty space around it.</summary>
    public override bool Contains(SKPoint point)
    {
        var withinWidth = MathF.Abs(point.X - Pivot.X * Width) < HitWidthShare / 2 * Width;
        var top = Pivot.Y * Height - AdultHeight * size;
        var bottom = CounterY ?? Height;
        return withinWidth && point.Y > top && point.Y < bottom;
    }

    // Starts the idle animation at a random time, so that people do not breathe and blink in step. A paused view starts at 0,
    // where the eyes are open.
    protected override void OnEnterStage()
    {
        isFrameSkipped = Stage.Random.Next(2) == 0;
        if (Figure.CurrentAnimation != Figure.IdleAnimation) return;
        var time = TimeScale == 0 ? 0 : Stage.Random.NextSingle() * Figure.DurationOf(Figure.IdleAnimation);
        Figure.Freeze(Figure.IdleAnimation, time);
    }

    protected override void OnExitStage() => loop.Clear();

    protected override void Update(float seconds)
    {
        skippedSeconds += seconds;
        if (!Figure.IsLooping || !Stage.HasBeenPainted)
        {
            loop.Clear();
            Advance();
            Redraw();
            return;
        }
        if (loop.TakeOver()) Redraw();
        // Breathing and other repeated movements look the same with half the frames.
        isFrameSkipped = !isFrameSkipped;
        if (isFrameSkipped || loop.IsPainting) return;
        Advance();
        loop.Start();
        if (!loop.IsReady) Redraw();
    }

    void Advance()
    {
        Figure.Advance(skippedSeconds);
        skippedSeconds = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        if (CounterY is { } edge) canvas.ClipRect(new SKRect(0, 0, Width, edge));
        loop.Draw(canvas);
        canvas.Restore();
    }

    void DrawFigure(SKCanvas canvas)
    {
        canvas.Translate(Pivot.X * Width, Pivot.Y * Height);
        canvas.Scale(size);
        Figure.Draw(canvas);
    }
}
