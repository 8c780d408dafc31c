namespace LanternStreet.Game.Street;

/// <summary>Ids of the texts that several parts of the map and the HUD show.</summary>
static class StreetTxt
{
    public const int PlayerStateTitle = 68256;
    public const int Minutes = 725020;
}
