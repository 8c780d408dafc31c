/*
 * Plays the bill-pulling match step by step and checks how the pace of pressing decides it.
 * WinPercent plays 500 seeded matches with a bot that may press at an even pace, and gives the
 * share of wins. Each match runs until isMove turns false.
 */
namespace LanternStreet.Tests.Core.MiniGames;

public class PayBillMatchTests
{
    const int Matches = 500;

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(3, 0, 15)]
    [InlineData(4, 35, 80)]
    [InlineData(5, 85, 100)]
    public void The_bill_is_won_with_four_to_five_presses_a_second(int pressesPerSecond, int minPercent, int maxPercent)
    {
        // The bot rests while the bill is near the right edge of the zone.
        var percent = WinPercent(pressesPerSecond, match => match.Position < PayBillMatch.TargetWidth / 4);
        Assert.InRange(percent, minPercent, maxPercent);
    }

    [Fact]
    public void Pressing_as_fast_as_possible_pulls_the_bill_past_the_zone() => Assert.Equal(0, WinPercent(10, _ => true));

    [Fact]
    public void The_countdowns_take_thirteen_seconds_and_then_the_bill_stays_where_it_is()
    {
        var match = new PayBillMatch(new Random(1));
        List<string> shown = [];
        for (var step = 0; match.isMove; step++)
        {
            // One value is noted at the start of each second: the start countdown while there is
            // one, then the game time.
            if (step % PayBillMatch.StepsPerSecond == 0) shown.Add($"{match.StartCountdown ?? match.GameTime}");
            match.Step();
        }
        Assert.Equal("3210987654321", string.Concat(shown));

        var position = match.Position;
        match.Step();
        Assert.False(match.Press());
        Assert.Equal(position, match.Position);
        // Without a press the bill must end left of the zone but still on the track.
        Assert.InRange(position, -PayBillMatch.TrackWidth / 2, -PayBillMatch.TargetWidth);
    }

    static int WinPercent(int pressesPerSecond, Func<PayBillMatch, bool> wantsToPress)
    {
        var wins = 0;
        for (var seed = 0; seed < Matches; seed++)
        {
            var match = new PayBillMatch(new Random(seed));
            for (var step = 0; match.isMove; step++)
            {
                // Spreads the presses evenly. With 50 steps a second, for instance, 4 presses
                // would fall on steps 0, 13, 25 and 38, and 0 presses on none.
                var canPress = step * pressesPerSecond % PayBillMatch.StepsPerSecond < pressesPerSecond;
                if (canPress && wantsToPress(match)) match.Press();
                match.Step();
            }
            if (match.isSuccess) wins++;
        }
        return wins * 100 / Matches;
    }
}
