using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Study;

namespace LanternStreet.Tests.Career;

public class JobMarketTests
{
    const int LowestCinemaJob = 17;

    readonly GameStage game = TestGame.Create();

    public JobMarketTests()
    {
        game.PlayerData.gameStatus = FirstDayStep.FindWork;
        new TalentMarketPanel(game).Open();
        game.Advance(1);
    }

    [Fact]
    public void The_first_interview_hires_the_player_and_advances_the_tutorial()
    {
        game.Press("market.job");
        game.Press("market.interview");
        // The player is hired before answering the question.
        Assert.Equal((true, FirstDayStep.LeaveMarket), (game.PlayerData.isEmployee, game.PlayerData.gameStatus));

        PressFirstButton();
        game.Advance(5);
        PressFirstButton();
        game.Advance(5);
        game.Press("leave");

        Assert.Null(game.Popups.Top);
        Assert.Equal((1, FirstDayStep.SeeMap), (game.PlayerData.job!.jobLevel, game.PlayerData.gameStatus));
    }

    [Fact]
    public void The_market_leads_to_the_course_that_a_job_asks_for()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 100;
        game.PlayerData.triggerEventList.Clear();
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        new TalentMarketPanel(game).Open();
        game.Advance(1);
        var employer = game.DataManager.getCompanyByJobType(JobLine.GameStudio);
        game.Click(game.Root.All<Label>().First(label => label.Text == employer).StageCenter);
        game.Advance(1);

        game.Press("market.course", thenWait: 8);

        var job = game.GameData.AllJobs.First(job => job.jobType == JobLine.GameStudio);
        var course = game.GameData.AllCertificates.Find(job.skillId[0])!;
        Assert.Contains(course.description, Assert.IsType<CollegePanel>(game.Popups.Top).Texts());
    }

    [Fact]
    public void The_bar_keeps_its_shutter_after_another_job_is_taken()
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Bank));
        new TalentMarketPanel(game).Open();
        game.Advance(1);

        Assert.Contains(game.Text(TalentMarketPanel.Txt.HiringLater), game.Front().Texts());
    }

    [Fact]
    public void A_rejected_player_returns_to_the_market_and_can_leave_it()
    {
        game.PlayerData.credit = 20;
        var market = game.Popups.Top!;
        game.Press("market.job");
        PressFirstButton();
        PressFirstButton();
        game.Advance(5);
        PressFirstButton();
        Assert.Equal(market, game.Popups.Top);

        game.Press("leave");

        Assert.Null(game.Popups.Top);
        Assert.Equal((false, FirstDayStep.FindWork), (game.PlayerData.isEmployee, game.PlayerData.gameStatus));
    }

    [Fact]
    public void The_map_points_at_a_new_workplace()
    {
        game.Popups.CloseAll();
        game.LoadScene(SceneName.Map);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        var market = new TalentMarketPanel(game);
        market.Open();
        Assert.True(game.DataManager.Hiring.Apply(game.GameData.AllJobs.Find(LowestCinemaJob)!));

        market.Close();
        game.Advance(1);

        var cinema = game.Notices.All<Pointer>().Single().Target;
        Assert.Equal($"map.{PlaceId.Cinema}", cinema.Name);
        Assert.True(Stage.Width > cinema.StageBounds.Right);
    }

    [Fact]
    public void The_tutorial_points_at_the_free_points_that_a_job_needs()
    {
        game.DataManager.GetCerById(CertificateId.School);
        game.DataManager.changePlayerPoint(35);
        new TalentMarketPanel(game).Open();
        game.Advance(1);
        game.Press("market.job.points");
        Assert.NotNull(game.Front().Find("market.points"));
        game.Press("points.open");
        game.Press($"radar.spend.{AttributeKind.Passion}");
        game.Popups.Close(game.Popups.Top!);
        game.Advance(1);

        game.Press("market.interview");
        Assert.True(game.PlayerData.isEmployee);
    }

    [Fact]
    public void Free_points_can_be_spent_in_the_market()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        var passion = game.PlayerData.Attributes.Passion;
        game.DataManager.changePlayerPoint(15);
        game.Advance(1);

        game.Press("points.open");
        game.Press($"radar.spend.{AttributeKind.Passion}");
        game.Press($"radar.spend.{AttributeKind.Passion}");

        Assert.Equal((passion + 15, 0), (game.PlayerData.Attributes.Passion, game.PlayerData.point));
    }

    void PressFirstButton() => game.Press(game.Front().All<Button>().First());
}
