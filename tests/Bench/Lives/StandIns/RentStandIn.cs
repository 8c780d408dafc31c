namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Stands in for the landlady's call, which makes the rent due. Delete it when the game has that event.</summary>
static class RentStandIn
{
    /// <summary>The day of the month on which the weekly rules book the rent.</summary>
    const int BookingDay = 22;

    /// <summary>The rent is due once in each period, from the second month on.</summary>
    public static void MakeRentDue(DataManager life)
    {
        var isFirstMonth = life.PlayerData is { year: 1999, month: 1 };
        var isDueDay = (life.PlayerData.day - BookingDay) % HomeRules.RentPeriodDays == 0;
        if (isDueDay && !isFirstMonth) life.PlayerData.payRent = false;
    }

    public static bool MustPay(DataManager life) => life.Homes.OwesRent || IsEvicted(life);

    /// <summary>Pays the rent, or rents the first home again after an eviction.</summary>
    public static bool PayRent(DataManager life) =>
        IsEvicted(life) ? life.Homes.dealRent(life.GameData.AllHouses[0]) : life.Homes.PayRent();

    static bool IsEvicted(DataManager life) => life.PlayerData.myHouse.id == 0;
}
