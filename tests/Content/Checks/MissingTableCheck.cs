namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the tables that have no file.</summary>
sealed class MissingTableCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        where table.Files.Count == 0
        select new ContentFault(table.Name + TableLoader.Extension, 0,
            $"{nameof(GameData)} loads the table {table.Name}, but it has no file. Add this file or a folder {table.Name}.");
}
