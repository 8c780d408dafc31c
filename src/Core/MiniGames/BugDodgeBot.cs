namespace LanternStreet.Core.MiniGames;

/// <summary>Steers the duck, for the example on the rules card and for measuring the difficulty.</summary>
/// <param name="game">The game to play.</param>
/// <param name="reactionSeconds">The time between seeing the page and acting on it.</param>
public sealed class BugDodgeBot(BugDodge game, float reactionSeconds)
{
    const int Places = 15;

    /// <summary>How far it plans from the moment when its move takes effect.</summary>
    const float PlannedSeconds = .5f;

    const float MoveCost = .12f;
    const float Tolerance = 8;

    readonly float lookAhead = BugDodge.LadybirdSpeed * (reactionSeconds + PlannedSeconds);
    readonly Queue<float> targets = new();

    /// <summary>The direction to pass to <see cref="BugDodge.Step"/>. Call it once for each step.</summary>
    public float Steer()
    {
        targets.Enqueue(FindTarget());
        var target = targets.Count > reactionSeconds * BugDodge.StepsPerSecond ? targets.Dequeue() : 0;
        var distance = target - game.DuckX;
        return Math.Abs(distance) < Tolerance ? 0 : Math.Sign(distance);
    }

    /// <summary>The place that is farthest from the ladybirds that arrive next, and not far to go.</summary>
    float FindTarget() => Enumerable.Range(0, Places)
        .Select(place => BugDodge.DuckReach * (2f * place / (Places - 1) - 1))
        .MaxBy(x => SpaceAt(x) - MoveCost * Math.Abs(x - game.DuckX));

    float SpaceAt(float x) => game.Ladybirds
        .Where(ladybird => ladybird.Y < BugDodge.DuckY + BugDodge.TouchDistance && ladybird.Y > BugDodge.DuckY - lookAhead)
        .Select(ladybird => Math.Abs(ladybird.X - x))
        .DefaultIfEmpty(BugDodge.TouchDistance)
        .Min(distance => Math.Min(distance, 1.5f * BugDodge.TouchDistance));
}
