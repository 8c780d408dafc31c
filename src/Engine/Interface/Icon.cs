namespace LanternStreet.Engine.Interface;

/// <summary>A single-colour icon from art/icon.</summary>
public sealed class Icon : Element
{
    readonly string name;
    readonly float size;

    public SKColor Color { get; set => SetAndRedraw(ref field, value); }

    public Icon(string name, float size, SKColor color)
    {
        this.name = name;
        this.size = size;
        Color = color;
        CanShrink = false;
    }

    protected override SKSize Measure(float width) => new(size, size);

    protected override void Draw(SKCanvas canvas) => canvas.Icon(name, Width / 2, Height / 2, size, Color);
}
