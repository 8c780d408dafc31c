namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The way home and the night, and the black-out of those who would not rest.</summary>
static class Bed
{
    public static void Sleep(DataManager life)
    {
        if (life.HasBed)
        {
            if (!life.IsAtHome) Street.GoTo(life, Street.Home);
            life.SleepAtHome();
        }
        else life.SleepUntilMorning(_ => life.Recover());
    }

    /// <summary>Whether the pressure was too much. The role wakes up rested, and weaker.</summary>
    public static bool BreaksDown(DataManager life)
    {
        if (life.PlayerData.press < life.MostPressure) return false;
        life.BreakDown();
        return true;
    }
}
