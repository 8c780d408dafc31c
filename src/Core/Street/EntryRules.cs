namespace LanternStreet.Core.Street;

/// <summary>Decides whether the player may enter a building that is open and unlocked.</summary>
public sealed class EntryRules(DataManager life)
{
    const int CompanyDayEnergy = 60;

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
    /// The energy that the player needs to set out for a day at a company, the way there included. It is 0 for other buildings, and
    /// for a week that has begun, which can always go on.
    /// </summary>
    public int EnergyForDayAt(int placeId) =>
        BeginsWeekAt(placeId) ? CompanyDayEnergy + life.Trips.CostOfHeadingFor(placeId).Energy : 0;

    /// <summary>Whether the building is a company and the player would arrive without the energy for a day there.</summary>
    public bool IsTooTiredFor(int placeId) => Player.energy < EnergyForDayAt(placeId);

    bool BeginsWeekAt(int placeId) => placeId switch
    {
        PlaceId.OnlineShop => !life.OnlineShop.IsWorking,
        PlaceId.GameCompany => !life.Studio.IsWorking,
        _ => false,
    };

    /// <summary>Whether a company is closed for the weekend. One with a week of overtime is not.</summary>
    bool IsWeekend => Player.week >= WeekdayId.Saturday && !life.WorkWeek.HasDaysLeftAtWeekend;

    Refusal? RefusalAtHome()
    {
        if (Player.hasHome) return null;
        if (!Player.rentHome) return Refusal.Of(Txt.NoHome);
        return !Player.payRent && Player.delayDay > HomeRules.MaxDaysOverdue ? Refusal.Of(Txt.RentOverdue) : null;
    }

    Refusal? RefusalAtCompany(int placeId)
    {
        if (placeId != CompanyType.PlaceOf(Player.myCompanyType))
            return Refusal.OfStudio(placeId == PlaceId.GameCompany ? GameCommonTxt.NoGameCompany : GameCommonTxt.NoOnlineShop);
        if (Player.isSick) return Refusal.Of(Txt.Ill);
        if (IsWeekend) return Refusal.Of(Txt.ClosedAtWeekends);
        // Nobody is sold a refill that could not help.
        if (BeginsWeekAt(placeId) && life.MaxEnergy < CompanyDayEnergy + life.Trips.CostOfRide.Energy) return Refusal.Of(Txt.TooWeak);
        return placeId == PlaceId.GameCompany || life.BusinessCompanyMode ? null : Refusal.Of(Txt.OnlineShopNotReady);
    }

    public static class Txt
    {
        public const int NoHome = 11190;
        public const int OnlineShopNotReady = 15067;
        public const int RentOverdue = 15129;
        public const int Ill = 15251;
        public const int ClosedAtWeekends = 15252;
        public const int TooWeak = 725069;
    }

    public static class GameCommonTxt
    {
        public const int NoOnlineShop = 50030;
        public const int NoGameCompany = 50041;
    }
}
