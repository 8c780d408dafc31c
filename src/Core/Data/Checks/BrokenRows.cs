namespace LanternStreet.Core.Data.Checks;

/// <summary>Lines that are no JSON, and columns that no table has.</summary>
sealed class BrokenRows : IContentChecker
{
    public IEnumerable<ContentFault> Check(CheckedContent content) => content.Tables.Tables.SelectMany(table => table.Faults);
}
