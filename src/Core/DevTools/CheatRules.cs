/*
 * Changes a running life at a developer's command, partly by writing fields of its PlayerData and
 * partly by calling methods of the DataManager, which then does the work itself. The public
 * methods are separate commands that share only that life and need no order among themselves. The
 * private helpers near the end carry the steps that several commands have in common: attribute
 * changes, rest, cure and friendship. Commands that pass time call ChangeDate first and the
 * helpers after it, so that the player's condition is restored once the time has gone by.
 */
namespace LanternStreet.Core.DevTools;

/// <summary>
/// The shortcuts of the developer panel that change the life. Many write a field directly, without the limits and the events of
/// the rules, so that a state can be reached that ordinary play would take long to reach.
/// </summary>
public sealed class CheatRules(DataManager life)
{
    /// <summary>
    /// NpcTop uses this list as a filter on the contacts the player already has.
    /// </summary>
    static readonly int[] Courtable =
    [
        ContactId.Librarian, ContactId.NetCafeOwner, ContactId.Banker, ContactId.TravelGuide, ContactId.GameStudioBoss,
        ContactId.CafeOwner, ContactId.Projectionist,
    ];

    static readonly int[] Acquaintances = [ContactId.Coach, ContactId.Professor, ContactId.TravelGuide, ContactId.Projectionist];

    static readonly int[] Backers =
        [ContactId.Barkeeper, ContactId.Coach, ContactId.Librarian, ContactId.LogisticsBoss, ContactId.NewspaperBoss];

    static readonly int[] SampleInvestors = [7, 9];
    static readonly int[] SampleGoods = [29, 30, 31];
    static readonly int[] SampleInvestments = [30001, 30003];

    /// <summary>
    /// Added by both Rest and costday, so a change here affects every command that restores energy
    /// after time has passed.
    /// </summary>
    const int EnergyOfRest = 100;

    /// <summary>
    /// Read from the life on each use instead of being kept, so a command acts on the PlayerData
    /// that the life holds at that moment.
    /// </summary>
    PlayerData Player => life.PlayerData;

    // The player's values.
    public void SetMoney1W() => Player.money = 10_000;
    public void addMoney() => Player.money += 50_000_000;
    public void noMoney() => life.ChangePlayerPro(-99_999_999);
    public void addPoint() => life.changePlayerPoint(50);
    public void addAttr50() => AddAttributes(new(50, 50, 50, 50, 50));
    public void changeAttr() => AddAttributes(new(Leader: 3, Social: 2, Foresight: -1, Passion: 5, Iq: -2));
    /// <summary>
    /// The function is asked for each kind in turn: for Iq it gives 50 to Iq and 0 to the rest.
    /// </summary>
    public void Add50(AttributeKind attribute) => AddAttributes(Attributes.From(kind => kind == attribute ? 50 : 0));
    /// <summary>
    /// These are target values, not gains. SetAttributes works out the difference, so a repeat at
    /// the target asks for a change of 0.
    /// </summary>
    public void gameCompanyAttr() => SetAttributes(new(Leader: 1680, Social: 1280, Foresight: 1520, Passion: 2480, Iq: 1880));
    public void businessCompanyAttr() => SetAttributes(new(Leader: 2680, Social: 2580, Foresight: 2780, Passion: 2880, Iq: 2580));
    public void EnergyIs2() => Player.energy = 2;
    public void changeEneryByValue(int change) => life.ChangePlayerPro(0, 0, energy: change);
    public void badEnd() => changeEneryByValue(-150);
    public void changePress(int change) => life.ChangePlayerPro(0, 0, press: change);
    public void addpress20() => Player.press += 20;
    public void pressZero() => Player.press = 0;
    public void Add15Healthy() => Player.healthy += 15;
    public void gameOver() => Player.healthy = 0;
    public void beRichMan() => Player.mode = Mode.富人;

