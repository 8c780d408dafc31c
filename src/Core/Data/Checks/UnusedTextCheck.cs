namespace LanternStreet.Core.Data.Checks;

/// <summary>
/// Reports the texts that no <c>Txt</c> class, no column of <see cref="MissingRowCheck"/> and no entry of
/// <see cref="ReservedTexts"/> names. Clips and levels name no text by id.
/// </summary>
sealed class UnusedTextCheck(TextDeclarations declarations) : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in TextTables.All
        let namedIds = NamedIds(table, content)
        from row in content.Table(table).Rows
        where !namedIds.Contains(row.Id)
        select row.Fault($"Nothing names text {row.Id}. Add it to a Txt class or to {nameof(ReservedTexts)}, or delete it.");

    HashSet<int> NamedIds(string table, CheckedContent content)
    {
        var inCode = declarations.Members
            .Where(member => TextDeclarations.TableOf(member) == table)
            .SelectMany(member => TextDeclarations.IdsOf(member) ?? []);
        var inColumns = MissingRowCheck.IdsNamedIn(table, content);
        var reserved = ReservedTexts.In(table).Select(text => text.Id);
        return [.. inCode, .. inColumns, .. reserved];
    }
}
