namespace LanternStreet.Engine.Interface;

/// <summary>
/// A list item: a picture, a title with an optional mark (such as a badge), a description, and an optional
/// control at the right.
/// </summary>
public sealed class Entry : Card
{
    const float PictureSize = 76;

    public Entry(string icon, SKColor color, string title, string text = "", Element? action = null, Element? mark = null)
        : this(new IconTile(icon, PictureSize, color), title, text, action, mark) { }

    public Entry(Element picture, string title, string text = "", Element? action = null, Element? mark = null)
    {
        Padding = 14;
        Add(new Row(Gap.Block)
        {
            picture,
            new Column(Gap.Tiny)
            {
                new Row(Gap.Tight) { new Label(title, TextStyle.Lead), mark },
                text == "" ? null : new Label(text, TextStyle.Note, Theme.Soft),
            }.Grow(),
            action,
        });
    }
}
