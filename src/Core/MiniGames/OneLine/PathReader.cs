namespace LanternStreet.Core.MiniGames.OneLine;

/// <summary>The line that the player draws through a figure, one connection after another.</summary>
public sealed class PathReader(OneLineLevel level)
{
    readonly int[] connectTimes = new int[level.Ways.Count];
    readonly Stack<DrawnPass> connetedPaths = [];

    public OneLineLevel Level => level;

    /// <summary>The dot at the end of the line, or null before the first connection.</summary>
    public int? End => connetedPaths.TryPeek(out var last) ? last.To : null;

    public bool IsConnected(int way) => connectTimes[way] >= level.Ways[way].Passes;

    /// <summary>Whether a line can start or go on from a dot.</summary>
    public bool iSStatingFromRightPosition(int dot) => End is not { } end ? level.Dots.Contains(dot) : end == dot;

    /// <summary>The dots that can be reached from a dot in one step.</summary>
    public IEnumerable<int> TargetsFrom(int dot) =>
        from way in Enumerable.Range(0, level.Ways.Count)
        where !IsConnected(way)
        select level.Ways[way].OtherEnd(dot) into target
        where target != null
        select target.Value;

    /// <summary>Draws a connection. Returns its index, or null if it cannot be drawn now.</summary>
    public int? Draw(int from, int to)
    {
        if (!iSStatingFromRightPosition(from)) return null;
        var way = Enumerable.Range(0, level.Ways.Count)
            .Select(index => (int?)index)
            .FirstOrDefault(index => !IsConnected(index!.Value) && level.Ways[index.Value].OtherEnd(from) == to);
        if (way is not { } drawn) return null;
        connectTimes[drawn]++;
        connetedPaths.Push(new DrawnPass(drawn, from, to));
        return drawn;
    }

    /// <summary>Takes the last connection back and returns it, or null if there is none.</summary>
    public DrawnPass? revertConnection()
    {
        if (!connetedPaths.TryPop(out var last)) return null;
        connectTimes[last.Way]--;
        return last;
    }

    public bool CheckForWins() => Enumerable.Range(0, level.Ways.Count).All(IsConnected);
}

/// <summary>One pass along a connection.</summary>
/// <param name="Way">The index of the connection.</param>
public readonly record struct DrawnPass(int Way, int From, int To);
