namespace LanternStreet.Engine.Interface;

/// <summary>A white icon on a coloured rounded square or disc.</summary>
public sealed class IconTile : Element
{
    readonly string icon;
    readonly float size;
    readonly bool round;

    public SKColor Color { get; }

    public IconTile(string icon, float size, SKColor color, bool round = false)
    {
        this.icon = icon;
        this.size = size;
        Color = color;
        this.round = round;
        CanShrink = false;
    }

    protected override SKSize Measure(float width) => new(size, size);

    protected override void Draw(SKCanvas canvas)
    {
        var radius = round ? size / 2 : size * .27f;
        canvas.Save();
        canvas.Translate((Width - size) / 2, (Height - size) / 2);
        canvas.Box(0, 2.5f, size, size, Color.Darken(.18f), radius);
        canvas.GradientBox(0, 0, size, size, Color.Lighten(.3f), Color, radius);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(new SKRect(0, 0, size, size), radius), antialias: true);
        canvas.Dot(size * .2f, size * .05f, size * .55f, SKColors.White.Fade(.13f));
        canvas.Restore();
        canvas.Icon(icon, size / 2, size / 2, size * .58f, SKColors.White);
        canvas.Restore();
    }
}
