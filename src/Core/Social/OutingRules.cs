namespace LanternStreet.Core.Social;

/// <summary>Treats and dates, together called outings. The player invites a contact and proposes one of five kinds.</summary>
public sealed class OutingRules(DataManager life)
{
    // The ids of OutingKind: first the treats, then the dates.
    const int TreatKindCount = 5;
    const int DateKindCount = 20;
    const int DateKindsOffered = 5;

    PlayerData Player => life.PlayerData;

    /// <summary>All kinds of <see cref="ActionName.Treat"/> or of <see cref="ActionName.Date"/>.</summary>
    public static IEnumerable<int> KindsOf(ActionName action) =>
        action == ActionName.Treat ? Enumerable.Range(0, TreatKindCount) : Enumerable.Range(TreatKindCount, DateKindCount);

    /// <summary>The cost and the effect of a kind. All texts of a treat kind have the same.</summary>
    public OutingTerms TermsOf(int kind)
    {
        if (!IsTreat(kind)) return TermsOf(life.GameData.AllDateEvents.Find(kind)!);
        var textId = life.GameData.AllTreats.SelectMany(treat => treat.TextsOf(kind)).First();
        return TermsOf(life.GameData.AllTreatTexts.Find(textId)!);
    }

    /// <summary>The price of the cheapest kind of an action.</summary>
    public int LowestPriceOf(ActionName action) => KindsOf(action).Min(kind => TermsOf(kind).Price);

    /// <summary>The price of the most expensive kind of an action.</summary>
    public int HighestPriceOf(ActionName action) => KindsOf(action).Max(kind => TermsOf(kind).Price);

    /// <summary>Today's kinds and the question before a first date, without using up the meeting.</summary>
    public OutingInvitation Preview(Npc npc, ActionName action)
    {
        if (action == ActionName.Treat) return new OutingInvitation(null, [.. KindsOf(action)]);
        var question = npc.dateNum == 0 ? FirstDateQuestion(npc) : null;
        var meetsCondition = life.RomanceConditions.Reveal(npc, RomanceConditionRules.AllOf(npc, action));
        if (npc.offeredDates.Count == 0)
            npc.offeredDates.AddRange(life.getNumbersInRange(TreatKindCount, DateKindCount, DateKindsOffered));
        return new OutingInvitation(null, meetsCondition ? [.. npc.offeredDates] : [], question, meetsCondition);
    }

    /// <summary>Proposes a treat, which uses up today's meeting.</summary>
    public OutingInvitation Treat(Npc npc) => Invite(npc, ActionName.Treat, Txt.NoTreatToday);

    /// <summary>Proposes a date, which uses up today's meeting.</summary>
    public OutingInvitation Date(Npc npc) => Invite(npc, ActionName.Date, Txt.NoDateToday);

    /// <summary>Why the player cannot propose a kind now, or null.</summary>
    public Refusal? RefusalOf(int kind)
    {
        var row = life.GameData.AllOutingKinds.Find(kind)!;
        if (!row.IsPossibleAt(Player.hour))
            return Refusal.Of(Txt.OnlyBetween).With($"{row.hours[0]}:00–{(row.hours[1] + 1) % DataManager.HoursPerDay}:00");
        return Player.money < TermsOf(kind).Price ? Refusal.NoMoney : null;
    }

    /// <summary>Proposes a kind after an accepted invitation, and goes out if the contact likes it.</summary>
    public OutingResult Choose(Npc npc, int kind)
    {
        var row = life.NpcActions.GetNpcAcitve(npc, IsTreat(kind) ? ActionName.Treat : ActionName.Date)!;
        if (!KindsAcceptedBy(life.GetContactById(npc.id)!).Contains(kind))
        {
            if (!npc.declinedOutings.Contains(kind)) npc.declinedOutings.Add(kind);
            life.AutoSave();
            return new DeclinedOuting(life.NpcActions.GetDialogue(row.TreatDateFailId));
        }

        var (sceneId, lines, terms) = IsTreat(kind) ? StartTreat(npc, kind) : StartDate(npc, kind);
        var effect = default(StatChange);
        CloseChange? change = null;
        life.SaveAfter(() =>
        {
            if (!npc.unlockDateTypes.Contains(sceneId)) npc.unlockDateTypes.Add(sceneId);
            life.Likings.Learn(npc, new Liking(LikingKind.Outing, kind));
            life.OpenCashFlow();
            effect = life.ApplyEventEffect(terms.Effect, Booking.Friends);
            change = life.Closeness.checkLock(npc, row.changeClose, CloseSource.Meeting);
            npc.gfDays = 0;
            life.resetletterDays(npc.id);
            life.ChangeDate(0, 0, 0, terms.Hours, 0);
        });
        return new FinishedOuting(life.GameData.AllOutingKinds.Find(kind)!, lines, terms with { Effect = effect }, change);
    }

