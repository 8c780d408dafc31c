using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Finance;

public class NewspaperArticleTests
{
    // Rows of the test table News.
    const int NoodleCartOffer = 2;
    const int KioskOffer = 3;
    const int NoodleCartTip = 4;
    const int KioskTip = 5;

    [Theory]
    [InlineData(9, NoodleCartOffer)]
    [InlineData(10, NoodleCartTip)]
    [InlineData(11, KioskOffer)]
    [InlineData(12, KioskTip)]
    public void The_first_newspapers_teach_buying_and_selling(int dayBefore, int newsId)
    {
        var life = CreateLife();
        life.ResetNews();
        life.PlayerData.SetDate(month: 1, dayBefore, hour: dayBefore, year: 1999);

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Contains(newsId, life.PlayerData.newsIds);
        Assert.Equal(1, life.PlayerData.NewsInvest);
    }

    [Fact]
    public void The_weather_repeats_only_when_every_line_was_printed()
    {
        const int WeatherColumn = 1;
        var life = CreateLifeWith(null, ("News", $$"""
            {"newsId":1,"newsType":{{NewsType.Weather}}}
            {"newsId":2,"newsType":{{NewsType.Weather}}}
            {"newsId":3,"newsType":{{NewsType.Weather}}}
            """));
        List<int> printed = [];
        for (var day = 0; day < 4; day++)
        {
            life.ResetNews();
            printed.Add(life.PlayerData.newsIds[WeatherColumn]);
        }
        Assert.Equal([1, 2, 3], printed.Take(3).Order());
        Assert.Contains(printed[3], printed.Take(3));
    }

    [Theory]
    [InlineData(12, true)] // the first Friday
    [InlineData(11, false)]
    public void No_rain_falls_on_the_morning_of_the_umbrellas(int day, bool isAlwaysDry)
    {
        var life = Events.EventLife.Create(Mode.平民);
        while (life.PlayerData.day < day) life.ChangeDate(0, 0, 1, 0, 0);
        var hasRained = false;
        for (var paper = 0; paper < 200; paper++)
        {
            life.ResetNews();
            hasRained |= life.Newspaper.Weather is { rainHour: > 0 and < 14 };
        }
        Assert.Equal(isAlwaysDry, !hasRained);
    }

    [Theory]
    [InlineData(4, 2)] // winter
    [InlineData(3, 1)] // the persimmons are shared out
    [InlineData(1, 20)] // Kite Day
    public void No_rain_is_announced_in_winter_and_on_days_outside(int month, int day)
    {
        var life = Events.EventLife.Create();
        life.PlayerData.SetDate(month, day, hour: 7, year: 1999);
        for (var paper = 0; paper < 200; paper++)
        {
            life.ResetNews();
            Assert.Equal(0, life.Newspaper.Weather?.rainHour);
        }
    }

    [Fact]
    public void The_selling_tips_and_offers_of_the_first_weeks_do_not_repeat()
    {
        var life = Events.EventLife.Create(Mode.平民);
        life.PlayerData.money = 0;
        List<int> printed = [];
        for (var day = 9; day < 9 + 21; day++)
        {
            life.ChangeDate(0, 0, 1, 0, 0);
            printed.AddRange(life.PlayerData.newsIds);
        }
        Assert.Equal(printed.Distinct(), printed);
    }
}
