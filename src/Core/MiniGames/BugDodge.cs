namespace LanternStreet.Core.MiniGames;

/// <summary>
/// A search for bugs: ladybirds run up a page of code, past the rubber duck that the player steers. Each one that gets past is
/// worth three bugs. The first one that the duck touches ends the search. Positions are measured from the middle of the page, and
/// the y axis points up.
/// </summary>
public sealed class BugDodge(int bugs, Random random)
{
    public const int StepsPerSecond = 60;
    public const int BugsPerLadybird = 3;

    /// <summary>Ladybirds appear at the bottom of the page, and have got past at the top.</summary>
    public const float PageHeight = 800;

    /// <summary>How far from the middle the ladybirds run, to either side.</summary>
    const int LaneHalfWidth = 140;

    public const float DuckY = 230;

    /// <summary>
    /// The distance between the centres of the duck and a ladybird at which they touch. In the picture they overlap clearly then,
    /// because one touch ends the search.
    /// </summary>
    public const float TouchDistance = 40;

    /// <summary>How far the duck can move to either side. Ladybirds run on both sides of it there too, so no corner is safe.</summary>
    public const float DuckReach = LaneHalfWidth - TouchDistance;

    const float StepSeconds = 1f / StepsPerSecond;

    /// <summary>In units a second.</summary>
    public const float LadybirdSpeed = 430;

    // Ladybirds a second.
    const float StartFrequency = 1;
    const float MaxFrequency = 5;
    const float FrequencyGrowth = .1f;

    // The duck slides on a little when the player lets go.
    const float DuckAcceleration = 3_600;
    const float DuckDrag = 8;

    const int LadybirdKinds = 5;

    readonly List<Ladybird> ladybirds = [];
    float frequency = StartFrequency;
    float secondsUntilNext;
    float duckSpeed;

    public IReadOnlyList<Ladybird> Ladybirds => ladybirds;
    public float DuckX { get; private set; }

    /// <summary>The bugs that were caught so far. The last ladybird can be worth more than there are bugs.</summary>
    public int CaughtBugs { get; private set; }

    public bool IsHit { get; private set; }
    public bool IsComplete => CaughtBugs >= bugs;
    public bool IsOver => IsHit || IsComplete;

    /// <summary>Moves everything on.</summary>
    /// <param name="direction">Where the player steers, from -1 (left) to 1 (right).</param>
    /// <returns>The ladybirds that got past.</returns>
    public IReadOnlyList<Ladybird> Step(float direction)
    {
        if (IsOver) return [];
        MoveDuck(direction);
        frequency = Math.Min(frequency + FrequencyGrowth * StepSeconds, MaxFrequency);
        secondsUntilNext -= StepSeconds;
        if (secondsUntilNext <= 0)
        {
            secondsUntilNext += 1 / frequency;
            ladybirds.Add(new Ladybird(random.Next(-LaneHalfWidth, LaneHalfWidth), random.Next(LadybirdKinds)));
        }
        foreach (var ladybird in ladybirds) ladybird.Y += LadybirdSpeed * StepSeconds;
        IsHit = ladybirds.Exists(IsTouched);
        if (IsHit) return [];

        var passed = ladybirds.FindAll(ladybird => ladybird.Y > PageHeight / 2);
        ladybirds.RemoveAll(passed.Contains);
        CaughtBugs += passed.Count * BugsPerLadybird;
        return passed;
    }

    void MoveDuck(float direction)
    {
        duckSpeed += (direction * DuckAcceleration - duckSpeed * DuckDrag) * StepSeconds;
        var x = DuckX + duckSpeed * StepSeconds;
        DuckX = Math.Clamp(x, -DuckReach, DuckReach);
        if (x != DuckX) duckSpeed = 0;
    }

    bool IsTouched(Ladybird ladybird) =>
        float.Hypot(ladybird.X - DuckX, ladybird.Y - DuckY) < TouchDistance;
}

/// <summary>A ladybird of <see cref="BugDodge"/>. Its kind changes only the picture.</summary>
public sealed class Ladybird(float x, int kind)
{
    public float X { get; } = x;
    public float Y { get; internal set; } = -BugDodge.PageHeight / 2;
    public int Kind { get; } = kind;
}
