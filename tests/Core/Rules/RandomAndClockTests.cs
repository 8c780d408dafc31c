using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class RandomAndClockTests
{
    readonly DataManager life = CreateLife();

    [Fact]
    public void Drawn_numbers_are_different_and_among_the_candidates()
    {
        Assert.Equal([0, 1, 2, 3, 4], life.getNumbersInRange(0, 5, 5).Order());

        var drawn = Enumerable.Range(0, 200).Select(_ => life.getNumbersInRange(5, 20, 3)).ToList();
        Assert.All(drawn, numbers => Assert.Equal(3, numbers.Distinct().Count()));
        Assert.Equal(Enumerable.Range(5, 20), drawn.SelectMany(numbers => numbers).Distinct().Order());
    }

    [Fact]
    public void What_is_drawn_in_turn_returns_after_all_others()
    {
        List<int> drawnBefore = [];
        var rounds = Enumerable.Range(0, 12).Select(_ => life.Random.DrawInTurn([1, 2, 3, 4], drawnBefore)).Chunk(4).ToList();

        Assert.Equal([1, 2, 3, 4], rounds[0].Order());
        Assert.All(rounds, round => Assert.Equal(rounds[0], round));
        Assert.Equal(5, life.Random.DrawInTurn([1, 2, 5], drawnBefore));
    }

    [Fact]
    public void A_shuffled_list_keeps_its_entries_and_a_list_of_two_is_reversed()
    {
        Assert.Equal(["b", "a"], life.Shuffle(new List<string> { "a", "b" }));
        Assert.Equal(["a"], life.Shuffle(new List<string> { "a" }));

        var shuffled = life.Shuffle(Enumerable.Range(0, 50).ToList());
        Assert.NotEqual(Enumerable.Range(0, 50), shuffled);
        Assert.Equal(Enumerable.Range(0, 50), shuffled.Order());
    }

    [Theory]
    [InlineData("", 0)]
    [InlineData("not a date", 0)]
    [InlineData("01/04/2030 23:59:00", 1)]
    [InlineData("01/07/2030 00:01:00", -2)]
    public void Real_days_are_counted_from_midnight(string date, int days) => Assert.Equal(days, life.GetIntervalDays(date));
}
