using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the texts that no <c>Txt</c> class and no column names. Clips and levels name no text by id.</summary>
sealed class UnusedTextCheck(TextDeclarations declarations) : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in TextTables.All
        let usedIds = UsedIds(table, content)
        from row in content.Table(table).Rows
        where !usedIds.Contains(row.Id)
        select row.Fault($"Nothing names text {row.Id}. Add it to a Txt class, or delete it.");

    HashSet<int> UsedIds(string table, CheckedContent content)
    {
        var inCode = declarations.Members
            .Where(member => TextDeclarations.TableOf(member) == table)
            .SelectMany(member => TextDeclarations.IdsOf(member) ?? []);
        return [.. inCode, .. IdsInColumns(content.Table(table).RowType, content), .. IdsDrawnByType(table, content)];
    }

    static IEnumerable<int> IdsInColumns(Type textType, CheckedContent content) =>
        from rule in ColumnRule.In(content)
        where rule.Attribute is RowAttribute row && row.RowTypes.Contains(textType)
        from cell in rule.Cells()
        from id in rule.EntriesOf(cell.Value).OfType<int>()
        select id;

    /// <summary>The complaints of the online shop's customers, and their names, are drawn by their type.</summary>
    static IEnumerable<int> IdsDrawnByType(string table, CheckedContent content) =>
        table == TextTables.BusinessCommon ? content.Data.AllBusinessCommons.Where(text => text.type > 0).Select(text => text.id) : [];
}
