namespace LanternStreet.Game.DevTools;

/// <summary>Game companies for gallery pages and tests: one that was founded today, and one after six years.</summary>
public static class SampleStudio
{
    const int FirstStaffId = 10001;
    const int MatureStaff = 7;
    const int MaxAbility = 1325;

    /// <summary>Founds a company with four employees, one for each job.</summary>
    public static GameCompanyBase New(GameStage game)
    {
        var player = game.PlayerData;
        player.myCompanyName = SampleName(game);
        player.myCompanyType = CompanyType.GameCompany;
        player.createCompanys = 1;
        player.Diamonds = 25;
        (player.leader, player.social, player.foresight, player.passion, player.iq) = (860, 700, 820, 760, 910);
        SetDate(player, year: 2000, month: 3, day: 2);
        var company = player.gameCompanyBase = new GameCompanyBase { funds = 880_000, initFans = true };
        company.shareHoldings.Add(new CompanyShareHolding { npcId = 0, holding = 100 });
        Hire(game, count: 4);
        game.DataManager.Studio.BeginVisit();
        return company;
    }

    /// <summary>A listed company in the largest office, with games on sale and a game in its second stage.</summary>
    public static GameCompanyBase Mature(GameStage game)
    {
        var company = New(game);
        var player = game.PlayerData;
        (player.leader, player.social, player.foresight, player.passion, player.iq) = (1240, 980, 1130, 1060, 1300);
        SetDate(player, year: 2006, month: 2, day: 9);
        company.years = 7;
        company.officeLevel = 3;
        company.funds = 48_250_000;
        company.fans = 184_300;
        company.developedGameNums = 23;
        company.developedGameSteps = GameGuideStep.Finished;
        company.engineDevLv = 3;
        company.AssistantStatus = AssistantState.FirstWorks;
        Hire(game, MatureStaff);
        foreach (var staff in company.staffs) staff.ability = 380 + staff.stationId * 135;
        company.myGameProject = SampleProject(game);
        for (var i = 0; i < 2; i++) company.onSaleProjects.Add(SampleOnSale(game, i));
        for (var i = 0; i < 9; i++) company.soldProjects.Add(SampleSold(game, i));
        return company;
    }

    /// <summary>Hires somebody for the last free desk of the largest office.</summary>
    public static void FillOffice(GameStage game)
    {
        Hire(game, MatureStaff + 1);
        game.PlayerData.gameCompanyBase.staffs[^1].ability = MaxAbility;
    }

    static void SetDate(PlayerData player, int year, int month, int day)
    {
        (player.year, player.month, player.day, player.hour, player.minute) = (year, month, day, 10, 0);
        player.week = (day - 1) % 7 + 1;
    }

    static void Hire(GameStage game, int count)
    {
        var staffs = game.PlayerData.gameCompanyBase.staffs;
        while (staffs.Count < count) game.DataManager.Staff.AddStaffById(FirstStaffId + staffs.Count);
    }

    static MyGameProject SampleProject(GameStage game) => new()
    {
        id = game.GameData.AllGameProjects[0].id,
        name = NameOf(game, 0),
        steps = 2,
        stepValue = [100, 42, 0],
        points = [5, 3, 2, 2, 5, 3, 0, 0, 0],
        stagePoint = [1, 5, 7],
        bugs = 14,
        dayValue = 2.5,
        price = 38,
        schedule = WorkSchedule.FiveDays.Id,
        platformId = game.GameData.AllGamingPlatforms[0].id,
        name_size = 43119,
        name_2d3d = 43108,
        name_style = GraphicStyle.InkWash,
        gameEngine = new GameEngine(),
    };

    static OnSaleProject SampleOnSale(GameStage game, int index) => new()
    {
        name = NameOf(game, index + 1),
        SN = 22 + index,
        devYear = 2005,
        score = 7 + index,
        price = 32 + 6 * index,
        projectId = game.GameData.AllGameProjects[index + 3].id,
        platformId = game.GameData.AllGamingPlatforms[index].id,
        daySales = 2600 - 900 * index,
        daySalesBase = 5200,
        salesList = [.. Enumerable.Range(0, 9 - 4 * index).Select(day => (int)(5200 * Math.Pow(.91, day)))],
        soldDays = 9 - 4 * index,
        name_size = 43118 + index,
        name_2d3d = 43108,
        name_style = GraphicStyle.All[index],
    };

    static SoldProject SampleSold(GameStage game, int index) => new()
    {
        name = NameOf(game, index + 2),
        devYear = 2001 + index / 2,
        score = 3 + index % 6,
        price = 30 + index,
        totalSales = 18_400 + 7_350 * index,
        projectId = game.GameData.AllGameProjects[index * 4].id,
        platformId = game.GameData.AllGamingPlatforms[index % 3].id,
        name_size = 43118,
        name_2d3d = 43108 + index % 2,
        name_style = GraphicStyle.All[index % GraphicStyle.All.Count],
        isShow = true,
    };

    public static string SampleName(GameStage game) => game.GameData.Pick("纸船工作室", "紙船工作室", "Paper Boat Games");

    /// <summary>A name of a game that is as long as it can be.</summary>
    public static string LongName(GameStage game) =>
        game.GameData.Pick("十二只猫和一位修灯的老人", "十二隻貓和一位修燈的老人", "Grandmother's Lighthouse");

    static string NameOf(GameStage game, int index)
    {
        string[] names = game.GameData.GameLanguage switch
        {
            LanguageId.English => ["Noodles at Midnight", "The Cat Knows", LongName(game), "Slow Postman", "Moon Allotment"],
            LanguageId.TraditionalChinese => ["深夜一碗麵", "貓都知道", LongName(game), "慢慢送信", "月亮菜園"],
            _ => ["深夜一碗面", "猫都知道", LongName(game), "慢慢送信", "月亮菜园"],
        };
        return names[index % names.Length];
    }
}
