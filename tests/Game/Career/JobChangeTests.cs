using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Career;

/// <summary>The way from one job to the next. The player works in the cinema, from 12:00 to 20:00.</summary>
public class JobChangeTests
{
    const int LowestCinemaJob = 17;
    const double TripSeconds = 6;
    const double SecondsToReadCard = 4;

    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    string WorkButtonText => ((Button)game.Get("hud.work")).Text;

    bool HasJobButton => game.Screen.AllVisible<Node>().Any(node => node.Name == "hud.job");

    public JobChangeTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.money = 100;
        Player.energy = 100;
        Player.healthy = 100;
        Player.hour = 12;
        Player.rentHome = true;
        TestGame.RemoveAwardStories(Player);
        game.DataManager.GetCerById(CertificateId.School);
        game.DataManager.ChangePlayerPro(new StatChange(Attributes: new Attributes(200, 200, 200, 200, 200)));
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(LowestCinemaJob)!);
        game.LoadScene(SceneName.Map);
        game.Advance(1);
    }

    [Fact]
    public void The_way_leads_from_the_market_to_the_workplace_and_with_a_new_job_back_to_the_street()
    {
        MapNavigation.GoTo(game, PlaceId.JobMarket);
        game.WaitUntil(() => game.Popups.Top is TalentMarketPanel);
        game.PressLabel(game.DataManager.getCompanyByJobType(JobLine.Bank));
        Assert.Contains(game.Text(HiringRules.AlreadyEmployed), game.Front().Texts());
        game.Press("market.resign");
        game.WaitUntil(() => game.Popups.Top is WorkplacePanel);

        Resign();
        game.Press("work.market");
        game.WaitUntil(() => game.Popups.Top is TalentMarketPanel);
        game.PressLabel(game.DataManager.getCompanyByJobType(JobLine.Bank));
        game.PressButton(JobInfoPanel.Txt.Apply);
        game.PressKey(Key.Escape);
        game.Press("leave");

        Assert.Equal(JobLine.Bank, Player.CurrentJob?.jobType);
        Assert.True(HasJobButton);
        Assert.Equal(game.Text(SharedTxt.Work), WorkButtonText);
        game.Press("hud.work", thenWait: TripSeconds);
        game.Press("work.start");
        Assert.Equal(WorkRules.ShiftDone, Player.dayWork);
    }

    [Theory]
    [InlineData(16, false)]
    [InlineData(17, true)]
    public void The_market_leads_to_no_closed_workplace(int hour, bool isClosed)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Bank));
        Player.hour = hour;
        game.Doors.Enter(PlaceId.JobMarket);
        game.Advance(1);
        game.PressLabel(game.DataManager.getCompanyByJobType(JobLine.Cinema));

        Assert.Equal(isClosed, ((Button)game.Get("market.resign")).Disabled);
    }

    [Fact]
    public void The_street_follows_a_resignation_at_once()
    {
        game.Press("hud.work", thenWait: TripSeconds);
        Resign();
        game.Press("leave", thenWait: .1);

        Assert.False(HasJobButton);
        Assert.NotEqual(game.Text(SharedTxt.Work), WorkButtonText);
        Assert.Null(((Button)game.Get("hud.work")).Price);

        // The way to the market needs no question: its cost stands below the button.
        game.Press("hud.work", thenWait: TripSeconds);
        Assert.IsType<TalentMarketPanel>(game.Popups.Top);
    }

    [Fact]
    public void A_player_can_resign_after_the_shift_and_on_a_later_visit_that_evening()
    {
        game.Press("hud.work", thenWait: TripSeconds);
        game.Press("work.start");
        game.Press("work.card", SecondsToReadCard);
        while (game.Root.Find("work.answer.0") != null) game.Press("work.answer.0", SecondsToReadCard);
        var (money, minutes) = (Player.money, Player.hour * 60 + Player.minute);
        game.Press("payslip.stay");
        Assert.NotNull(game.Get("work.resign"));
        Assert.Equal((money, minutes), (Player.money, Player.hour * 60 + Player.minute));

        game.Press("leave");
        game.Doors.Enter(PlaceId.Cinema);
        Assert.IsNotType<WorkplacePanel>(game.Popups.Top);
        game.Press("venue.work");
        Resign();

        // The market is closed by now.
        game.Press("work.out");
        Assert.Null(game.Popups.Top);
    }

    /// <summary>Asks the boss until he agrees.</summary>
    void Resign()
    {
        var workplace = (VenuePanel)game.Popups.Top!;
        while (Player.isEmployee)
        {
            workplace.Refresh();
            game.Press("work.resign");
            game.Press<Button>(button => button.Kind == ButtonKind.Danger);
        }
    }
}
