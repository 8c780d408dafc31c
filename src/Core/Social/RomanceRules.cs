using System.Globalization;

namespace LanternStreet.Core.Social;

/// <summary>
/// The steps of a courtship: flirts, the confession and the wedding. Each is complete before its scene is shown. A partner's
/// leaving is in <see cref="ClosenessRules"/>.
/// </summary>
public sealed class RomanceRules(DataManager life)
{
    // Values of CommentDialogue.itemType.
    const int GiftOfGoods = 1;
    const int GiftOfBook = 2;

    // Values of CommentDialogue.diaLOR.
    const int ContactSpeaks = 1;
    const int PlayerSpeaks = 2;

    const string NoImage = "0";

    RomanceConditionRules Conditions => life.RomanceConditions;

    /// <summary>The player's spouse, or else a partner. Null without either.</summary>
    public Npc? Partner => life.PlayerData.npcs
        .Where(npc => npc.gfState is RomanceState.Together or RomanceState.Married)
        .MaxBy(npc => npc.gfState);

    /// <summary>Whether a player without a partner lacks nothing to declare love to a contact but the lantern, which the shop sells.</summary>
    public bool IsWaitedForBy(Npc npc) => Partner == null
        && life.NpcActions.OffersOf(npc).Any(offer => offer is { Action: ActionName.Love, State: OfferState.Open })
        && Conditions.MissingOf(npc, ActionName.Love).All(condition => condition == RomanceCondition.Lantern);

    /// <summary>The ids of the CommentDialogue rows in an entry of <see cref="NpcActive.teaseDialogueId"/>.</summary>
    public static int[] ParseFlirt(string entry) =>
        [.. entry.Split(',').Select(id => int.Parse(id, CultureInfo.InvariantCulture))];

    /// <summary>The closeness that a flirt brings. All flirts with a contact bring the same.</summary>
    public int GainOfFlirt(Npc npc) => life.NpcActions.GetNpcAcitve(npc, ActionName.Flirt) is { teaseDialogueId: [var entry, ..] }
        ? life.Closeness.GainOf(npc, ClosenessOf(RowsOf(ParseFlirt(entry))))
        : 0;

    /// <summary>
    /// Reveals the conditions of a flirt, a confession or the wedding, without using up the meeting. If they are met, the
    /// action itself can still be refused.
    /// </summary>
    public RomanceAnswer Preview(Npc npc, ActionName action)
    {
        var isMet = Conditions.Reveal(npc, RomanceConditionRules.AllOf(npc, action));
        if (action == ActionName.Marry && !isMet)
        {
            var textId = Conditions.IsMet(RomanceCondition.ListedCompany) ? Txt.NeedsHome : Txt.NeedsListing;
            return new RomanceDemand(life.GetCommonContentById(textId));
        }
        var lacksLantern = action == ActionName.Love && !Conditions.IsMet(RomanceCondition.Lantern);
        if (lacksLantern && life.NpcActions.GetNpcAcitve(npc, action) is { } row)
            return new RomanceDemand(life.NpcActions.GetDialogue(row.TreatDateFailId));

        var asksFirst = action == ActionName.Love || !isMet;
        if (asksFirst && QuestionOf(npc, action) is { } prompt) return new RomanceQuestion(prompt, isMet);
        return isMet ? new RomanceConsent() : Decline(Txt.NoFlirt);
    }

    /// <summary>Flirts, which uses up today's meeting.</summary>
    public RomanceAnswer Flirt(Npc npc)
    {
        npc.Interacted = true;
        if (life.NpcActions.GetNpcAcitve(npc, ActionName.Flirt) is not { } row) return Decline(Txt.NoFlirt);
        if (row.SuccessRate[0] < 0) return new RomanceRefusal(life.NpcActions.DrawDialogue(row.failId));
        if (row.teaseDialogueId.Length <= 1) return Decline(Txt.NoAnswerYet);

        var answer = Preview(npc, ActionName.Flirt);
        return answer is RomanceConsent ? StartFlirt(npc, row.teaseDialogueId) : answer;
    }

