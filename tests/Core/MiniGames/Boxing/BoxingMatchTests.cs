/*
 * Checks the boxing simulation over whole bouts: hits, blocks, dodges, knock-downs, thrown socks
 * and the limits of the ring. A BoxingMatch moves on by one Step for each input of the player and
 * returns the events of that step. The input comes from a BoxingBot, from fixed rules or from
 * random numbers, and all random numbers are seeded, so a bout runs the same way each time. Fight
 * is the shared loop for bouts that a bot boxes to the end.
 */
using System.Numerics;
using LanternStreet.Core.MiniGames.Boxing;

namespace LanternStreet.Tests.Core.MiniGames.Boxing;

public class BoxingMatchTests
{
    /// <summary>
    /// Five minutes of boxing, as a limit for loops that might not end otherwise.
    /// </summary>
    const int MaxSteps = 5 * 60 * BoxingMatch.StepsPerSecond;

    /// <summary>
    /// With 10,000 health and a loss of 1 for a hit, a bout between two of these goes on through
    /// all the steps of a test.
    /// </summary>
    static readonly FighterTemplate Tireless = new(Health: 10_000, PunchPower: 1);

    [Fact]
    public void Every_hit_costs_the_punch_power_and_a_blocked_punch_costs_nothing()
    {
        var match = new BoxingMatch(Tireless with { PunchPower = 7 }, Tireless with { Health = 350 }, new Random(4));
        var events = Fight(match).ToList();

        Assert.Contains(events, happened => happened.Kind == BoxingEventKind.Block);
        // 350 health at 7 a hit lasts for exactly 50 hits. If a blocked punch cost health too,
        // fewer would be enough. The fighter of a hit event is the one who is hit.
        Assert.Equal(50, events.Count(happened => happened.Kind == BoxingEventKind.Hit && happened.Fighter == match.Opponent));
        Assert.True(match.IsWon);
    }

    [Fact]
    public void A_blocked_punch_cannot_hit_on_its_way_back()
    {
        var match = new BoxingMatch(Tireless, Tireless, new Random(4));
        var bot = new BoxingBot(match, reactionSeconds: .2f, new Random(1));
        var isStopped = false;
        for (var step = 0; step < MaxSteps; step++)
        {
            foreach (var happened in match.Step(bot.Act()).Where(happened => happened.Fighter == match.Opponent))
            {
                if (happened.Kind == BoxingEventKind.Block) isStopped = true;
                if (happened.Kind == BoxingEventKind.Hit) Assert.False(isStopped);
            }
            // Charging starts a new punch, which may hit again. Until then, a hit after a block
            // would come from the blocked one.
            if (match.Player.IsCharging) isStopped = false;
        }
    }

    [Fact]
    public void An_opponent_sidesteps_before_each_punch_and_beats_a_player_who_stands_still()
    {
        var match = new BoxingMatch(new FighterTemplate(50, 10), new FighterTemplate(50, 10), new Random(1));
        var statesBeforePunch = new HashSet<CombatStates>();
        for (var step = 0; step < MaxSteps && !match.IsOver; step++)
        {
            var before = match.Opponent.State;
            match.Step(default);
            // Only the step in which charging begins counts, so the set holds the states from
            // which the opponent went into a punch.
            if (match.Opponent.IsCharging && match.Opponent.State != before) statesBeforePunch.Add(before);
        }

        // Both sides must occur, and no other state may come before a punch.
        Assert.Equal([CombatStates.DodgeLeft, CombatStates.DodgeRight], statesBeforePunch.Order());
        Assert.Equal(BoxingGameStates.PlayerLoses, match.State);
    }

