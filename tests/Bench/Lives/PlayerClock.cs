namespace LanternStreet.Tests.Bench.Lives;

/// <summary>The real time of a person who plays for an hour a day. It moves only with <see cref="Play"/>.</summary>
sealed class PlayerClock : TimeProvider
{
    const int MinutesOfPlayADay = 60;

    DateTimeOffset now = new(2030, 1, 5, 12, 0, 0, TimeSpan.Zero);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => now;

    /// <summary>Goes on by the time of these minutes at the game, and of the hours between them.</summary>
    public void Play(double minutes) => now += TimeSpan.FromDays(minutes / MinutesOfPlayADay);
}
