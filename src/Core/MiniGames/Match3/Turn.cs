namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>All that followed from one move. The field already shows the end; the passes tell how it came about.</summary>
public sealed class Turn
{
    public List<Pass> Passes { get; } = [];

    /// <summary>The number of matches and pairs of bonus pieces, chained ones included.</summary>
    public int Combo { get; internal set; }

    /// <summary>Whether no move was left, so that the pieces changed their colours.</summary>
    public bool IsReshuffled { get; internal set; }

    /// <summary>The moves or seconds that are left after the move. A win then uses up the rest.</summary>
    public int Limit { get; internal set; }

    /// <summary>The index of the first pass that only celebrates a win. The passes before it belong to the move.</summary>
    public int? WinPassIndex { get; internal set; }
}

/// <summary>What is destroyed at once, and the fall that follows.</summary>
public sealed class Pass
{
    public const float SecondsPerTick = .035f;

    /// <summary>In the order of their ticks.</summary>
    public List<BoardEvent> Events { get; } = [];

    public List<Fall> Falls { get; } = [];

    /// <summary>The rows by which the field scrolls in the end.</summary>
    public int ScrolledRows { get; init; }

    /// <summary>When the last event happens.</summary>
    public int Ticks => Events.Count == 0 ? 0 : Events[^1].Tick;
}

/// <summary>The way of a falling piece.</summary>
/// <param name="Color">Its colour during the fall. It may have changed since.</param>
/// <param name="Steps">Each square that it reaches, with the number of the step in which it arrives there, from 1.</param>
public sealed record Fall(FieldItem Item, int Color, Square From, bool IsNew, List<(Square Square, int Step)> Steps);