    /// <summary>Begins a confession, which uses up today's meeting. If the contact agrees, call <see cref="Confess"/>.</summary>
    public RomanceAnswer Love(Npc npc)
    {
        npc.Interacted = true;
        if (life.NpcActions.GetNpcAcitve(npc, ActionName.Love) is not { } row) return Decline(Txt.TooEarly);
        return life.NpcActions.RollRefusal(row) is { } words ? new RomanceRefusal(words) : Preview(npc, ActionName.Love);
    }

    /// <summary>Whether a contact pledges money on becoming a partner. Nobody does so a second time.</summary>
    public static bool BringsPledge(Npc npc) => npc.toRaise is not (PledgeState.Invests or PledgeState.PaidIn);

    /// <summary>Gives the lantern away and makes the contact a partner. Returns null if that is no longer possible.</summary>
    public FinishedConfession? Confess(Npc npc)
    {
        var isPossible = npc.gfState == RomanceState.None && Conditions.MeetsAll(npc, ActionName.Love);
        if (!isPossible || life.NpcActions.GetNpcAcitve(npc, ActionName.Love) is not { } row) return null;

        var courtship = life.GameData.AllCourtships.Find(npc.id)!;
        life.removePropById(GoodsId.LanternForTwo);
        npc.gfState = RomanceState.Together;
        var bringsPledge = BringsPledge(npc);
        if (bringsPledge) npc.toRaise = PledgeState.Invests;
        life.Letters.SendToPlayer(courtship.letterId);

        MeetingLine[] offer =
        [
            new(MeetingSpeaker.Player, life.GetCommonContentById(Txt.TakeTheOtherSide)),
            .. WordsAboutSpouse(npc),
            new(MeetingSpeaker.Friend, life.NpcActions.GetDialogue(row.dialogueId[0])),
        ];
        return new FinishedConfession(courtship.place, LinesOf(courtship.opening), offer, LinesOf(courtship.closing), bringsPledge);
    }

    /// <summary>
    /// With whom a contact shares the player: a partner with the spouse, and the spouse with the partner that the player has besides.
    /// Null for all others.
    /// </summary>
    public Npc? RivalOf(Npc npc) => npc.gfState switch
    {
        RomanceState.Together => life.PlayerData.npcs.Find(other => other.gfState == RomanceState.Married),
        RomanceState.Married => life.PlayerData.npcs.Find(other => other.gfState == RomanceState.Together),
        _ => null,
    };

    /// <summary>What is said in a confession before the answer if the player is married to somebody else.</summary>
    IEnumerable<MeetingLine> WordsAboutSpouse(Npc partner)
    {
        if (RivalOf(partner) is not { } spouse) yield break;
        var question = string.Format(life.GetCommonContentById(Txt.DoesSpouseKnow), life.GetContactNameById(spouse.id));
        yield return new MeetingLine(MeetingSpeaker.Friend, question, "think");
        yield return new MeetingLine(MeetingSpeaker.Player, life.GetCommonContentById(Txt.WillSayIt), "shy");
    }

    /// <summary>Whether the player has married this contact today, and so finds them at home at any hour.</summary>
    public bool IsOnWeddingDay(Npc npc) => npc.gfState == RomanceState.Married && npc.weddingDay == life.Today;

    /// <summary>Why the player cannot propose to anybody, or null.</summary>
    public Refusal? RefusalOfMarriage() => life.CheckMarried() ? Refusal.Of(Txt.AlreadyMarried) : null;

    /// <summary>Proposes, which uses up today's meeting. If the partner agrees, call <see cref="HoldWedding"/>.</summary>
    public RomanceAnswer Marry(Npc npc)
    {
        if (RefusalOfMarriage() is { } refusal) return new RomanceRefusal(refusal.TextFrom(life));
        npc.Interacted = true;
        return Preview(npc, ActionName.Marry);
    }

