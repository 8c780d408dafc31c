namespace LanternStreet.Engine.Drawing;

/// <summary>A fault in a file under content/art. The message starts with the file and the line.</summary>
public sealed class ArtException(string file, int line, string message) : Exception($"{file}, line {line}: {message}")
{
    /// <summary>The message for a name that a reader does not know, with the names that it does know.</summary>
    internal static string Unknown(string kind, string name, IEnumerable<string> knownNames) =>
        $"unknown {kind} \"{name}\". Known: {string.Join(", ", knownNames.DefaultIfEmpty("none"))}.";
}
