namespace LanternStreet.Engine.Interface;

/// <summary>
/// Puts a plain node of fixed size, such as a game board, into a layout. Centres it and scales it down to fit.
/// </summary>
public sealed class FittedBox : Element
{
    readonly Node content;

    public FittedBox(Node content)
    {
        this.content = content;
        content.Pivot = default;
        Add(content);
    }

    protected override SKSize Measure(float width)
    {
        var scale = Math.Min(1, width / content.Width);
        return new SKSize(content.Width * scale, content.Height * scale);
    }

    protected override void Arrange()
    {
        content.Scale = Math.Min(1, Math.Min(Width / content.Width, Height / content.Height));
        content.X = MathF.Round((Width - content.Width * content.Scale) / 2);
        content.Y = MathF.Round((Height - content.Height * content.Scale) / 2);
    }
}
