namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The type of a cell and its pipes, before any rotation.</summary>
/// <param name="CorrectRotateDelta">The number of quarter turns after which it looks the same again: 1, 2 or 4.</param>
/// <param name="Pipes">The open sides of each pipe. Two pipes in one cell are not connected.</param>
public sealed record CellShape(CellType Type, int CorrectRotateDelta, params PipeSide[] Pipes)
{
    public static readonly CellShape Blank = new(CellType.Blank, 1);
    public static readonly CellShape Start = new(CellType.Start, 4, PipeSide.T);
    public static readonly CellShape End = new(CellType.End, 4, PipeSide.T);
    public static readonly CellShape Straight = new(CellType.Middle, 2, PipeSide.T | PipeSide.B);
    public static readonly CellShape Bend = new(CellType.Middle, 4, PipeSide.T | PipeSide.R);
    public static readonly CellShape Fork = new(CellType.Middle, 4, PipeSide.T | PipeSide.R | PipeSide.B);
    public static readonly CellShape Cross = new(CellType.Middle, 1, PipeSide.All);
    public static readonly CellShape Bridge = new(CellType.Middle, 1, PipeSide.T | PipeSide.B, PipeSide.L | PipeSide.R);
    public static readonly CellShape DoubleBend = new(CellType.Middle, 2, PipeSide.T | PipeSide.R, PipeSide.B | PipeSide.L);

    static readonly CellShape[] MiddleShapes = [Straight, Bend, Fork, Cross, Bridge, DoubleBend];

    /// <summary>Finds the middle shape and the rotation that give these pipes. Throws if there is none.</summary>
    public static (CellShape Shape, int Rotation) Of(params IReadOnlyCollection<PipeSide> pipes)
    {
        foreach (var shape in MiddleShapes.Where(shape => shape.Pipes.Length == pipes.Count))
        {
            for (var rotation = 0; rotation < shape.CorrectRotateDelta; rotation++)
                if (shape.Pipes.All(pipe => pipes.Contains(pipe.Rotated(rotation)))) return (shape, rotation);
        }
        throw new ArgumentException($"No cell has the pipes {string.Join(" and ", pipes)}.");
    }
}
