namespace LanternStreet.Core.Social;

/// <summary>The player's actions with the contacts who work in the buildings: the menu, greetings and presents.</summary>
public sealed class NpcActionRules(DataManager life)
{
    // Value of NpcActive.behavorID for the line of a black-listed contact.
    const int SmallTalk = 10;

    /// <summary>Those who share the player mention each other only every so many days.</summary>
    const int DaysBetweenWordsAboutRival = 3;

    const int UnwantedGiftDivisor = 5;
    const int GiftPercentPerJobLevel = 2;

    /// <summary>Whether a contact has any actions. The others only do their work.</summary>
    public bool CanBefriend(int npcId) => life.GetContactById(npcId) is { behavorID1: [not 0, ..] };

    /// <summary>Whether a contact has left the player or is black-listed, and so offers nothing any more.</summary>
    public static bool HasTurnedAway(Npc npc) => npc.inBlackList || npc.gfState == RomanceState.Parted;

    /// <summary>The action menu of a contact, including the actions that need more hearts.</summary>
    public IEnumerable<NpcOffer> OffersOf(Npc npc)
    {
        if (!CanBefriend(npc.id) || HasTurnedAway(npc)) yield break;
        var menus = MenusByHearts(life.GetContactById(npc.id)!);
        foreach (var entry in menus[Math.Min(npc.Level, ClosenessRules.MaxHearts)])
        {
            // A negative entry is an action that is shown but still locked.
            var action = (ActionName)Math.Abs(entry);
            var hearts = Array.FindIndex(menus, menu => menu.Contains((int)action));
            yield return new NpcOffer(action, entry <= 0 ? OfferState.Locked : StateOf(action, npc), Math.Max(0, hearts));
        }

        // Marriage is in no menu of the table. It is offered by a partner whose last menu has Love.
        if (npc.gfState == RomanceState.Together && menus[ClosenessRules.MaxHearts].Contains((int)ActionName.Love))
            yield return new NpcOffer(ActionName.Marry, OfferState.Open, 0);
    }

    /// <summary>The actions that the contact's next heart unlocks.</summary>
    public IEnumerable<ActionName> OpenedByNextHeart(Npc npc) =>
        from offer in OffersOf(npc)
        where offer.State == OfferState.Locked && offer.Hearts == npc.Level + 1
        select offer.Action;

    /// <summary>The row that says how a contact reacts to an action at the current number of hearts, or null.</summary>
    public NpcActive? GetNpcAcitve(Npc npc, ActionName action) => life.GameData.AllNpcActives.FirstOrDefault(
        row => row.NpcId == npc.id && row.closeLevel == npc.Level + 1 && row.behavorID == (int)action);

    /// <summary>A row of the table NpcDialogue in the player's language; empty if there is none.</summary>
    public string GetDialogue(int id) => life.GameData.AllNpcDialogues.Find(id) is { } row
        ? life.GameData.Pick(row.dialogue, row.dialogue_cht, row.dialogue_eng)
        : "";

    /// <summary>The closeness that an action's row would add. What does not fit into the next heart is not counted.</summary>
    public int GainOf(Npc npc, ActionName action) =>
        GetNpcAcitve(npc, action) is { } row ? life.Closeness.GainWithoutLossOf(npc, row.changeClose) : 0;

    /// <summary>The chance in percent that a contact agrees to an action.</summary>
    public int ChanceOf(Npc npc, ActionName action) => GetNpcAcitve(npc, action)?.SuccessRate[0] ?? 0;

    /// <summary>
    /// What a contact whom the player has met says when the player comes in for the first time today. Null otherwise. The screen
    /// hands in its own dice.
    /// </summary>
    public string? Welcome(Npc npc, Random dice)
    {
        if (!npc.sayHello || npc.hasWelcomed || GetNpcAcitve(npc, ActionName.Hello) is not { dialogueId: [_, ..] lines }) return null;
        npc.hasWelcomed = true;
        if (life.Romance.RivalOf(npc) is { } rival && life.Today % DaysBetweenWordsAboutRival == 0)
            return string.Format(life.GetCommonContentInTurn(Txt.SharedWith.Ids, dice), life.GetContactNameById(rival.id));
        if (WeekendGreetingsOf(npc) is [_, ..] weekendLines) lines = weekendLines;
        return GetDialogue(dice.DrawInTurn(lines, life.PlayerData.heardLines));
    }

