using System.Globalization;
using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests.GameCompany;

public class GamePlanTests
{
    const int PopularPair = 10001;

    readonly GameStage game = TestGame.Create();

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;

    public GamePlanTests()
    {
        SampleStudio.New(game);
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
        Company.funds = 200_000;
    }

    [Fact]
    public void The_first_game_is_planned_with_one_press_for_each_choice()
    {
        game.Press("studio.next");
        game.Press("develop.game");
        Choose(10001, 20001, 10001, 20001, 30001, 10001, 1);
        game.Press("plan.engine.buy");
        ((TextField)game.Get("plan.name")).Type("鸭子");
        game.Press("plan.begin");

        Assert.Equal((PopularPair, "鸭子", 10001), (Company.myGameProject.id, Company.myGameProject.name, Company.myGameProject.platformId));
        Assert.Equal(200_000 - 20_000 - Company.myGameProject.cost, Company.funds);
        Assert.Equal(StudioStep.ChooseSchedule, game.DataManager.Studio.Visit.Next);
    }

    [Fact]
    public void An_engine_that_leaves_too_little_for_the_game_says_so_before_it_is_bought()
    {
        const int dearEngine = 2;
        const int reserveMissing = 765137;
        Company.developedGameSteps = GameGuideStep.Finished;
        Company.funds = 230_000;
        game.Press("studio.next");
        game.Press("develop.game");
        Choose(10001, 20001, 10001, 20001, 30001, 10001, dearEngine);
        Assert.Contains(game.Popups.Subtree().OfType<Label>(), label => label.Text.Contains("50,000"));

        game.Press("plan.engine.buy");
        game.Advance(1);
        Assert.Equal(ButtonKind.Locked, ((Button)game.Get("plan.begin")).Kind);
        Assert.Contains(string.Format(game.Text(reserveMissing), 50_000), game.Front().Texts());
    }

    [Fact]
    public void The_first_games_guide_points_at_what_suits_the_type()
    {
        const int puzzle = 10003;
        var plans = game.DataManager.GamePlans;
        game.Press("studio.next");
        game.Press("develop.game");
        Choose(puzzle);
        var content = PointedOption();
        Choose(content, 10001, 20001, 30001);
        var platform = plans.GetPlatformById(PointedOption())!;

        var learnt = plans.TechsOf(ResearchKind.GameContent).Where(tech => plans.RefusalOfTech(tech) == null);
        Assert.Equal(learnt.Min(tech => plans.FindProject(puzzle, tech.TechId)!.degree), plans.FindProject(puzzle, content)!.degree);
        Assert.Equal(puzzle, platform.popularTypeId);

        int PointedOption() => int.Parse(game.Notices.All<Pointer>().Last().Target.Name!.Split('.').Last(), CultureInfo.InvariantCulture);
    }

    [Fact]
    public void A_choice_can_be_changed_and_the_plan_goes_on_where_it_was()
    {
        Company.developedGameSteps = GameGuideStep.Finished;
        game.Press("studio.next");
        game.Press("develop.game");
        Choose(10001, 20001, 10001);
        game.Press("plan.Type");
        Choose(10003, 20004);

        game.PressKey(Key.Escape);
        game.Press("plan.drop");

        Assert.Null(game.Popups.Top);
        Assert.Equal((0, 200_000), (Company.myGameProject.id, Company.funds));
    }

    [Fact]
    public void An_accepted_contract_fixes_the_next_game()
    {
        Company.developedGameSteps = GameGuideStep.Finished;
        Company.developedGames.Add(new DevelopedGame { gameId = PopularPair });
        foreach (var tech in Company.techs) tech.unlock = 1;
        game.Press("studio.next");
        game.Press("develop.contract");
        game.Press("contract.accept.1");
        game.Press("contract.accept.confirm");
        Choose(10001, 20003, 30001, 1);
        game.Press("plan.engine.buy");
        ((TextField)game.Get("plan.name")).Type("鸭子");
        game.Press("plan.begin");

        Assert.True(Company.myGameProject.isContract);
        Assert.Equal(Company.CurrentContract.Id, Company.myGameProject.id);
        Assert.Equal(Company.CurrentContract.platformId, Company.myGameProject.platformId);
    }

    void Choose(params int[] optionIds)
    {
        foreach (var id in optionIds) game.Press($"plan.option.{id}");
    }
}
