/*
 * Turns the links between rules into printed tables: one table per folder, where each rule stands
 * beside the rules it uses and those that use it, and then one table of dependency circles,
 * largest first.
 */
namespace LanternStreet.Tests.Bench.Core;

/// <summary>Prints which rules of Core use which others, and how many members of each.</summary>
static class MapReport
{
    public static void Print()
    {
        var links = CoreMap.ReadRuleLinks();
        // A lookup gives an empty sequence for a missing key, so a rule without links in one
        // direction gets an empty cell.
        var uses = links.ToLookup(link => link.User, link => $"{link.Used.Name} {link.Members.Count}");
        var users = links.ToLookup(link => link.Used, link => link.User.Name);
        // Both ends of each link count, so a rule that is only used still gets a row.
        var rules = links.SelectMany(link => new[] { link.User, link.Used }).Distinct().OrderBy(rule => rule.Name);
        foreach (var folder in rules.GroupBy(CoreMap.FolderOf).OrderBy(folder => folder.Key))
        {
            ReportTable.PrintHead(folder.Key, ["uses", "is used by"]);
            foreach (var rule in folder)
                ReportTable.PrintRow(rule.Name, [string.Join(", ", uses[rule].Order()), string.Join(", ", users[rule].Order())]);
        }

        ReportTable.PrintHead("Circles", ["rules that all depend on each other"]);
        foreach (var circle in CoreMap.FindCircles(links).OrderByDescending(circle => circle.Count))
            ReportTable.PrintRow($"{circle.Count}", [string.Join(", ", circle.Select(rule => rule.Name).Order())]);
    }
}
