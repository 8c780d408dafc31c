namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>One pipe of a cell: where it is open, and what flows in it.</summary>
public sealed class Pipe(PipeSide shape)
{
    readonly List<Arrival> arrivals = [];
    int turned;

    public PipeSide Open => shape.Turned(turned);

    /// <summary>All colours in it, mixed.</summary>
    public PipeColor FillColor { get; private set; }

    /// <summary>How its colours came, the first one first.</summary>
    public IReadOnlyList<Arrival> Arrivals => arrivals;

    public void SetPipeRotation(int quarters) => turned = quarters;

    /// <summary>Lets a colour in. False if nothing in it was new.</summary>
    public bool AddColor(Arrival arrival)
    {
        if ((FillColor | arrival.Color) == FillColor) return false;
        FillColor |= arrival.Color;
        arrivals.Add(arrival);
        return true;
    }

    public void RemoveAll()
    {
        FillColor = PipeColor.None;
        arrivals.Clear();
    }
}

/// <summary>A colour that came into a pipe through one of its sides, so many cells away from its start.</summary>
public readonly record struct Arrival(PipeColor Color, PipeSide From, int Steps);