    [Fact]
    public void Punching_the_air_keeps_no_opponent_away()
    {
        const float PunchRange = 4.25f;
        const float SafeDistance = 5.6f;
        var match = new BoxingMatch(Tireless, Tireless, new Random(1));
        while (match.State != BoxingGameStates.Fight) match.Step(default);
        // The count starts with the fight, because the opponent may well stand far away before it.
        var (stepsAway, longestAway) = (0, 0);
        for (var step = 0; step < MaxSteps; step++)
        {
            // The player follows the opponent into a corner, but never comes near enough to hit.
            var way = match.Opponent.Position - match.Player.Position;
            // The cast drops fractions, so the player does not move along an axis on which the
            // opponent is less than 1 away. Within the safe distance he stops and punches the air.
            match.Step(way.Length() > SafeDistance ? new FighterInput(Math.Sign((int)way.X), Math.Sign((int)way.Y)) : new FighterInput(PunchesRight: true));
            // Only an unbroken time out of range counts: one step within it starts the count
            // again.
            stepsAway = way.Length() > PunchRange ? stepsAway + 1 : 0;
            longestAway = Math.Max(longestAway, stepsAway);
        }

        Assert.InRange(longestAway, 0, 3 * BoxingMatch.StepsPerSecond);
    }

    [Fact]
    public void A_boxer_who_loses_after_two_knock_downs_gets_up_once_with_half_of_the_health()
    {
        var opponent = Tireless with { Health = 100, KnockOutsLimit = 2 };
        var match = new BoxingMatch(Tireless with { PunchPower = 10 }, opponent, new Random(2));
        // Fight yields the events while the bout runs, so Select reads the health right after
        // getting up. From a finished list it would read the health at the end, because the event
        // refers to the fighter.
        var healthAfterGettingUp = Fight(match)
            .Where(happened => happened.Kind == BoxingEventKind.GetUp)
            .Select(happened => happened.Fighter.Health)
            .ToList();

        Assert.Equal([50], healthAfterGettingUp);
        Assert.True(match.IsWon);
    }

    [Fact]
    public void A_helper_throws_socks_every_few_seconds_and_they_hurt()
    {
        // The opponent's own punches have no power, so the health that the player loses must come
        // from the socks.
        var match = new BoxingMatch(Tireless, Tireless with { HasHelper = true, PunchPower = 0 }, new Random(1));
        var throws = Fight(match, maxSteps: MaxSteps / 5).Count(happened => happened is { Kind: BoxingEventKind.Throw });

        // A fifth of MaxSteps is one minute, so this allows a throw about every 5 to 12 seconds.
        Assert.InRange(throws, 5, 12);
        Assert.True(match.Player.Health < match.Player.MaxHealth);
    }

    [Fact]
    public void Boxers_stay_in_the_ring_and_never_walk_through_each_other()
    {
        var match = new BoxingMatch(Tireless, Tireless, new Random(3));
        var random = new Random(5);
        for (var step = 0; step < MaxSteps; step++)
        {
            match.Step(new FighterInput(random.Next(-1, 2), random.Next(-1, 2), random.Next(9) == 0, random.Next(9) == 0));
            // Clamp leaves a place inside the ring as it is, so equality means that the boxer has
            // not left it.
            Assert.Equal(match.Player.Position, BoxingRing.Clamp(match.Player.Position));
            Assert.Equal(match.Opponent.Position, BoxingRing.Clamp(match.Opponent.Position));
            Assert.True(Vector2.Distance(match.Player.Position, match.Opponent.Position) > FighterController.HeadRadius);
        }
    }

    /// <summary>Lets a bot box to the end, and returns each event at the moment when it happens.</summary>
    static IEnumerable<BoxingEvent> Fight(BoxingMatch match, int maxSteps = MaxSteps)
    {
        // As this is an iterator, nothing runs before the first event is asked for. Going through
        // the result a second time would use a new bot on the same match, which is over by then.
        var bot = new BoxingBot(match, reactionSeconds: .2f, new Random(1));
        for (var step = 0; step < maxSteps && !match.IsOver; step++)
            foreach (var happened in match.Step(bot.Act()))
                yield return happened;
    }
}
