namespace LanternStreet.Game.Shell.Looks;

/// <summary>Creates the player's figure from the saved look.</summary>
public static class PlayerAppearance
{
    /// <summary>The person to draw. A player who has not chosen a look yet gets the default one.</summary>
    public static Person Of(PlayerData player) => PlayerLook.Of(player).ToPerson();
}