    /// <summary>
    /// Marries a partner, which takes no time. Returns the lines of the vows, or null if the wedding is no longer possible.
    /// </summary>
    public MeetingLine[]? HoldWedding(Npc npc)
    {
        if (npc.gfState != RomanceState.Together || RefusalOfMarriage() != null || !Conditions.MeetsAll(npc, ActionName.Marry)) return null;
        npc.gfState = RomanceState.Married;
        npc.weddingDay = life.Today;
        life.DoneMyTaskFollow_Once(TaskId.Guided.Marry, 0, 0);
        life.AutoSave();
        return LinesOf(life.GameData.AllCourtships.Find(npc.id)!.vows);
    }

    FinishedFlirt StartFlirt(Npc npc, string[] entries)
    {
        var flirts = entries.Select(ParseFlirt).ToArray();
        var firstLine = life.Random.DrawInTurn(flirts.Select(lineIds => lineIds[0]), life.PlayerData.heardLines);
        var rows = RowsOf(flirts.First(lineIds => lineIds[0] == firstLine));
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.Flirt, npc.id);
        var effect = default(StatChange);
        foreach (var row in rows)
        {
            if (row.changePro.Length > 1) effect += life.ApplyEventEffect(StatChange.FromColumn(row.changePro), Booking.Friends);
            if (row.itemId != 0) GiveItem(row);
        }
        var closeness = ClosenessOf(rows);
        var change = closeness == 0 ? null : life.Closeness.checkLock(npc, closeness, CloseSource.Meeting);

        var hours = rows.Select(row => row.time).DefaultIfEmpty().Max() - life.PlayerData.hour;
        if (hours > 0) life.ChangeDate(0, 0, 0, hours, 0);
        return new FinishedFlirt([.. rows.Select(LineOf)], effect, change);
    }

    void GiveItem(CommentDialogue row)
    {
        if (row.itemType == GiftOfGoods && life.GetGoodsDataById(row.itemId) != null) life.GiveGoods(row.itemId, 1);
        else if (row.itemType == GiftOfBook) life.buyBookById(row.itemId);
    }

    // The closeness goes to the flirt partner, whichever contact a line names.
    static int ClosenessOf(CommentDialogue[] rows) => rows.Where(row => row.effectNpcId != 0).Sum(row => row.close);

    RomanceRefusal Decline(int textId) => new(life.GetCommonContentById(textId));

    ActivePre? QuestionOf(Npc npc, ActionName action) => life.NpcActions.QuestionsOf(npc, action).FirstOrDefault();

    CommentDialogue[] RowsOf(int[] ids) =>
        [.. ids.Select(id => life.GameData.AllCommentDialogues.Find(id)).OfType<CommentDialogue>()];

    MeetingLine[] LinesOf(int[] ids) => [.. RowsOf(ids).Select(LineOf)];

    MeetingLine LineOf(CommentDialogue row)
    {
        var speaker = row.diaLOR switch
        {
            ContactSpeaks => MeetingSpeaker.Friend,
            PlayerSpeaks => MeetingSpeaker.Player,
            _ => MeetingSpeaker.Narrator,
        };
        return new MeetingLine(speaker, life.GameData.Pick(row.dialogue, row.dialogue_cht, row.dialogue_eng), row.gesture)
        {
            Reaction = row.reaction,
            Picture = row.image == NoImage ? row.picture : $"goods/{row.image}",
            Answers = row.options.Length > 1 ? [.. row.options.Select(id => life.GetCommonContentById(id))] : null,
        };
    }

    static class Txt
    {
        public const int NoFlirt = 11331;
        public const int NoAnswerYet = 11332;
        public const int TooEarly = 11336;
        public const int TakeTheOtherSide = 11346;
        public const int NeedsListing = 15233;
        public const int NeedsHome = 15234;
        public const int AlreadyMarried = 15362;
        public const int DoesSpouseKnow = 742360;
        public const int WillSayIt = 742361;
    }
}
