namespace LanternStreet.Core.Data.Checks;

/// <summary>Two rows with one id: the game only ever finds the first.</summary>
sealed class RepeatedIds : IContentChecker
{
    public IEnumerable<ContentFault> Check(CheckedContent content)
    {
        foreach (var table in content.Tables.Tables)
        {
            // One person opens several actions.
            if (table.Row == typeof(ActivePre)) continue;

            var first = new Dictionary<int, int>();
            foreach (var (line, id, _) in table.Rows)
            {
                if (first.TryAdd(id, line)) continue;
                yield return new ContentFault(table.File, line, $"Id {id} stands in line {first[id]} already. Give this row another.");
            }
        }
    }
}
