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
        game.WaitUntil(() => Company.techs.Find(tech => tech.TechId == 10002)!.unlock == 1, timeout: 30);
        Assert.Equal(StudioStep.ChooseWork, game.DataManager.Studio.Visit.Next);

        game.Advance(1);
        Assert.Contains(game.DataManager.GetGameCommonById(43056), game.Screen.Texts()); // on the whiteboard, also when the notice is gone
        game.SetLanguage(Language.English);
        game.Advance(1);
        Assert.Contains(game.DataManager.GetGameCommonById(43056), game.Screen.Texts());
    }

    [Fact]
    public void An_engine_is_designed_and_used()
    {
        (Company.officeLevel, Company.funds) = (2, 3_000_000);
        new CreateEnginePanel(game).Open(game);
        game.Advance(1);
        foreach (var tech in Company.gameEngineTechs.Where(tech => tech is { unlock: 1, type: 1 })) game.Press($"engine.tech.{tech.TechId}");
        game.Root.All<Tabs>().Single().Changed!(4);
        game.Press("engine.tech.72");
        game.Root.All<Tabs>().Single().Changed!(1);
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
    public void An_engine_with_techniques_is_dropped_only_after_a_question()
    {
        Company.officeLevel = 2;
        var panel = new CreateEnginePanel(game);
        panel.Open(game);
        game.Advance(1);
        game.Press("engine.tech.1");
        game.PressKey(Key.Escape);
        game.PressKey(Key.Escape);
        Assert.Same(panel, game.Popups.Top);

        game.Press("leave");
        game.Press("plan.drop");
        Assert.False(panel.OnStage);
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
