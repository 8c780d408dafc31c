using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports words of another region in the texts of one language.</summary>
/// <param name="language">The position of the language's column in each array of <see cref="TextColumns.Of"/>.</param>
/// <param name="region">The region whose words the texts use.</param>
/// <param name="words">The words that are reported.</param>
abstract class RegionalWordCheck(Index language, string region, IReadOnlyList<RegionalWord> words) : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        from languages in TextColumns.Of(table.RowType)
        let column = languages[language]
        from row in table.Rows
        from text in TextColumns.TextsIn(column.GetValue(row.Value))
        from word in words
        let match = word.Pattern.Match(text)
        where match.Success
        select row.Fault($"{column.Name} has \"{match.Value}\". For {region}, write {word.Replacement}.");
}

/// <summary>A word that a region does not use.</summary>
sealed record RegionalWord(Regex Pattern, string Replacement)
{
    /// <param name="pattern">A regular expression. Small letters match capitals too.</param>
    public RegionalWord(string pattern, string replacement) : this(new Regex(pattern, RegexOptions.IgnoreCase), replacement) { }
}
