namespace LanternStreet.Core.MiniGames.Sokoban;

/// <summary>What stands on a square of a level. The codes add up: a box on a target is 3 + 5.</summary>
public enum TileType
{
    NULL = 0,
    WALL = 1,
    PLAYER = 2,
    BOX = 3,
    TARGET = 5,
    PLAYER_TARGET = PLAYER + TARGET,
    BOX_TARGET = BOX + TARGET,
}
