namespace LanternStreet.Core.Rules;

/// <summary>Friends put money into the role's company and get a part of it.</summary>
public sealed partial class DataManager
{
    // Npc.toRaise
    const int NotAsked = 0;
    const int Invests = 1;
    const int Declined = 2;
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
