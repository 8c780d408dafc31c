using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives.Deeds;

/// <summary>A film for its own sake, and now and then whatever the shop window has.</summary>
sealed class Please : IDeed
{
    public void Do(SimulatedPlayer who)
    {
        if (who.Fancies(who.Habits.Joy)) StayWell.Visit(who, StreetTrips.Cinema, row => -row.press);
        if (who.Allowance < 300 || !who.Fancies(0.3)) return;
        who.Life.ChangePlayerPro(-Math.Min(who.Allowance, who.Life.PlayerData.money / 2));
        who.Allowance = 0;
    }
}
