namespace LanternStreet.Core.Street;

/// <summary>Travelling between buildings, and waiting for one to open.</summary>
public sealed class TripRules(DataManager life)
{
    public const int RidePrice = 2;
    public const int RideEnergy = 1;
    public const int RideMinutes = 30;

    const int WaitEnergyPerHour = 4;
    public const int MaxWaitMinutes = 3 * 60;

    static readonly TripCost RideCost = new(RideMinutes, RideEnergy, RidePrice);

    PlayerData Player => life.PlayerData;

    /// <summary>Whether a ride costs nothing and takes no time, as during the tutorial.</summary>
    public bool RidesAreFree => life.FirstDay.IsRunning;

    /// <summary>The cost of a ride to a building. Stepping out to the street first costs nothing.</summary>
    public TripCost CostOfRide => RidesAreFree ? default : RideCost;

    public bool HasEnergyToRide => Player.energy > RideEnergy;

    /// <summary>The cost of a ride to a closed building and the wait at its door.</summary>
    public TripCost CostOfRideAndWait(int minutes) => CostOfRide + new TripCost(minutes, EnergyToWait(minutes), Coins: 0);

    /// <summary>
    /// The energy that a wait at a closed door costs. What is left of the current hour is free. Doors open on the hour, so that is
    /// a whole one if the wait begins on the hour, too.
    /// </summary>
    public static int EnergyToWait(int minutes) => WaitEnergyPerHour * PaidHoursAtDoor(minutes);

    /// <summary>The energy that a wait for a shift costs. Each full hour counts.</summary>
    internal static int EnergyToWaitForShift(int minutes) => WaitEnergyPerHour * (minutes / 60);

    public bool HasEnergyToRideAndWait(int minutes) => Player.energy > CostOfRideAndWait(minutes).Energy;

    /// <summary>
    /// The cost of heading for a building: the ride, and the wait at its door if it opens soon. Nothing if the player would not get in.
    /// </summary>
    public TripCost CostOfHeadingFor(int placeId) => WouldGetIn(placeId) ? CostOfRideAndWait(WaitAfterRide(placeId)) : default;

    /// <summary>Whether a player who heads for a building now gets in, if need be after a wait at its door.</summary>
    public bool WouldGetIn(int placeId) =>
        (life.BuildingLocks.RefusalOf(PlaceId.BuildingOf(placeId)) ?? life.Entry.RefusalOf(placeId)) == null && WaitAfterRide(placeId) <= MaxWaitMinutes;

    /// <summary>Whether a player who heads for a building now finds it open.</summary>
    public bool FindsOpen(int placeId) => WouldGetIn(placeId) && WaitAfterRide(placeId) == 0;

    /// <summary>Whether a player who heads for a building now would wait at its door so long that it costs energy, or in vain.</summary>
    public bool IsTooEarlyFor(int placeId) => EnergyToWait(WaitAfterRide(placeId)) > 0;

    /// <summary>Whether it is evening or night, and a building stays closed until the player has slept.</summary>
    internal bool IsClosedForToday(Sence place) => life.IsLate
        && OpeningHours.GetWaitTime(place, Player, CostOfRide.Minutes) > MaxWaitMinutes;

    /// <summary>Whether a player who heads for a building now gets in before midnight, after whatever wait.</summary>
    public bool IsStillOpenToday(int placeId) => MidnightsUntil(placeId) == 0;

    /// <summary>The midnights that pass until a player who heads for a building now, or after some hours of something else, gets in.</summary>
    public int MidnightsUntil(int placeId, int startingIn = 0)
    {
        var minutesToDoor = startingIn * 60 + CostOfRide.Minutes;
        var wait = OpeningHours.GetWaitTime(life.GameData.AllSences.Find(placeId)!, Player, minutesToDoor);
        return (Player.hour * 60 + Player.minute + minutesToDoor + wait) / (24 * 60);
    }

    /// <summary>Whether the map only points at the building, because <see cref="PointAt"/> has asked for it.</summary>
    public bool IsOnlyPointedAt { get; private set; }

    /// <summary>Whether the player visits the requested building as a customer, even with a shift there today.</summary>
    public bool VisitsAsCustomer { get; private set; }

    /// <summary>
    /// Lets the player visit a building as soon as the map is visible, and wait at its door. The player has been told the cost.
    /// </summary>
    public void SetDestination(int placeId, bool asCustomer = false)
    {
        IsOnlyPointedAt = false;
        VisitsAsCustomer = asCustomer;
        life.SenceID = placeId;
        life.ShowBuildingUI = true;
    }

    /// <summary>Lets the map point at a building as soon as it is visible.</summary>
    public void PointAt(int placeId)
    {
        SetDestination(placeId);
        IsOnlyPointedAt = true;
    }

    /// <summary>Returns the building of <see cref="SetDestination"/> and clears the request.</summary>
    public int TakeDestination()
    {
        life.ShowBuildingUI = false;
        return life.SenceID;
    }

    /// <summary>Refreshes the vitals and runs the checks of the current hour. No time passes.</summary>
    public void RefreshOnArrival()
    {
        life.RefreshVitals();
        life.ChangeDate(0, 0, 0, 0, 0);
    }

    /// <summary>Rides for coins if the player can.</summary>
    public TripPayment TryRide()
    {
        if (RidesAreFree) return TripPayment.Paid;
        if (!HasEnergyToRide) return TripPayment.TooTired;
        if (Player.money < RidePrice) return TripPayment.NoCoins;
        Ride();
        return TripPayment.Paid;
    }

    /// <summary>Rides for a diamond if the player has one. This is offered when the coins are not enough.</summary>
    public TripPayment TryRideForDiamond()
    {
        if (Player.Diamonds <= 0) return TripPayment.NoDiamonds;
        RideForDiamond();
        return TripPayment.Paid;
    }

    /// <summary>Rides to another building, for coins.</summary>
    public void Ride() => Charge(RideCost);

    /// <summary>Rides to another building, for one diamond.</summary>
    public void RideForDiamond()
    {
        life.changeDiamonds(-1);
        Charge(RideCost with { Coins = 0 });
    }

    /// <summary>Waits at a closed door until it opens.</summary>
    public void WaitAtDoor(int minutes) => Wait(minutes, PaidHoursAtDoor(minutes));

    /// <summary>Waits at work until the shift begins.</summary>
    internal void WaitForShift(int minutes) => Wait(minutes, minutes / 60);

    /// <summary>The minutes that a player who rides to a building now waits at its door.</summary>
    internal int WaitAfterRide(int placeId) =>
        OpeningHours.GetWaitTime(life.GameData.AllSences.Find(placeId)!, Player, CostOfRide.Minutes);

    /// <summary>The hours of a wait at a closed door that cost energy.</summary>
    public static int PaidHoursAtDoor(int minutes) => Math.Max(0, minutes - 1) / 60;

    /// <summary>Moves the clock an hour at a time, so that no hourly rule is skipped.</summary>
    void Wait(int minutes, int paidHours)
    {
        for (; minutes > 0; minutes -= 60, paidHours--)
        {
            if (paidHours > 0) life.ChangePlayerPro(0, 0, energy: -WaitEnergyPerHour);
            life.ChangeDate(0, 0, 0, 0, Math.Min(minutes, 60));
        }
    }

    void Charge(TripCost cost)
    {
        if (cost.Coins > 0) life.Pay(cost.Coins, Booking.Living);
        life.ChangePlayerPro(0, 0, energy: -cost.Energy);
        life.ChangeDate(0, 0, 0, 0, cost.Minutes);
        life.AutoSave();
    }
}
