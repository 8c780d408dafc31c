namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Buying services, food and cures.</summary>
static class VenueActions
{
    const int EnergyForTheWayHome = 5;

    /// <summary>Whether a service can still be had after the ride there.</summary>
    public static bool CanServe(DataManager life, Services row) =>
        life.Services.RefusalOf(row) == null
        && life.PlayerData.money >= life.Services.PriceOf(row) + TripRules.RidePrice
        && life.PlayerData.energy > Math.Abs(row.energy) + TripRules.RideEnergy
        && TripActions.CanArriveInTime(life, row.serviceType, row.costTime);

    /// <summary>Buys a service. A bot plays the bar's game until bottles would use up the energy, or lower no stress.</summary>
    public static void Serve(DataManager life, Services row)
    {
        if (row.serviceType != PlaceId.Bar)
        {
            life.Services.Serve(row);
            return;
        }
        var order = life.Fizz.Order(row);
        var bot = new FizzBot(order.Round, () => life.Fizz.Grab(order));
        while (order.Round.Phase != FizzPhase.Fallen && life.PlayerData.energy > EnergyForTheWayHome && order.BottlesWithoutRelief == 0)
        {
            bot.Act();
            order.Round.Step();
        }
        life.Fizz.Settle(order);
    }

    /// <summary>Buys a good and consumes it.</summary>
    public static bool Eat(DataManager life, int good) =>
        life.GameData.AllGoods.Find(good) is { } row && life.Purchases.Buy(row) && life.Backpack.useProp(good);

    /// <summary>Takes the cheapest registration and the cheapest cure.</summary>
    public static bool BeCured(DataManager life)
    {
        var (fee, _) = HospitalRules.RegistrationOf(HospitalRules.Queue);
        if (life.Hospital.Illness is not { } sick || life.PlayerData.money < fee + sick.costMoney[0]) return false;
        return life.Hospital.Register(HospitalRules.Queue) && life.Hospital.Treat(0);
    }
}
