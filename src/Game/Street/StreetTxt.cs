namespace LanternStreet.Game.Street;

/// <summary>Ids of the texts that several parts of the map and the HUD show.</summary>
static class StreetTxt
{
    public const int GoThere = 11417;
    public const int PlayerStateTitle = 68256;
    public const int TodaysTask = 14161;
    public const int PerformanceGain = 14162;

    /// <summary>{0} is the part of the energy that a wait costs.</summary>
    public const int ForWaiting = 725077;
}
