using LanternStreet.Game.GameCompany;
using LanternStreet.Game.GameCompany.Planning;

namespace LanternStreet.Game.DevTools;

/// <summary>The plan of a new game, choice by choice.</summary>
sealed class GamePlanPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("plan-menu", NewStudio, game => new GameCompanySelectPanel(game)),
        new("plan-menu-all", Experienced, game => new GameCompanySelectPanel(game)),
        new("plan-offers", Experienced, game => new GameCompanyContractPanel(game)),
        new("plan-contract", WithContract, game => new GameCompanyContractPanel(game)),
        new("plan-ordered-game", WithContract, game => PanelAfter(game)),
        new("plan-type", NewStudio, game => PanelAfter(game)),
        new("plan-content", Experienced, game => PanelAfter(game, 10001)),
        new("plan-content-winter", LastDaysOfYear, game => PanelAfter(game, 10001)),
        new("plan-too-soon", AfterRelease, game => PanelAfter(game, 10001, 20001, 10001, 20001)),
        new("plan-dimensions", NewStudio, game => PanelAfter(game, 10001, 20001)),
        new("plan-style", Experienced, game => PanelAfter(game, 10003, 20003, 10002)),
        new("plan-size", Experienced, game => PanelAfter(game, 10003, 20003, 10002, 20004)),
        new("plan-size-first", NewStudio, game => PanelAfter(game, 10001, 20001, 10001, 20001)),
        new("plan-style-first", NewStudio, game => PanelAfter(game, 10001, 20001, 10001)),
        new("plan-platform", NewStudio, game => PanelAfter(game, 10001, 20001, 10001, 20001, 30001)),
        new("plan-engine", NewStudio, game => PanelAfter(game, 10001, 20001, 10001, 20001, 30001, 10001)),
        new("plan-name", Experienced, NamedPanel),
        new("plan-too-dear", NewStudio, AfterDearLicence),
        new("plan-dues", Experienced, WithDuesQuestion),
    ];

    static StudioScene NewStudio(GameStage game)
    {
        SampleStudio.New(game);
        return new StudioScene(game);
    }

    static StudioScene Experienced(GameStage game)
    {
        var company = SampleStudio.Mature(game);
        company.myGameProject = new MyGameProject();
        game.DataManager.Studio.Visit.Arrive();
        company.gameEngines[0].unlock = true;
        company.PopProjectId = 10002;
        foreach (var tech in company.techs.Where((_, index) => index % 3 > 0)) tech.unlock = 1;
        foreach (var id in new[] { 10001, 10002, 10003, 10009 }) company.developedGames.Add(new DevelopedGame { gameId = id });
        return new StudioScene(game);
    }

    static StudioScene LastDaysOfYear(GameStage game)
    {
        var office = Experienced(game);
        (game.PlayerData.month, game.PlayerData.day) = (4, 26);
        return office;
    }

    /// <summary>The company has just released a game of the kind that is planned next.</summary>
    static StudioScene AfterRelease(GameStage game)
    {
        Experienced(game);
        game.PlayerData.gameCompanyBase.developedProjectIdList = [10001];
        return new StudioScene(game);
    }

    static StudioScene WithContract(GameStage game)
    {
        Experienced(game);
        var contracts = game.DataManager.GameContracts;
        foreach (var tech in game.PlayerData.gameCompanyBase.techs) tech.unlock = 1;
        contracts.Accept(contracts.GetOffers()[0]);
        return new StudioScene(game);
    }

    /// <summary>The last page, with a name as long as it can be.</summary>
    static CreateGamePanel NamedPanel(GameStage game)
    {
        var panel = PanelAfter(game, 10001, 20001, 10001, 20006, 30001, 10016, 1);
        panel.Refresh();
        ((TextField)panel.Find("plan.name")!).Type(SampleStudio.LongName(game));
        return panel;
    }

    /// <summary>The last page, after the licence of an engine has left too little for the game.</summary>
    static CreateGamePanel AfterDearLicence(GameStage game)
    {
        const int dearEngine = 2;
        var company = game.PlayerData.gameCompanyBase;
        company.funds = 150_000;
        company.gameEngines.Find(engine => engine.id == dearEngine)!.unlock = true;
        return PanelAfter(game, 10001, 20001, 10001, 20001, 30001, 10001, dearEngine);
    }

    /// <summary>The question before a game that leaves too little for the annual meeting in summer.</summary>
    static CreateGamePanel WithDuesQuestion(GameStage game)
    {
        (game.PlayerData.month, game.PlayerData.gameCompanyBase.funds) = (1, 450_000);
        var panel = NamedPanel(game);
        panel.After(0, ((Pressable)panel.Find("plan.begin")!).Pressed!);
        return panel;
    }

    /// <summary>The panel after these options were pressed, in the order of its pages.</summary>
    static CreateGamePanel PanelAfter(GameStage game, params int[] optionIds)
    {
        var panel = new CreateGamePanel(game);
        foreach (var id in optionIds)
        {
            panel.Refresh();
            ((Pressable)panel.Find($"plan.option.{id}")!).Pressed!();
        }
        return panel;
    }
}
