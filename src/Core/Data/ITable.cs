namespace LanternStreet.Core.Data;

/// <summary>A table with any type of row, as the content checks see it.</summary>
public interface ITable
{
    /// <summary>The name of its folder, or of its file without the extension.</summary>
    string Name { get; }

    /// <summary>The files that were loaded, relative to the folder of all tables.</summary>
    IReadOnlyList<string> Files { get; }

    /// <summary>The type of its rows. The public fields of that type are the columns.</summary>
    Type RowType { get; }

    /// <summary>The column with the id of a row.</summary>
    string IdColumn { get; }

    /// <summary>The errors found while parsing.</summary>
    IReadOnlyList<ContentFault> Faults { get; }

    IReadOnlyList<TableRow> Rows { get; }
}

/// <summary>A row of a table, with the file and line it was read from.</summary>
public readonly record struct TableRow(string File, int Line, int Id, object Value)
{
    public ContentFault Fault(string message) => new(File, Line, message);
}
