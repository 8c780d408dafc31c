namespace LanternStreet.Tests.Core.Career;

public class ReadingRulesTests
{
    const int TooLate = 82002;
    const int TooTired = 15297;

    static readonly Book Songs = new() { id = 3, passion = 2, energy = -8 };

    readonly DataManager life = SmallStreet.LifeWith(null, ("Book", """
        {"id":1}
        {"id":2}
        {"id":3,"type":1}
        {"id":4}
        """));

    [Theory]
    [InlineData(21, 10, false, 0)]
    [InlineData(22, 99, true, TooLate)]
    [InlineData(9, 9, false, TooTired)]
    [InlineData(9, 9, true, 0)] // whoever is in the middle of a page reads on
    [InlineData(9, 8, true, TooTired)] // an hour never takes the last energy
    public void An_hour_of_reading_needs_time_and_energy(int hour, int energy, bool isOpen, int refusal)
    {
        life.PlayerData.hour = hour;
        life.PlayerData.energy = energy;

        Assert.Equal(refusal, life.Reading.RefusalOf(Songs, isOpen));
    }

    [Fact]
    public void Reading_notes_help_with_every_book()
    {
        life.PlayerData.ReadingBuffs = [1, 0, 4, 0, 0];
        life.PlayerData.libraryHour = 99_999_999;

        var gains = life.Reading.ReadForAnHour(Songs);

        Assert.Equal(new Attributes(Leader: 1, Passion: 6), gains);
        Assert.Equal((101, 106, 92), (life.PlayerData.leader, life.PlayerData.passion, life.PlayerData.energy));
        Assert.Equal((10, 99_999_999), (life.PlayerData.hour, life.PlayerData.libraryHour));
    }

    [Fact]
    public void The_shelf_ends_at_the_first_book_that_is_not_lent() =>
        Assert.Equal([1, 2], life.Reading.LibraryBooks.Select(book => book.id));

    [Theory]
    [InlineData(1, 0, 5)]
    [InlineData(2, 1, 0)]
    [InlineData(2, 2, 5)]
    [InlineData(3, 2, 0)]
    [InlineData(4, 0, 5)]
    public void A_host_waits_for_the_role_to_get_on_in_its_work(int hearts, int bestRung, int gained)
    {
        life.PlayerData.TopJobLevel = bestRung;

        Assert.Equal(gained, life.Closeness.ByService(new Npc { Level = hearts }, 5));
    }
}
