namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A cell of a pipe board during play, with its pipes in their current rotation.</summary>
public sealed class Cell
{
    readonly LevelCellData data;

    /// <summary>The column, from the left.</summary>
    public int X { get; }

    /// <summary>The row, from the top.</summary>
    public int Y { get; }

    public IReadOnlyList<Pipe> Pipes { get; }

    /// <summary>Quarter turns clockwise, from 0 to 3.</summary>
    public int RotationValue { get; private set; }

    /// <summary>Whether a hint has solved and locked this cell.</summary>
    public bool IsHint { get; private set; }

    public CellType PipeCellType => data.Shape.Type;

    /// <inheritdoc cref="LevelCellData.DefaultColor"/>
    public PipeColor DefaultColor => data.DefaultColor;

    /// <inheritdoc cref="LevelCellData.Redundant"/>
    public bool Redundant => data.Redundant;

    public Cell(LevelCellData data, int x, int y)
    {
        this.data = data;
        X = x;
        Y = y;
        Pipes = [.. data.Shape.Pipes.Select(openSides => new Pipe(openSides))];
        RotateTo(data.CurrentRotationValue);
    }

    public bool HasAnyColor => Pipes.Any(pipe => pipe.FillColor != PipeColor.None);

    /// <summary>Whether the cell lies as in the solution, or in a rotation that looks the same.</summary>
    public bool IsInRightRotation => (RotationValue - data.RightRotationValue) % data.Shape.CorrectRotateDelta == 0;

    /// <summary>Whether this is a lantern that gets exactly the colour it needs.</summary>
    public bool IsLit => PipeCellType == CellType.End && Pipes[0].FillColor == DefaultColor;

    /// <summary>Whether one of the pipes is open to this side.</summary>
    public bool HasSide(PipeSide side) => Pipes.Any(pipe => pipe.OpenSides.HasFlag(side));

    /// <summary>Sets the rotation. Returns false if a hint has locked the cell.</summary>
    public bool RotateTo(int quarterTurns)
    {
        if (IsHint) return false;
        RotationValue = quarterTurns & 3;
        foreach (var pipe in Pipes) pipe.SetPipeRotation(RotationValue);
        return true;
    }

    /// <summary>Rotates the cell as in the solution, and locks it.</summary>
    public void ApplyHint()
    {
        RotateTo(data.RightRotationValue);
        IsHint = true;
    }
}
