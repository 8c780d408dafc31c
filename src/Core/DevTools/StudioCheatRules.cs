namespace LanternStreet.Core.DevTools;

/// <summary>The shortcuts of the developer panel for the game company. They change the record directly, without the rules' limits.</summary>
public sealed class StudioCheatRules(DataManager life)
{
    const int LargeShare = 20;
    const int SampleGames = 10;
    const int SampleOnSale = 3;
    const int FirstStartUp = 10001;
    const int HighestQuality = 9;
    const int HealthOfHardWork = 95;
    const int StaffWithBugs = 4;
    const long Million = 1_000_000;

    static readonly int[] Investors = [ContactId.Hopper, ContactId.GrannyHou];

    PlayerData Player => life.PlayerData;
    GameCompanyBase Company => Player.gameCompanyBase;

    // Money and fans.
    public void addMoney() => life.CompanyAccount.RefreshFunds(90 * Million);
    public void costAllFunds() => life.CompanyAccount.RefreshFunds(-Million);
    public void duMoney() => SetFunds(100 * Million);
    public void addFans() => life.Studio.RefreshFans2(1000);
    public void addYear() => Company.years++;
    public void office(int level) => Company.officeLevel = level;
    public void payRent() => Company.payRent = true;
    public void InitAgedFundFlus() => life.StudioAccount.Earn(36_500_000, month => ref month.gameIncome);

    /// <summary>Replaces last year's accounts by four empty months.</summary>
    public void InitAgedFundFlus2() => Company.agedFundFlus =
        [.. Enumerable.Range(0, DataManager.MonthsPerYear).Select(_ => new GameCompanyFundFlu { year = Player.year })];

    public void ResetFundFlu() => life.StudioAccount.ResetGameCompanyFundFlu();
    public void AddIvest() => Company.MyCompanyInvests.Add(new MyCompanyInvestData { id = FirstStartUp });

    // Progress and technology.
    /// <summary>Ends the guide through the first game.</summary>
    public void changeGuideState() => Company.developedGameSteps = GameGuideStep.Finished;

    /// <summary>Makes this the player's first company, so that its first engine is explained again.</summary>
    public void EngineDevTest()
    {
        Company.developedEngineSteps = 1;
        Player.createCompanys = 1;
    }

    public void techParas() => Array.Fill(Company.techParas, HighestQuality);

    public void engineDevLvTest()
    {
        Company.engineDevLv = 5;
        Company.engineDevLvProcess = 125;
    }

    /// <param name="type">The part of the engine to which the technology belongs.</param>
    public void unlockGameEngineTech(int type)
    {
        foreach (var tech in Company.gameEngineTechs.Where(tech => tech.type == type)) tech.unlock = 1;
    }

    public void unlockAllGameEngineTech()
    {
        foreach (var tech in Company.gameEngineTechs) tech.unlock = 1;
    }

    /// <summary>Finishes the engine in development without bugs, so that its completion is shown next.</summary>
    public void FinishEngine()
    {
        if (Company.myEngineProject.id == 0) return;
        Company.myEngineProject.degree = StudioRules.Complete;
        Company.myEngineProject.bugs = 0;
    }

    // The staff.
    public void addStaffById(int staffId) => life.Staff.AddStaffById(staffId);

    /// <summary>Removes an employee, whose desk is free again.</summary>
    public void cleanStaffById(int staffId)
    {
        foreach (var staff in Company.staffs.Where(staff => staff.Id == staffId).ToArray()) life.Staff.Resign(staff);
    }

    public void changeStaffMp(int change)
    {
        foreach (var staff in Company.staffs) StaffRules.changeMp(staff, change);
    }

    /// <summary>Tires an employee, who may then ask for a talk.</summary>
    public void changeStaffHp(int staffId)
    {
        foreach (var staff in Company.staffs.Where(staff => staff.Id == staffId))
        {
            StaffRules.changeHp(staff, -HealthOfHardWork);
            life.StaffTalks.triggerStaffEvent(staff);
        }
    }

    public void loyaltys()
    {
        foreach (var staff in Company.staffs) staff.loyalty = 100;
    }

    /// <summary>
    /// Lets the boss and the first employees make a bug each, if they are at work. Returns the desks of the employees in a random
    /// order.
    /// </summary>
    public IReadOnlyList<int> BugBubble()
    {
        var makers = Company.staffs.Take(StaffWithBugs).ToArray();
        life.Random.Shuffle(makers);
        life.Studio.RefreshBugs(makers.Count(staff => staff.onWork) + 1);
        return [.. makers.Select(staff => staff.stationId)];
    }

    // Games.
    public void addSold()
    {
        for (var i = 0; i < SampleOnSale; i++)
        {
            var sales = 150 * life.Random.Next(1, 5);
            Company.onSaleProjects.Add(new OnSaleProject
            {
                name = $"my_game{i}",
                SN = i + 1,
                commision = 10,
                score = 4,
                devYear = Player.year,
                daySales = sales,
                daySalesBase = sales,
                price = life.Random.Next(20, 41),
                name_style = GraphicStyle.All[i],
                projectId = life.GameData.AllGameProjects[i].id,
            });
        }
    }

    public void addGame()
    {
        for (var i = 0; i < SampleGames; i++)
        {
            Company.soldProjects.Add(new SoldProject
            {
                name = $"my_game{i}",
                devYear = Player.year,
                score = 10,
                platformId = 10001,
                name_size = 43118,
                name_2d3d = 43108,
                name_style = GraphicStyle.All[i % GraphicStyle.All.Count],
                projectId = 10002 + i,
                totalSales = 10_000,
                price = 10 + i,
            });
        }
    }

    // Events.
    public void SetGamesMade(int games)
    {
        Company.developedGameNums = games;
        life.CompanyEventQueue.CheckWaitingBaseEvents(CompanyEventTrigger.FinishedGame, games);
    }

    public void SetFunds(long funds)
    {
        Company.funds = funds;
        life.CompanyAccount.RefreshFunds(0);
    }

    /// <summary>Gives a contact a share, for the events that ask for an investor.</summary>
    public void AddShareholder(int npcId) => life.Shareholders.DilutedSharesLogicBase(npcId, LargeShare);

    /// <summary>Lets two contacts invest, and queues the events that follow a first game.</summary>
    public void addInvestorByNpcId()
    {
        foreach (var npc in Player.npcs.Where(npc => Investors.Contains(npc.id))) npc.toRaise = PledgeState.Invests;
        SetGamesMade(1);
    }

    /// <summary>Queues an event, which begins when the player is next in one of its places.</summary>
    /// <param name="ruleId">A row of BaseEventControl.</param>
    public void addEventById(int ruleId) => Player.waitingBaseEvents.Add(ruleId);

    public void AcceptGameShow() => Company.gameShowProcess = GameShowProcess.Accepted;

    // The player.
    public void changePressValue(int change) => life.ChangePlayerPro(0, 0, press: change);
    public void changeLeadValue(int change) => life.ChangePlayerPro(new StatChange(Attributes: new(Leader: change)));
    public void EneryCost() => Player.energy = 0;
}
