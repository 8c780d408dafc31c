namespace LanternStreet.Core.State;

/// <summary>What the work of the game company has in common, be it a game, an engine or research.</summary>
public abstract class StudioWorkRecord
{
    /// <summary>The value of <see cref="paidUntilWeek"/> while no schedule is chosen.</summary>
    public const int NotPaid = -1;

    public int schedule; // of the running or the last week: 0 five working days, 1 six, 2 seven
    public int paidUntilWeek = NotPaid; // the last of PlayerData.weeks that the chosen schedule holds for
}