    internal IEnumerable<int> KindsAcceptedBy(Contact contact)
    {
        var treat = life.GameData.AllTreats.Find(contact.id);
        return KindsOf(ActionName.Treat).Where(kind => treat?.TextsOf(kind).Length > 0).Concat(contact.datePres);
    }

    static bool IsTreat(int kind) => kind < TreatKindCount;

    static OutingTerms TermsOf(TreatText treat) => new(treat.Effect, treat.costTime);

    static OutingTerms TermsOf(DateEvent date) => new(date.Effect, date.costTime);

    OutingInvitation Invite(Npc npc, ActionName action, int notOfferedTextId)
    {
        npc.Interacted = true;
        if (life.NpcActions.GetNpcAcitve(npc, action) is not { } row) return new(life.GetCommonContentById(notOfferedTextId), []);
        return life.NpcActions.RollRefusal(row) is { } words ? new(words, []) : Preview(npc, action);
    }

    // A contact with two questions asks the second after a first present. Who has declined a kind of date asks again before the next.
    ActivePre? FirstDateQuestion(Npc npc)
    {
        var questions = life.NpcActions.QuestionsOf(npc, ActionName.Date);
        var question = npc.giftNum > 0 ? questions.LastOrDefault() : questions.FirstOrDefault();
        var isRepeated = npc.declinedOutings.Exists(kind => !IsTreat(kind));
        return question is { again: not "" } && isRepeated ? AskedAgain(question) : question;
    }

    static ActivePre AskedAgain(ActivePre question) => question with
    {
        content = question.again,
        content_cht = question.again_cht,
        content_eng = question.again_eng,
        option1True = question.againTrue,
        option1True_cht = question.againTrue_cht,
        option1True_eng = question.againTrue_eng,
    };

    (int SceneId, MeetingLine[] Lines, OutingTerms Terms) StartTreat(Npc npc, int kind)
    {
        npc.treatNum++;
        if (kind == OutingKindId.MidnightSnack)
        {
            life.SyncMyWeekTaskById(TaskId.Week.TreatToMidnightSnack, 1);
            life.DoneMyTaskFollow_Repeat(TaskId.Guided.TreatToMidnightSnack, 0);
        }
        var textIds = life.GameData.AllTreats.Find(npc.id)!.TextsOf(kind);
        var treat = life.GameData.AllTreatTexts.Find(life.Random.DrawInTurn(textIds, npc.playedScenes))!;
        var opening = life.GameData.Pick(treat.content, treat.content_cht, treat.content_eng);
        return (treat.Id, SceneOf(npc, opening, treat.lines), TermsOf(treat));
    }

    (int SceneId, MeetingLine[] Lines, OutingTerms Terms) StartDate(Npc npc, int kind)
    {
        npc.dateNum++;
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.Date, npc.id);
        var date = life.GameData.AllDateEvents.Find(kind)!;
        var opening = life.GameData.Pick(date.content, date.content_cht, date.content_eng);
        return (kind, SceneOf(npc, opening, date.lines), TermsOf(date));
    }

    MeetingLine[] SceneOf(Npc npc, string opening, int[] lineIds) =>
    [
        new(MeetingSpeaker.Narrator, opening),
        .. from id in lineIds
           let line = life.GameData.AllOutingLines.Find(id)!
           where line.onlyWith == 0 || line.onlyWith == npc.id
           let text = life.GameData.Pick(line.content, line.content_cht, line.content_eng)
           select new MeetingLine((MeetingSpeaker)line.speaker, text, line.animation),
    ];

    static class Txt
    {
        public const int NoTreatToday = 11334;
        public const int NoDateToday = 11335;
        public const int OnlyBetween = 741003;
    }
}
