using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>The hospital, before work. Some hope that it goes away.</summary>
sealed class SeeDoctor : IDeed
{
    public void Do(SimulatedPlayer who)
    {
        if (who.Life.PlayerData.isSick && who.Fancies(0.3 + who.Habits.Care * 0.6)) VenueVisits.BeCured(who.Life);
    }
}
