namespace LanternStreet.Tests.Core.Events;

public class EventPaceTests
{
    [Theory]
    [InlineData(1999, CompanyType.None, 3)]
    [InlineData(2000, CompanyType.None, 2)]
    [InlineData(2002, CompanyType.None, 2)]
    [InlineData(2003, CompanyType.None, 1)]
    [InlineData(1999, CompanyType.GameCompany, 2)]
    [InlineData(2003, CompanyType.OnlineShop, 2)]
    public void Of_many_stories_that_can_wait_a_few_come_from_Monday_to_Friday(int year, int companyType, int most)
    {
        const int weeks = 12;
        var triggers = Enumerable.Range(1, 100).Select(id => $$"""{"id":{{id}},"eventHeadID":1,"senceID":[17],"canWait":1}""");
        var life = TestLife.CreateLifeWith(null,
            ("StoryEvent", """{"id":1,"mode":1,"dialogueId":1,"nextEventId":[0]}"""),
            ("StoryDialogue", """{"id":1}"""),
            ("EventControl", string.Join('\n', triggers)));
        var player = life.PlayerData;
        (player.gameStatus, player.mode, player.myCompanyType) = (FirstDayStep.Over, Mode.平民, companyType);

        var told = new int[weeks];
        for (var day = 0; day < weeks * DataManager.DaysPerWeek; day++)
        {
            player.SetDate(month: 2 + day / DataManager.DaysPerMonth, day: day % DataManager.DaysPerMonth + 1, hour: 8, year: year);
            player.week = day % DataManager.DaysPerWeek + 1;
            if (player.week >= WeekdayId.Saturday) continue;
            told[day / DataManager.DaysPerWeek] += life.PlayDue().Count;
            player.hour = 18;
            told[day / DataManager.DaysPerWeek] += life.PlayDue().Count;
        }
        Assert.InRange(told.Min(), 1, most);
        Assert.Equal(most, told.Max());
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_offer_of_a_larger_office_waits_only_for_a_day_without_an_event(int daysSinceEvent, bool comes)
    {
        var life = EventLife.Create();
        var player = life.PlayerData;
        player.SetDate(month: 3, day: 12, hour: 18, year: 2002);
        (player.myCompanyType, player.gameCompanyBase.officeLevel) = (CompanyType.GameCompany, 2);
        life.GoTo(PlaceId.GameCompany);
        life.CompanyAccount.EarnOther(5_000_000);

        var today = (2002 * DataManager.MonthsPerYear + 2) * DataManager.DaysPerMonth + 11;
        player.lastEventHour = (today - daysSinceEvent) * DataManager.HoursPerDay + 17;

        Assert.Equal(comes, life.CompanyEvents.CheckTriggerEvent(isArrival: false)?.StepId == BaseEventId.OfferOfThirdStudio);
    }
}
