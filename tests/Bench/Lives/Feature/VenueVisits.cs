namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>Whatever is paid for and does good: a film, a training, a coffee, a bowl of soup, a cure.</summary>
static class VenueVisits
{
    public static bool CanServe(DataManager life, Services row) =>
        life.PlayerData.money >= row.servicePrice + 2 && life.PlayerData.energy > Math.Abs(row.energy) + 1
        && StreetTrips.IsOpen(life, row.serviceType, row.costTime);

    /// <summary>Buys something to eat and eats it on the way out.</summary>
    public static bool Eat(DataManager life, int good) =>
        life.GameData.AllGoods.Find(good) is { } row && life.Purchases.Buy(row) && life.Backpack.useProp(good);

    /// <summary>The cheap queue and the cheap cure.</summary>
    public static bool BeCured(DataManager life)
    {
        var (fee, _) = HospitalRules.RegistrationOf(HospitalRules.Queue);
        if (life.Hospital.Illness is not { } sick || life.PlayerData.money < fee + sick.costMoney[0]) return false;
        return life.Hospital.Register(HospitalRules.Queue) && life.Hospital.Treat(0);
    }
}
