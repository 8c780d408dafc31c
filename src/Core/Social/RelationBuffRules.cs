namespace LanternStreet.Core.Social;

/// <summary>Claiming relation buffs. Their effects are the <c>NpcBuffChange</c> methods of <see cref="DataManager"/>.</summary>
public sealed class RelationBuffRules(DataManager life)
{
    List<MyNpcRelationBuff> States => life.PlayerData.MyNpcRelationBuffs;

    /// <summary>The number of buffs that can be claimed now.</summary>
    public int ClaimableCount => life.GameData.AllNpcRelationBuffs.Count(CanClaim);

    public bool IsActive(NpcRelationBuff buff) =>
        States.Exists(state => state.Id == buff.Id && state.status == RelationBuffStatus.Active);

    public bool CanClaim(NpcRelationBuff buff) => !IsActive(buff) && life.CheckNpcLevelByIDList(buff.npcIds, buff.closeLv);

    /// <summary>Whether the player has nothing now that a buff could improve.</summary>
    public bool IsIdle(NpcRelationBuff buff) => buff.type switch
    {
        RelationBuffType.TrainingDays => life.PlayerData.myCompanyType != CompanyType.GameCompany,
        RelationBuffType.Salary => !life.PlayerData.isEmployee,
        _ => false,
    };

    /// <summary>Switches a buff on for the rest of the life. Returns false if it cannot be claimed.</summary>
    public bool ActiveBuff(NpcRelationBuff buff)
    {
        if (!CanClaim(buff)) return false;
        AddMissingStates();
        States.First(state => state.Id == buff.Id).status = RelationBuffStatus.Active;
        life.Shell.Refresh();
        return true;
    }

    // In table order, because of several active buffs of one type the first in this list counts.
    void AddMissingStates()
    {
        foreach (var buff in life.GameData.AllNpcRelationBuffs)
        {
            if (!States.Exists(state => state.Id == buff.Id)) States.Add(new MyNpcRelationBuff { Id = buff.Id });
        }
    }
}
