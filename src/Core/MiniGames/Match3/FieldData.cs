namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>One field of a level.</summary>
public sealed class FieldData(int maxRows, int maxCols)
{
    public int MaxRows => maxRows;
    public int MaxCols => maxCols;

    /// <summary>The squares, row by row.</summary>
    public SquareBlocks[] LevelSquares { get; } =
        [.. Enumerable.Range(0, maxRows * maxCols).Select(_ => new SquareBlocks())];

    /// <summary>The number of rows in play at a time. If the field has more, it scrolls.</summary>
    public required int ViewRows { get; init; }

    public bool ScrollLevel => ViewRows < MaxRows;

    /// <summary>Whether the pieces are not reshuffled when no move is left.</summary>
    public bool NoRegenLevel { get; set; }

    /// <summary>The squares whose pieces fall into a teleport, and those where they come out, by their index.</summary>
    public List<(int Enter, int Exit)> Teleports { get; } = [];

    /// <summary>The targets. A count of 0 stands for all that the field holds.</summary>
    public List<(TargetType Type, int Count)> Targets { get; } = [];
}

/// <summary>How a square starts.</summary>
public sealed class SquareBlocks
{
    /// <summary>From the ground up. A type with several layers is named with their number.</summary>
    public List<(SquareTypes Type, int Layers)> Blocks { get; } = [];

    /// <summary>The piece that the level places here. A missing colour is drawn. Null for a random plain piece.</summary>
    public (ItemsTypes Type, int Color)? Item { get; set; }

    /// <summary>Whether a separator stands at the right edge.</summary>
    public bool HasSeparatorRight { get; set; }

    public bool HasSeparatorBelow { get; set; }

    /// <summary>The step that a falling piece takes from here.</summary>
    public (int Rows, int Cols) Direction { get; set; } = (1, 0);
}
