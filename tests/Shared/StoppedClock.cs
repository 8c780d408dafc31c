namespace LanternStreet.Tests.Shared;

/// <summary>A clock that always shows noon on 5 January 2030. Every test project links this file.</summary>
sealed class StoppedClock : TimeProvider
{
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    public override DateTimeOffset GetUtcNow() => new(2030, 1, 5, 12, 0, 0, TimeSpan.Zero);
}
