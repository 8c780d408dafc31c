namespace LanternStreet.Game.Life.Venues;

/// <summary>Ids of the texts that every venue with services shows on its cards.</summary>
public static class ServiceTxt
{
    public const int Free = 11180;
    public const int TooTiredNote = 69250;
    public const int ClosingNote = 735015;
    public const int LastEnergyNote = 735038;
}
