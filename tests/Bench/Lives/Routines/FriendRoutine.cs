using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Meets a few friends, or only the favourite one every day.</summary>
sealed class FriendRoutine : IDailyRoutine
{
    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        for (var meetings = sim.Favourite == null ? sim.RoundRandomly(sim.Style.FriendsADay) : 1; meetings > 0; meetings--)
        {
            if (!sim.HasTime(2) || life.PlayerData.energy <= 10) return;

            // The number of friends grows with the weeks.
            var circle = 4 + (int)(life.PlayerData.weeks / 5 * sim.Style.FriendsADay);
            var around = sim.Favourite is { } favourite
                ? [favourite]
                : life.PlayerData.npcs.FindAll(npc => life.NpcActions.CanBefriend(npc.id)).Take(circle);
            var free = around.Where(npc => !npc.Interacted && npc.Level < ClosenessRules.MaxHearts).ToArray();
            if (free.Length == 0) return;

            var friend = free[life.Random.Next(free.Length)];
            var moneyBefore = life.PlayerData.money;
            TripActions.GoTo(life, PlaceId.Cafe);
            FriendActions.Meet(life, friend, sim.LeisureBudget, knowsTastes: sim.Chance(0.3 + sim.Style.Care * 0.7));
            sim.LeisureBudget -= moneyBefore - life.PlayerData.money;
        }
    }
}
