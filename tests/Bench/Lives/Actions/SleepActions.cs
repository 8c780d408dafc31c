namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Going to bed, and breaking down under pressure.</summary>
static class SleepActions
{
    public static void Sleep(DataManager life)
    {
        if (life.Sleep.HasBed)
        {
            if (!life.IsAtHome) TripActions.GoTo(life, PlaceId.Home);
            life.Sleep.SleepAtHome();
        }
        else life.Sleep.SleepAtNeighbours();
    }

    /// <summary>Rests until a later hour of the same day, or until the player is too tired to rest.</summary>
    public static void RestUntil(DataManager life, int hour)
    {
        while (life.PlayerData.hour < hour && life.PlayerData.energy + SleepRules.HourOfRest.Energy > 0) life.Sleep.RestOneHour();
    }

    /// <summary>Breaks down if the pressure is at its limit, and returns whether that happened.</summary>
    public static bool BreaksDown(DataManager life)
    {
        if (life.PlayerData.press < life.Breakdowns.MaxPressure) return false;
        life.Breakdowns.BreakDown();
        life.Breakdowns.Recover(sparesHealth: false);
        return true;
    }
}
