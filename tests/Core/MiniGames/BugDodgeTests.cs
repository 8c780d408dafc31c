/*
 * Measures how hard the ladybird game is by letting many simulated players play it, and checks how
 * it counts. Play runs one game with a BugDodgeBot of a given reaction time and returns the caught
 * bugs. The tests compare the number of successful players with wide ranges, so small changes to
 * the game pass while a clear shift in difficulty fails. The seeds are fixed, which makes the
 * results repeatable.
 */
namespace LanternStreet.Tests.Core.MiniGames;

public class BugDodgeTests
{
    const int Players = 300;
    /// <summary>
    /// A ladybird counts three, so 14 of them give only 42 and a player needs 15.
    /// </summary>
    const int BugsOfFirstGame = 44;
    const float NormalReaction = .25f;
    const float SlowReaction = .5f;

    [Fact]
    public void A_player_with_normal_reactions_usually_clears_a_first_game_at_once_and_nearly_always_in_two_tries()
    {
        var random = new Random(1);
        // The results are stored at once, because all games share one random source. A lazy query
        // would play new games each time it is counted.
        int[] firstTry = [.. Enumerable.Range(0, Players).Select(_ => Play(BugsOfFirstGame, random))];

        var doneAfterOne = firstTry.Count(caught => caught >= BugsOfFirstGame);
        // The second try asks only for what is missing: after 30 bugs it is a game for 14.
        var doneAfterTwo = firstTry.Count(caught =>
            caught >= BugsOfFirstGame || Play(BugsOfFirstGame - caught, random) >= BugsOfFirstGame - caught);

        // Of 300 players, 180 to 285 must succeed at once, so the game may be neither too hard nor
        // too easy. With a second try it must be at least 270.
        Assert.InRange(doneAfterOne, 3 * Players / 5, 19 * Players / 20);
        Assert.InRange(doneAfterTwo, 9 * Players / 10, Players);
    }

    [Fact]
    public void A_player_with_slow_reactions_clears_a_first_game_in_two_tries_more_often_than_not()
    {
        var random = new Random(2);
        var done = Enumerable.Range(0, Players).Count(_ =>
        {
            var left = BugsOfFirstGame - Play(BugsOfFirstGame, random, SlowReaction);
            return left <= 0 || Play(left, random, SlowReaction) >= left;
        });
        Assert.InRange(done, 3 * Players / 5, Players);
    }

    [Fact]
    public void Each_ladybird_that_gets_past_counts_three_and_none_counts_after_a_touch()
    {
        // The target of 1000 is far out of reach for a duck that keeps running one way, so the
        // game ends with a touch.
        var game = new BugDodge(1000, new Random(3));
        var passed = 0;
        while (!game.IsOver) passed += game.Step(direction: 1).Count;

        Assert.True(game.IsHit);
        Assert.Equal(3 * passed, game.CaughtBugs);
        // Ladybirds that are still on their way after the touch must not be reported or counted.
        for (var step = 0; step < 600; step++) Assert.Empty(game.Step(0));
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(1)]
    public void A_duck_that_stays_in_the_middle_or_in_a_corner_hardly_ever_clears_a_game(float direction)
    {
        var cleared = Enumerable.Range(0, Players).Count(seed =>
        {
            var game = new BugDodge(BugsOfFirstGame, new Random(seed));
            while (!game.IsOver) game.Step(direction);
            return game.IsComplete;
        });
        // At most 6 of 300 games may be cleared without steering, or dodging would not be needed.
        Assert.InRange(cleared, 0, Players / 50);
    }

    /// <summary>
    /// The target may be the rest of an earlier try, so it has to be greater than zero.
    /// </summary>
    static int Play(int bugs, Random random, float reaction = NormalReaction)
    {
        var game = new BugDodge(bugs, random);
        var bot = new BugDodgeBot(game, reaction);
        while (!game.IsOver) game.Step(bot.Steer());
        return game.CaughtBugs;
    }
}
