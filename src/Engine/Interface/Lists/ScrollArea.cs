namespace LanternStreet.Engine.Interface;

/// <summary>Scrolls one element vertically.</summary>
public sealed class ScrollArea : ScrollView
{
    readonly Element content;

    public ScrollArea(Element content)
    {
        this.content = content;
        Add(content);
    }

    /// <summary>Whether it is as high as its contents where there is room for them. By default it has only the height that is left.</summary>
    public bool FitsContents { get; init; }

    protected override SKSize Measure(float width)
    {
        if (!FitsContents) return base.Measure(width);
        var size = content.PreferredSize(width);
        return new SKSize(size.Width, MathF.Ceiling(size.Height));
    }

    protected override float ContentHeight => content.PreferredSize(ContentWidth).Height;

    protected override void ArrangeContents() => content.SetBounds(0, -Offset, ContentWidth, ContentHeight);
}
