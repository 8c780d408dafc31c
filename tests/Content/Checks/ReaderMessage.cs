using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Turns the message of one of the game's readers, such as "bank.json, line 3: …", into a fault.</summary>
static partial class ReaderMessage
{
    [GeneratedRegex(@"^(?<file>\S+?)(, line (?<line>\d+))?: (?<message>.+)$", RegexOptions.Singleline)]
    private static partial Regex Pattern { get; }

    /// <param name="message">The message. If it names no file, it is about the whole folder.</param>
    /// <param name="folder">The folder that the reader has read, relative to content/.</param>
    public static ContentFault ToFault(string message, string folder)
    {
        if (Pattern.Match(message) is not { Success: true, Groups: var groups }) return new ContentFault(folder, 0, message);
        var line = groups["line"].Success ? int.Parse(groups["line"].ValueSpan) : 0;
        return new ContentFault($"{folder}/{groups["file"].Value}", line, groups["message"].Value);
    }
}
