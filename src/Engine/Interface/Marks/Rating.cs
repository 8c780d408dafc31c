namespace LanternStreet.Engine.Interface;

/// <summary>So many out of so many: hearts of a friend, stars of a level.</summary>
public sealed class Rating : Element
{
    const float Apart = 1.18f;

    readonly string icon;
    readonly int most;
    readonly float size;
    readonly SKColor color;

    public int Value { get; set => Set(ref field, value); }

    public Rating(string icon, int value, int most, SKColor color, float size = 22)
    {
        this.icon = icon;
        Value = value;
        this.most = most;
        this.color = color;
        this.size = size;
        GivesWay = false;
    }

    protected override SKSize Measure(float width) => new(size * (1 + Apart * (most - 1)), size);

    protected override void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < most; i++)
            canvas.Icon(icon, size / 2 + i * size * Apart, Height / 2, size, i < Value ? color : color.Fade(.25f));
    }
}
