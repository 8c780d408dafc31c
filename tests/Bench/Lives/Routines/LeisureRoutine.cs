namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Sometimes goes to the cinema, the café or the bar, and sometimes spends the rest of the leisure budget.</summary>
sealed class LeisureRoutine : IDailyRoutine
{
    const double BarShare = 0.2;
    const double CafeShare = 0.3;

    public void Run(SimulatedPlayer sim)
    {
        if (sim.Chance(sim.Style.LeisureShare)) GoOut(sim);
        if (sim.LeisureBudget < 300 || !sim.Chance(0.3)) return;
        sim.Life.ChangePlayerPro(-Math.Min(sim.LeisureBudget, sim.Life.PlayerData.money / 2));
        sim.LeisureBudget = 0;
    }

    static void GoOut(SimulatedPlayer sim)
    {
        // The bar charges for each bottle, so the cheapest drink is ordered there.
        if (sim.Chance(BarShare)) HealthRoutine.BuyBestService(sim, PlaceId.Bar, row => -row.servicePrice);
        else HealthRoutine.BuyBestService(sim, sim.Chance(CafeShare) ? PlaceId.Cafe : PlaceId.Cinema, row => -row.press);
    }
}