    /// <summary>Greets a contact. The answers take turns; the change of closeness does not depend on it.</summary>
    public (string Answer, CloseChange? Change) Hello(Npc npc)
    {
        npc.Interacted = true;
        life.changNpcSayHello(npc.id);
        life.SyncMyWeekTaskById(TaskId.Week.Greet, 1);
        life.DoneMyTaskFollow_Once(TaskId.Guided.Greet, npc.id, 0);

        if (GetNpcAcitve(npc, ActionName.Hello) is not { } row) return (life.GetCommonContentById(Txt.GoodToSeeYou), null);
        var lines = life.Random.Next(100) < row.SuccessRate[0] ? row.dialogueId : row.failId;
        var answer = lines.Length == 0 ? life.GetCommonContentById(Txt.GoodToSeeYou) : DrawDialogue(lines);
        return (answer, life.Closeness.checkLock(npc, row.changeClose, CloseSource.Meeting));
    }

    /// <summary>Offers a present. Returns null if the contact will take one, otherwise the words of the refusal.</summary>
    public string? GiveGift(Npc npc)
    {
        npc.Interacted = true;
        if (GetNpcAcitve(npc, ActionName.GiveGift) is not { } row) return life.GetCommonContentById(Txt.NoPresents);
        return RollRefusal(row);
    }

    /// <summary>Whether a good is one of a contact's favourite presents.</summary>
    public bool IsLiked(int npcId, int propId) => life.GetContactById(npcId)?.giftID.Contains(propId) ?? false;

    /// <summary>Gives a contact one piece from the backpack. Any but a favourite one brings little closeness.</summary>
    public (string Thanks, CloseChange? Change) AcceptGift(Npc npc, int propId)
    {
        var thanks = ThanksFor(npc, propId);
        npc.lastGift = propId;
        life.removePropById(propId);
        npc.giftNum++;
        npc.gfDays = 0;
        life.resetletterDays(npc.id);
        life.SyncMyWeekTaskById(TaskId.Week.GivePresents, 1);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.GivePresent, npc.id);

