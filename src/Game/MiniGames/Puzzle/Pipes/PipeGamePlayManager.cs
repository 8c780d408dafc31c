namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// The logic of a pipe board, without a screen. Cells rotate, and colours flow through connected pipes. The board is solved
/// when every lantern gets exactly its colour and nothing leaks.
/// </summary>
public sealed class PipeGamePlayManager
{
    const int CellsPerHint = 4;

    readonly Random random;
    readonly Stack<UndoAction> undoList = [];

    /// <summary>The number of rows.</summary>
    public int Row { get; }

    /// <summary>The number of columns.</summary>
    public int Column { get; }

    /// <summary>The cells, row by row from the top left.</summary>
    public IReadOnlyList<Cell> AllCellList { get; }

    /// <summary>Whether the board is solved. A solved board accepts no moves.</summary>
    public bool IsGameOver { get; private set; }

    /// <summary>The cells that are not blank.</summary>
    public IEnumerable<Cell> VisibleCellList => AllCellList.Where(cell => cell.PipeCellType != CellType.Blank);

    /// <summary>Whether <see cref="GiveHint"/> would turn a cell.</summary>
    public bool CanGiveHint => !IsGameOver && WrongCells.Any();

    IEnumerable<Cell> WrongCells => VisibleCellList.Where(cell => !cell.IsHint && !cell.Redundant && !cell.IsInRightRotation);

    public PipeGamePlayManager(Level level, Random random)
    {
        this.random = random;
        Row = level.Row;
        Column = level.Column;
        AllCellList = [.. level.CellList.Select((data, index) => new Cell(data, index % Column, index / Column))];
        Recalculate();
    }

    /// <summary>Rotates a cell by a quarter turn clockwise. Returns false if it is locked or the board is solved.</summary>
    public bool Turn(Cell cell)
    {
        var oldRotation = cell.RotationValue;
        if (IsGameOver || !cell.RotateTo(oldRotation + 1)) return false;
        undoList.Push(new UndoAction(cell, oldRotation));
        Recalculate();
        return true;
    }

    /// <summary>Undoes the last turn and returns its cell, or null. Turns of cells that a hint has locked are skipped.</summary>
    public Cell? Undo()
    {
        while (!IsGameOver && undoList.TryPop(out var last))
        {
            if (!last.Cell.RotateTo(last.RotValue)) continue;
            Recalculate();
            return last.Cell;
        }
        return null;
    }

    /// <summary>Solves and locks up to <see cref="CellsPerHint"/> random wrong cells, and returns them.</summary>
    public IReadOnlyList<Cell> GiveHint()
    {
        if (IsGameOver) return [];
        var wrongCells = WrongCells.ToArray();
        random.Shuffle(wrongCells);
        var hinted = wrongCells.Take(CellsPerHint).ToArray();
        foreach (var cell in hinted) cell.ApplyHint();
        Recalculate();
        return hinted;
    }

    /// <summary>The cell on a side, or null if it is blank or outside the board.</summary>
    public Cell? Neighbour(Cell cell, PipeSide side)
    {
        var x = cell.X + side.Offset().X;
        var y = cell.Y + side.Offset().Y;
        if (x < 0 || y < 0 || x >= Column || y >= Row) return null;
        var neighbour = AllCellList[y * Column + x];
        return neighbour.PipeCellType == CellType.Blank ? null : neighbour;
    }

    void Recalculate()
    {
        SpreadColors();
        var allLanternsLit = AllCellList.All(cell => cell.PipeCellType != CellType.End || cell.IsLit);
        IsGameOver = allLanternsLit && !VisibleCellList.Any(Leaks);
    }

    /// <summary>Empties all pipes and fills them again, breadth first from all lamps at once.</summary>
    void SpreadColors()
    {
        foreach (var pipe in AllCellList.SelectMany(cell => cell.Pipes)) pipe.RemoveAll();
        var outflows = new Queue<(Cell Cell, PipeSide Exit, PipeColor Color, int Distance)>();
        foreach (var lamp in AllCellList.Where(cell => cell.PipeCellType == CellType.Start))
            outflows.Enqueue((lamp, lamp.Pipes[0].OpenSides, lamp.DefaultColor, 0));
        while (outflows.TryDequeue(out var outflow))
        {
            if (Neighbour(outflow.Cell, outflow.Exit) is not { PipeCellType: not CellType.Start } next) continue;
            var entry = outflow.Exit.Opposite();
            if (next.Pipes.FirstOrDefault(pipe => pipe.OpenSides.HasFlag(entry)) is not { } entered) continue;
            if (!entered.AddColor(new PipeInflow(outflow.Color, entry, outflow.Distance))) continue;
            foreach (var exit in (entered.OpenSides & ~entry).Split())
                outflows.Enqueue((next, exit, outflow.Color, outflow.Distance + 1));
        }
    }

    /// <summary>Whether a lamp, a lantern or a filled pipe has an open side that no neighbour connects to.</summary>
    bool Leaks(Cell cell) => cell.Pipes
        .Where(pipe => pipe.FillColor != PipeColor.None || cell.DefaultColor != PipeColor.None)
        .SelectMany(pipe => pipe.OpenSides.Split())
        .Any(side => Neighbour(cell, side)?.HasSide(side.Opposite()) != true);

    /// <summary>A cell and its rotation before a turn.</summary>
    readonly record struct UndoAction(Cell Cell, int RotValue);
}
