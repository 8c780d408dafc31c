namespace LanternStreet.Core.Rules;

// Contacts, their buffs, and their pledges to the player's company.
public sealed partial class DataManager
{
    // The people of the street and how well the role knows them.

    // Npc.gfState
    internal const int Together = 1;
    internal const int Parted = 2;
    const int Married = 3;

    // Guided tasks ask for the hearts of these people.
    static readonly int[] FollowedFriends = [25, 27, 28, 30, 32, 36, 38, 39, 43];

    public Contact? GetContactById(int npcId) => GameData.AllContacts.Find(npcId);

    /// <summary>How somebody stands with the role.</summary>
    public Npc? GetNpcById(int npcId) => PlayerData.npcs.Find(npc => npc.id == npcId);

    public string GetContactNameById(int npcId) =>
        GetContactById(npcId) is { } row ? GameData.Pick(row.name, row.name_cht, row.name_eng) : "";

    /// <summary>The role meets somebody. It counts once.</summary>
    public void changNpcSayHello(int id)
    {
        if (GetNpcById(id) is not { sayHello: false } npc) return;
        npc.sayHello = true;
        SyncMyWeekTaskById(5, 1);
        DoneMyTaskFollow_Once(2, id, 0);
    }

    /// <summary>Whether the role has met somebody.</summary>
    public bool getNpcHelloStatus(int id) => GetNpcById(id)?.sayHello ?? false;

    /// <summary>How many people the role has met.</summary>
    public int GetNpcHelloNum() => PlayerData.npcs.Count(npc => npc.sayHello);

    /// <summary>Brings somebody closer. A full heart opens the next one, which starts empty.</summary>
    public void addNpcClose(Npc npc, int value)
    {
        npc.close += value;
        var hearts = GetContactById(npc.id)?.closeLevel ?? [];
        if (npc.Level < hearts.Length && npc.close >= hearts[npc.Level])
        {
            npc.close = 0;
            npc.Level++;
        }
        CheckTaskFollow_NPC(npc);
    }

    /// <summary>Brings somebody closer.</summary>
    public void changeNpcCloseById(int id, int value)
    {
        if (GetNpcById(id) is { } npc) addNpcClose(npc, value);
    }

    /// <summary>Tells the guided tasks how close somebody is.</summary>
    public void CheckTaskFollow_NPC(Npc npc)
    {
        if (FollowedFriends.Contains(npc.id)) DoneMyTaskFollow_Once(44, npc.id, npc.Level);
    }

    /// <summary>Sets somebody's hearts.</summary>
    public void setNpcLevel(int id, int level)
    {
        if (GetNpcById(id) is { } npc) npc.Level = level;
    }

    /// <summary>Somebody's hearts.</summary>
    public int GetNpcLevel(int id) => GetNpcById(id)?.Level ?? 0;

    /// <summary>How many people have so many hearts or more.</summary>
    public int getNpcNumByCloseLevel(int level) => PlayerData.npcs.Count(npc => npc.Level >= level);

    /// <summary>Whether all of these people have so many hearts or more.</summary>
    public bool CheckNpcLevelByIDList(IReadOnlyList<int> Ids, int level) => Ids.All(id => GetNpcById(id)?.Level >= level);

    public bool CheckMarried() => PlayerData.npcs.Exists(npc => npc.gfState == Married);

    // What an active relation buff does.
    const int AttributeBuff = 1;
    const int TestScoreBuff = 2;
    const int HospitalBuff = 3;
    const int TrainingBuff = 4;
    const int SalaryBuff = 6;

    /// <summary>The row of a relation buff.</summary>
    public NpcRelationBuff? GetNpcBuffById(int id) => GameData.AllNpcRelationBuffs.Find(id);

    /// <summary>What good friends change in the role every day.</summary>
    public void NpcBuffChangeAttr()
    {
        foreach (var mine in PlayerData.MyNpcRelationBuffs)
        {
            if (mine.status != 2 || GetNpcBuffById(mine.Id) is not { type: AttributeBuff, DailyEffect: { } effect }) continue;
            ChangePlayerPro(effect);
        }
    }

    /// <summary>Points that a friend's help adds to a certificate or job test.</summary>
    public int NpcBuffChangeCerScore() => BuffValue(TestScoreBuff);

    /// <summary>Hours that a friend adds to a treatment; a negative number shortens it.</summary>
    public int NpcBuffChangeHospitalTime() => BuffValue(HospitalBuff);

