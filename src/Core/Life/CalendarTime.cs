namespace LanternStreet.Core.Life;

/// <summary>A date and a time of day in the game's calendar.</summary>
/// <param name="Weekday">1 for Monday to 7 for Sunday.</param>
public readonly record struct CalendarTime(int Year, int Month, int Day, int Weekday, int Hour, int Minute)
{
    /// <summary>The minutes since midnight.</summary>
    public int MinuteOfDay => Hour * 60 + Minute;
}
