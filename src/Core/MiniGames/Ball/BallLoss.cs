namespace LanternStreet.Core.MiniGames.Ball;

/// <summary>What ended a run before the goal.</summary>
public enum BallLoss
{
    None,
    Wall,
    Spike,
    Fall,

    /// <summary>The ball has left the level at its side.</summary>
    PastGoal,
}
