using System.Reflection;

namespace LanternStreet.Core.Data.Checks;

/// <summary>Texts that are not written in all three languages.</summary>
sealed class MissingLanguages : IContentChecker
{
    static readonly string[] English = ["_eng", "_en"];

    public IEnumerable<ContentFault> Check(CheckedContent content)
    {
        foreach (var table in content.Tables.Tables)
        {
            var texts = Texts(table.Row).ToArray();
            foreach (var (line, _, row) in table.Rows)
            {
                foreach (var languages in texts)
                {
                    var empty = languages.Where(column => IsEmpty(column.GetValue(row))).Select(column => column.Name).ToArray();
                    if (empty.Length == 0 || empty.Length == languages.Length) continue;
                    yield return new ContentFault(table.File, line, $"Nothing stands in {string.Join(" and ", empty)}. Translate it.");
                }
            }
        }
    }

    // Columns that say the same in three languages have the same name but for its ending.
    static IEnumerable<FieldInfo[]> Texts(Type row)
    {
        if (row == typeof(Book)) yield return Columns(row, "textList", "textChtList", "textEngList");

        foreach (var english in row.GetFields())
        {
            var ending = English.FirstOrDefault(english.Name.EndsWith);
            if (ending is null) continue;
            var text = english.Name[..^ending.Length];
            if (row == typeof(Item) && text != "itemTopic") continue; // a number answers in every language
            yield return Columns(row, text, text + "_chs", text + "_cht", english.Name);
        }
    }

    static FieldInfo[] Columns(Type row, params string[] names) => [.. names.Select(row.GetField).OfType<FieldInfo>()];

    static bool IsEmpty(object? value) => value is "" or string[] { Length: 0 };
}
