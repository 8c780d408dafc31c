using System.Reflection;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Finds the groups of columns that hold one text in three languages.</summary>
static class TextColumns
{
    /// <summary>The position of the column for traditional Chinese in each array that <see cref="Of"/> returns.</summary>
    public const int TraditionalIndex = 1;

    static readonly string[] EnglishSuffixes = ["_eng", "_en"];

    /// <summary>One array for each text of a row type. Its first entry is the column for simplified Chinese.</summary>
    public static IEnumerable<FieldInfo[]> Of(Type rowType)
    {
        if (rowType == typeof(Book))
            yield return Find(rowType, nameof(Book.textList), nameof(Book.textChtList), nameof(Book.textEngList));

        // The columns of one text differ only in their suffix.
        foreach (var column in rowType.GetFields())
        {
            var suffix = EnglishSuffixes.FirstOrDefault(column.Name.EndsWith);
            if (suffix is null) continue;
            if (column.IsDefined(typeof(UntranslatedAttribute))) continue;
            var stem = column.Name[..^suffix.Length];
            yield return Find(rowType, stem, stem + "_chs", stem + "_cht", column.Name);
        }
    }

    /// <summary>The texts in a column: one, or the entries of a list.</summary>
    public static string[] TextsIn(object? value) => value is string text ? [text] : value as string[] ?? [];

    static FieldInfo[] Find(Type rowType, params string[] names) => [.. names.Select(rowType.GetField).OfType<FieldInfo>()];
}
