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

    protected override float ContentHeight => content.PreferredSize(ContentWidth).Height;

    protected override void ArrangeContents() => content.SetBounds(0, -Offset, ContentWidth, ContentHeight);
}
