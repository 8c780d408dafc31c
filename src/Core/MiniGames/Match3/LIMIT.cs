namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>What a level's limit counts.</summary>
public enum LIMIT
{
    MOVES = 0,

    /// <summary>Seconds.</summary>
    TIME = 1,
}
