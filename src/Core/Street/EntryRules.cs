namespace LanternStreet.Core.Street;

/// <summary>Decides whether the player may enter a building that is open and unlocked.</summary>
public sealed class EntryRules(DataManager life)
{
    const int CompanyDayEnergy = 60;
    const int Saturday = 6;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether a building is open now.</summary>
    public bool IsOpen(Sence place)
    {
        var isFree = place.id == CompanyType.PlaceOf(Player.myCompanyType) && IsWeekend;
        return !isFree && OpeningHours.IsOpen(place, Player);
    }

    /// <summary>Why the player may not enter a building, or null.</summary>
    public Refusal? RefusalOf(int placeId) => placeId switch
    {
        PlaceId.Home => RefusalAtHome(),
        PlaceId.OnlineShop or PlaceId.GameCompany => RefusalAtCompany(placeId),
        _ => null,
    };

    /// <summary>
    /// Whether the building is a company and the player lacks the energy for a day there. A week that has begun can always go on.
    /// </summary>
    public bool IsTooTiredFor(int placeId) => Player.energy < CompanyDayEnergy && placeId switch
    {
        PlaceId.OnlineShop => !life.OnlineShop.IsWorking,
        PlaceId.GameCompany => !life.Studio.IsWorking,
        _ => false,
    };

    /// <summary>Whether a company is closed for the weekend. One with a week of overtime is not.</summary>
    bool IsWeekend => Player.week >= Saturday && !life.WorkWeek.HasDaysLeftAtWeekend;

    Refusal? RefusalAtHome()
    {
        if (Player.hasHome) return null;
        if (!Player.rentHome) return Refusal.Of(Txt.NoHome);
        return !Player.payRent && Player.delayDay > HomeRules.MaxDaysOverdue ? Refusal.Of(Txt.RentOverdue) : null;
    }

    Refusal? RefusalAtCompany(int placeId)
    {
        if (Player.isSick) return Refusal.Of(Txt.Ill);
        if (placeId != CompanyType.PlaceOf(Player.myCompanyType))
            return Refusal.OfStudio(placeId == PlaceId.GameCompany ? GameCommonTxt.NoGameCompany : GameCommonTxt.NoOnlineShop);
        if (IsWeekend) return Refusal.Of(Txt.ClosedAtWeekends);
        return placeId == PlaceId.GameCompany || life.BusinessCompanyMode ? null : Refusal.Of(Txt.OnlineShopNotReady);
    }

    public static class Txt
    {
        public const int NoHome = 11190;
        public const int OnlineShopNotReady = 15067;
        public const int RentOverdue = 15129;
        public const int Ill = 15251;
        public const int ClosedAtWeekends = 15252;
    }

    public static class GameCommonTxt
    {
        public const int NoOnlineShop = 50030;
        public const int NoGameCompany = 50041;
    }
}
