using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Goes on a trip when a week task asks for it, or as a holiday that the leisure budget pays.</summary>
sealed class TravelRoutine : IDailyRoutine
{
    /// <summary>The player travels only with this many times the price in cash.</summary>
    const int Reserve = 3;

    // The days of the month on which a trip starts and ends between two rent days.
    const int FirstDeparture = 9;
    const int LastDeparture = 16;

    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        var player = life.PlayerData;
        if (player.day is < FirstDeparture or > LastDeparture || life.Homes.OwesRent) return;
        var offers = life.GameData.AllTravels.Where(row => life.TravelClub.RefusalOfMoney(row) == null).ToArray();
        var travel = Array.Find(offers, life.TravelCards.IsMeetingDue);
        if (travel == null && sim.Chance(sim.Style.LeisureShare / 2))
            travel = Array.FindLast(offers, row => row.costMoney <= sim.LeisureBudget);
        if (travel == null || player.money < Reserve * travel.costMoney || !life.Trips.HasEnergyToRide) return;

        var opening = life.GameData.AllSences.Find(PlaceId.TravelClub)!.senceStartTime / 100;
        SleepActions.RestUntil(life, opening);
        if (!TripActions.TryGoTo(life, PlaceId.TravelClub) || life.TravelClub.useMoney(travel) == null) return;
        sim.LeisureBudget -= travel.costMoney;
        sim.Statistics.RecordMilestone("first trip");
        while (life.TravelClub.Destination != null)
        {
            PlayCard(life);
            sim.Statistics.RecordDay(life);
            life.TravelClub.NextDay();
        }
    }

    /// <summary>Chooses at random, and declines mini-games.</summary>
    static void PlayCard(DataManager life)
    {
        var cards = life.TravelCards;
        while (cards.HasCard)
        {
            if (cards.Options.Count > 0) cards.Choose(life.Random.Next(cards.Options.Count));
            else if (cards.MiniGame != null) cards.closeCardUI();
            else cards.btnLogic(0);
        }
    }
}
