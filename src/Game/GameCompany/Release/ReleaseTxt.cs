namespace LanternStreet.Game.GameCompany.Release;

/// <summary>Ids of the texts that several panels of a game's release show.</summary>
static class ReleaseTxt
{
    /// <summary>{0} is the number of days.</summary>
    public const int Days = 765609;
}
