using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>A row of a list: an icon, a title, a sentence that wraps, and at the right what can be done with it.</summary>
public sealed class Entry : Row
{
    public Entry(string icon, SKColor color, string title, string text = "", Element? action = null, Element? mark = null) : base(Gap.Block)
    {
        Padding = 14;
        Surface = Surfaces.Card;
        Add(new Tile(icon, 68, color));
        Add(new Column(Gap.Hair)
        {
            new Row(Gap.Tight) { new Label(title, TextStyle.Lead), mark },
            text == "" ? null : new Label(text, TextStyle.Note, Role.Soft),
        }.Wide());
        Add(action);
    }
}
