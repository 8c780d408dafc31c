namespace LanternStreet.Game.Shell.Buildings;

/// <summary>Formats a building's opening hours for display. The rule is <see cref="OpeningHours"/>.</summary>
public static class OpeningHoursText
{
    /// <summary>Returns a text such as "9:00 – 17:00", or "always open".</summary>
    public static string Format(GameStage game, Sence place) => place is { senceStartTime: 0, senceEndTime: 2400 }
        ? game.Text(Txt.AlwaysOpen)
        : $"{place.OpeningTime} – {place.ClosingTime}";

    /// <summary>The same for who is inside: a venue that is closed may still serve its guests.</summary>
    public static string FormatInside(GameStage game, Sence place) =>
        game.DataManager.Services.ServesOnlyGuests(place) ? game.Text(Txt.ClosedToNewcomers) : Format(game, place);

    static class Txt
    {
        public const int AlwaysOpen = 67406;
        public const int ClosedToNewcomers = 67410;
    }
}
