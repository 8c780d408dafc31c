/*
 * Separates a string with color tags into bare text and a parallel list of colors. Read walks the
 * string once, using Follows to recognize a tag and Color to turn its value into a color. The
 * innermost open tag decides the color, and closing it brings back the one around it.
 */
using System.Text;

namespace LanternStreet.Engine.Text;

/// <summary>A text with coloured words: <c>three &lt;color=#d6405c&gt;evenings&lt;/color&gt; long</c>.</summary>
static class Markup
{
    const string Open = "<color=";
    const string Close = "</color>";

    /// <summary>The bare text, and the colour of each of its characters where any is coloured.</summary>
    public static (string Text, SKColor?[]? Colors) Read(string source)
    {
        if (!source.Contains(Open)) return (source, null);
        var text = new StringBuilder();
        var colors = new List<SKColor?>();
        var open = new Stack<SKColor>();
        for (var i = 0; i < source.Length; i++)
        {
            if (Follows(source, i, Open) && source.IndexOf('>', i) is var end and > 0
                && Color(source[(i + Open.Length)..end]) is { } color)
            {
                // For "<color=red>a", end is 10, so the loop goes on at 11 with the 'a'.
                open.Push(color);
                i = end;
                continue;
            }
            // With no color open, a closing tag is kept as text, which also keeps Pop from failing
            // on an empty stack.
            if (open.Count > 0 && Follows(source, i, Close))
            {
                open.Pop();
                i += Close.Length - 1;
                continue;
            }
            text.Append(source[i]);
            colors.Add(open.Count > 0 ? open.Peek() : null);
        }
        return (text.ToString(), [.. colors]);
    }

    /// <summary>
    /// Near the end of the source fewer characters are left than the tag has, so the comparison
    /// isn't 0.
    /// </summary>
    static bool Follows(string source, int at, string tag) => string.CompareOrdinal(source, at, tag, 0, tag.Length) == 0;

    static SKColor? Color(string name) => name.Trim('"') switch
    {
        "white" => SKColors.White,
        "black" => SKColors.Black,
        "grey" or "gray" => SKColors.Gray,
        "red" => SKColors.Red,
        "green" => SKColors.Green,
        "blue" => SKColors.Blue,
        "yellow" => SKColors.Yellow,
        var code => SKColor.TryParse(code, out var color) ? color : null,
    };
}