        var fullValue = life.GetGoodsDataById(propId)?.close ?? 0;
        var isLiked = IsLiked(npc.id, propId);
        if (isLiked) life.Likings.Learn(npc, new Liking(LikingKind.Gift, propId));
        return (thanks, life.Closeness.checkLock(npc, ValueOfGift(fullValue, isLiked), CloseSource.Meeting));
    }

    /// <summary>The closeness that a present adds, with all bonuses, unless the contact's hearts are full.</summary>
    public int GainOfGift(Shop good, bool isLiked) => ValueOfGift(good.close, isLiked) + life.Closeness.JobBonus;

    /// <summary>The closeness that a present would add to a certain contact.</summary>
    public int GainOfGift(Shop good, Npc npc) =>
        life.Closeness.GainOf(npc, ValueOfGift(good.close, IsLiked(npc.id, good.shopId)));

    /// <summary>The closeness that the highest job level ever reached adds to a present's value.</summary>
    public int GetJobBuff(int value) => value * Math.Max(0, life.PlayerData.TopJobLevel - 1) * GiftPercentPerJobLevel / 100;

    int ValueOfGift(int fullValue, bool isLiked) =>
        (isLiked ? fullValue : fullValue / UnwantedGiftDivisor) + GetJobBuff(fullValue);

    /// <summary>
    /// The words of a contact who no longer wants to see the player; null for all others. A former partner says goodbye once
    /// and is black-listed by this call.
    /// </summary>
    public string? ColdWords(Npc npc)
    {
        if (npc.inBlackList)
        {
            var smallTalk = life.GameData.AllNpcActives.FirstOrDefault(row => row.NpcId == npc.id && row.behavorID == SmallTalk);
            return smallTalk is { dialogueId: [var line, ..] } ? GetDialogue(line) : "";
        }
        if (npc.gfState != RomanceState.Parted) return null;
        npc.inBlackList = true;
        return life.GetCommonContentById(life.GetContactById(npc.id)?.breakUpID ?? 0);
    }

    /// <summary>The questions that a contact may ask before an action, in table order.</summary>
    internal IEnumerable<ActivePre> QuestionsOf(Npc npc, ActionName action) =>
        life.GameData.AllActivePres.Where(row => row.npcId == npc.id && row.type == (int)action);

    /// <summary>Draws whether a contact agrees to an action today.</summary>
    internal bool RollSuccess(NpcActive row) => life.Random.Next(1, 100) <= row.SuccessRate[0];

    /// <summary>Returns null if a contact agrees to an action today. Otherwise, returns the words of the refusal, and saves it.</summary>
    internal string? RollRefusal(NpcActive row)
    {
        if (RollSuccess(row)) return null;
        var words = DrawDialogue(row.failId);
        life.AutoSave();
        return words;
    }

    /// <summary>One of several rows of the table NpcDialogue. They take turns.</summary>
    internal string DrawDialogue(int[] ids) => GetDialogue(life.Random.DrawInTurn(ids, life.PlayerData.heardLines));

    /// <summary>Daily: clears the marks that the player has talked to a contact or called one, and the day's choices.</summary>
    internal void StartDay()
    {
        foreach (var npc in life.PlayerData.npcs)
        {
            npc.Interacted = false;
            npc.called = false;
            if (npc.offeredChat != 0) npc.heardChats.Add(npc.offeredChat);
            npc.offeredChat = 0;
            npc.hasWelcomed = false;
            npc.offeredTopics.Clear();
            npc.offeredHint = 0;
            npc.offeredDates.Clear();
        }
    }

    // The same present twice in a row is noticed. Otherwise each contact has words of their own for a favourite one.
    string ThanksFor(Npc npc, int propId)
    {
        if (npc.lastGift == propId)
            return string.Format(life.GetCommonContentInTurn(Txt.SameAgain.Ids, life.Random), life.GetPropName(propId));
        return IsLiked(npc.id, propId) && GetNpcAcitve(npc, ActionName.GiveGift) is { dialogueId: [_, ..] lines }
            ? DrawDialogue(lines)
            : life.GetCommonContentInTurn(Txt.Thanks, life.Random);
    }

    int[] WeekendGreetingsOf(Npc npc) => life.PlayerData.week switch
    {
        WeekdayId.Saturday => life.GetContactById(npc.id)!.saturday,
        WeekdayId.Sunday => life.GetContactById(npc.id)!.sunday,
        _ => [],
    };

    static OfferState StateOf(ActionName action, Npc npc) => (action, npc) switch
    {
        (ActionName.Fundraising, { toRaise: PledgeState.Declined }) => OfferState.Refused,
        (ActionName.Fundraising, { toRaise: not PledgeState.NotAsked }) => OfferState.Done,
        (ActionName.Love, { gfState: not RomanceState.None }) => OfferState.Done,
        _ => OfferState.Open,
    };

    static int[][] MenusByHearts(Contact row) =>
        [row.behavorID1, row.behavorID2, row.behavorID3, row.behavorID4, row.behavorID5, row.behavorID6, row.behavorID7];

    static class Txt
    {
        public const int GoodToSeeYou = 11321;
        public const int NoPresents = 11330;
        public static readonly int[] Thanks = [68503, 744300, 744301, 744302];
        public static readonly TextRange SameAgain = new(744303, 5);
        public static readonly TextRange SharedWith = new(742363, 4);
    }
}
