namespace LanternStreet.Engine.Interface;

/// <summary>A row of icons of which <see cref="Value"/> are filled, such as hearts or stars.</summary>
public sealed class Rating : Element
{
    const float IconSpacing = 1.18f;

    readonly string icon;
    readonly int max;
    readonly float size;
    readonly SKColor color;

    public int Value { get; set => SetAndRedraw(ref field, value); }

    public Rating(string icon, int value, int max, SKColor color, float size = 26)
    {
        this.icon = icon;
        Value = value;
        this.max = max;
        this.color = color;
        this.size = size;
        CanShrink = false;
    }

    protected override SKSize Measure(float width) => new(size * (1 + IconSpacing * (max - 1)), size);

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < max; i++)
            canvas.Icon(icon, size / 2 + i * size * IconSpacing, Height / 2, size, i < Value ? color : color.Fade(.25f));
    }
}
