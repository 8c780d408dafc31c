namespace LanternStreet.Core.Street;

/// <summary>Decides whether the player may enter a building that is open and unlocked.</summary>
public sealed class EntryRules(DataManager life)
{
    const int CompanyDayEnergy = 60;
    const int Saturday = 6;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether a building is open now. The companies have no working day at the weekend.</summary>
    public bool IsOpen(Sence place)
    {
        var isFree = place.id is PlaceId.OnlineShop or PlaceId.GameCompany && Player.week >= Saturday;
        return !isFree && OpeningHours.IsOpen(place, Player);
    }

    /// <summary>The message that says why the player may not enter a building, or null.</summary>
    /// <param name="placeId">The building.</param>
    /// <param name="text">Looks up a text by its id.</param>
    public string? RefusalOf(int placeId, Func<int, string> text) => placeId switch
    {
        PlaceId.Home => RefusalAtHome(text),
        PlaceId.OnlineShop or PlaceId.GameCompany => RefusalAtCompany(placeId, text),
        _ => null,
    };

    /// <summary>
    /// Whether the building is a company and the player lacks the energy for a day there. A week in the online shop that has begun
    /// can always go on.
    /// </summary>
    public bool IsTooTiredFor(int placeId) => Player.energy < CompanyDayEnergy && placeId switch
    {
        PlaceId.OnlineShop => !life.OnlineShop.IsWorking,
        PlaceId.GameCompany => true,
        _ => false,
    };

    string? RefusalAtHome(Func<int, string> text)
    {
        if (Player.hasHome) return null;
        if (!Player.rentHome) return text(Txt.NoHome);
        return !Player.payRent && Player.delayDay > HomeRules.MaxDaysOverdue ? text(Txt.RentOverdue) : null;
    }

    string? RefusalAtCompany(int placeId, Func<int, string> text)
    {
        if (Player.isSick) return text(Txt.Ill);
        if (Player.week >= Saturday) return text(Txt.ClosedAtWeekends);
        if (placeId == PlaceId.GameCompany)
            return Player.myCompanyType == CompanyType.GameCompany ? null : life.GetGameCommonById(GameCommonTxt.NoGameCompany);
        if (Player.myCompanyType != CompanyType.OnlineShop) return life.GetGameCommonById(GameCommonTxt.NoOnlineShop);
        return life.BusinessCompanyMode ? null : text(Txt.OnlineShopNotReady);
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
