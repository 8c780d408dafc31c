namespace LanternStreet.Game.Street.Hud;

/// <summary>Ids of the texts that several parts of the HUD show.</summary>
static class HudTxt
{
    public const int None = 11077;
    public const int Days = 15011;
    public const int PlayerStateTitle = 68256;
}
