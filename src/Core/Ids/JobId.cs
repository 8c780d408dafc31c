namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Job that code names.</summary>
public static class JobId
{
    public const int BarDirector = 11;
    public const int CinemaManager = 20;
    public const int LabelSticker = 27;
    public const int DeputyEditor = 37;
    public const int DesignDirector = 42;
}
