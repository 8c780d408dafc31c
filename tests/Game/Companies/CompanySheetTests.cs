using LanternStreet.Game.DevTools;
using LanternStreet.Game.GameCompany;

namespace LanternStreet.Tests.Companies;

public class CompanySheetTests
{
    // Texts.
    const int Investments = 18005;
    const int FirstReward = 65502;

    readonly GameStage game = TestGame.Create();

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;

    public CompanySheetTests()
    {
        SampleStudio.New(game);
        game.DataManager.InitCompanyTask();
        game.ShowScene(() => new StudioScene(game));
        game.Advance(2);
    }

    [Fact]
    public void A_claimed_task_pays_into_the_funds_and_tells_its_story()
    {
        game.Press("studio.tasks");
        game.Press("task.10003");
        Assert.Equal(900_000, Company.funds);

        for (var i = 0; i < 4 && !game.Toasts().Any(); i++) game.PressKey(Key.Enter);
        Assert.Contains(game.Text(FirstReward), game.Toasts());
        Assert.Null(game.Root.Find("task.10003"));
        game.Press("leave");
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void An_investment_is_offered_from_the_report()
    {
        Company.MyCompanyInvests = [new() { id = 10002 }, new() { id = 10005, daysLimit = 3 }];
        game.Press("studio.report");
        game.PressLabel(game.Text(Investments));

        Assert.Null(game.Root.Find("invest.10005"));
        game.Press("invest.10002");
        game.PressKey(Key.Escape);

        Assert.Equal(2, Company.MyCompanyInvests.Count);
    }
}
