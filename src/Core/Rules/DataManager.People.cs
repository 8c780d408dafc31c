namespace LanternStreet.Core.Rules;

/// <summary>The people of the street and how well the role knows them.</summary>
public sealed partial class DataManager
{
    // Npc.gfState
    const int Together = 1;
    const int Parted = 2;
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
}
