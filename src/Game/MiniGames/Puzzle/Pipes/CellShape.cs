namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>What a cell is for: nothing, giving a colour, leading it on, or waiting for it.</summary>
public enum CellType
{
    Blank,
    Start,
    Middle,
    End,
}

/// <summary>A kind of cell with its pipes as they lie before it is turned.</summary>
/// <param name="Type">What it is for.</param>
/// <param name="CorrectRotateDelta">After so many quarter turns it is as it was: 1, 2 or 4.</param>
/// <param name="Pipes">Where each of its pipes is open. Two pipes in one cell do not touch.</param>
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
    public static readonly CellShape Twin = new(CellType.Middle, 2, PipeSide.T | PipeSide.R, PipeSide.B | PipeSide.L);

    static readonly CellShape[] Middles = [Straight, Bend, Fork, Cross, Bridge, Twin];

    /// <summary>The middle cell whose pipes are open like these, and how often it must be turned for it.</summary>
    public static (CellShape Shape, int Rotation) Of(params IReadOnlyCollection<PipeSide> pipes)
    {
        foreach (var shape in Middles.Where(shape => shape.Pipes.Length == pipes.Count))
            for (var rotation = 0; rotation < shape.CorrectRotateDelta; rotation++)
                if (shape.Pipes.All(pipe => pipes.Contains(pipe.Turned(rotation)))) return (shape, rotation);
        throw new ArgumentException($"No cell has the pipes {string.Join(" and ", pipes)}.");
    }
}
