namespace LanternStreet.Core.Data.Checks;

/// <summary>Reports the texts of <see cref="ReservedTexts"/> that are missing.</summary>
sealed class ReservedTextCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in TextTables.All
        let ids = content.IdsOf(table)
        from text in ReservedTexts.In(table)
        where !ids.Contains(text.Id)
        select content.TableFault(table, $"Text {text.Id} is missing. {nameof(ReservedTexts)} keeps it for {text.Feature}.");
}
