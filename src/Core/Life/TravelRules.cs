namespace LanternStreet.Core.Life;

/// <summary>Buying a trip of the travel club, and its days. Its cards are in <see cref="TravelCardRules"/>.</summary>
public sealed class TravelRules(DataManager life)
{
    /// <summary>The pressure that every day after the first takes away, in addition to the destination's own effect.</summary>
    const int ReliefOfLaterDay = 20;

    PlayerData Player => life.PlayerData;

    /// <summary>The destination of the running trip, or null if the player is not travelling.</summary>
    public Travel? Destination => Player.journey is { } journey ? life.GameData.AllTravels.Find(journey.travelId) : null;

    /// <summary>The day of the running trip, from 1.</summary>
    public int Day => Player.journey?.days ?? 0;

    public bool IsLastDay => Day >= Destination?.costDays;

    /// <summary>The contact whom the player meets on the open card, or 0.</summary>
    public int ContactOnCard =>
        Destination is { } travel && life.TravelCards.FirstEvent?.id == travel.unlockEventID ? travel.unlockNpcID : 0;

    public int Tickets => life.getProp2NumById(GoodsId.TravelTicket);

    public string GetTravelName(Travel travel) => life.GameData.Pick(travel.name, travel.name_cht, travel.name_eng);

    /// <summary>What a trip that begins now changes, its nights included. Health, pressure and energy stay within their limits.</summary>
    public StatChange EffectOfTrip(Travel travel)
    {
        var vitals = Enumerable.Range(1, travel.costDays)
            .SelectMany(day => life.Sleep.EffectsOfMidnight(nightsUntil: day - 1).Append(EffectOfDay(travel, day)))
            .Aggregate(life.Vitals, life.VitalsAfter);
        return vitals.ChangeSince(life.Vitals);
    }

    /// <summary>Why a destination is not offered yet, or null.</summary>
    public Refusal? RefusalOfDestination(Travel travel) =>
        life.GetDaysFromOldDate(travel.openDate) >= 0 ? null : Refusal.Of(travel.closedID);

    /// <summary>Why a trip cannot be bought with coins, or null.</summary>
    public Refusal? RefusalOfMoney(Travel travel)
    {
        if (RefusalOfDestination(travel) is { } refusal) return refusal;
        return Player.money < travel.costMoney ? Refusal.NoMoney : null;
    }

    /// <summary>Whether a trip can be paid for with a travel ticket.</summary>
    public bool CanUseTicket(Travel travel) => Tickets > 0 && RefusalOfDestination(travel) == null;

    /// <summary>Pays for a trip with coins and starts it. Returns what its first day changed, or null if it is refused.</summary>
    public StatChange? useMoney(Travel travel)
    {
        if (Destination != null || RefusalOfMoney(travel) != null) return null;
        life.OpenCashFlow();
        life.Pay(travel.costMoney, Booking.Travel);
        return Start(travel);
    }

    /// <summary>Like <see cref="useMoney"/>, but pays with a travel ticket.</summary>
    public StatChange? useTicket(Travel travel)
    {
        if (Destination != null || !CanUseTicket(travel)) return null;
        life.minusProp2NumById(GoodsId.TravelTicket, 1);
        return Start(travel);
    }

    /// <summary>
    /// Starts the next day and returns what it changed. After the last day it ends the trip and returns null. Does nothing
    /// while a card is open.
    /// </summary>
    public StatChange? NextDay()
    {
        if (Destination is not { } travel || life.TravelCards.HasCard) return null;
        if (!IsLastDay) return StartDay(travel);
        Player.journey = null;
        return null;
    }

    static StatChange EffectOfDay(Travel travel, int day) =>
        new(
        Health: travel.healthy,
        Pressure: travel.press - (day > 1 ? ReliefOfLaterDay : 0),
        Energy: travel.energy);

    StatChange Start(Travel travel)
    {
        Player.journey = new Journey { travelId = travel.id };
        return StartDay(travel);
    }

    StatChange StartDay(Travel travel)
    {
        var day = ++Player.journey!.days;
        var evening = life.Vitals;
        life.SaveAfter(() =>
        {
            life.ChangeDate(0, 0, 1, 0, 0);
            life.ChangePlayerPro(EffectOfDay(travel, day));
            if (day > 1) life.TravelCards.CreateRandomEvent(travel, day);
        });

        // Compared with the evening before, because the night can take away what the day gives back.
        return life.Vitals.ChangeSince(evening);
    }
}
