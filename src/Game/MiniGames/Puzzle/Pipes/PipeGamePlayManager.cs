namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// The rules of a board: cells turn, colours run through whatever is joined, and it is solved when every end has its own
/// colour and nothing leaks.
/// </summary>
public sealed class PipeGamePlayManager
{
    const int CellsAHint = 4;

    readonly Random dice;
    readonly Stack<UndoAction> undoList = [];

    public int Row { get; }
    public int Column { get; }
    public IReadOnlyList<Cell> AllCellList { get; }

    /// <summary>Solved: nothing turns any more.</summary>
    public bool IsGameOver { get; private set; }

    public IEnumerable<Cell> VisibleCellList => AllCellList.Where(cell => cell.PipeCellType != CellType.Blank);

    public PipeGamePlayManager(Level level, Random dice)
    {
        this.dice = dice;
        Row = level.Row;
        Column = level.Column;
        AllCellList = [.. level.CellList.Select((data, index) => new Cell(data, index % Column, index / Column))];
        Flow();
    }

    /// <summary>Turns a cell a quarter clockwise. False if it can't be turned.</summary>
    public bool Turn(Cell cell)
    {
        var before = cell.RotationValue;
        if (IsGameOver || !cell.Rotate(before + 1)) return false;
        undoList.Push(new UndoAction(cell, before));
        Flow();
        return true;
    }

    /// <summary>Takes the last turn back and says whose it was. Cells that a hint holds are left as they are.</summary>
    public Cell? Undo()
    {
        while (!IsGameOver && undoList.TryPop(out var last))
        {
            if (!last.Cell.Rotate(last.RotValue)) continue;
            Flow();
            return last.Cell;
        }
        return null;
    }

    /// <summary>Puts up to four wrong cells right for good, and says which.</summary>
    public IReadOnlyList<Cell> GiveHint()
    {
        if (IsGameOver) return [];
        var wrong = VisibleCellList.Where(cell => !cell.IsHint && !cell.Redundant && !cell.IsInRightRotation).ToArray();
        dice.Shuffle(wrong);
        var shown = wrong.Take(CellsAHint).ToArray();
        foreach (var cell in shown) cell.ShowHint();
        Flow();
        return shown;
    }

    /// <summary>The cell on that side, if there is one with pipes.</summary>
    public Cell? Neighbour(Cell cell, PipeSide side)
    {
        var x = cell.X + side.Step().X;
        var y = cell.Y + side.Step().Y;
        if (x < 0 || y < 0 || x >= Column || y >= Row) return null;
        var neighbour = AllCellList[y * Column + x];
        return neighbour.PipeCellType == CellType.Blank ? null : neighbour;
    }

    /// <summary>Empties all pipes and lets the colours run again, from all starts at once.</summary>
    void Flow()
    {
        foreach (var pipe in AllCellList.SelectMany(cell => cell.Pipes)) pipe.RemoveAll();
        var waves = new Queue<(Cell Cell, PipeSide Out, PipeColor Color, int Steps)>();
        foreach (var start in AllCellList.Where(cell => cell.PipeCellType == CellType.Start))
            waves.Enqueue((start, start.Pipes[0].Open, start.DefaultColor, 0));
        while (waves.TryDequeue(out var wave))
        {
            if (Neighbour(wave.Cell, wave.Out) is not { PipeCellType: not CellType.Start } next) continue;
            var side = wave.Out.Facing();
            if (next.Pipes.FirstOrDefault(pipe => pipe.Open.HasFlag(side)) is not { } entered) continue;
            if (!entered.AddColor(new Arrival(wave.Color, side, wave.Steps))) continue;
            foreach (var way in (entered.Open & ~side).Each()) waves.Enqueue((next, way, wave.Color, wave.Steps + 1));
        }
        IsGameOver = AllCellList.All(cell => cell.PipeCellType != CellType.End || cell.IsLit) && !VisibleCellList.Any(Leaks);
    }

    /// <summary>A pipe with a colour ends in the open.</summary>
    bool Leaks(Cell cell) => cell.Pipes
        .Where(pipe => pipe.FillColor != PipeColor.None || cell.DefaultColor != PipeColor.None)
        .SelectMany(pipe => pipe.Open.Each())
        .Any(side => Neighbour(cell, side)?.HasSide(side.Facing()) != true);

    readonly record struct UndoAction(Cell Cell, int RotValue);
}
