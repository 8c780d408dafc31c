namespace LanternStreet.Core.Street;

/// <summary>The hints of the first evening: after the shift the map points at the shop, and after the shop at home.</summary>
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
    /// <param name="placeId">The building.</param>
    /// <param name="hasReward">Whether a guided task can be claimed. The next one leads to the shop too, and one way is enough.</param>
    public int? HintFor(int placeId, bool hasReward) => (Player.mapTip, placeId) switch
    {
        _ when !IsTonight => null,
        (ShopHint, PlaceId.Shop) when hasReward => Txt.ClaimAndBuySupper,
        (ShopHint, PlaceId.Shop) => Txt.BuySupper,
        (HomeHint, PlaceId.Home) => Txt.GoToBed,
        _ => null,
    };

    public void LeaveWork()
    {
        // The hints end at the bed, which cannot be used during the tutorial.
        if (life.FirstDay.IsRunning) return;
        if (IsTonight && Player is { dayWork: WorkRules.ShiftDone, mapTip: NoHint })
            StartHint(ShopHint, PlaceId.Shop);
    }

    public void LeaveShop()
    {
        if (Player.mapTip != ShopHint) return;
        // On a later day, the way home needs no hint.
        if (IsTonight) StartHint(HomeHint, PlaceId.Home);
        else Player.mapTip = HomeHint;
    }

    void StartHint(int hint, int placeId)
    {
        Player.mapTip = hint;
        life.Trips.PointAt(placeId);
    }

    static class Txt
    {
        public const int BuySupper = 69680;
        public const int GoToBed = 69681;
        public const int ClaimAndBuySupper = 729508;
    }
}
