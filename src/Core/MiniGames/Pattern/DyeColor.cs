namespace LanternStreet.Core.MiniGames.Pattern;

/// <summary>The colour of a tile. The level files use the first letter.</summary>
public enum DyeColor
{
    White,
    Red,
    Yellow,
    Blue,
    Green,
}
