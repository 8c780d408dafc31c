using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Eats broth and trains when health is low, and sees a film when pressure is high.</summary>
sealed class HealthRoutine : IDailyRoutine
{
    const int BoneBroth = 12;
    const int HighPressure = 45;
    const int LowHealth = 75;
    const int GoodHealth = 92;

    public void Run(SimulatedPlayer sim)
    {
        var player = sim.Life.PlayerData;
        if (player is { healthy: < LowHealth, money: > 200 } && TripActions.TryGoTo(sim.Life, PlaceId.Shop)) Eat(sim);
        if (player.press > HighPressure) BuyBestService(sim, PlaceId.Cinema, row => -row.press);
        if (player.healthy < GoodHealth && sim.Chance(sim.Style.Care / 5)) BuyBestService(sim, PlaceId.Gym, row => row.healthy);
    }

    static void Eat(SimulatedPlayer sim)
    {
        while (sim.Life.PlayerData is { healthy: < LowHealth, money: > 200 } && sim.Chance(0.7))
        {
            if (!VenueActions.Eat(sim.Life, BoneBroth)) return;
        }
    }

    /// <summary>Buys the affordable service of a place that has the highest benefit.</summary>
    public static void BuyBestService(SimulatedPlayer sim, int place, Func<Services, int> benefit)
    {
        var menu = place == PlaceId.Cinema ? sim.Life.Cinema.DrawProgramme() : sim.Life.Services.At(place);
        var offers = menu.Where(row => VenueActions.CanServe(sim.Life, row));
        if (offers.MaxBy(benefit) is not { } best) return;
        TripActions.GoTo(sim.Life, place);
        var moneyBefore = sim.Life.PlayerData.money;
        VenueActions.Serve(sim.Life, best);
        sim.LeisureBudget -= moneyBefore - sim.Life.PlayerData.money;
    }
}
