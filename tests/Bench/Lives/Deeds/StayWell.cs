using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>Granny's soup, the gym, and a film before it all becomes too much.</summary>
sealed class StayWell : IDeed
{
    const int BoneBroth = 12;
    const int TooMuch = 45;
    const int Weak = 75;
    const int Strong = 92;

    public void Do(SimulatedPlayer who)
    {
        var role = who.Life.PlayerData;
        if (role is { healthy: < Weak, money: > 200 } && StreetTrips.IsOpen(who.Life, StreetTrips.Shop)) Eat(who);
        if (role.press > TooMuch) Visit(who, StreetTrips.Cinema, row => -row.press);
        if (role.healthy < Strong && who.Fancies(who.Habits.Care / 5)) Visit(who, StreetTrips.Gym, row => row.healthy);
    }

    static void Eat(SimulatedPlayer who)
    {
        StreetTrips.GoTo(who.Life, StreetTrips.Shop);
        while (who.Life.PlayerData is { healthy: < Weak, money: > 200 } && who.Fancies(0.7) && VenueVisits.Eat(who.Life, BoneBroth)) { }
    }

    /// <summary>Buys what is best there.</summary>
    public static void Visit(SimulatedPlayer who, int place, Func<Services, int> good)
    {
        var offers = who.Life.GameData.AllServices.Where(row => row.serviceType == place && VenueVisits.CanServe(who.Life, row));
        if (offers.MaxBy(good) is not { } best) return;
        StreetTrips.GoTo(who.Life, place);
        who.Life.Services.Serve(best);
        who.Allowance -= best.servicePrice;
    }
}
