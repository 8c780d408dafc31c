namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>Derives the light, the season and the weather that pictures are drawn in from the player's date and time.</summary>
public static class Daylight
{
    // Times of day are hour × 100 + minute.
    const int NoonLightStart = 900;

    /// <summary>The clock tower is four minutes slow, and nobody wants it mended.</summary>
    internal const int TowerMinutesSlow = 4;

    /// <summary>The days after which a room looks the same again. Not 7, so that it also changes from week to week.</summary>
    const int RoomVariants = 5;

    /// <summary>When each light starts, from spring to winter.</summary>
    static readonly (int Morning, int Dusk, int Night)[] LightStarts =
        [(600, 1700, 1900), (500, 1830, 2030), (600, 1700, 1900), (630, 1630, 1800)];

    /// <summary>What a rainy sky changes in a picture. Without it, the sky is fair.</summary>
    const string RainySky = "--fair:none;--grey:inline;--rain:inline;--view:var(--wet1);--view2:var(--wet2);";

    /// <summary>What clouds without rain change in a picture.</summary>
    const string GreySky = "--fair:none;--grey:inline;--view:var(--wet1);--view2:var(--wet2);";

    /// <summary>The current season. The game's year has four months, one for each season.</summary>
    public static Season SeasonOf(PlayerData player) => (Season)(player.month - 1);

    public static Light LightOf(PlayerData player)
    {
        var starts = LightStarts[player.month - 1];
        var now = player.hour * 100 + player.minute;
        if (now < starts.Morning || now >= starts.Night) return Light.Night;
        if (now >= starts.Dusk) return Light.Dusk;
        return now < NoonLightStart ? Light.Morning : Light.Noon;
    }

    /// <summary>
    /// What lies over a scene, to make the people in front of it stand out: bright air by day, and shade in the evening.
    /// Shade would turn the day into an evening.
    /// </summary>
    public static SKColor VeilOf(Light light) =>
        light is Light.Morning or Light.Noon ? Colors.Rgb(0xfffaf0, .24f) : Theme.Shadow.Fade(.3f);

    /// <summary>Whether it rains outside now.</summary>
    public static bool IsRaining(DataManager life) => life.Newspaper.IsRainHour;

    /// <summary>Whether clouds hide the sun, with or without rain.</summary>
    public static bool IsGrey(DataManager life) => life.Newspaper.IsGreyHour;

    /// <summary>The current weather in a picture: overrides for its named colours.</summary>
    public static string SkyOf(DataManager life) => !IsRaining(life) && IsGrey(life) ? GreySky : SkyFor(IsRaining(life));

    /// <summary>The current sky or, in a scene with a weather of its own, that one.</summary>
    public static string SkyOf(DataManager life, bool isRaining) => isRaining == IsRaining(life) ? SkyOf(life) : SkyFor(isRaining);

    /// <summary>
    /// The current time on the clocks of a still picture: overrides for its named values. Where time passes, a
    /// <see cref="WallClockView"/> moves the hands, so that the picture is not painted again every minute.
    /// </summary>
    public static string TimeOf(PlayerData player) => ClocksAt(MinuteOfDay(player));

    /// <summary>Another time on the clocks of a still picture, in minutes since midnight.</summary>
    internal static string ClocksAt(int minutes) => $"--time:{minutes};--tower-time:{minutes - TowerMinutesSlow};";

    /// <summary>
    /// What is different in a room today, so that two evenings do not look alike: the night sky, the things on the counter, the
    /// posters. Overrides for the picture's named values.
    /// </summary>
    public static string ChangesOf(PlayerData player)
    {
        var day = player.day % RoomVariants;
        return day == 0 ? "" : $"--day0:none;--day{day}:inline;";
    }

    /// <summary>The minutes since midnight.</summary>
    internal static int MinuteOfDay(PlayerData player) => player.hour * 60 + player.minute;

    static string SkyFor(bool isRaining) => isRaining ? RainySky : "";
}
