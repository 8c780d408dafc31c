namespace LanternStreet.Game.Shell.Readouts;

/// <summary>The game's date in words.</summary>
public static class DateText
{
    /// <summary>Today's weekday, day, season and year.</summary>
    public static string Today(GameStage game) => Of(game, game.DataManager.Now);

    /// <summary>The weekday, day, season and year of a date.</summary>
    public static string Of(GameStage game, CalendarTime time)
    {
        var life = game.DataManager;
        var year = life.getYear(time.Year).Trim();
        var season = life.getMonth(time.Month);
        var weekday = life.GetWeek(time.Weekday);
        return string.Format(game.Text(Txt.Date), year, season, time.Day, weekday);
    }

    static class Txt
    {
        public const int Date = 11149;
    }
}
