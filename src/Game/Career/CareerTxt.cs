namespace LanternStreet.Game.Career;

/// <summary>Ids of the texts that several career screens show.</summary>
static class CareerTxt
{
    public const int Performance = 14163;
    public const int Job = 14168;
    public const int Resign = 11340;
    public const int ShiftsWon = 730022;
    public const int GetPromoted = 69053;
    public const int DailyWage = 68981;
    public const int BossCloseness = 730002;
    public const int FindJob = 734134;
}
