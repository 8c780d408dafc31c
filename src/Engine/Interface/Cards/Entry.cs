namespace LanternStreet.Engine.Interface;

/// <summary>
/// A row of a list: an icon or a face, a title, a sentence that wraps, and at the right what can be done with it.
/// </summary>
public sealed class Entry : Card
{
    const float PictureSize = 68;

    public Entry(string icon, SKColor color, string title, string text = "", Element? action = null, Element? mark = null)
        : this(new Tile(icon, PictureSize, color), title, text, action, mark) { }

    public Entry(Element picture, string title, string text = "", Element? action = null, Element? mark = null)
    {
        Padding = 14;
        Add(new Row(Gap.Block)
        {
            picture,
            new Column(Gap.Hair)
            {
                new Row(Gap.Tight) { new Label(title, TextStyle.Lead), mark },
                text == "" ? null : new Label(text, TextStyle.Note, Role.Soft),
            }.Wide(),
            action,
        });
    }
}
