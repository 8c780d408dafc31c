namespace LanternStreet.Core.Life;

/// <summary>What a sleep at home that begins now will give and cost.</summary>
/// <param name="Recovery">The change of health, pressure and energy within their limits, without the pressure for overspending.</param>
/// <param name="MinCost">The least that is paid during the night. The cost of living is random.</param>
/// <param name="MaxCost">The most that is paid during the night.</param>
/// <param name="WillOverspend">Whether the day ends with more outlay than income, even at the least cost.</param>
/// <param name="MayOverspend">Whether it does so at the highest cost.</param>
/// <param name="SavingsWouldHelp">Whether the interest would prevent that if the player's cash were saved.</param>
public sealed record SleepForecast(
    StatChange Recovery, long MinCost, long MaxCost, bool WillOverspend, bool MayOverspend, bool SavingsWouldHelp);
