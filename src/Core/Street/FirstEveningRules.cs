namespace LanternStreet.Core.Street;

/// <summary>The hints of the first evening: after the shift the map points at the shop, then at the cinema, and then at home.</summary>
public sealed class FirstEveningRules(DataManager life)
{
    const int FirstDate = 1999_01_09;

    // The values of PlayerData.mapTip.
    const int NoHint = 0;
    const int ShopHint = 1;
    const int HomeHint = 2;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the map shows the way this evening.</summary>
    public bool IsTonight => life.gameDate == FirstDate;

    /// <summary>Whether the first night is over. What the player doesn't need before appears then, so that not all comes at once.</summary>
    public bool IsOver => !life.FirstDay.IsRunning && !IsTonight;

    /// <summary>The id of the text that says why the map points at a building this evening, or null.</summary>
    public int? HintFor(int placeId) => (Player.mapTip, placeId) switch
    {
        _ when !IsTonight => null,
        (ShopHint, PlaceId.Shop) => Txt.BuySupper,
        (HomeHint, PlaceId.Cinema) => Txt.SeeFilm,
        (HomeHint, PlaceId.Home) => Txt.GoToBed,
        _ => null,
    };

    /// <summary>
    /// Whether the player is led to the shop. The shift's reward should be claimed first: the next task leads there too, and one way is enough.
    /// </summary>
    public bool LeadsToShop => IsTonight && Player.mapTip == ShopHint;

    public void LeaveWork()
    {
        // The hints end at the bed, which cannot be used during the tutorial.
        if (life.FirstDay.IsRunning) return;
        if (IsTonight && Player is { dayWork: WorkRules.ShiftDone, mapTip: NoHint })
            StartHint(ShopHint, PlaceId.Shop);
    }

    /// <summary>Points at the shop once the reward was claimed.</summary>
    public void PointAtShop()
    {
        if (LeadsToShop && life.IsOnMap) life.Trips.PointAt(PlaceId.Shop);
    }

    public void LeaveShop()
    {
        if (Player.mapTip != ShopHint) return;
        // On a later day, the evening needs no hint.
        if (IsTonight) StartHint(HomeHint, IsTimeForFilm ? PlaceId.Cinema : PlaceId.Home);
        else Player.mapTip = HomeHint;
    }

    /// <summary>Points at home after whatever the player has done since the shop, because not everybody goes to the cinema.</summary>
    public void LeaveVenue()
    {
        if (IsTonight && Player.mapTip == HomeHint) life.Trips.PointAt(PlaceId.Home);
    }

    bool IsTimeForFilm => life.CanRelax && !life.IsNight && Player.energy > DataManager.TiredBelowEnergy && life.Trips.WouldGetIn(PlaceId.Cinema);

    void StartHint(int hint, int placeId)
    {
        Player.mapTip = hint;
        life.Trips.PointAt(placeId);
    }

    static class Txt
    {
        public const int BuySupper = 69680;
        public const int GoToBed = 69681;
        public const int SeeFilm = 729569;
    }
}
