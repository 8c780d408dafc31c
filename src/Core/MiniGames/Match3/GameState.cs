namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Where a level stands between two moves.</summary>
public enum GameState
{
    Playing = 5,

    /// <summary>The limit ran out with targets open. The player may continue or give up.</summary>
    PreFailed = 6,

    /// <summary>The player gave up, or no move is left on a field without new pieces.</summary>
    GameOver = 7,
    Win = 10,

    /// <summary>A time bomb ran down. The player may continue or give up.</summary>
    BombFailed = 14,
}
