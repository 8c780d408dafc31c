namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The way home and the night, and the black-out of those who would not rest.</summary>
static class Bed
{
    public static void Sleep(DataManager life)
    {
        if (life.Sleep.HasBed)
        {
            if (!life.IsAtHome) StreetTrips.GoTo(life, StreetTrips.Home);
            life.Sleep.SleepAtHome();
        }
        else life.Sleep.SleepUntilMorning(_ => life.Breakdowns.RestoreEnergy());
    }

    /// <summary>Whether the pressure was too much. The role wakes up rested, and weaker.</summary>
    public static bool BreaksDown(DataManager life)
    {
        if (life.PlayerData.press < life.Breakdowns.MaxPressure) return false;
        life.Breakdowns.BreakDown();
        return true;
    }
}
