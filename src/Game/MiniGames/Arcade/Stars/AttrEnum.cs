namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>What a star stands for: one of the five abilities.</summary>
public enum AttrEnum
{
    LEAD,
    IQ,
    SOCIAL,
    FORESIGHT,
    PASSION,
}
