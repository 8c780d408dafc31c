namespace LanternStreet.Core.Social;

/// <summary>The dialogue in which a building's host meets the player for the first time.</summary>
public sealed class GreetingRules(DataManager life)
{
    /// <summary>The first step of a host's greeting. Null if they have met, the player works there, or there is none.</summary>
    public HelloDia? FirstWords(int npcId, int placeId)
    {
        if (life.getNpcHelloStatus(npcId)) return null;
        var job = life.PlayerData.isEmployee ? life.PlayerData.job : null;
        if (job != null && WorkRules.ToBuildingByJob(job.jobType) == placeId) return null;
        return life.GameData.AllHelloDias.FirstOrDefault(row => row.npcId == npcId);
    }

    /// <summary>The words of a step, in the player's language. Whoever has been in a story with the player gives no name.</summary>
    public string WordsOf(HelloDia step) => step.known != "" && HaveSharedStory(step.npcId)
        ? life.GameData.Pick(step.known, step.known_cht, step.known_eng)
        : life.GameData.Pick(step.dia_chs, step.dia_cht, step.dia_eng);

    /// <summary>
    /// Applies a step of the greeting before it is shown. The last step marks the host as met; whoever leaves earlier is greeted
    /// again. Returns false if the step sells the gym card and the player cannot pay.
    /// </summary>
    public bool Hear(HelloDia step, out CloseChange? change)
    {
        change = null;
        if (step.gymCard > 0 && !life.Gym.BuyCard()) return false;
        if (step.closeValue > 0 && life.GetNpcById(step.npcId) is { } npc)
            change = life.Closeness.checkLock(npc, step.closeValue, CloseSource.Meeting);
        if (step.nextID is [0]) life.changNpcSayHello(step.npcId);
        return true;
    }

    bool HaveSharedStory(int npcId)
    {
        foreach (var stepId in life.PlayerData.triggeredStoryEventIDList)
        {
            var line = life.GameData.AllStoryDialogues.Find(life.GameData.AllStoryEvents.Find(stepId)?.dialogueId ?? 0);
            for (; line != null; line = life.GameData.AllStoryDialogues.Find(line.nextID))
            {
                if (line.npcID == npcId) return true;
            }
        }
        return false;
    }
}
