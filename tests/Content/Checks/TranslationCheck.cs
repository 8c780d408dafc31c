namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the texts that are written in some of the three languages but not in all.</summary>
sealed class TranslationCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        from languages in TextColumns.Of(table.RowType)
        from row in table.Rows
        let empty = languages.Where(column => IsEmpty(column.GetValue(row.Value))).Select(column => column.Name).ToArray()
        where empty.Length > 0 && empty.Length < languages.Length
        select row.Fault($"No text in {string.Join(" and ", empty)}. Add the translation.");

    static bool IsEmpty(object? value) => value is "" or string[] { Length: 0 };
}
