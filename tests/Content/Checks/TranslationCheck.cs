using System.Reflection;
using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports the texts that are written in some of the three languages but not in all, lists with more entries in one language than in
/// another, and Chinese left in an English text.
/// </summary>
sealed partial class TranslationCheck : IContentCheck
{
    // Between Chinese digits, punctuation is no mistake: some puzzles show them in every language.
    [GeneratedRegex(@"\p{IsCJKUnifiedIdeographs}+|(?<=[A-Za-z] ?)[，。、！？：；（）「」]")]
    private static partial Regex ChineseSign { get; }

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        from languages in TextColumns.Of(table.RowType)
        from row in table.Rows
        from fault in FaultsOf(languages, row.Value)
        select row.Fault(fault);

    static IEnumerable<string> FaultsOf(FieldInfo[] languages, object row)
    {
        var texts = languages.Select(column => (column.Name, Entries: TextColumns.TextsIn(column.GetValue(row)))).ToList();
        var empty = texts.FindAll(text => text.Entries is [] or [""]);
        if (empty.Count > 0 && empty.Count < texts.Count)
            yield return $"No text in {string.Join(" and ", empty.Select(text => text.Name))}. Add the translation.";
        else if (texts.Exists(text => text.Entries.Length != texts[0].Entries.Length))
            yield return $"The languages differ in their number of entries: {string.Join(", ", texts.Select(text => $"{text.Name} {text.Entries.Length}"))}.";

        var (name, english) = texts[^1];
        if (ChineseSign.Match(string.Join(' ', english)) is { Success: true } sign)
            yield return $"{name} has \"{sign}\", which is Chinese. Write it in English.";
    }
}
