using System.Globalization;

namespace LanternStreet.Core.Shopping;

/// <summary>
/// Gifts that come once each day of the real calendar. If the machine's date was set back after the last one, the next comes on the next
/// day of the game. So a wrong date blocks nothing for long, and changing it back and forth brings nothing.
/// </summary>
public sealed class DailyGiftRules(DataManager life)
{
    /// <summary>Whether a gift has come again.</summary>
    /// <param name="gift">The gift.</param>
    /// <param name="lastTime">The real date and time at which it was last taken.</param>
    public bool HasComeAgain(ClipReward gift, string lastTime) => life.GetIntervalDays(lastTime) switch
    {
        < 0 => life.SponsorClips.LastDayOf(gift.Name) != life.Today,
        var days => days > 0,
    };

    /// <summary>Notes that the player has taken a gift now. Returns the time to remember.</summary>
    public string Take(ClipReward gift)
    {
        life.SponsorClips.NoteDayOf(gift.Name);
        return life.Clock.GetLocalNow().ToString("s", CultureInfo.InvariantCulture);
    }
}
