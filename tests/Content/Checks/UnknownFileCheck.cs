namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the files in the tables' folder that no table loads, such as one with a misspelled name.</summary>
sealed class UnknownFileCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var loadedFiles = content.Data.Tables.SelectMany(table => table.Files);
        return from file in TableLoader.ListFiles(content.TableFolder).Except(loadedFiles)
               let name = Path.GetFileName(file)
               where name != "README.md" && !name.StartsWith('.')
               select new ContentFault(file, 0, $"No table of {nameof(GameData)} loads this file. Rename or delete it.");
    }
}
