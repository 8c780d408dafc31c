using System.Text.Json;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows that name a person who has no look in people.json.</summary>
sealed class MissingLookCheck : IContentCheck
{
    const string LooksFile = "art/people/people.json";
    const string PropPrefix = "prop/";

    // These names stand for a random stranger, who needs no entry.
    static readonly string[] StrangerBodies = ["man", "woman", "child", "elder"];

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        HashSet<string> knownNames;
        try
        {
            knownNames = [.. ReadNames(Path.Combine(content.Folder, LooksFile)), .. StrangerBodies];
        }
        catch (Exception error) when (error is IOException or JsonException or InvalidOperationException)
        {
            var line = (error as JsonException)?.LineNumber + 1 ?? 0;
            return [new ContentFault(LooksFile, (int)line, $"The looks cannot be read: {error.Message}")];
        }

        return from table in content.Data.Tables
               from row in table.Rows
               from person in PeopleIn(row.Value).Distinct()
               where person != "" && !person.StartsWith(PropPrefix) && !knownNames.Contains(person)
               select row.Fault($"\"{person}\" has no look in {LooksFile}. Add one or name another person.");
    }

    // Reads only the keys and aliases. The engine loads this file for the game and checks the rest of it.
    static IEnumerable<string> ReadNames(string path)
    {
        using var looks = JsonDocument.Parse(File.ReadAllText(path));
        foreach (var look in looks.RootElement.EnumerateObject())
        {
            yield return look.Name;
            if (look.Value.TryGetProperty("alias", out var alias) && alias.GetString() is { } name) yield return name;
        }
    }

    static IEnumerable<string> PeopleIn(object row) => row switch
    {
        Contact contact => [contact.avatar, contact.animation],
        Boxer boxer => [boxer.avatar],
        Staff staff => [staff.avatar],
        BusinessStaff staff => [staff.avatar],
        commonEvent card => card.cast.Select(role => role.Split(' ')[0]),
        _ => [],
    };
}
