namespace LanternStreet.Core.Rules;

// The player's company: its investors, its staff, its tasks, and the attributes that help it.
public sealed partial class DataManager
{
    /// <summary>
    /// Records a contact's answer, a <see cref="PledgeState"/>. Only the first answer counts. A pledge is for the next company
    /// that the player founds, also while the player owns one.
    /// </summary>
    public void raiseByNpc(int npcId, int answer)
    {
        if (GetNpcById(npcId) is not { toRaise: PledgeState.NotAsked } npc) return;
        npc.toRaise = answer;
        if (answer == PledgeState.Invests) npc.Shares = Fundraising.SharePercentOf(npc);
    }

    /// <summary>Chooses which entry of <see cref="Contact.raisedAmount"/> a contact invests.</summary>
    public void changeRaiseNumById(int npcId, int amountIndex)
    {
        if (GetNpcById(npcId) is { } npc) npc.raiseNum = amountIndex;
    }

    /// <summary>Whether a contact has pledged to invest.</summary>
    public bool GetNpcRaiseStatusById(int npcId) => GetNpcById(npcId)?.toRaise == PledgeState.Invests;

    /// <summary>The sum of all pledges.</summary>
    public int getCompanyInvestByNpc() => PlayerData.npcs.Where(npc => npc.toRaise == PledgeState.Invests).Sum(Fundraising.PledgeOf);

    /// <summary>The capital available for founding a company: pledges, cash and savings.</summary>
    public long getCompanyInvest() => getCompanyInvestByNpc() + PlayerData.money + PlayerData.bankAccount;

    /// <summary>Gives a share of the company to each investor who has none yet.</summary>
    public void InitShareHolding()
    {
        foreach (var npc in PlayerData.npcs)
        {
            if (npc is { toRaise: PledgeState.Invests, Shares: 0 }) npc.Shares = Fundraising.SharePercentOf(npc);
        }
    }

    /// <summary>Ends the fund-raising and clears the pledges. The investors cannot be asked again.</summary>
    public void CleanShareHolding()
    {
        foreach (var npc in PlayerData.npcs)
        {
            if (npc.toRaise != PledgeState.Invests) continue;
            npc.toRaise = PledgeState.PaidIn;
            npc.raiseNum = 0;
            npc.Shares = 0;
        }
    }

    /// <summary>Whether a contact owns a share of the game company. A negative id asks the opposite.</summary>
    public bool GetRaiseStatuByNpcId(int npcId)
    {
        var ownsShare = PlayerData.gameCompanyBase.shareHoldings.Exists(share => share.npcId == Math.Abs(npcId));
        return npcId >= 0 ? ownsShare : !ownsShare;
    }

    /// <summary>Removes a contact from the owners of the game company.</summary>
    public void RemoveShareHoldingById(int npcId) =>
        PlayerData.gameCompanyBase.shareHoldings.RemoveAll(share => share.npcId == npcId);

    /// <summary>Starts the tasks of a new company.</summary>
    public void InitCompanyTask() => PlayerData.myCompanyTasks =
        [.. GameData.AllCompanyTasks.Select(row => new MyCompanyTask { id = row.id, type = row.type })];

    /// <summary>The values from which the player's attributes help the company; null without a company.</summary>
    public Attributes? GetPlayerAttrsInCompany() => GameData.AllCompanyAttrs.Find(PlayerData.myCompanyType)?.RequiredAttributes;

    /// <summary>Whether the player's company has an employee for a job.</summary>
    public bool GetStaffByType(int jobId) => PlayerData.myCompanyType switch
    {
        CompanyType.OnlineShop => PlayerData.businessCompanyBase.staffs.Exists(staff => staff.jobId == jobId),
        CompanyType.GameCompany => PlayerData.gameCompanyBase.staffs.Exists(staff => staff.jobId == jobId),
        _ => false,
    };
}
