using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>A person who stands somewhere, breathes, blinks, and does what the game asks of them.</summary>
public sealed class PersonView : Node
{
    const float BodyShare = .4f;
    const float Adult = 510;
    const float BelowWaist = .42f;
    const float HeadRoom = 1.25f;

    readonly float size;
    float? counter;

    /// <summary>Set it for people who can be spoken to: they look up when the pointer comes near.</summary>
    public Action? Pressed
    {
        get;
        set
        {
            field = value;
            Touchable = Focusable = value != null;
        }
    }

    /// <summary>Turn, light and clothes are set here.</summary>
    public Figure Figure { get; }

    /// <summary>Where the head ends, from the upper edge of this node: for what floats above it.</summary>
    public float HeadTop => Pivot.Y * Height + (Figure.FaceAt.Y - HeadRoom * Figure.HeadSize) * size;

    /// <summary>The top of the head, also of somebody who lies down, from the upper left corner of this node.</summary>
    public SKPoint Crown => new(Pivot.X * Width + Figure.FaceAt.X * size, HeadTop);

    /// <summary>An adult is about 510 high at size 1.</summary>
    public PersonView(Person who, float size = 1)
    {
        this.size = size;
        Figure = new Figure(who);
        var room = Figure.Bounds;
        Width = room.Width * size;
        Height = room.Height * size;
        // Whoever grows, jumps or falls over does so from the feet.
        Pivot = new SKPoint(-room.Left / room.Width, -room.Top / room.Height);
    }

    /// <summary>Puts the feet on a point of the parent.</summary>
    public PersonView On(float x, float ground)
    {
        X = x - Pivot.X * Width;
        Y = ground - Pivot.Y * Height;
        return this;
    }

    /// <summary>On the lower edge of a place that a picture keeps free, such as a room's "guest".</summary>
    public PersonView On(SKRect slot) => On(slot.MidX, slot.Bottom);

    /// <summary>Behind a counter, whose upper edge is the lower one of the place: as a room's "host".</summary>
    public PersonView Behind(SKRect slot)
    {
        On(slot.MidX, slot.Bottom + BelowWaist * Adult * size);
        counter = slot.Bottom - Y;
        return this;
    }

    /// <inheritdoc cref="Figure.Play"/>
    public void Play(string animation, int times = 0, Action? whenDone = null) =>
        Figure.Play(animation, times, whenDone: whenDone);

    /// <summary>Says something in a bubble over the head, instead of what was said before.</summary>
    public void Say(string words, float seconds = 3)
    {
        foreach (var earlier in Children.OfType<Bubble>().ToArray()) earlier.Remove();
        new Bubble(words).Over(this, seconds: seconds);
    }

    protected internal override void OnHover(bool over)
    {
        if (over) Pop(.06f);
    }

    protected override void OnClick() => Pressed?.Invoke();

    protected override void DrawOver(SKCanvas canvas)
    {
        if (Focused) canvas.Dot(Pivot.X * Width, Pivot.Y * Height - Adult * 1.12f * size, 9, Role.Info);
    }

    /// <summary>The body, not the air around it.</summary>
    public override bool Contains(SKPoint point) =>
        MathF.Abs(point.X - Pivot.X * Width) < BodyShare / 2 * Width && point.Y > Pivot.Y * Height - Adult * size
            && point.Y < (counter ?? Height);

    // People who come in together would otherwise breathe and blink together. Whose time stands still keeps their eyes open.
    protected override void Entered()
    {
        if (Figure.Playing != Figure.Rest) return;
        Figure.Freeze(Figure.Rest, Speed == 0 ? 0 : Stage.Dice.NextSingle() * Figure.LengthOf(Figure.Rest));
    }

    protected override void Update(float seconds)
    {
        Figure.Advance(seconds);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        if (counter is { } edge) canvas.ClipRect(new SKRect(0, 0, Width, edge));
        canvas.Translate(Pivot.X * Width, Pivot.Y * Height);
        canvas.Scale(size);
        Figure.Draw(canvas);
        canvas.Restore();
    }
}
