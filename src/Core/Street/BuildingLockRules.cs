namespace LanternStreet.Core.Street;

/// <summary>The buildings that are locked at the start of a life. Each has a saved <see cref="UnlockState"/>.</summary>
public sealed class BuildingLockRules(DataManager life)
{
    const int CafeOpensDate = 1999_01_28;

    static readonly BuildingLock[] Locks =
    [
        new(PlaceId.TravelClub, Txt.TravelClubLocked, player => ref player.UnlockTravelClub),
        new(PlaceId.Library, Txt.LibraryLocked, player => ref player.UnlockLibrary),
        new(PlaceId.College, Txt.CollegeLocked, player => ref player.UnlockCollege, UnlockState.FirstVisit),
        new(PlaceId.NetCafe, Txt.NetCafeLocked, player => ref player.UnlockNetBar),
        new(PlaceId.Gym, Txt.GymLocked, player => ref player.UnlockGym),
        new(PlaceId.Cafe, Txt.CafeLocked, player => ref player.UnlockCoffee, UnlockState.FirstVisit),
        new(PlaceId.NightStall, Txt.StallLocked, player => ref player.UnlockStall),
        new(PlaceId.OnlineShop, Txt.OnlineShopLocked, player => ref player.UnlockBusinessCompany, UnlockState.FirstVisit),
        new(PlaceId.GameCompany, Txt.GameCompanyLocked, player => ref player.UnlockGameCompany, UnlockState.FirstVisit),
    ];

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the player has a cart for the night stall, but no stock yet.</summary>
    public bool IsStallEmpty => Player.UnlockStall == UnlockState.JustUnlocked;

    public bool IsLocked(int placeId) => RefusalOf(placeId) != null;

    /// <summary>Why a building is locked, or null if it is not locked.</summary>
    public Refusal? RefusalOf(int placeId)
    {
        if (Array.Find(Locks, entry => entry.PlaceId == placeId) is not { } buildingLock) return null;
        // The stall has one more state: with the cart, it stays locked until the player has bought stock.
        if (placeId == PlaceId.NightStall && IsStallEmpty) return Refusal.Of(Txt.StallNeedsStock);
        return buildingLock.State(Player) < UnlockState.JustUnlocked ? Refusal.Of(buildingLock.ReasonTextId) : null;
    }

    /// <summary>Returns the buildings that were unlocked since the last call, and marks them as announced.</summary>
    public IReadOnlyList<int> CheckUnlock()
    {
        var unlocked = Locks
            .Where(entry => entry.PlaceId != PlaceId.NightStall && entry.State(Player) == UnlockState.JustUnlocked)
            .ToList();
        foreach (var entry in unlocked) entry.State(Player) = entry.AnnouncedState;
        return [.. unlocked.Select(entry => entry.PlaceId)];
    }

    /// <summary>Daily: unlocks the café from its date on. Later dates count too, because a long time step can skip the day itself.</summary>
    internal void UnlockByDate()
    {
        if (life.gameDate >= CafeOpensDate && Player.UnlockCoffee == UnlockState.Locked)
            Player.UnlockCoffee = UnlockState.JustUnlocked;
    }

    delegate ref int StateField(PlayerData player);

    sealed record BuildingLock(int PlaceId, int ReasonTextId, StateField State, int AnnouncedState = UnlockState.Open);

    public static class Txt
    {
        public const int StallLocked = 15119;
        public const int CollegeLocked = 15120;
        public const int GymLocked = 15121;
        public const int NetCafeLocked = 15122;
        public const int TravelClubLocked = 15123;
        public const int CafeLocked = 15124;
        public const int GameCompanyLocked = 15133;
        public const int OnlineShopLocked = 15139;
        public const int LibraryLocked = 15296;
        public const int StallNeedsStock = 757200;
    }
}
