namespace LanternStreet.Core.State;

/// <summary>A company event that happened, and when.</summary>
public sealed class BaseEventTrend
{
    public int id;
    public int[] triggerDate = new int[3]; // year, month, day
}
