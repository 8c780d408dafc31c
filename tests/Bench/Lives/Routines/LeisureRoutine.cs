namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Sometimes sees a film, and sometimes spends the rest of the leisure budget.</summary>
sealed class LeisureRoutine : IDailyRoutine
{
    public void Run(SimulatedPlayer sim)
    {
        if (sim.Chance(sim.Style.LeisureShare)) HealthRoutine.BuyBestService(sim, PlaceId.Cinema, row => -row.press);
        if (sim.LeisureBudget < 300 || !sim.Chance(0.3)) return;
        sim.Life.ChangePlayerPro(-Math.Min(sim.LeisureBudget, sim.Life.PlayerData.money / 2));
        sim.LeisureBudget = 0;
    }
}
