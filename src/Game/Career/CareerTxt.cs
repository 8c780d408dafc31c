namespace LanternStreet.Game.Career;

/// <summary>Ids of the texts that several career screens show.</summary>
static class CareerTxt
{
    public const int WellDone = 11498;
    public const int Job = 14168;
    public const int Day = 68981;
}
