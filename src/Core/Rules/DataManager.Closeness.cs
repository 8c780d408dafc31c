namespace LanternStreet.Core.Rules;

/// <summary>Coming closer to somebody.</summary>
public sealed partial class DataManager
{
    /// <summary>The most hearts that anybody gives.</summary>
    public const int MostHearts = 6;

    /// <summary>
    /// Brings somebody closer, and a little more for whoever has a good position. A heart that is full opens the next one.
    /// Null for those who cannot come any closer.
    /// </summary>
    public CloseChange? checkLock(Npc npc, int value, CloseSource source)
    {
        if (npc.Level >= MostHearts) return null;
        var hearts = npc.Level;
        var before = npc.close;
        var bonus = JobBonus;
        npc.close = Math.Max(0, before + value + bonus);
        var gained = npc.close - before - bonus;
        addNpcClose(npc, 0);
        return new CloseChange(source, gained, bonus, npc.Level > hearts);
    }

    /// <summary>
    /// How much closer somebody comes by serving the role. From the second heart on they wait for it to get on in its work.
    /// </summary>
    public int ByService(Npc npc, int value) => npc.Level is 2 or 3 && PlayerData.TopJobLevel < npc.Level ? 0 : value;

    /// <summary>Somebody has served the role. Null for those who take no interest in it.</summary>
    public CloseChange? ServedBy(int npcId, int value, CloseSource source) =>
        CanBefriend(npcId) && GetNpcById(npcId) is { } host ? checkLock(host, ByService(host, value), source) : null;

    /// <summary>What fills the heart that somebody is about to give, 0 when there is none left.</summary>
    public int HeartSize(Npc npc) => GetContactById(npc.id)?.closeLevel.ElementAtOrDefault(npc.Level) ?? 0;

    int JobBonus => PlayerData is { isEmployee: true, job: { } job } ? job.jobLevel * 5 - 5 : 0;
}