    /// <summary>Days that a friend adds to a staff training.</summary>
    public int NpcBuffChangeDevdays(int days) => Percent(days, BuffValue(TrainingBuff));

    /// <summary>Pay that a friend adds to a work shift.</summary>
    public int NpcBuffChangeSalarys(int salary) => Percent(salary, BuffValue(SalaryBuff));

    // Only the first buff of a kind counts.
    int BuffValue(int type)
    {
        foreach (var mine in PlayerData.MyNpcRelationBuffs)
        {
            if (mine.status != 2 || GetNpcBuffById(mine.Id) is not { values: [var value, ..] } buff) continue;
            if (buff.type == type) return value;
        }
        return 0;
    }

    static int Percent(int amount, int percent) => (int)(amount * percent * 0.01f);

    // Friends put money into the role's company and get a part of it.

    // Npc.toRaise
    const int NotAsked = 0;
    const int Invests = 1;
    internal const int Declined = 2;
    const int PaidIn = 3;

    /// <summary>Notes what somebody answers, once: 1 they invest, 2 they decline.</summary>
    public void raiseByNpc(int npcId, int state)
    {
        if (GetNpcById(npcId) is not { toRaise: NotAsked } npc) return;
        npc.toRaise = state;
        if (state == Invests) npc.Shares = ShareOf(npc);
    }

    /// <summary>Chooses which of their amounts somebody invests.</summary>
    public void changeRaiseNumById(int npcId, int num)
    {
        if (GetNpcById(npcId) is { } npc) npc.raiseNum = num;
    }

    /// <summary>Whether somebody invests.</summary>
    public bool GetNpcRaiseStatusById(int npcId) => GetNpcById(npcId)?.toRaise == Invests;

    /// <summary>Gives their share to investors who have none yet.</summary>
    public void InitShareHolding()
    {
        foreach (var npc in PlayerData.npcs)
        {
            if (npc is { toRaise: Invests, Shares: 0 }) npc.Shares = ShareOf(npc);
        }
    }

    /// <summary>Ends the fund-raising. Who has invested cannot be asked again.</summary>
    public void CleanShareHolding()
    {
        foreach (var npc in PlayerData.npcs)
        {
            if (npc.toRaise == Invests)
            {
                npc.toRaise = PaidIn;
                npc.raiseNum = 0;
                npc.Shares = 0;
            }
        }
    }

    /// <summary>What friends have promised to invest.</summary>
    public int getCompanyInvestByNpc() => PlayerData.npcs.Where(npc => npc.toRaise == Invests).Sum(PledgeOf);

    /// <summary>What a company could be founded with: promises, cash and savings.</summary>
    public long getCompanyInvest() => getCompanyInvestByNpc() + PlayerData.money + PlayerData.bankAccount;

    /// <summary>Somebody sells their part of the game company.</summary>
    public void RemoveShareHoldingById(int npcId) =>
        PlayerData.gameCompanyBase.shareHoldings.RemoveAll(share => share.npcId == npcId);

    /// <summary>Whether somebody owns a part of the game company; a negative id asks whether they do not.</summary>
    public bool GetRaiseStatuByNpcId(int npcId)
    {
        var owns = PlayerData.gameCompanyBase.shareHoldings.Exists(share => share.npcId == Math.Abs(npcId));
        return npcId >= 0 ? owns : !owns;
    }

    /// <summary>Somebody wants nothing to do with the role any more.</summary>
    public void inBlackListById(int npcId)
    {
        if (GetNpcById(npcId) is { } npc) npc.inBlackList = true;
    }

    public bool checkInBlackListById(int npcId) => GetNpcById(npcId)?.inBlackList ?? false;

    /// <summary>Notes that somebody's story as an investor has been told.</summary>
    public void triggerInvestorEvent(int id)
    {
        if (GetNpcById(id) is { } npc) npc.investorEvent = true;
    }

    public bool getInvestorEvent(int id) => GetNpcById(id)?.investorEvent ?? false;

    // There is no more than a whole company to give away.
    int ShareOf(Npc npc)
    {
        var percent = (int)((double)PledgeOf(npc) / funds * 100);
        return Math.Min(percent, 100 - PlayerData.npcs.Sum(other => other.Shares));
    }

    int PledgeOf(Npc npc) => GetContactById(npc.id)?.raisedAmount.ElementAtOrDefault(npc.raiseNum) ?? 0;
}
