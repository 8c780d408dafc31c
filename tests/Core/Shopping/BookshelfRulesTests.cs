namespace LanternStreet.Tests.Core.Shopping;

public class BookshelfRulesTests
{
    readonly DataManager life = TestLife.CreateLifeWith(null, ("Book", """{"id":1}"""));

    (bool AtBooks, bool AtBuying) Hints => (life.Bookshelf.ShouldHintAtBooks, life.Bookshelf.ShouldHintAtBuying);

    [Fact]
    public void After_the_first_day_the_hint_leads_to_the_books_and_ends_with_the_first_purchase()
    {
        life.PlayerData.gameStatus = FirstDayStep.FindWork;
        life.Bookshelf.MarkBooksSeen();
        Assert.Equal((false, false), Hints);

        life.PlayerData.gameStatus = FirstDayStep.Over;
        Assert.Equal((true, false), Hints);

        life.Bookshelf.MarkBooksSeen();
        Assert.Equal((false, true), Hints);

        life.Bookshelf.Buy(life.GetBookDataById(1)!);
        life.Bookshelf.MarkBooksSeen();
        Assert.Equal((false, false), Hints);
    }
}
