using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Goes on a trip when a week task asks for it and the player can easily afford it.</summary>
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
        var travel = life.GameData.AllTravels.FirstOrDefault(row =>
            life.TravelCards.IsMeetingDue(row) && life.TravelClub.RefusalOfMoney(row) == 0);
        if (travel == null || player.money < Reserve * travel.costMoney || !life.Trips.HasEnergyToRide) return;

        var opening = life.GameData.AllSences.Find(PlaceId.TravelClub)!.senceStartTime / 100;
        life.ChangeDate(0, 0, 0, Math.Max(0, opening - player.hour), 0);
        if (!TripActions.CanArriveInTime(life, PlaceId.TravelClub)) return;
        TripActions.GoTo(life, PlaceId.TravelClub);
        life.TravelClub.useMoney(travel);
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
