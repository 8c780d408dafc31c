using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>A round portrait on the colour of the person's clothes. Tall hair extends over the ring.</summary>
public sealed class Portrait : Element
{
    readonly Figure figure;
    readonly SKColor backgroundColor;
    readonly float size;
    readonly Element? badge;

    /// <param name="person">The person to show.</param>
    /// <param name="size">The diameter of the ring.</param>
    /// <param name="badge">Shown at the bottom right: a <see cref="Badge"/> or a round <see cref="IconTile"/>.</param>
    public Portrait(Person person, float size = 72, Element? badge = null)
    {
        this.size = size;
        this.badge = badge;
        figure = new Figure(person);
        backgroundColor = SKColor.TryParse(person.Colours.GetValueOrDefault("cloth"), out var cloth) ? cloth : Theme.Soft;
        CanShrink = false;
        // Cached as a bitmap, because a face takes as long to draw as a whole panel.
        BitmapCacheMargin = size * .3f;
        Add(badge);
    }

    protected override SKSize Measure(float width) => new(size, size);

    protected override void Arrange()
    {
        if (badge == null) return;
        var badgeSize = badge.PreferredSize(2 * size);
        var badgeX = size * .9f - badgeSize.Width / 2;
        badge.SetBounds(badgeX, size - badgeSize.Height * .85f, badgeSize.Width, badgeSize.Height);
    }

    protected override void Draw(SKCanvas canvas)
    {
        var radius = size / 2;
        var ringWidth = MathF.Max(2, size * .045f);
        canvas.Shadow(0, 0, size, size, radius, size * .05f, .22f, size * .03f);
        canvas.Dot(radius, radius, radius, SKColors.White);
        canvas.Save();
        canvas.Translate(ringWidth, ringWidth);
        canvas.GradientBox(0, 0, size - 2 * ringWidth, size - 2 * ringWidth, Colors.Mix(backgroundColor, SKColors.White, .72f),
            Colors.Mix(backgroundColor, SKColors.White, .38f), radius);
        canvas.Restore();
        figure.DrawPortrait(canvas, radius, radius, radius - ringWidth);
    }
}
