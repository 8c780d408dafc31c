namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>The phase of a run of the sparrow game.</summary>
public enum GameState
{
    /// <summary>Input is ignored.</summary>
    NotReady,

    /// <summary>The first flap starts the run.</summary>
    Ready,
    Playing,
    Over,
}
