/*
 * Checks when the player can read at home, what the first hours there trigger, and how rolls raise
 * the reading buffs. Reading goes through life.HomeReading and rolls through life.ReadingBuffs,
 * and both read and change the same PlayerData. Levels and chances are kept in two lists that have
 * one entry for each attribute, in the same order.
 */
namespace LanternStreet.Tests.Core.Career;

/// <summary>Reading at home, and the reading buffs.</summary>
public class HomeReadingTests
{
    readonly DataManager life = TestLife.CreateLifeWith(null,
        ("Book", """{"id":1,"passion":2,"energy":-8}"""),
        ("TaskFollow", $$"""{"id":1,"action":{{TaskId.Guided.ReadAtHome}}}"""));

    PlayerData Player => life.PlayerData;

    Book Book => life.GameData.AllBooks[0];

    [Fact]
    public void A_book_that_was_a_gift_can_be_read_at_home()
    {
        Player.gameStatus = FirstDayStep.Over;
        Assert.Equal(HomeReadingRules.NoBooks, life.HomeReading.RefusalOfOpening());

        life.SyncPlayerBookData();
        life.buyBookById(Book.id);
        // The hint is due once there is a book to read, and goes away with the first hour.
        Assert.Equal((null, true), (life.HomeReading.RefusalOfOpening(), life.HomeReading.IsHintDue));

        life.HomeReading.Read(Book);
        Assert.False(life.HomeReading.IsHintDue);
    }

    [Theory]
    [InlineData(9, 0)]
    [InlineData(8, SharedTxt.TooTired)]
    public void An_hour_after_the_library_has_closed_needs_only_energy(int energy, int refusal)
    {
        Player.hour = 23;
        // The book takes 8 energy and some must be left: 9 leaves 1, while 8 would leave nothing.
        Player.energy = energy;

        Assert.Equal(TestLife.RefusalWith(refusal), life.HomeReading.RefusalOf(Book));
    }

    [Fact]
    public void The_first_hour_finishes_the_guided_task_and_the_second_unlocks_the_library()
    {
        Player.UnlockLibrary = UnlockState.Locked;
        Player.myTaskFollows = [new MyTaskFollow { id = 1, status = GuidedTaskStatus.Running }];

        life.HomeReading.Read(Book);
        // The library must still be locked here, so that the unlocking can be traced to the second
        // hour.
        Assert.Equal((GuidedTaskStatus.Done, UnlockState.Locked), (Player.myTaskFollows[0].status, Player.UnlockLibrary));

        life.HomeReading.Read(Book);
        Assert.Equal(UnlockState.JustUnlocked, Player.UnlockLibrary);
    }

    [Theory]
    [InlineData(0, 999, SharedTxt.NoMoney, 999, 0)]
    [InlineData(0, 1000, 0, 0, 1)]
    [InlineData(5, 100_000_000, 0, 0, 6)]
    [InlineData(6, 2_000_000_000, ReadingBuffRules.Txt.AtMaxLevel, 2_000_000_000, 6)]
    public void A_roll_costs_ten_times_more_at_each_level(int level, long money, int refusal, long moneyLeft, int newLevel)
    {
        // Position 3 belongs to Social. A roll costs 1000 at level 0, so at level 5 it costs 1000
        // * 10^5 = 100,000,000.
        Player.ReadingBuffs = [0, 0, 0, level, 0];
        // A chance of 100 makes the roll certain to succeed, so the new level does not depend on
        // luck.
        Player.ReadingBuffPro = [10, 10, 10, 100, 10];
        Player.money = money;
        Assert.Equal(TestLife.RefusalWith(refusal), life.ReadingBuffs.RefusalOfRoll(AttributeKind.Social));

        // The roll is made even after a refusal, and must then change neither money nor level.
        life.ReadingBuffs.Roll(AttributeKind.Social);

        Assert.Equal((moneyLeft, new Attributes(Social: newLevel)), (Player.money, Player.ReadingBonus));
        Assert.Equal(money - moneyLeft, Player.dayCashFlow.studyCost);
    }

    [Fact]
    public void A_failure_raises_the_chance_and_a_success_resets_it()
    {
        Player.money = int.MaxValue;
        foreach (var kind in Attributes.Kinds)
        {
            // The condition makes the roll, so the body runs only after a failure. The chance
            // starts at 10, is 20 after one failure and reaches 100 after nine; a further failure
            // would make it 110 and break the range.
            for (var chance = 20; !life.ReadingBuffs.Roll(kind); chance += 10)
            {
                Assert.InRange(chance, 20, 100);
                Assert.Equal(chance, life.ReadingBuffs.ChanceOf(kind));
            }
            Assert.Equal((1, 10), (Player.ReadingBonus[kind], life.ReadingBuffs.ChanceOf(kind)));
        }
    }
}
