namespace LanternStreet.Core.Rules;

/// <summary>The way from one door to the next, and the time at doors that are still closed.</summary>
public sealed partial class DataManager
{
    /// <summary>What a ride through the street costs: coins (or a diamond), and energy.</summary>
    public const int TripPrice = 2;
    public const int TripEnergy = 1;

    /// <summary>What it takes to get to the street for whoever starts straight from somewhere else.</summary>
    public const int WalkEnergy = 5;

    /// <summary>What an hour at a closed door takes.</summary>
    public const int WaitEnergy = 4;

    const int TripMinutes = 30;
    const int WalkMinutes = 30;

    /// <summary>Rides to another building.</summary>
    public void Ride()
    {
        ChangePlayerPro(-TripPrice, 0, energy: -TripEnergy);
        Book(TripPrice, static (flow, price) => flow.lifeCost += price);
        ChangeDate(0, 0, 0, 0, TripMinutes);
    }

    /// <summary>Rides to another building with an empty purse.</summary>
    public void RideForDiamond()
    {
        changeDiamonds(-1);
        ChangePlayerPro(0, 0, energy: -TripEnergy);
        ChangeDate(0, 0, 0, 0, TripMinutes);
    }

    /// <summary>Walks from home, or from wherever it is, to the street.</summary>
    public void Walk()
    {
        ChangePlayerPro(0, 0, energy: -WalkEnergy);
        ChangeDate(0, 0, 0, 0, WalkMinutes);
    }

    /// <summary>Waits until a door opens. Hour by hour, since some rules belong to an hour.</summary>
    public void WaitAtDoor(int minutes)
    {
        for (var hour = 0; hour < minutes / 60; hour++)
        {
            ChangePlayerPro(0, 0, energy: -WaitEnergy);
            ChangeDate(0, 0, 0, 1, 0);
        }
        if (minutes % 60 > 0) ChangeDate(0, 0, 0, 0, minutes % 60);
    }
}
