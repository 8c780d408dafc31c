namespace LanternStreet.Tests.Content.Checks;

/// <summary>The input of a check: the folder content/ and the tables loaded from it.</summary>
sealed class CheckedContent
{
    readonly Dictionary<ITable, HashSet<int>> ids = [];

    public CheckedContent(string folder)
    {
        Folder = folder;
        TableFolder = Path.Combine(folder, "DataAssets");
        Data = GameData.Load(TableFolder);
    }

    public string Folder { get; }
    public string TableFolder { get; }
    public GameData Data { get; }
    public PeopleFile People => field ??= new PeopleFile(Folder);

    public ITable Table(string name) =>
        Data.Tables.FirstOrDefault(table => table.Name == name) ?? throw new ArgumentException($"There is no table {name}.");

    public ITable Table(Type rowType) => Data.Tables.First(table => table.RowType == rowType);

    public HashSet<int> IdsOf(string table) => IdsOf(Table(table));

    public HashSet<int> IdsOf(ITable table)
    {
        if (!ids.TryGetValue(table, out var known)) ids[table] = known = [.. table.Rows.Select(row => row.Id)];
        return known;
    }

    /// <summary>Creates a fault of a whole table. It names the table's file, or its folder if it has several files.</summary>
    public ContentFault TableFault(string table, string message) =>
        new(Table(table).Files is [var onlyFile] ? onlyFile : table, 0, message);
}
