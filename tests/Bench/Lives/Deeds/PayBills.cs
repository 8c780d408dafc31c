using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>The rent, as soon as it is due or as soon as somebody thinks of it.</summary>
sealed class PayBills : IDeed
{
    public void Do(SimulatedPlayer who)
    {
        if (Agent.OwesRent(who.Life) && who.Fancies(0.4 + who.Habits.Care)) Agent.PayRent(who.Life);
    }
}
