namespace LanternStreet.Core.Rules;

// Contacts, how close they are to the player, and the effects of relation buffs. Npc.Level is the number of hearts.
public sealed partial class DataManager
{
    public Contact? GetContactById(int npcId) => GameData.AllContacts.Find(npcId);

    /// <summary>The player's relationship with a contact, or null.</summary>
    public Npc? GetNpcById(int npcId) => PlayerData.npcs.Find(npc => npc.id == npcId);

    /// <summary>Marks a contact as met. Only the first meeting is reported to the tasks.</summary>
    public void changNpcSayHello(int npcId)
    {
        if (GetNpcById(npcId) is not { sayHello: false } npc) return;
        npc.sayHello = true;
        SyncMyWeekTaskById(TaskId.Week.Greet, 1);
        DoneMyTaskFollow_Once(TaskId.Guided.Greet, npcId, 0);
    }

    /// <summary>Whether the player has met a contact.</summary>
    public bool getNpcHelloStatus(int npcId) => GetNpcById(npcId)?.sayHello ?? false;

    /// <summary>The number of contacts that the player has met.</summary>
    public int GetNpcHelloNum() => PlayerData.npcs.Count(npc => npc.sayHello);

    /// <summary>Adds closeness to a contact. It fills one heart at most; closeness beyond that is lost.</summary>
    public void addNpcClose(Npc npc, int change)
    {
        npc.close += change;
        var heartSizes = GetContactById(npc.id)?.closeLevel ?? [];
        if (npc.Level < heartSizes.Length && npc.close >= heartSizes[npc.Level])
        {
            npc.close = 0;
            npc.Level++;
            TaskRewards.CheckNpcHeartWeekTask();
        }
        CheckTaskFollow_NPC(npc);
    }

    /// <summary>Calls <see cref="addNpcClose"/> for the contact with this id.</summary>
    public void changeNpcCloseById(int npcId, int change)
    {
        if (GetNpcById(npcId) is { } npc) addNpcClose(npc, change);
    }

    /// <summary>Reports a contact's hearts to the guided tasks.</summary>
    public void CheckTaskFollow_NPC(Npc npc) => DoneMyTaskFollow_Once(TaskId.Guided.ReachHearts, npc.id, npc.Level);

    /// <summary>The number of a contact's hearts.</summary>
    public int GetNpcLevel(int npcId) => GetNpcById(npcId)?.Level ?? 0;

    /// <summary>Sets the number of a contact's hearts.</summary>
    public void setNpcLevel(int npcId, int hearts)
    {
        if (GetNpcById(npcId) is { } npc) npc.Level = hearts;
    }

    /// <summary>The number of contacts with at least this many hearts.</summary>
    public int getNpcNumByCloseLevel(int hearts) => PlayerData.npcs.Count(npc => npc.Level >= hearts);

    /// <summary>Whether all of these contacts have at least this many hearts.</summary>
    public bool CheckNpcLevelByIDList(IReadOnlyList<int> npcIds, int hearts) => npcIds.All(id => GetNpcById(id)?.Level >= hearts);

    public bool CheckMarried() => PlayerData.npcs.Exists(npc => npc.gfState == RomanceState.Married);

    /// <summary>Black-lists a contact, who then no longer talks to the player.</summary>
    public void inBlackListById(int npcId)
    {
        if (GetNpcById(npcId) is { } npc) npc.inBlackList = true;
    }

    /// <summary>Restarts the delivery time of a contact's letters that have not arrived yet.</summary>
    public void resetletterDays(int npcId) => Letters.RestartDelivery(npcId);

    public NpcRelationBuff? GetNpcBuffById(int id) => GameData.AllNpcRelationBuffs.Find(id);

    /// <summary>The active relation buffs that have an effect at midnight.</summary>
    public IEnumerable<NpcRelationBuff> DailyBuffs => PlayerData.MyNpcRelationBuffs
        .Select(ActiveBuff)
        .OfType<NpcRelationBuff>()
        .Where(buff => buff.type == RelationBuffType.DailyEffect);

    internal IEnumerable<StatChange> DailyBuffEffects => DailyBuffs.Select(buff => buff.DailyEffect ?? default);

    /// <summary>Applies the daily effects of the active relation buffs.</summary>
    public void NpcBuffChangeAttr()
    {
        foreach (var effect in DailyBuffEffects) ApplyEventEffect(effect);
    }

    /// <summary>The points that a relation buff adds to a certificate or job test.</summary>
    public int NpcBuffChangeCerScore() => BuffValue(RelationBuffType.TestScore);

    /// <summary>The hours that a relation buff adds to a treatment. A negative number shortens it.</summary>
    public int NpcBuffChangeHospitalTime() => BuffValue(RelationBuffType.TreatmentHours);

    /// <summary>The days that a relation buff adds to a staff training of this length.</summary>
    public int NpcBuffChangeDevdays(int days) => PercentOf(days, BuffValue(RelationBuffType.TrainingDays));

    /// <summary>The pay that a relation buff adds to a shift with this salary.</summary>
    public int NpcBuffChangeSalarys(int salary) => PercentOf(salary, BuffValue(RelationBuffType.Salary));

    static int PercentOf(int amount, int percent) => (int)(amount * percent * 0.01f);

    NpcRelationBuff? ActiveBuff(MyNpcRelationBuff state) =>
        state.status == RelationBuffStatus.Active ? GetNpcBuffById(state.Id) : null;

    /// <summary>The value of the first active buff of a <see cref="RelationBuffType"/>, or 0. Buffs do not add up.</summary>
    int BuffValue(int type)
    {
        foreach (var state in PlayerData.MyNpcRelationBuffs)
        {
            if (ActiveBuff(state) is { values: [var value, ..] } buff && buff.type == type) return value;
        }
        return 0;
    }
}
