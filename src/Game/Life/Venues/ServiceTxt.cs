namespace LanternStreet.Game.Life.Venues;

/// <summary>Ids of the texts that every venue with services shows on its cards.</summary>
public static class ServiceTxt
{
    public const int Free = 11180;
    public const int ClosingNote = 735015;
    public const int Closed = 735018;
    public const int Task = 739605;

    /// <summary>{0} is the energy that is required. A click offers a refill.</summary>
    public const int NeedsEnergy = 736510;
}
