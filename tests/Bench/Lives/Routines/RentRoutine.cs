using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Pays a late rent, or rents the first home again after an eviction. A careless player may forget it.</summary>
sealed class RentRoutine : IDailyRoutine
{
    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        var isEvicted = life.PlayerData.myHouse.id == 0;
        if (!(isEvicted || life.Homes.OwesRent) || !sim.Chance(0.4 + sim.Style.Care)) return;
        if (!isEvicted) life.Homes.PayRent();
        else if (TripActions.TryGoTo(life, PlaceId.EstateAgent)) life.Homes.dealRent(life.GameData.AllHouses[0]);
    }
}
