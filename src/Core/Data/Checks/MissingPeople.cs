using System.Text.Json.Nodes;

namespace LanternStreet.Core.Data.Checks;

/// <summary>People whom nobody has dressed: they have a row but no look.</summary>
sealed class MissingPeople : IContentChecker
{
    const string Looks = "art/people/people.json";
    static readonly string[] strangers = ["man", "woman", "child", "elder"];

    public IEnumerable<ContentFault> Check(CheckedContent content)
    {
        var looks = JsonNode.Parse(File.ReadAllText(Path.Combine(content.Folder, Looks)))!.AsObject();
        var dressed = looks.SelectMany(look => new[] { look.Key, (string?)look.Value!["alias"] }).ToHashSet();
        var tables = content.Tables;
        return from person in tables.AllContacts.SelectMany(row => new[] { row.avatar, row.animation })
                   .Concat(tables.AllBoxers.Select(row => row.avatar))
                   .Concat(tables.AllStaffs.Select(row => row.avatar))
                   .Concat(tables.AllBusinessStaffs.Select(row => row.avatar))
                   .Concat(tables.AllCommonEvents.SelectMany(row => row.cast).Select(role => role.Split(' ')[0]))
                   .Distinct().Except(strangers)
               where person != "" && !person.StartsWith("prop/") && !dressed.Contains(person)
               select new ContentFault(Looks, 0, $"Nobody has dressed {person}. Give them a look.");
    }
}
