namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the rows of a table that share an id, in any of its files. The game would only find the first.</summary>
sealed class DuplicateIdCheck : IContentCheck
{
    // ActivePre is keyed by contact and has one row for each of the contact's actions.
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        where table.RowType != typeof(ActivePre)
        from rows in table.Rows.GroupBy(row => row.Id, (_, rows) => rows.ToList())
        where rows.Count > 1
        select rows[^1].Fault($"Id {rows[0].Id} is used in {PlacesOf(rows)}. Give the newer row another id.");

    static string PlacesOf(List<TableRow> rows) => rows.TrueForAll(row => row.File == rows[0].File)
        ? $"lines {string.Join(" and ", rows.Select(row => row.Line))}"
        : string.Join(" and ", rows.Select(row => $"{row.File}:{row.Line}"));
}
