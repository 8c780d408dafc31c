namespace LanternStreet.Game.Street.Map;

/// <summary>A building that a life has to earn.</summary>
/// <param name="SenceId">The building.</param>
/// <param name="Refusal">What is said at the locked door.</param>
/// <param name="Flag">Where the life keeps it: 0 locked, 1 just unlocked, 2 first visit to come, 3 open.</param>
/// <param name="Opened">What the flag becomes once the lock has fallen off.</param>
public sealed record Padlock(int SenceId, int Refusal, Padlock.Field Flag, int Opened = 3)
{
    public delegate ref int Field(PlayerData life);

    const int Stall = 19;
    const int JustUnlocked = 1;

    static readonly Padlock[] All =
    [
        new(4, 15123, life => ref life.UnlockTravelClub),
        new(5, 15296, life => ref life.UnlockLibrary),
        new(7, 15120, life => ref life.UnlockCollege, Opened: 2),
        new(8, 15122, life => ref life.UnlockNetBar),
        new(10, 15121, life => ref life.UnlockGym),
        new(18, 15124, life => ref life.UnlockCoffee, Opened: 2),
        new(Stall, 15119, life => ref life.UnlockStall),
        new(20, 15139, life => ref life.UnlockBusinessCompany, Opened: 2),
        new(21, 15133, life => ref life.UnlockGameCompany, Opened: 2),
    ];

    /// <summary>The lock of a building, if it has one.</summary>
    public static Padlock? Of(int senceId) => Array.Find(All, door => door.SenceId == senceId);

    public static bool IsLocked(int senceId, PlayerData life) => Of(senceId)?.IsShut(life) ?? false;

    // A stall is promised before the cart is there.
    bool IsShut(PlayerData life) => Flag(life) < (SenceId == Stall ? 2 : 1);

    /// <summary>Takes the locks off the buildings that were unlocked since the street was last seen, and says which.</summary>
    public static IReadOnlyList<int> CheckUnlock(PlayerData life)
    {
        var fallen = All.Where(door => door.SenceId != Stall && door.Flag(life) == JustUnlocked).ToList();
        foreach (var door in fallen) door.Flag(life) = door.Opened;
        return [.. fallen.Select(door => door.SenceId)];
    }
}
