using System.Text.Json;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>The people who have a look. The engine loads their file for the game and checks the rest of it.</summary>
sealed class PeopleFile
{
    public const string Name = "art/people/people.json";

    // Each stands for a random stranger, who needs no entry.
    readonly HashSet<string> names = ["man", "woman", "child", "elder"];

    readonly bool isFaulty;

    public PeopleFile(string folder)
    {
        try
        {
            using var looks = JsonDocument.Parse(File.ReadAllText(Path.Combine(folder, Name)));
            foreach (var look in looks.RootElement.EnumerateObject())
            {
                names.Add(look.Name);
                if (look.Value.TryGetProperty("alias", out var alias) && alias.GetString() is { } other) names.Add(other);
            }
        }
        catch (Exception error) when (error is IOException or JsonException or InvalidOperationException)
        {
            // PeopleCheck reports the fault.
            isFaulty = true;
        }
    }

    /// <summary>Whether a key or an alias has a look. In a file that cannot be read, every one has.</summary>
    public bool Has(string name) => isFaulty || names.Contains(name);
}
