using LanternStreet.Game.Companies.Tasks;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.GameCompany.Research;

namespace LanternStreet.Tests.GameCompany;

public class StudioResearchTests
{
    readonly GameStage game = TestGame.Create();

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;

    public StudioResearchTests()
    {
        SampleStudio.New(game);
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
    }

    [Fact]
    public void Research_is_paid_for_worked_on_and_learnt()
    {
        foreach (var staff in Company.staffs) staff.ability = 60;
        Company.techs.Find(tech => tech.TechId == 10002)!.unlock = 0;
        game.Press("studio.research");
        game.Press("research.10002");
        game.Press("research.confirm");
        Assert.Equal((880_000 - 75_000, 24), (Company.funds, game.PlayerData.Diamonds));

        game.Press("studio.next");
        game.Press("schedule.begin");
        game.Advance(4 * 3 + 2);

        Assert.Equal(1, Company.techs.Find(tech => tech.TechId == 10002)!.unlock);
        Assert.Equal(StudioStep.ChooseWork, game.DataManager.Studio.Visit.Next);
    }

    [Fact]
    public void An_engine_is_designed_and_used()
    {
        (Company.officeLevel, Company.funds) = (2, 3_000_000);
        new CreateEnginePanel(game).Open(game);
        game.Advance(1);
        foreach (var tech in Company.gameEngineTechs.Where(tech => tech is { unlock: 1, type: 1 })) game.Press($"engine.tech.{tech.TechId}");
        game.PressLabel(game.DataManager.GetGameCommonById(43020));
        game.Press("engine.tech.72");
        game.PressLabel(game.DataManager.GetGameCommonById(43017));
        game.Press("engine.tech.25");
        ((TextField)game.Get("engine.name")).Text = "Kettle";
        game.Press("engine.create");
        Assert.Equal(3_000_000, Company.funds);
        game.Press("engine.confirm");
        Assert.Equal(("Kettle", 15, 2_000_000), (Company.myEngineProject.name, Company.myEngineProject.days, Company.funds));

        Company.myEngineProject.degree = StudioRules.Complete;
        game.Advance(2);
        game.Press("engine.done");

        Assert.Equal([4, 2, 0, 0, 4], Company.gameEngines[^1].qualityList);
        Assert.Equal(StudioStep.ChooseWork, game.DataManager.Studio.Visit.Next);
    }

    [Fact]
    public void A_company_without_money_can_claim_rewards_wait_or_close()
    {
        Company.funds = 19_999;
        game.DataManager.InitCompanyTask();
        game.Press("studio.research");
        game.Press("tasks.claim");
        Assert.IsType<CompanyTaskPanel>(game.Popups.Top);
        game.PressKey(Key.Escape);

        game.Press("studio.research");
        game.PressKey(Key.Escape);
        Assert.True(game.DataManager.Studio.IsOpen);

        game.Press("studio.research");
        game.Press("studio.close");

        Assert.False(game.DataManager.Studio.IsOpen);
    }
}
