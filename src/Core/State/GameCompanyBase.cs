using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

/// <summary>The game company. The record always exists, but is only used while the player owns such a company.</summary>
public sealed class GameCompanyBase
{
    public long funds;
    public bool Listing; // on the stock market
    public int engineDevLv = 1;
    public int engineDevLvProcess;
    public int[] techParas = [1, 1, 1, 1, 1, 1]; // the six qualities, 1 to 9
    public int[] techProcess = new int[6];
    public List<CompanyShareHolding> shareHoldings = [];
    public int AssistantStatus; // an AssistantState
    public bool payRent;
    public int rentCost; // per year; -1 when the office is owned
    public int[] payRentDate = new int[2]; // month, day
    public int officeLevel = 1;
    public List<int> stationList = [0, 1, 2, 3, 4, 5, 6, 7]; // free desks, in order

    public StudioWeekState visitWeek;
    public int overtimeWeek; // the last of PlayerData.weeks for which a schedule was chosen
    [Range(0, 2)] public int overtimeDays; // paid for in that week

    // What is being made. Id 0 is nothing; at most one of the three is under way.
    public MyGameProject myGameProject = new();
    public MyEngineProject myEngineProject = new();
    public GameCompanyInDev gcInDev = new();

    [Range(1, DataManager.LastYear)] public int years = 1;
    public int fans;
    public int developedGameNums;
    public int gameShowProcess; // 0 not invited, 1 accepted, 2 over, 3 declined
    public int propAmount = 36; // capacity of the fridge
    public List<GameCompanyStaff> staffs = [];
    public List<int> leftStaff = []; // ids of Staff, once for each time somebody has left
    public List<DevelopedGame> developedGames = [];
    public List<OnSaleProject> onSaleProjects = [];
    public List<SoldProject> soldProjects = []; // the last fifteen
    public List<GameCompanyProp> props = [];
    public List<GameCompanyTech> techs = [];
    public GameCompanyCurrentNews gcCurrentNews = new();
    public GameCompanyCurrentAD gcCurrentAD = new();
    public List<GameCompanyContract> gcContracts = []; // offered this month
    public GameCompanyContract CurrentContract = new(); // Id 0: none
    public List<GameCompanyFundFlu> FundFlus = []; // this year's months
    public List<GameCompanyFundFlu> agedFundFlus = []; // last year's
    public List<long> agedInfo = [0, 0, 0, 0, 0]; // last year's income, cost, profit, tax, tax in ten thousands
    public List<GameEngine> gameEngines = [];
    public List<GameEngineTechs> gameEngineTechs = [];
    public List<MyCompanyInvestData> MyCompanyInvests = [];
    public int noGameMonths;
    public int noGoodGameMonths;
    public bool isTriggerStaffEvent;
    public List<int> heardTalks = []; // the suggestions of the staff that were talked about, until all were
    public int developedGameSteps; // progress of the tutorial for the first game
    [Unread] public int developedEngineSteps;
    public bool clickDevelopBtn;
    public bool clickIceBox;
    public bool clickNewsBtn; // the news were opened this year
    public int PopProjectId; // the GameProject that is popular this year
    public List<int> developedProjectIdList = [];
    public int staffMpDays; // days left of the boss's bonus to mp
    public int staffAbilityDays;
    public bool initFans;
    public bool clickGameCompanyTaskBtn;
}
