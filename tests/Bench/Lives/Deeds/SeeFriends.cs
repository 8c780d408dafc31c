using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>Meets some of the people the role has time for.</summary>
sealed class SeeFriends : IDeed
{
    public void Do(SimulatedPlayer who)
    {
        var life = who.Life;
        for (var meetings = who.About(who.Habits.FriendsADay); meetings > 0; meetings--)
        {
            if (!who.HasTime(2) || life.PlayerData.energy <= 10) return;

            // A circle of friends that grows with the weeks. Nobody cares for eighteen people at once.
            var circle = 4 + (int)(life.PlayerData.weeks / 5 * who.Habits.FriendsADay);
            var around = life.PlayerData.npcs.FindAll(npc => life.GetContactById(npc.id)!.behavorID1 is [1, ..]).Take(circle);
            var free = around.Where(npc => !npc.Interacted && npc.Level < 6).ToArray();
            if (free.Length == 0) return;

            var friend = free[life.Random.Next(free.Length)];
            var purse = life.PlayerData.money;
            StreetTrips.GoTo(life, StreetTrips.Cafe);
            Friends.Meet(life, friend, who.Allowance, knowsTastes: who.Fancies(0.3 + who.Habits.Care * 0.7));
            who.Allowance -= purse - life.PlayerData.money;
        }
    }
}
