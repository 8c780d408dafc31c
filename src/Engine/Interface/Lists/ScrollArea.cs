namespace LanternStreet.Engine.Interface;

/// <summary>Scrolls one element vertically.</summary>
public sealed class ScrollArea : Scroller
{
    readonly Element content;

    public ScrollArea(Element content)
    {
        this.content = content;
        Add(content);
    }

    protected override float ContentHeight => content.Ask(ContentWidth).Height;

    protected override void ShowContents() => content.Put(0, -Offset, ContentWidth, ContentHeight);
}
