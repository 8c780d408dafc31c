/*
 * Strips color tags from a string in one pass and notes which color applies to each kept
 * character. Parse holds a stack of open colors: an opening tag pushes, a closing tag pops, and
 * the top one colors what follows, so tags can nest. HasTagAt spots the tags and ParseColor reads
 * their values.
 */
using System.Text;

namespace LanternStreet.Engine.Text;

/// <summary>Parses color tags: <c>three &lt;color=#d6405c&gt;evenings&lt;/color&gt; long</c>.</summary>
static class ColorMarkup
{
    const string OpenTag = "<color=";
    const string CloseTag = "</color>";

    /// <summary>
    /// Returns the text without tags and the color of each character. The colors are null if there are no tags.
    /// </summary>
    public static (string Text, SKColor?[]? Colors) Parse(string source)
    {
        if (!source.Contains(OpenTag)) return (source, null);
        var text = new StringBuilder();
        var colors = new List<SKColor?>();
        var openColors = new Stack<SKColor>();
        for (var i = 0; i < source.Length; i++)
        {
            // Without a '>' IndexOf gives -1, and an unreadable color gives null; either way the
            // tag stays in the text as plain characters.
            if (HasTagAt(source, i, OpenTag) && source.IndexOf('>', i) is var end and > 0
                && ParseColor(source[(i + OpenTag.Length)..end]) is { } color)
            {
                openColors.Push(color);
                i = end;
                continue;
            }
            if (openColors.Count > 0 && HasTagAt(source, i, CloseTag))
            {
                openColors.Pop();
                // Stops on the tag's last character, since the loop's i++ takes the final step.
                i += CloseTag.Length - 1;
                continue;
            }
            text.Append(source[i]);
            // Grows in step with the text, so both share indexes.
            colors.Add(openColors.Count > 0 ? openColors.Peek() : null);
        }
        return (text.ToString(), [.. colors]);
    }

    static bool HasTagAt(string source, int index, string tag) => string.CompareOrdinal(source, index, tag, 0, tag.Length) == 0;

    static SKColor? ParseColor(string name) => name.Trim('"') switch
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