    public void goodbody()
    {
        Cure();
        life.ChangePlayerPro(0, 0, press: -150, energy: 120);
    }

    public void getSick()
    {
        // Takes the second sickness in the list, so the data must hold at least two. The copy
        // keeps later changes to the player's sickness out of the game data. The flag isSick goes
        // with it, and Cure clears both.
        Player.sick = life.GameData.AllSicks.ElementAt(1) with { };
        Player.isSick = true;
        life.SickBlink = true;
    }

    public void noHome()
    {
        // Owning and renting are separate flags, so both are cleared to leave the player without a
        // home.
        Player.hasHome = false;
        Player.rentHome = false;
    }

    // Time.
    public void costOneHour() => life.ChangeDate(0, 0, 0, 1, 0);
    public void cost12days() => life.ChangeDate(0, 0, 12, 0, 0);

    public void cost12Hour()
    {
        life.ChangeDate(0, 0, 0, 12, 0);
        Rest();
    }

    public void cost1Day()
    {
        life.ChangeDate(0, 0, 0, 24, 0);
        // Comes after ChangeDate so that pressure ends at 5 and the energy is added whatever the
        // day has done to them.
        Rest();
        Cure();
    }

    public void costDays(int days)
    {
        life.ChangeDate(0, 0, days, 0, 0);
        Rest();
        Cure();
    }

    /// <summary>Lets days pass with their rules, and gives the player energy and health for them.</summary>
    public void costday(int days)
    {
        life.ChangeDate(0, 0, days, 0, 0);
        // Adds the energy without calling Rest, so pressure stays as the days have left it. That
        // is the difference from costDays.
        Player.energy += EnergyOfRest;
        Cure();
    }

    /// <summary>Jumps to the first day of next year's winter. No rule of the calendar runs.</summary>
    public void ToM()
    {
        // The year goes up whatever the month is: from month 1 of year 2 this leads to month 4 of
        // year 3, past the winter of year 2.
        Player.year++;
        Player.month = 4;
        Player.day = 1;
        Player.week = 1;
    }

    // Career and study.
    public void AddNewJob(Job job)
    {
        life.Hiring.Employ(job);
        Player.ShowJobRemind = true;
    }

    /// <summary>
    /// Does nothing if the player has no job.
    /// </summary>
    public void SetJobValue(int value) => Player.CurrentJob?.value = value;
    /// <summary>
    /// Brings the job to four fifths of its limit, with the fraction cut off: a limit of 33 gives
    /// 26.4, so 26.
    /// </summary>
    public void AddJobTaskValue() => SetJobValue((int)((Player.CurrentJob?.limitValue ?? 0) * .8));
    public void addJobExp() => Player.jobExp += 100;
    public void addLibraryHour() => Player.libraryHour += 80;
    public void addWritingSubmissions() => Player.writingSubmissions += 5;

    public void addDiploma()
    {
        Player.testResult = ExamResult.Finished;
        life.GetCerById(CertificateId.School);
    }

    // People.
    public void NpcTop()
    {
        // Changes only people already among the player's contacts and adds nobody. Unlike
        // Befriend, it leaves sayHello as it is.
        foreach (var npc in Player.npcs.Where(npc => Courtable.Contains(npc.id))) npc.Level = ClosenessRules.MaxHearts;
    }

    public void SJNB()
    {
        foreach (var npcId in Acquaintances) Befriend(npcId, hearts: 2);
    }

    public void NpcLevelTo4(int npcId) => Befriend(npcId, hearts: 4);

    public void sayHelloByNpcId()
    {
        foreach (var npcId in SampleInvestors) life.changNpcSayHello(npcId);
    }

    public void getRaisedByNpcId()
    {
        Player.myCompanyName = "天地人";
        foreach (var npcId in Backers) life.raiseByNpc(npcId, PledgeState.Invests);
    }

