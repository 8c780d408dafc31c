/*
 * Plays whole flights without a screen and judges the mini-game by how many are won. CountWins
 * makes a flight and a pilot for each seed from 0 to 99, asks the pilot for a target before each
 * step and counts the wins, so a count out of 100 reads as a percentage.
 */
using System.Numerics;

namespace LanternStreet.Tests.Core.MiniGames;

public class KiteFlightTests
{
    const int Flights = 100;

    [Fact]
    public void A_bot_with_a_human_reaction_time_usually_lasts()
    {
        var wins = CountWins(flight => new KiteBot(flight, reactionSeconds: .25f).Steer);
        Assert.InRange(wins, 70, 100);
    }

    [Fact]
    public void A_kite_that_stays_where_it_starts_is_safe_for_five_seconds()
    {
        foreach (var seed in Enumerable.Range(0, Flights))
        {
            // Steering to flight.Kite holds the kite where it is. The loop stops once five seconds
            // have gone, as hits are allowed after that.
            var flight = new KiteFlight(new Random(seed));
            while (flight.SecondsLeft > KiteFlight.Seconds - 5) Assert.False(flight.Step(flight.Kite).LostLife);
        }
    }

    [Theory]
    [InlineData(9.6f, 4)]
    [InlineData(0, 0)]
    [InlineData(99, 99)]
    public void No_place_is_safe_to_stay_in(float x, float y) => Assert.Equal(0, CountWins(_ => () => new Vector2(x, y)));

    [Fact]
    public void Slow_bullets_have_two_speeds_and_three_directions_and_about_a_fifth_are_red()
    {
        // A fifth of 2100 is 420, which the range below surrounds with room for chance.
        var random = new Random(1);
        var bullets = Enumerable.Range(0, 2100).Select(_ => Bullet.CreateSlow(BulletType.Down, default, random)).ToList();
        Assert.Equal([.95f, 1.9f], bullets.Select(bullet => bullet.speed).Distinct().Order());
        Assert.Equal([new(-1, -1), new(0, -1), new(1, -1)], bullets.Select(b => b.towardV3).Distinct().OrderBy(way => way.X));
        Assert.InRange(bullets.Count(bullet => bullet.IsRed), 350, 450);
    }

    static int CountWins(Func<KiteFlight, Func<Vector2>> createPilot) => Enumerable.Range(0, Flights).Count(seed =>
    {
        var flight = new KiteFlight(new Random(seed));
        var steer = createPilot(flight);
        while (!flight.IsOver) flight.Step(steer());
        return flight.IsWon;
    });
}
