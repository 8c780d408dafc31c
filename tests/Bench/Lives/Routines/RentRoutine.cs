using LanternStreet.Tests.Bench.Lives.StandIns;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Pays the rent when it is due. A careless player may forget it for some days.</summary>
sealed class RentRoutine : IDailyRoutine
{
    public void Run(SimulatedPlayer sim)
    {
        if (RentStandIn.MustPay(sim.Life) && sim.Chance(0.4 + sim.Style.Care)) RentStandIn.PayRent(sim.Life);
    }
}
