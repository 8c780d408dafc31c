namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says how long an action takes.</summary>
public static class DurationText
{
    /// <summary>A number of hours, such as "8 hours".</summary>
    public static string Hours(GameStage game, int hours) =>
        hours == 1 ? game.Text(Txt.OneHour) : string.Format(game.Text(Txt.Hours), hours);

    /// <summary>The chip that stands beside an action that takes hours.</summary>
    public static Chip HoursChip(GameStage game, int hours) => new(Hours(game, hours), Theme.Info, "clock");

    static class Txt
    {
        public const int Hours = 710108;
        public const int OneHour = 710109;
    }
}
