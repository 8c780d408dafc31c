using System.Text.Json.Serialization;

namespace LanternStreet.Core.MiniGames.OneLine;

/// <summary>A connection between two dots, as the level files store it.</summary>
public sealed record Ways
{
    public int startingGridPosition { get; init; }
    public int endGridPositon { get; init; }

    /// <summary>The step of the solution, from 1, in which a connection of one pass is drawn from its start to its end.</summary>
    public int solutionPosition { get; init; }

    /// <summary>The number of passes that the connection needs. Below 2 it needs one.</summary>
    public int pathTag { get; init; }

    /// <summary>From 2 on, the connection can only be drawn from its start to its end.</summary>
    public int direction { get; init; }

    /// <summary>The steps of a connection of several passes, such as "3_s,7_e": s runs from the start to the end.</summary>
    public string? solutions { get; init; }

    [JsonIgnore]
    public int Passes => Math.Max(1, pathTag);

    [JsonIgnore]
    public bool IsOneWay => direction >= 2;

    /// <summary>The other end, or null if the connection cannot be drawn from this dot.</summary>
    public int? OtherEnd(int dot)
    {
        if (dot == startingGridPosition) return endGridPositon;
        return dot == endGridPositon && !IsOneWay ? startingGridPosition : null;
    }

    /// <summary>The steps of the solution that draw this connection.</summary>
    /// <exception cref="FormatException">An entry of <see cref="solutions"/> is not a number and a mark.</exception>
    public IEnumerable<SolutionStep> SolutionSteps()
    {
        if (pathTag < 2) return [new SolutionStep(solutionPosition, startingGridPosition, endGridPositon)];
        return (solutions ?? "").Split(',').Select(ParseStep);
    }

    SolutionStep ParseStep(string entry)
    {
        if (entry.Split('_') is not [var number, var mark] || !int.TryParse(number, out var step))
            throw new FormatException($"'{entry}' is not a step such as 3_s");
        return mark.Contains('s')
            ? new SolutionStep(step, startingGridPosition, endGridPositon)
            : new SolutionStep(step, endGridPositon, startingGridPosition);
    }
}

/// <summary>A step of the solution, from one dot to the next.</summary>
public readonly record struct SolutionStep(int Number, int From, int To);
