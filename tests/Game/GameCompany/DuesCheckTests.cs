using LanternStreet.Game.DevTools;
using LanternStreet.Game.GameCompany.Research;

namespace LanternStreet.Tests.GameCompany;

public class DuesCheckTests
{
    const int TooLittleLeft = 765008;
    const int BeginGame = 765114;
    const int PriceOfGame = 140_000;

    readonly GameStage game = TestGame.Create();

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;
    long Salaries => game.DataManager.Personnel.MonthlyPay;

    public DuesCheckTests()
    {
        SampleStudio.New(game).officeLevel = 2;
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);
    }

    [Theory]
    [InlineData("licence", 20_000, 0, false)]
    [InlineData("licence", 20_000, 1, true)]
    [InlineData("research", 75_000, 0, false)]
    [InlineData("research", 75_000, 1, true)]
    [InlineData("engine", 1_000_000, 0, false)]
    [InlineData("engine", 1_000_000, 1, true)]
    [InlineData("advert", 800, 0, false)]
    [InlineData("advert", 800, 1, true)]
    [InlineData("office", 240_000, 0, false)]
    [InlineData("office", 240_000, 1, true)]
    public void The_question_before_a_purchase_says_if_too_little_is_left_for_the_salaries(string purchase, int price, int missing, bool isTold)
    {
        Company.funds = price + Salaries - missing;
        switch (purchase)
        {
            case "licence":
                PlanGame();
                break;
            case "research":
                foreach (var staff in Company.staffs) staff.ability = 60;
                Company.techs.Find(tech => tech.TechId == 10002)!.unlock = 0;
                game.Press("studio.research");
                game.Press("research.10002");
                break;
            case "engine":
                var tech = Company.gameEngineTechs.First(tech => tech is { unlock: 1, type: 1 });
                tech.costPoints = EngineDesignRules.MinPoints;
                new CreateEnginePanel(game).Open(game);
                game.Press($"engine.tech.{tech.TechId}");
                ((TextField)game.Get("engine.name")).Text = "Kettle";
                game.Press("engine.create");
                break;
            case "advert":
                Company.onSaleProjects.Add(new OnSaleProject { name = "鸭子", score = 6, price = 20, salesList = [100] });
                Company.gcCurrentAD.bonus = 1;
                game.Press("studio.adverts");
                game.Press("advert");
                game.Press("advert.ok");
                break;
            default:
                (Company.rentCost, Company.payRentDate, Company.payRent) = (120_000, [3, 20], true); // not due after the move
                game.Events.Start(new EventStart(EventKind.Company, BaseEventId.OfferOfSecondStudio));
                game.WaitUntil(() => game.DataManager.Events.IsPlaying);
                while (game.DataManager.Events.CurrentPage is { Prompt: null }) game.ReadOn();
                game.Advance(1);
                break;
        }
        Assert.Equal(isTold, IsTold(price));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_game_that_leaves_too_little_for_the_salaries_begins_after_a_question(int missing)
    {
        Company.gameEngines[0].unlock = true;
        Company.funds = PriceOfGame + Salaries - missing;
        PlanGame();
        ((TextField)game.Get("plan.name")).Type("鸭子");
        game.Press("plan.begin");
        if (missing > 0)
        {
            Assert.True(IsTold(PriceOfGame));
            game.PressKey(Key.Escape);
            Assert.Equal(StudioWork.None, game.DataManager.Studio.Work);

            game.Press("plan.begin");
            game.PressButton(BeginGame);
        }
        Assert.Equal((StudioWork.Game, Salaries - missing), (game.DataManager.Studio.Work, Company.funds));
    }

    bool IsTold(int price)
    {
        var warning = game.Text(TooLittleLeft);
        var warnings = game.Popups.Texts().Where(text => text.Contains(warning.Split('}')[^1])).ToList();
        Assert.All(warnings, text => Assert.Contains(string.Format(warning, price, Company.funds - price, Salaries), text));
        return warnings.Count > 0;
    }

    void PlanGame()
    {
        game.Press("studio.next");
        game.Press("develop.game");
        foreach (var id in new[] { 10001, 20001, 10001, 20001, 30001, 10001, 1 }) game.Press($"plan.option.{id}");
    }
}
