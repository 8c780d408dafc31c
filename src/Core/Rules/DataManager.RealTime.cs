using System.Globalization;

namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>Real days from a noted date and time until today; 0 when nothing is noted.</summary>
    public int GetIntervalDays(string noted) =>
        DateTime.TryParse(noted, CultureInfo.InvariantCulture, out var then)
            ? (clock.GetLocalNow().Date - then.Date).Days
            : 0;
}
