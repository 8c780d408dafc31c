namespace LanternStreet.Core.Ids;

/// <summary>The days of the week, as <see cref="PlayerData.week"/> counts them.</summary>
public static class WeekdayId
{
    public const int Monday = 1;
    public const int Friday = 5;
    public const int Saturday = 6;
    public const int Sunday = 7;
}