    // Goods and investments.
    public void getPhone() => life.AddProp2(GoodsId.BrickPhone, 1);
    public void addPropById(int goodsId) => life.GiveGoods(goodsId, 1);
    public void addInvestById(int investId) => life.AddInvest(investId, 0);
    public void CleanAllInvest() => Player.myInvests.Clear();

    public void addProps()
    {
        foreach (var goodsId in SampleGoods) life.AddProp(goodsId, 1);
    }

    public void addinvests()
    {
        foreach (var investId in SampleInvestments) addInvestById(investId);
    }

    // The company.
    public void costFunds() => Player.gameCompanyBase.funds += 8_000_000;

    /// <summary>Gives the player the record of a game company whose office is paid for, as most partners ask for one.</summary>
    public void GiveGameCompany(int officeLevel)
    {
        Player.myCompanyType = CompanyType.GameCompany;
        Player.gameCompanyBase.officeLevel = officeLevel;
        Player.gameCompanyBase.payRent = true;
    }

    /// <summary>Marks the game company as listed, which the wedding asks for.</summary>
    public void ListGameCompany()
    {
        // Passes the present office level back in, so the level stays while the company type and
        // the paid rent are made sure of.
        GiveGameCompany(Player.gameCompanyBase.officeLevel);
        Player.gameCompanyBase.Listing = true;
    }

    // Progress.
    public void openStall() => Player.UnlockStall = UnlockState.FirstVisit;
    public void ChangeMatch3Level(int level) => Player.Match3Level = level;
    public void AddSudokuTips() => Player.SudokuTips += 100;
    public void ResetBallLevel() => Player.BallEscapeLevel = 1;

    /// <summary>Skips to the end of the first day's tutorial, which starts the guided tasks.</summary>
    public void NoGuide()
    {
        if (!life.FirstDay.IsRunning) return;
        // The current step is moved to SeeMap before that same step is completed, so the steps
        // between are passed over. Once the tutorial has ended, the check above leaves everything
        // alone.
        Player.gameStatus = FirstDayStep.SeeMap;
        life.FirstDay.Complete(FirstDayStep.SeeMap);
    }

    public void UnlockBuilding()
    {
        Player.UnlockCollege = UnlockState.Open;
        Player.UnlockGym = UnlockState.Open;
        Player.UnlockCoffee = UnlockState.Open;
        Player.UnlockTravelClub = UnlockState.Open;
        Player.UnlockNetBar = UnlockState.Open;
        Player.UnlockLibrary = UnlockState.Open;
    }

    public void cleanSignData()
    {
        Player.SignDays = 0;
        Player.SignStartTime = "";
        Player.SignDayList = "";
    }

    public void RemindBtnTest()
    {
        life.ResetUpRemind();
        life.ResetWorkRemind();
        life.ResetEnergyRemind();
        life.ResetSellinvestRemind();
        life.GuideRemind(Txt.SampleReminder);
    }

    void AddAttributes(Attributes gains) => life.ChangePlayerPro(new StatChange(Attributes: gains));

    /// <summary>
    /// Turns targets into gains, so that setting takes the same path as adding: a target of 1680
    /// with 1700 at present gives -20.
    /// </summary>
    void SetAttributes(Attributes values) => AddAttributes(Attributes.From(kind => values[kind] - Player.Attributes[kind]));

    void Rest()
    {
        // Energy is added to what is left, while pressure is replaced, whatever it was.
        Player.energy += EnergyOfRest;
        Player.press = 5;
    }

    void Cure()
    {
        Player.sick = null;
        Player.isSick = false;
    }

    void Befriend(int npcId, int hearts)
    {
        // An id for which no contact is found is passed over. Otherwise the hearts are set, not
        // raised: someone with 5 hearts falls to 2 when SJNB asks for 2.
        if (life.GetNpcById(npcId) is not { } npc) return;
        npc.sayHello = true;
        npc.Level = hearts;
    }

    static class Txt
    {
        public const int SampleReminder = 15328;
    }
}
