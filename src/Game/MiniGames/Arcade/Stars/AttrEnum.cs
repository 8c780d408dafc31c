namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>The kind of a star. Each kind raises one of the five attributes.</summary>
public enum AttrEnum
{
    LEAD,
    IQ,
    SOCIAL,
    FORESIGHT,
    PASSION,
}
