/*
 * Checks the hour of reading in the library, the choice of books, and the closeness gained from a
 * service. RefusalOf tells whether an hour is possible, and ReadForAnHour then applies the gains,
 * takes the energy and moves the clock. The goal, the buffs and the weekly tasks all live in the
 * shared life, so each test sets them before it reads.
 */
namespace LanternStreet.Tests.Core.Career;

public class ReadingRulesTests
{
    static readonly Book PassionBook = new() { id = 3, passion = 2, energy = -8 };

    /// <summary>
    /// The list of library books stops at the first row with type 1. Book 4 is therefore left out,
    /// although it has no type itself.
    /// </summary>
    readonly DataManager life = TestLife.CreateLifeWith(null, ("Book", """
        {"id":1}
        {"id":2}
        {"id":3,"type":1}
        {"id":4}
        """));

    /// <summary>
    /// Beginning takes at least 10 energy. Going on only requires that something is left after the
    /// book's 8: 9 leaves 1, but 8 leaves 0.
    /// </summary>
    [Theory]
    [InlineData(21, 10, false, 0)]
    [InlineData(22, 99, true, SharedTxt.ClosingTime)]
    [InlineData(9, 9, false, SharedTxt.TooTired)]
    [InlineData(9, 9, true, 0)] // going on needs less energy than beginning
    [InlineData(9, 8, true, SharedTxt.TooTired)] // some energy must be left after the hour
    public void An_hour_of_reading_needs_time_and_energy(int hour, int energy, bool isOpen, int refusal)
    {
        life.PlayerData.hour = hour;
        life.PlayerData.energy = energy;

        Assert.Equal(TestLife.RefusalWith(refusal), life.Reading.RefusalOf(PassionBook, isOpen));
    }

    [Fact]
    public void Reading_buffs_add_to_the_gains_of_a_book()
    {
        // The first position is Leader and the third is Passion, so the passion gained is 2 from
        // the book and 4 from the buff.
        life.PlayerData.ReadingBuffs = [1, 0, 4, 0, 0];
        // This is the highest count of hours, and another hour must leave it unchanged.
        life.PlayerData.libraryHour = 99_999_999;

        var gains = life.Reading.ReadForAnHour(PassionBook);

        Assert.Equal(new Attributes(Leader: 1, Passion: 6), gains);
        Assert.Equal((101, 106, 92), (life.PlayerData.leader, life.PlayerData.passion, life.PlayerData.energy));
        Assert.Equal((10, 99_999_999), (life.PlayerData.hour, life.PlayerData.libraryHour));
    }

    [Fact]
    public void An_hour_that_ends_with_Sunday_counts_for_the_task_of_that_week()
    {
        // The hour ends at midnight, when a new day and week begin. It must still bring the task
        // from 2 to 3, with the reward booked on the day that has just ended.
        life.PlayerData.SetDate(month: 2, day: 7, hour: 23);
        life.PlayerData.myWeekTasks = [new MyWeekTask { id = TaskId.Week.ReadThreeHours, inWeek = true, maxValue = 3, currValue = 2 }];
        life.OpenCashFlow();

        life.Reading.ReadForAnHour(PassionBook);

        Assert.True(life.PlayerData.previousDayCashFlow.taskReward > 0);
    }

    [Fact]
    public void Whoever_is_sent_to_raise_an_attribute_is_offered_its_best_book()
    {
        var life = TestLife.CreateLifeWith(null, ("Book", """
            {"id":1,"social":4}
            {"id":2,"foresight":4}
            {"id":3,"foresight":10,"iq":3}
            """));
        life.Reading.Goal = AttributeKind.Foresight;

        Assert.Equal(3, life.Reading.TakeFirstChoice().id);
        // The goal is used up by the first choice, so the second falls back to the first book of
        // the table.
        Assert.Equal(1, life.Reading.TakeFirstChoice().id);
    }

    [Fact]
    public void The_library_ends_before_the_first_owner_only_book() =>
        Assert.Equal([1, 2], life.Reading.LibraryBooks.Select(book => book.id));

    [Theory]
    [InlineData(1, 0, 5)]
    [InlineData(2, 1, 0)]
    [InlineData(2, 2, 5)]
    [InlineData(3, 2, 0)]
    [InlineData(4, 0, 5)]
    public void Closeness_from_a_service_requires_a_job_level_at_two_and_three_hearts(int hearts, int topJobLevel, int gained)
    {
        // At two hearts job level 2 is enough and 1 is not; at three hearts 2 is no longer enough.
        // At one and four hearts even level 0 gains the full 5.
        life.PlayerData.TopJobLevel = topJobLevel;

        Assert.Equal(gained, life.Closeness.ByService(new Npc { Level = hearts }, 5));
    }
}
