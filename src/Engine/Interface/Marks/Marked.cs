namespace LanternStreet.Engine.Interface;

/// <summary>An element with something small on its upper right corner, such as the number of unread letters.</summary>
public sealed class Marked : Element
{
    const float Outside = .35f;

    readonly Element thing, mark;

    public Marked(Element thing, Element mark)
    {
        this.thing = thing;
        this.mark = mark;
        GivesWay = thing.GivesWay;
        Add(thing);
        Add(mark);
    }

    protected override SKSize Measure(float width) => thing.Ask(width);

    protected override void Arrange()
    {
        var body = thing.Ask(Width);
        var size = mark.Ask(Width);
        thing.Put((Width - body.Width) / 2, 0, body.Width, Height);
        mark.Put(thing.X + body.Width - size.Width * (1 - Outside), -size.Height * Outside, size.Width, size.Height);
    }
}
