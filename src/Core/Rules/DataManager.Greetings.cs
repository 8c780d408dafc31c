namespace LanternStreet.Core.Rules;

/// <summary>How the people behind the counters introduce themselves, once in a life.</summary>
public sealed partial class DataManager
{
    /// <summary>
    /// The first words of whoever works in a building; null when both have met, or work there together, or there is nothing
    /// to say.
    /// </summary>
    public HelloDia? FirstWords(int npcId, int senceId)
    {
        if (getNpcHelloStatus(npcId)) return null;
        if (PlayerData is { isEmployee: true, job: { } job } && ToBuildingByJob(job.jobType) == senceId) return null;
        return GameData.AllHelloDias.FirstOrDefault(row => row.npcId == npcId);
    }

    /// <summary>
    /// Hears what follows. What it sells and brings is done at once, and with the last words both have met: whoever leaves then
    /// pays for nothing twice. False if the role cannot pay for it.
    /// </summary>
    public bool Hear(HelloDia words, out CloseChange? change)
    {
        change = null;
        if (words.gymCard > 0 && !BuyGymCard()) return false;
        if (words.closeValue > 0 && GetNpcById(words.npcId) is { } npc)
            change = checkLock(npc, words.closeValue, CloseSource.Meeting);
        if (words.nextID is [0]) changNpcSayHello(words.npcId);
        return true;
    }

    /// <summary>Buys the gym card, unless the role has it already.</summary>
    public bool BuyGymCard()
    {
        if (PlayerData.hasGymCard) return true;
        if (PlayerData.money < GymCardPrice)
        {
            shell.showTips(GetCommonContentById(15020), 0.8);
            return false;
        }
        PlayerData.hasGymCard = true;
        Pay(GymCardPrice, static (flow, cost) => flow.gymCost += cost);
        return true;
    }

    /// <summary>The building in which a line of jobs is done, 0 for others.</summary>
    public static int ToBuildingByJob(int jobType) => jobType switch
    {
        1 => 14,
        2 => 11,
        4 => 9,
        >= 5 and <= 8 => 16,
        _ => 0,
    };
}
