using LanternStreet.Game.DevTools;
using LanternStreet.Game.GameCompany;
using LanternStreet.Game.GameCompany.Boxes;

namespace LanternStreet.Tests.Companies;

public class CeremonyScreenTests
{
    readonly GameStage game = TestGame.Create();
    readonly GameCompanyBase company;

    public CeremonyScreenTests() => company = SampleStudio.Mature(game);

    [Fact]
    public void The_game_show_that_was_accepted_begins_when_the_office_opens()
    {
        game.PlayerData.month = 3;
        company.gameShowProcess = GameShowProcess.Accepted;
        game.ShowScene(() => new StudioScene(game));
        game.PlayerData.month = 4;
        game.Advance(4);
        Assert.Null(game.Popups.Top);

        game.ShowScene(() => new StudioScene(game));
        game.WaitUntil(() => game.Popups.Top != null);

        // The call, the show with its five awards, and the end.
        for (var i = 0; i < 120 && game.Popups.Top != null; i++) game.PressKey(Key.Enter, thenWait: .7);

        Assert.Equal(GameShowProcess.Over, company.gameShowProcess);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void A_game_show_that_goes_on_after_loading_is_held_once()
    {
        game.PlayerData.month = 4;
        company.gameShowProcess = GameShowProcess.Accepted;
        var call = game.DataManager.StaffTalks.FindCall(StaffTalkKind.ShowBegins)!;
        game.PlayerData.runningEvent = new RunningEvent { kind = call.Kind, stepId = call.StepId };
        var shows = 0;
        game.Events.Ended += () => shows++;

        game.ShowScene(() => new StudioScene(game));
        game.WaitUntil(() => game.Popups.Top != null);
        for (var i = 0; i < 120 && game.Popups.Top != null; i++) game.PressKey(Key.Enter, thenWait: .7);

        Assert.Equal((1, GameShowProcess.Over), (shows, company.gameShowProcess));
    }

    [Fact]
    public void Every_rival_of_the_game_show_has_a_cover_of_its_own()
    {
        for (company.years = 1; company.years <= 20; company.years++)
        {
            var rivals = game.DataManager.GameShow.Hold().Awards[0].Nominees.Where(nominee => !nominee.IsOwn).ToList();
            Assert.Equal(10, rivals.Count);
            Assert.All(rivals, rival => Assert.False(string.IsNullOrEmpty(GameCover.Of(game, rival).Picture), rival.Name));
        }
    }

    [Theory]
    [InlineData(1_000_000, 100_000)]
    [InlineData(0, 0)]
    [InlineData(-1_000_000, -100_000)]
    public void The_annual_meeting_comes_after_a_profit_and_after_a_loss(long profit, long dividend)
    {
        company.myGameProject = new MyGameProject();
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.money = 500_000;
        company.agedFundFlus = [new() { otherIncome = profit }];
        game.DataManager.CompanyEventQueue.CheckWaitingBaseEvents(CompanyEventTrigger.Month, 0);
        var meeting = game.DataManager.AnnualMeeting;
        Assert.True(meeting.IsDue);
        var announced = (game.PlayerData.money + meeting.Dividend, company.funds - meeting.Dividend - AnnualMeetingRules.Cost);

        game.LoadScene(SceneName.GameCompany);
        game.WaitUntil(() => game.Popups.Top != null);
        for (var i = 0; i < 60 && game.Popups.Top != null; i++) game.PressKey(Key.Enter, thenWait: .7);

        Assert.Equal((500_000 + dividend, 48_050_000 - dividend), (game.PlayerData.money, company.funds));
        Assert.Equal(announced, (game.PlayerData.money, company.funds));
        Assert.False(meeting.IsDue);
    }

    [Fact]
    public void The_gong_is_struck_three_times()
    {
        var hasEnded = false;
        game.ShowScene(() => new StudioScene(game));
        game.Views.OpenCeremony(new ListingCeremony(Price: 5), () => hasEnded = true);

        for (var strike = 0; strike < 3; strike++) game.Press("listing.strike", thenWait: 2);
        Assert.False(hasEnded);
        for (var i = 0; i < 6; i++) game.PressKey(Key.Enter);

        Assert.True(hasEnded);
    }
}
