namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Services that code names.</summary>
public static class ServiceId
{
    public const int DanceLesson = 2001;
    public const int Weights = 2002;
    public const int Burpees = 2003;
    public const int KungFuLesson = 2004;
}
