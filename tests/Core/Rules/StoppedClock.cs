namespace LanternStreet.Tests.Core.Rules;

/// <summary>It is noon on the fifth of January 2030, and stays so.</summary>
sealed class StoppedClock : TimeProvider
{
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    public override DateTimeOffset GetUtcNow() => new(2030, 1, 5, 12, 0, 0, TimeSpan.Zero);
}
