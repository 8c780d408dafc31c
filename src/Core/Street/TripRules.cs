namespace LanternStreet.Core.Street;

/// <summary>Travelling between buildings, and waiting for one to open.</summary>
public sealed class TripRules(DataManager life)
{
    public const int RidePrice = 2;
    public const int RideEnergy = 1;
    public const int WalkEnergy = 5;
    public const int WaitEnergyPerHour = 4;

    const int RideMinutes = 30;
    const int WalkMinutes = 30;

    /// <summary>Recomputes the pressure and runs the checks of the current hour. No time passes.</summary>
    public void RefreshOnArrival()
    {
        life.ChangePlayerPro(0, 0);
        life.ChangeDate(0, 0, 0, 0, 0);
    }

    /// <summary>Rides to another building, for cash.</summary>
    public void Ride()
    {
        life.ChangePlayerPro(-RidePrice, 0, energy: -RideEnergy);
        life.Book(RidePrice, Booking.Living);
        life.ChangeDate(0, 0, 0, 0, RideMinutes);
    }

    /// <summary>Rides to another building, for one diamond.</summary>
    public void RideForDiamond()
    {
        life.changeDiamonds(-1);
        life.ChangePlayerPro(0, 0, energy: -RideEnergy);
        life.ChangeDate(0, 0, 0, 0, RideMinutes);
    }

    /// <summary>Walks from home, or from another scene, to the street.</summary>
    public void Walk()
    {
        life.ChangePlayerPro(0, 0, energy: -WalkEnergy);
        life.ChangeDate(0, 0, 0, 0, WalkMinutes);
    }

    /// <summary>Waits at a closed door. The clock moves an hour at a time, so that no hourly rule is skipped.</summary>
    public void WaitAtDoor(int minutes)
    {
        for (var hour = 0; hour < minutes / 60; hour++)
        {
            life.ChangePlayerPro(0, 0, energy: -WaitEnergyPerHour);
            life.ChangeDate(0, 0, 0, 1, 0);
        }
        if (minutes % 60 > 0) life.ChangeDate(0, 0, 0, 0, minutes % 60);
    }
}
