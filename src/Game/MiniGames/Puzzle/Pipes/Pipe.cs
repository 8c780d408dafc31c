namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>One pipe of a cell: its open sides and the colours in it.</summary>
public sealed class Pipe(PipeSide unrotatedSides)
{
    readonly List<PipeInflow> inflows = [];
    int rotation;

    /// <summary>The open sides in the current rotation.</summary>
    public PipeSide OpenSides => unrotatedSides.Rotated(rotation);

    /// <summary>The mix of all colours in the pipe.</summary>
    public PipeColor FillColor { get; private set; }

    /// <summary>The colours in the order in which they entered.</summary>
    public IReadOnlyList<PipeInflow> Inflows => inflows;

    public void SetPipeRotation(int quarterTurns) => rotation = quarterTurns;

    /// <summary>Mixes a colour in. Returns false if the pipe already holds it.</summary>
    public bool AddColor(PipeInflow inflow)
    {
        if ((FillColor | inflow.Color) == FillColor) return false;
        FillColor |= inflow.Color;
        inflows.Add(inflow);
        return true;
    }

    /// <summary>Empties the pipe.</summary>
    public void RemoveAll()
    {
        FillColor = PipeColor.None;
        inflows.Clear();
    }
}

/// <summary>A colour that has entered a pipe.</summary>
/// <param name="From">The side through which it entered.</param>
/// <param name="Distance">The number of cells between its lamp and this pipe.</param>
public readonly record struct PipeInflow(PipeColor Color, PipeSide From, int Distance);
