namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports a second row with the same id, in any file of a table. The game would only find the first.</summary>
sealed class DuplicateIdCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        // ActivePre is keyed by contact and has one row for each of the contact's actions.
        foreach (var table in content.Data.Tables.Where(table => table.RowType != typeof(ActivePre)))
        {
            var firstRows = new Dictionary<int, TableRow>();
            foreach (var row in table.Rows)
            {
                if (firstRows.TryAdd(row.Id, row)) continue;
                var first = firstRows[row.Id];
                yield return row.Fault($"Id {row.Id} is already used in {first.File}:{first.Line}. Give this row another id.");
            }
        }
    }
}
