using LanternStreet.Game.Companies.Founding;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Tests.Companies;

public class MyCompanyPanelTests
{
    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    [Theory]
    [InlineData(true, 1_000_000, PlaceId.EstateAgent)]
    [InlineData(false, 1_000_000, PlaceId.College)]
    [InlineData(true, 3000, PlaceId.JobMarket)] // the way to work, without a job
    public void The_plan_of_a_company_leads_to_its_next_step(bool hasLicence, int money, int placeId)
    {
        (Player.gameStatus, Player.seasonTip, Player.hour) = (FirstDayStep.Over, int.MaxValue, 10);
        Player.leader = Player.social = Player.foresight = Player.passion = Player.iq = 3000;
        (Player.myCompanyName, Player.money) = ("Ducks", money);
        if (hasLicence) game.DataManager.GetCerById(CertificateId.GameCompanyLicence);
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        new MyCompanyPanel(game).Open(game);
        game.Advance(1);

        game.Press("company.way");
        if (placeId == PlaceId.JobMarket) game.PressButton(GlobalTip.Txt.Ok);

        game.WaitUntil(() => game.Popups.Top is VenuePanel venue && venue.Sence.id == placeId);
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(20, false)]
    public void The_plan_of_a_company_leads_to_work_only_before_the_end_of_the_shift(int hour, bool isOffered)
    {
        game.DataManager.GetCerById(CertificateId.GameCompanyLicence);
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Bank));
        Player.hour = hour;
        new MyCompanyPanel(game).Open(game);
        game.Advance(1);

        Assert.Equal(isOffered, game.Root.Find("company.way") != null);
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(6, false)]
    public void A_company_that_is_closed_today_offers_no_way(int weekday, bool isOffered)
    {
        SampleStudio.New(game);
        Player.week = weekday;
        new MyCompanyPanel(game).Open(game);
        game.Advance(1);

        Assert.Equal(isOffered, game.Root.Find("company.way") != null);
    }
}
