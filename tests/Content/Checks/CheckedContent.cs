namespace LanternStreet.Tests.Content.Checks;

/// <summary>The input of a check: the folder content/ and the tables loaded from it.</summary>
sealed class CheckedContent
{
    public CheckedContent(string folder)
    {
        Folder = folder;
        TableFolder = Path.Combine(folder, "DataAssets");
        Data = GameData.Load(TableFolder);
    }

    public string Folder { get; }
    public string TableFolder { get; }
    public GameData Data { get; }

    public ITable Table(string name) =>
        Data.Tables.FirstOrDefault(table => table.Name == name) ?? throw new ArgumentException($"There is no table {name}.");

    public HashSet<int> IdsOf(string table) => [.. Table(table).Rows.Select(row => row.Id)];

    /// <summary>Creates a fault of a whole table. It names the table's file, or its folder if it has several files.</summary>
    public ContentFault TableFault(string table, string message) =>
        new(Table(table).Files is [var onlyFile] ? onlyFile : table, 0, message);
}
