using System.Text.RegularExpressions;

namespace LanternStreet.Core.Data.Checks;

/// <summary>Reports missing texts that code names outside a <c>Txt</c> class. Delete it when no such id is left.</summary>
public static partial class LegacyTextCheck
{
    [GeneratedRegex(@"\b(Text|GetCommonContentById|GetGameCommonById|GetBusinessContentById)\((\w+)[,)]")]
    private static partial Regex Shown { get; }

    [GeneratedRegex(@"\b(\w+) = (\d+)\b")]
    private static partial Regex Constant { get; }

    public static IEnumerable<ContentFault> Run(string folder, string sourceFolder)
    {
        var content = new CheckedContent(folder);
        foreach (var file in Directory.EnumerateFiles(sourceFolder, "*.cs", SearchOption.AllDirectories))
        {
            var code = File.ReadAllLines(file);
            var constants = code.Where(line => line.Contains("const int")).SelectMany(line => Constant.Matches(line))
                .DistinctBy(constant => constant.Groups[1].Value)
                .ToDictionary(constant => constant.Groups[1].Value, constant => constant.Groups[2].Value);
            for (var line = 0; line < code.Length; line++)
            {
                foreach (Match shown in Shown.Matches(code[line]))
                {
                    var name = shown.Groups[2].Value;
                    if (!int.TryParse(constants.GetValueOrDefault(name, name), out var id)) continue;
                    var table = content.Table(TableOf(shown.Groups[1].Value));
                    if (table.Rows.Any(row => row.Id == id)) continue;
                    yield return new ContentFault(Path.GetRelativePath(sourceFolder, file), line + 1,
                        $"Shows text {id}, which is not in {table.Name}. Write it.");
                }
            }
        }
    }

    static string TableOf(string method) => method switch
    {
        "GetGameCommonById" => "GameCommon",
        "GetBusinessContentById" => "BusinessCommon",
        _ => "CommonContent",
    };
}
