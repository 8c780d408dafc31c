namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the errors found while loading: invalid JSON, unknown or repeated columns, and rows without an id.</summary>
sealed class ParseErrorCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) => content.Data.Tables.SelectMany(table => table.Faults);
}
