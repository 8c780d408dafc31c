using System.Text.RegularExpressions;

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

    /// <summary>The ids of all rows, also of those that cannot be read: they are faulty, not missing.</summary>
    public HashSet<int> IdsOf(ITable table)
    {
        if (!ids.TryGetValue(table, out var known))
            ids[table] = known = [.. table.Rows.Select(row => row.Id), .. IdsInFaultyLines(table)];
        return known;
    }

    IEnumerable<int> IdsInFaultyLines(ITable table) =>
        from fault in table.Faults
        let line = File.ReadLines(Path.Combine(TableFolder, fault.File)).ElementAt(fault.Line - 1)
        let id = Regex.Match(line, $"\"{table.IdColumn}\" *: *([0-9]{{1,9}})")
        where id.Success
        select int.Parse(id.Groups[1].ValueSpan);

    /// <summary>Creates a fault of a whole table. It names the table's file, or its folder if it has several files.</summary>
    public ContentFault TableFault(string table, string message) =>
        new(Table(table).Files is [var onlyFile] ? onlyFile : table, 0, message);
}
