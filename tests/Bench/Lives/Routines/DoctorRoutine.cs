using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Goes to the hospital when ill, with a sponsor's money if need be. A careless player may wait for some days.</summary>
sealed class DoctorRoutine : IDailyRoutine
{
    public void Run(SimulatedPlayer sim)
    {
        if (!sim.Life.PlayerData.isSick || !sim.Chance(0.3 + sim.Style.Care * 0.6)) return;
        if (!TripActions.TryGoTo(sim.Life, PlaceId.Hospital) || VenueActions.BeCured(sim.Life)) return;
        sim.TakeCoinShopGifts();
        VenueActions.BeCured(sim.Life);
    }
}
