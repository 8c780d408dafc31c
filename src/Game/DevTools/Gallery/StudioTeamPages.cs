using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany;
using LanternStreet.Game.GameCompany.Research;
using LanternStreet.Game.GameCompany.Team;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The people of the game company: their list, files and courses, and the applicants at the talent market.</summary>
sealed class StudioTeamPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("team-list", MatureOffice, game => new StaffManagePanel(game)),
        new("team-list-new", NewOffice, game =>
        {
            game.PlayerData.gameCompanyBase.staffs[0].devDays = 14; // the longest note beside the longest job
            return new StaffManagePanel(game);
        }),
        new("team-list-untrained", MatureOffice, game =>
        {
            foreach (var staff in game.PlayerData.gameCompanyBase.staffs) (staff.devDays, staff.devedIDList) = (0, []);
            return new StaffManagePanel(game);
        }),
        new("team-empty", EmptyOffice, game => new StaffManagePanel(game)),
        new("team-file", NewOffice, game => new StaffManagePanel(game, game.PlayerData.gameCompanyBase.staffs[1])),
        new("team-file-star", MatureOffice, game => new StaffManagePanel(game, game.PlayerData.gameCompanyBase.staffs[^1])),
        new("team-raise", MatureOffice, game =>
            StaffRewards.CreateQuestion(game, game.PlayerData.gameCompanyBase.staffs[0], StaffReward.ListRaise, () => { })),
        new("team-courses", NewOffice, game => StaffManagePanel.WithCourses(game, game.PlayerData.gameCompanyBase.staffs[0])),
        new("team-office", MatureOffice),
        new("team-desk", NewOffice, game => new StaffDeskPanel(game, game.PlayerData.gameCompanyBase.staffs[3])),
        new("team-fridge", MatureOffice, game => new IceBoxPanel(game)),
        new("team-fridge-full", game =>
        {
            var office = MatureOffice(game);
            game.PlayerData.gameCompanyBase.props[^1].amount = game.DataManager.Fridge.Capacity;
            return office;
        }, game => new IceBoxPanel(game)),
        new("team-boss", MatureOffice, game => new PlayerAttrPanel(game)),
        new("research-types", NewOffice, game => new TechTreePanel(game)),
        new("research-contents", NewOffice, game => new TechTreePanel(game, ResearchKind.GameContent)),
        new("research-quality", MatureOffice, game => new TechTreePanel(game, ResearchKind.Quality)),
        new("research-engine", IdleOffice, game => new TechTreePanel(game, ResearchKind.EngineTech)),
        new("research-question", IdleOffice, game =>
        {
            game.PlayerData.gameCompanyBase.funds = 120_000; // which leaves too little for the salaries
            var panel = new TechTreePanel(game);
            panel.After(0, () => panel.Subtree().OfType<Button>().First(button => button.Name?.StartsWith("research.") == true).Pressed!());
            return panel;
        }),
        new("research-begun", NewOffice, BegunResearch),
        new("engine-design", IdleOffice, game => new CreateEnginePanel(game)),
        new("engine-design-dear", IdleOffice, DearEngine),
        new("engine-done", IdleOffice, FinishedEngine),
        new("team-low-funds", LowFunds),
        new("team-talk", Talk),
        new("team-order", FridgeOrder),
        new("team-market", Market),
        new("team-recruiting", EmptyOffice, game => new RecruitingPanel(game)),
        new("team-recruiting-full", NewOffice, game => new RecruitingPanel(game)),
    ];

    static StudioScene NewOffice(GameStage game)
    {
        SampleStudio.New(game);
        return new StudioScene(game);
    }

    static StudioScene EmptyOffice(GameStage game)
    {
        SampleStudio.New(game).staffs.RemoveAll(staff => staff.jobId != StaffJob.Programmer);
        return new StudioScene(game);
    }

    /// <summary>A large office that is not making anything.</summary>
    static StudioScene IdleOffice(GameStage game)
    {
        var company = SampleStudio.Mature(game);
        company.myGameProject = new MyGameProject();
        return new StudioScene(game);
    }

    static TechTreePanel BegunResearch(GameStage game)
    {
        var topic = game.DataManager.Research.TopicsOf(ResearchKind.GameType).First();
        game.PlayerData.gameCompanyBase.gcInDev = new GameCompanyInDev { id = topic.Id, name = topic.Name, kind = (int)topic.Kind, degree = 78 };
        return new TechTreePanel(game);
    }

    /// <summary>The dearest engine that a company can design, and cannot pay for.</summary>
    static CreateEnginePanel DearEngine(GameStage game)
    {
        var company = game.PlayerData.gameCompanyBase;
        (company.engineDevLv, company.funds) = (EngineDesignRules.MaxLevel, 900_000);
        foreach (var tech in company.gameEngineTechs) tech.unlock = 1;
        foreach (var engine in company.gameEngines) engine.unlock = true;
        var panel = new CreateEnginePanel(game);
        panel.After(0, () =>
        {
            foreach (var tech in company.gameEngineTechs.Where(tech => tech.type <= 2))
            {
                panel.Subtree().OfType<Tabs>().Single().Changed!(tech.type - 1);
                ((CheckBox)panel.Find($"engine.tech.{tech.TechId}")!).Changed!(true);
            }
        });
        return panel;
    }

    static EngineCompletedPanel FinishedEngine(GameStage game)
    {
        game.PlayerData.gameCompanyBase.myEngineProject = new MyEngineProject
        {
            id = 3,
            name = "Kettle 1",
            icon = "ge_3",
            degree = StudioRules.Complete,
            values = [8, 6, 4, 7, 4],
        };
        return new EngineCompletedPanel(game, game.DataManager.EngineDesign.Complete()!);
    }

    static StudioScene LowFunds(GameStage game)
    {
        SampleStudio.New(game).funds = 9_000;
        game.DataManager.InitCompanyTask();
        LowFundsDialog.ShowIfNeeded(game);
        return new StudioScene(game);
    }

    static StudioScene Talk(GameStage game)
    {
        SampleStudio.New(game).staffs[1].bubbleNormalDays = 2;
        return WithEvent(game, game.DataManager.StaffTalks.FindTalk(game.PlayerData.gameCompanyBase.staffs[1])!, lines: 3);
    }

    static StudioScene FridgeOrder(GameStage game)
    {
        SampleStudio.New(game);
        return WithEvent(game, game.DataManager.StaffTalks.FindCall(StaffTalkKind.FridgeOrder)!, lines: 2);
    }

    /// <summary>Shows an event after some of its lines.</summary>
    static StudioScene WithEvent(GameStage game, EventStart start, int lines)
    {
        var office = new StudioScene(game);
        game.DataManager.Events.Start(start);
        for (var line = 0; line < lines; line++) game.DataManager.Events.Advance();
        return office;
    }

    static MapScene Market(GameStage game)
    {
        SampleStudio.New(game).staffs.RemoveAt(0);
        new TalentMarketPanel(game).Open();
        return new MapScene(game);
    }

    static StudioScene MatureOffice(GameStage game)
    {
        var staffs = SampleStudio.Mature(game).staffs;
        (staffs[0].loyalty, staffs[0].bubbleWarnDays) = (45, 2);
        (staffs[1].devId, staffs[1].devDays) = (10008, 3);
        staffs[2].mp = 22;
        game.PlayerData.gameCompanyBase.props.Add(new GameCompanyProp { propId = GoodsId.EnergyDrink, amount = 23 });
        (staffs[3].onWork, staffs[3].leaveDays) = (false, 2);
        game.DataManager.Staff.AddStaffById(20003);
        return new StudioScene(game);
    }
}
