namespace LanternStreet.Game.Shell.Looks;

/// <summary>The player as everybody sees them.</summary>
public static class PlayerAppearance
{
    /// <summary>The figure of a life's role. Whoever has not chosen a look yet has a friendly one all the same.</summary>
    public static Person Of(PlayerData life) => RoleLook.Of(life).ToPerson();
}
