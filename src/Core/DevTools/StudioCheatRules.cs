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
    const long Million = 1_000_000;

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
    public void ResetFundFlu() => life.StudioAccount.ResetGameCompanyFundFlu();
    public void AddIvest() => Company.MyCompanyInvests.Add(new MyCompanyInvestData { id = FirstStartUp });

    // Progress and technology.
    public void techParas() => Array.Fill(Company.techParas, HighestQuality);

    public void engineDevLvTest()
    {
        Company.engineDevLv = 5;
        Company.engineDevLvProcess = 125;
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

    public void changeStaffMp(int change)
    {
        foreach (var staff in Company.staffs) StaffRules.changeMp(staff, change);
    }

    /// <summary>Tires the staff. One of them may then ask for a talk.</summary>
    public void changeStaffHp()
    {
        foreach (var staff in Company.staffs)
        {
            StaffRules.changeHp(staff, -HealthOfHardWork);
            life.StaffTalks.triggerStaffEvent(staff);
        }
    }

    public void loyaltys()
    {
        foreach (var staff in Company.staffs) staff.loyalty = 100;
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

    public void AcceptGameShow() => Company.gameShowProcess = GameShowProcess.Accepted;
}
