/*
 * Checks small calculations that the rest of the game leans on: random draws, shuffling, dividing
 * work, naming a relationship, suggesting a sum and counting days. They run against a DataManager
 * built from two small tables, a silent shell, a stopped clock and a seeded Random, so a run can
 * be repeated. xUnit creates the class anew for each case, so a case may change the life freely,
 * while the static tables are shared by them all.
 */
using LanternStreet.Tests.Core.Data;

namespace LanternStreet.Tests.Core.Rules;

public class HelperTests
{
    /// <summary>
    /// Each text is its own id, so the name that comes back tells which row was picked.
    /// </summary>
    static readonly GameData Tables = ContentFixture.Tables(
        ("Contact", """{"id":1,"breakUpID":5}"""),
        ("CommonContent", string.Join('\n', new[] { 11167, 11171, 11172, 11435, 11514, 14117 }
            .Select(id => $$"""{"id":{{id}},"content_chs":"{{id}}"}"""))));

    readonly DataManager life = DataManager.NewLife(Tables, new SilentShell(), new StoppedClock(), new Random(1));

    [Fact]
    public void Drawn_numbers_are_different_and_among_the_candidates()
    {
        // The arguments are first number, count of candidates and count to draw: 5 drawn out of 5
        // must give them all, in whatever order.
        Assert.Equal([0, 1, 2, 3, 4], life.getNumbersInRange(0, 5, 5).Order());

        // 600 numbers over the 20 candidates 5 to 24 make it practically certain that each turns
        // up, both ends included.
        var drawn = Enumerable.Range(0, 200).Select(_ => life.getNumbersInRange(5, 20, 3)).ToList();
        Assert.All(drawn, numbers => Assert.Equal(3, numbers.Distinct().Count()));
        Assert.Equal(Enumerable.Range(5, 20), drawn.SelectMany(numbers => numbers).Distinct().Order());
    }

    [Fact]
    public void A_mixed_list_has_the_same_entries_and_two_always_swap()
    {
        Assert.Equal(["b", "a"], life.Shuffle(new List<string> { "a", "b" }));
        Assert.Equal(["a"], life.Shuffle(new List<string> { "a" }));

        var mixed = life.Shuffle(Enumerable.Range(0, 50).ToList());
        Assert.NotEqual(Enumerable.Range(0, 50), mixed);
        Assert.Equal(Enumerable.Range(0, 50), mixed.Order());
    }

    /// <summary>
    /// The remainder goes to the first hands, one each: 7 over 3 is 2 each with 1 left, so 3, 2, 2.
    /// </summary>
    [Theory]
    [InlineData(7, 3, new[] { 3, 2, 2 })]
    [InlineData(2, 3, new[] { 1, 1, 0 })]
    public void Work_is_divided_evenly(int work, int hands, int[] parts) => Assert.Equal(parts, GameFunc.DivideEvenly(work, hands));

    [Theory]
    [InlineData(2, 0, 0, false, "11167")]
    [InlineData(6, 0, 0, false, "14117")]
    [InlineData(2, 1, 0, false, "11171")]
    [InlineData(2, 1, 3, false, "11435")]
    [InlineData(2, 0, 3, true, "11514")]
    [InlineData(7, 0, 0, true, "")]
    public void Somebody_is_called_what_counts_most(int level, int toRaise, int gfState, bool inBlackList, string name)
    {
        var npc = new Npc { id = 1, Level = level, toRaise = toRaise, gfState = gfState, inBlackList = inBlackList };

        Assert.Equal(name, life.getNpcLevelName(npc));
    }

    /// <summary>
    /// Half the wealth lies in cash and half in the bank, so the sum must count both. The last case
    /// is far beyond the range of int and must still end at 50,000.
    /// </summary>
    [Theory]
    [InlineData(0, 500)]
    [InlineData(1_000, 800)]
    [InlineData(1_250, 1_000)]
    [InlineData(20_000, 10_000)]
    [InlineData(100_000, 50_000)]
    [InlineData(10_000_000_000_000_000, 50_000)]
    public void The_newspaper_suggests_a_round_sum(long owned, int suggested)
    {
        life.PlayerData.money = owned / 2;
        life.PlayerData.bankAccount = owned - owned / 2;

        Assert.Equal(suggested, life.GetInvestAmount());
    }

    /// <summary>
    /// Text that is empty or no date counts as 0. One minute before midnight on 4 January is
    /// already a full day ago, and 7 January is two days ahead, which puts the stopped clock on 5
    /// January.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("the day we met", 0)]
    [InlineData("01/04/2030 23:59:00", 1)]
    [InlineData("01/07/2030 00:01:00", -2)]
    public void Real_days_are_counted_from_midnight(string noted, int days) => Assert.Equal(days, life.GetIntervalDays(noted));
}
