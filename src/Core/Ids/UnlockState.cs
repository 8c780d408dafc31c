namespace LanternStreet.Core.Ids;

/// <summary>The values of the <c>Unlock…</c> fields of <c>PlayerData</c>, which say whether a building can be entered.</summary>
public static class UnlockState
{
    public const int Locked = 0;
    public const int JustUnlocked = 1;
    public const int FirstVisit = 2;
    public const int Open = 3;
}
