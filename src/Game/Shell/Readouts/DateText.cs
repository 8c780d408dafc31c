namespace LanternStreet.Game.Shell.Readouts;

/// <summary>The game's date in words.</summary>
public static class DateText
{
    /// <summary>Today's weekday, day, season and year.</summary>
    public static string Today(GameStage game)
    {
        var life = game.DataManager;
        var player = game.PlayerData;
        var year = life.getYear(player.year).Trim();
        var season = life.getMonth(player.month);
        var weekday = life.GetWeek(player.week);
        return string.Format(game.Text(Txt.Date), year, season, player.day, weekday);
    }

    static class Txt
    {
        public const int Date = 11149;
    }
}
