namespace LanternStreet.Engine.Interface;

/// <summary>Puts a badge, such as an unread count, on the top right corner of another element.</summary>
public sealed class BadgeAnchor : Element
{
    readonly Element content;
    readonly Element badge;

    /// <summary>The part of the badge that is outside the element. A negative one keeps it inside, away from the edges.</summary>
    public float Overhang { get; init; } = .35f;

    public BadgeAnchor(Element content, Element badge)
    {
        this.content = content;
        this.badge = badge;
        CanShrink = content.CanShrink;
        Add(content);
        Add(badge);
    }

    protected override SKSize Measure(float width) => content.PreferredSize(width);

    protected override void Arrange()
    {
        var contentSize = content.PreferredSize(Width);
        var badgeSize = badge.PreferredSize(Width);
        content.SetBounds((Width - contentSize.Width) / 2, 0, contentSize.Width, Height);
        var badgeX = content.X + contentSize.Width - badgeSize.Width * (1 - Overhang);
        badge.SetBounds(badgeX, -badgeSize.Height * Overhang, badgeSize.Width, badgeSize.Height);
    }
}
