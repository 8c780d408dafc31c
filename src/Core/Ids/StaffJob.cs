namespace LanternStreet.Core.Ids;

/// <summary>The jobs in a game company. Each is also the GameCommon text with its name.</summary>
public static class StaffJob
{
    public const int Programmer = 30001;
    public const int Designer = 30002;
    public const int Artist = 30003;
    public const int Musician = 30004;
}
