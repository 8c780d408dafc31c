namespace LanternStreet.Core.Rules;

/// <summary>What the role can do with the people behind their counters.</summary>
public sealed partial class DataManager
{
    // WeekTask.id
    const int GreetTask = 5;
    const int GiftTask = 35;
    // TaskFollow.action
    const int GreetAction = 2;
    const int GiftAction = 35;
    const int SmallTalk = 10; // NpcActive.behavorID

    /// <summary>Whether somebody takes an interest in the role. The others only do their work.</summary>
    public bool CanBefriend(int npcId) => GetContactById(npcId) is { behavorID1: [not 0, ..] };

    /// <summary>What the role can do with somebody, and what it could do if they were closer.</summary>
    public IEnumerable<NpcOffer> OffersOf(Npc npc)
    {
        if (!CanBefriend(npc.id)) yield break;
        var levels = BehavorsOf(GetContactById(npc.id)!);
        foreach (var entry in levels[Math.Min(npc.Level, MostHearts)])
        {
            var action = (ActionName)Math.Abs(entry);
            var hearts = Array.FindIndex(levels, level => level.Contains((int)action));
            yield return new NpcOffer(action, entry <= 0 ? OfferState.Locked : StateOf(action, npc), Math.Max(0, hearts));
        }

        // Whoever can be loved can be married.
        if (npc.gfState == Together && levels[MostHearts].Contains((int)ActionName.Love))
            yield return new NpcOffer(ActionName.Marry, OfferState.Open, 0);
    }

    /// <summary>How somebody takes it, with as many hearts as they have given.</summary>
    public NpcActive? GetNpcAcitve(Npc npc, ActionName action) =>
        GameData.AllNpcActives.FirstOrDefault(
            row => row.NpcId == npc.id && row.closeLevel == npc.Level + 1 && row.behavorID == (int)action);

    /// <summary>A line that somebody says.</summary>
    public string GetDialogue(int id) =>
        GameData.AllNpcDialogues.Find(id) is { } row ? GameData.Pick(row.dialogue, row.dialogue_cht, row.dialogue_eng) : "";

    /// <summary>Says hello. Whatever the answer is, it brings both closer.</summary>
    public (string Answer, CloseChange? Change) Hello(Npc npc)
    {
        npc.Interacted = true;
        changNpcSayHello(npc.id);
        SyncMyWeekTaskById(GreetTask, 1);
        DoneMyTaskFollow_Once(GreetAction, npc.id, 0);

        if (GetNpcAcitve(npc, ActionName.Hello) is not { } row) return (GetCommonContentById(11321), null);
        var lines = random.Next(100) < row.SuccessRate[0] ? row.dialogueId : row.failId;
        var answer = lines.Length == 0 ? GetCommonContentById(11321) : GetDialogue(lines[random.Next(lines.Length)]);
        return (answer, checkLock(npc, row.changeClose, CloseSource.Meeting));
    }

    /// <summary>Offers a present. Null when it is welcome, otherwise what they say instead.</summary>
    public string? GiveGift(Npc npc)
    {
        npc.Interacted = true;
        if (GetNpcAcitve(npc, ActionName.GiveGift) is not { } row) return GetCommonContentById(11330);
        return random.Next(1, 100) <= row.SuccessRate[0] ? null : GetDialogue(row.failId[0]);
    }

    /// <summary>Whether a good is something that this person has always wanted.</summary>
    public bool IsLiked(int npcId, int propId) => GetContactById(npcId)?.giftID.Contains(propId) ?? false;

    /// <summary>Somebody takes a present out of the role's hands.</summary>
    public CloseChange? AcceptGift(Npc npc, int propId)
    {
        removePropById(propId);
        npc.giftNum++;
        npc.gfDays = 0;
        resetletterDays(npc.id);
        SyncMyWeekTaskById(GiftTask, 1);
        DoneMyTaskFollow_Repeat(GiftAction, npc.id);

        var worth = GetGoodsDataById(propId)?.close ?? 0;
        return checkLock(npc, (IsLiked(npc.id, propId) ? worth : worth / 5) + GetJobBuff(worth), CloseSource.Meeting);
    }

    /// <summary>What the best position the role ever had adds to a present.</summary>
    public int GetJobBuff(int add) => add * Math.Max(0, PlayerData.TopJobLevel - 1) * 2 / 100;

    /// <summary>What somebody says who does not want to see the role any more; null for everybody else.</summary>
    public string? ColdWords(Npc npc)
    {
        if (npc.inBlackList)
        {
            var cold = GameData.AllNpcActives.FirstOrDefault(row => row.NpcId == npc.id && row.behavorID == SmallTalk);
            return cold is { dialogueId: [var line, ..] } ? GetDialogue(line) : "";
        }
        if (npc.gfState != Parted) return null;
        npc.inBlackList = true;
        return GetCommonContentById(GetContactById(npc.id)?.breakUpID ?? 0);
    }

    static OfferState StateOf(ActionName action, Npc npc) => (action, npc) switch
    {
        (ActionName.Fundraising, { toRaise: Declined }) => OfferState.Refused,
        (ActionName.Fundraising, { toRaise: not 0 }) => OfferState.Done,
        (ActionName.Love, { gfState: not 0 }) => OfferState.Done,
        _ => OfferState.Open,
    };

    static int[][] BehavorsOf(Contact row) =>
    [
        row.behavorID1, row.behavorID2, row.behavorID3, row.behavorID4, row.behavorID5, row.behavorID6, row.behavorID7,
    ];
}
