namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A cell on the board, with its pipes as they are turned now.</summary>
public sealed class Cell
{
    readonly LevelCellData data;

    public int X { get; }
    public int Y { get; }
    public IReadOnlyList<Pipe> Pipes { get; }
    public int RotationValue { get; private set; }

    /// <summary>A hint has put it right: from now on it stays as it is.</summary>
    public bool IsHint { get; private set; }

    public CellType PipeCellType => data.Shape.Type;
    public PipeColor DefaultColor => data.DefaultColor;
    public bool Redundant => data.Redundant;

    public Cell(LevelCellData data, int x, int y)
    {
        this.data = data;
        X = x;
        Y = y;
        Pipes = [.. data.Shape.Pipes.Select(open => new Pipe(open))];
        Rotate(data.CurrentRotationValue);
    }

    public bool HasAnyColor => Pipes.Any(pipe => pipe.FillColor != PipeColor.None);

    public bool IsInRightRotation => (RotationValue - data.RightRotationValue) % data.Shape.CorrectRotateDelta == 0;

    /// <summary>An end with exactly the colour that it waits for.</summary>
    public bool IsLit => PipeCellType == CellType.End && Pipes[0].FillColor == DefaultColor;

    public bool HasSide(PipeSide side) => Pipes.Any(pipe => pipe.Open.HasFlag(side));

    /// <summary>Turns it to so many quarters. False if a hint holds it.</summary>
    public bool Rotate(int quarters)
    {
        if (IsHint) return false;
        RotationValue = quarters & 3;
        foreach (var pipe in Pipes) pipe.SetPipeRotation(RotationValue);
        return true;
    }

    public void ShowHint()
    {
        Rotate(data.RightRotationValue);
        IsHint = true;
    }
}
