namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>The light and the season that a moment of a life is drawn in.</summary>
public static class Daylight
{
    // When the lamps go on and out again, as hour × 100 + minute: summer evenings are long, winter ones are not.
    static readonly (int Morning, int Dusk, int Night)[] Days =
        [(600, 1700, 1900), (500, 1830, 2030), (600, 1700, 1900), (630, 1630, 1800)];

    public static Season SeasonOf(PlayerData life) => (Season)(life.month - 1);

    /// <summary>About every ninth day is wet. In winter it snows instead.</summary>
    public static bool Rains(PlayerData life) => life.month < 4 && (life.day * 5 + life.month * 3 + life.year) % 9 == 0;

    public static Light LightOf(PlayerData life)
    {
        var day = Days[life.month - 1];
        var now = life.hour * 100 + life.minute;
        if (now < day.Morning || now >= day.Night) return Light.Night;
        if (now >= day.Dusk) return Light.Dusk;
        return now < 900 ? Light.Morning : Light.Noon;
    }
}
