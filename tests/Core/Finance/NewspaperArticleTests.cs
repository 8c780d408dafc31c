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

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void A_trip_is_advertised_only_once_it_is_open(int month, bool isPrinted)
    {
        const int Invitation = 2;
        var life = CreateLifeWith(null,
            ("Travel", """{"id":4,"openDate":[1999,2,1]}"""),
            ("News", $$"""
                {"newsId":1,"newsType":{{NewsType.SmallAd}}}
                {"newsId":{{Invitation}},"newsType":{{NewsType.SmallAd}},"travelId":4}
                """));
        life.PlayerData.SetDate(month, day: 20, year: 1999);
        HashSet<int> printed = [];
        for (var day = 0; day < 6; day++)
        {
            life.ChangeDate(0, 0, 1, 0, 0);
            printed.UnionWith(life.PlayerData.newsIds);
        }

        Assert.Equal(isPrinted, printed.Contains(Invitation));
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
    [InlineData(Mode.平民, 12, true)] // the first Friday
    [InlineData(Mode.富人, 12, true)]
    [InlineData(Mode.平民, 11, false)]
    public void No_rain_falls_on_the_morning_of_the_umbrellas(Mode birth, int day, bool isAlwaysDry)
    {
        var life = Events.EventLife.Create(birth);
        while (life.PlayerData.day < day) life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal(isAlwaysDry, ForecastsOf(life).All(IsDryMorning));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(7, false)]
    public void No_rain_falls_before_the_shower_that_sells_the_umbrellas(int daysUntilVisit, bool isAlwaysDry)
    {
        const int Shower = 500031;
        var life = Events.EventLife.Create(Mode.平民);
        var player = life.PlayerData;
        while (player.day < 12) life.ChangeDate(0, 0, 1, 0, 0);
        player.mainEvent.RemoveAll(row => row.id == MainEventId.MonkeyFirstVisit);
        player.setMainEvent.Add(life.GameData.AllMainEvents.Find(Shower)! with { remainingDays = daysUntilVisit });
        Assert.Equal(isAlwaysDry, ForecastsOf(life).All(IsDryMorning));
    }

    [Theory]
    [InlineData(4, 2, false)] // winter
    [InlineData(3, 1, true)] // the persimmons are shared out
    [InlineData(1, 20, true)] // Kite Day
    public void It_is_dry_in_winter_and_clear_on_days_outside(int month, int day, bool isAlwaysClear)
    {
        var life = Events.EventLife.Create();
        life.PlayerData.SetDate(month, day, hour: 7, year: 1999);
        var forecasts = ForecastsOf(life);
        Assert.All(forecasts, weather => Assert.Equal(0, weather.rainHour));
        Assert.Equal(isAlwaysClear, forecasts.All(weather => weather.greyUntilHour == 0));
    }

    [Fact]
    public void No_article_returns_within_a_month()
    {
        const int DaysPerYear = 112;
        const int DaysPerMonth = 28;
        var life = Events.EventLife.Create(Mode.平民);
        Dictionary<int, int> lastDayOf = [];
        for (var day = 0; day < DaysPerYear; day++)
        {
            life.PlayerData.money = 0;
            life.ChangeDate(0, 0, 1, 0, 0);
            foreach (var newsId in life.PlayerData.newsIds)
            {
                Assert.False(lastDayOf.TryGetValue(newsId, out var lastDay) && day - lastDay < DaysPerMonth, $"{newsId} returns too soon.");
                lastDayOf[newsId] = day;
            }
        }
    }

    [Theory]
    [InlineData(7, 0)] // for a Monday, in the first column
    [InlineData(1, 2)] // for a Tuesday, when that has a selling tip
    public void The_newspaper_reports_what_the_player_has_done_until_it_is_read(int weekday, int column)
    {
        const int Report = 9;
        const int Step = 5;
        var life = CreateLifeWith(null, ("News", $$"""
            {"newsId":1,"newsType":{{NewsType.Headline}}}
            {"newsId":2,"newsType":{{NewsType.SmallAd}}}
            {"newsId":3,"newsType":{{NewsType.SellingTip}}}
            {"newsId":{{Report}},"newsType":{{NewsType.Report}},"storySteps":[{{Step}}]}
            """));
        life.PlayerData.SetDate(month: 2, day: weekday, year: 1999);
        life.PlayerData.week = weekday;
        life.NewspaperArticles.NoteStoryStep(Step);

        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal(Report, life.PlayerData.newsIds[column]);
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Contains(Report, life.PlayerData.newsIds);
        life.Newspaper.Read();
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.DoesNotContain(Report, life.PlayerData.newsIds);

        // For somebody who never reads, it does not return for ever.
        life.NewspaperArticles.NoteStoryStep(Step);
        for (var day = 0; day <= DataManager.DaysPerMonth + 1; day++) life.ChangeDate(0, 0, 1, 0, 0);
        Assert.DoesNotContain(Report, life.PlayerData.newsIds);
    }

    [Theory]
    [InlineData(19, false)]
    [InlineData(20, true)]
    [InlineData(21, false)]
    public void An_article_with_a_date_is_printed_on_that_day(int dayBefore, bool isPrinted)
    {
        const int DayAfterFestival = 9;
        var life = CreateLifeWith(null, ("News", $$"""
            {"newsId":1,"newsType":{{NewsType.Headline}}}
            {"newsId":{{DayAfterFestival}},"newsType":{{NewsType.Headline}},"month":2,"days":[21]}
            """));
        life.PlayerData.SetDate(month: 2, day: dayBefore, year: 1999);
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal(isPrinted, life.PlayerData.newsIds.Contains(DayAfterFestival));
    }

    static bool IsDryMorning(News weather) => weather.rainHour is 0 or >= 14;

    /// <summary>The weather in two hundred papers that could appear today.</summary>
    static News[] ForecastsOf(DataManager life) =>
    [
        .. Enumerable.Range(0, 200).Select(_ =>
        {
            life.ResetNews();
            return life.Newspaper.Weather!;
        }),
    ];
}
