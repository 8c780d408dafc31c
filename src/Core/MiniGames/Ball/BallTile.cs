namespace LanternStreet.Core.MiniGames.Ball;

/// <summary>What a tile of a level does. <see cref="BallTiles.KindOf"/> says which tile of the editor is which.</summary>
public enum BallTile : byte
{
    Empty,

    /// <summary>A roof. The ball runs on it, and breaks when it runs into its side.</summary>
    Roof,

    /// <summary>A roof that gives way half a second after the ball has touched it.</summary>
    RedPlatform,

    /// <summary>Spikes that stand on a roof.</summary>
    Spike,

    /// <summary>Spikes that hang from a roof.</summary>
    HangingSpike,

    /// <summary>Steam that hides the ball for a moment.</summary>
    WhiteBox,

    /// <summary>Sends the ball to the right.</summary>
    TurnRight,

    /// <summary>Sends the ball to the left.</summary>
    TurnLeft,

    /// <summary>Where the ball starts.</summary>
    PlayGenerator,

    /// <summary>The end of the level.</summary>
    WinFlag,

    /// <summary>A picture without an effect.</summary>
    Decoration,
}
