namespace LanternStreet.Core.Events;

/// <summary>
/// The stories at home and in the street. <see cref="PlayerData.triggerEventList"/> holds those that are still to come; the first
/// one that fits the place, the time and the player's state is due.
/// </summary>
public class StoryEventController(DataManager life) : EventSource(life)
{
    // Values of StoryEvent.extra.
    internal const int ShowsPicture = 2;
    internal const int LoadsScene = 3;

    /// <summary>The names under which the statistics record the first steps of some stories.</summary>
    static readonly Dictionary<int, string> Milestones = new()
    {
        [StoryEventId.Kite] = "#Maomao",
        [StoryEventId.EndlessNoodle] = "#Liangxiaoxiao",
        [StoryEventId.Radio] = "#Qingqing",
        [StoryEventId.FirstQueue] = "#Baifumei",
        [StoryEventId.TeaLady] = "#Investor9",
        [StoryEventId.Angler] = "#Investor7",
        [StoryEventId.Windmill] = "#Investor16",
    };

    /// <summary>The contacts who stand in the current scene and wait for a click, each with the story that it begins.</summary>
    public IEnumerable<(int ContactId, EventStart Story)> WaitingContacts => Player.triggerEventList
        .Where(trigger => WaitsForClick(trigger) && Fits(trigger))
        .DistinctBy(trigger => trigger.clickNpc)
        .Select(trigger => (trigger.clickNpc, StartOf(trigger)));

    /// <summary>
    /// The story that is due now, or null. Those that can wait come last, and of them first those that no later year brings. Without a
    /// phone, a call holds up the stories after it.
    /// </summary>
    public EventStart? checkTrigger()
    {
        if ((FindDue(canWait: false).FirstOrDefault() ?? FindWaiting()) is not { } due) return null;
        var isCall = Tables.AllStoryEvents.Find(due.eventHeadID) is { mode: (int)StepMode.Phone };
        return isCall && !Life.checkPhone() ? null : StartOf(due);
    }

    /// <summary>The festival of this day, which comes every year, until its hour is over. Null on other days.</summary>
    internal EventControl? FestivalToday => Player.triggerEventList.Find(trigger =>
        trigger is { repeatTrigger: 1, days: [not 0, ..], time: [_, var lastHour] } && FitsDay(trigger) && Player.hour <= lastHour);

    /// <summary>Whether a festival begins now, in the current scene.</summary>
    public bool IsFestivalDue => FestivalToday is { } festival && FitsPlace(festival);

    /// <summary>The story that is told when the player uses a good, or null.</summary>
    public static EventStart? StoryOf(Shop good) => good.storyId == 0 ? null : new EventStart(EventKind.Story, good.storyId);

    /// <summary>Whether a week task needs no story, or one that has not been told yet.</summary>
    internal bool CanTellFor(int weekTaskId)
    {
        return Player.triggerEventList.Exists(WaitsForTask) || !Tables.AllEventControls.Any(WaitsForTask);

        bool WaitsForTask(EventControl trigger) => trigger.triggerType == StoryTrigger.WeekTask && trigger.para2 == weekTaskId;
    }

    internal override EventStep ReadStep(RunningEvent run)
    {
        var row = RequireRow(Tables.AllStoryEvents, run.stepId);
        var lines = ReadLinkedLines(Tables.AllStoryDialogues, row.dialogueId, line => line.nextID).ConvertAll(ReadLine);
        return new EventStep(row.id, PresentationOf((StepMode)row.mode), lines)
        {
            Prompt = PromptOf(row),
            Place = row.place,
            Picture = row.picture,
            PopupPicture = row.extra == ShowsPicture ? row.extraPara : "",
        };
    }

    internal override void EnterStep(RunningEvent run)
    {
        if (!Player.triggeredStoryEventIDList.Contains(run.stepId)) Player.triggeredStoryEventIDList.Add(run.stepId);
        if (run.stepId == StoryEventId.HouseTicket && Player.AgentHouseTicket == 0)
            Player.AgentHouseTicket = HouseTicketWheel.Offered;
        WeekTask_Check(run);
        Life.NewspaperArticles.NoteStoryStep(run.stepId);
    }

    internal override int LeaveStep(RunningEvent run, EventStep step, StepResult result, EventReport report)
    {
        var row = RequireRow(Tables.AllStoryEvents, run.stepId);
        rewardLogic(run, row, report);
        if (row.extra == LoadsScene) report.NextScene = row.extraPara;
        var nextId = RequireBranch(row.nextEventId, BranchOf((StepEnding)row.eventType, row.conditionID, step, result));
        if (nextId != 0) return nextId;

        if (Player.triggerEventList.Exists(trigger => trigger.id == run.triggerId && trigger.repeatTrigger == 1)) Player.lastFestivalDay = Life.Today;
        Player.triggerEventList.RemoveAll(trigger => trigger.id == run.triggerId && trigger.repeatTrigger == 0);
        ChangeDateByList(row.changeDate);
        return 0;
    }

    internal override void Abort(RunningEvent run) => Player.triggerEventList.RemoveAll(trigger => trigger.id == run.triggerId);

    private protected virtual void rewardLogic(RunningEvent run, StoryEvent row, EventReport report)
    {
        if (row.jobAwardId > 0) Life.ChangeMyJobAwardStatusById(row.jobAwardId, row.jobAwardStatus);
        if (row.rewardID == 0) return;
        var reward = RequireRow(Tables.AllRewards, row.rewardID);
        var text = Life.GetRewardDes(reward.id);
        Life.GetReward(reward.id);
        if (text == "") return;
        if (row.changeDate is [_, _, _, > 0 and var hours, _]) text = string.Format(Life.GetCommonContentById(Txt.TimeTaken), hours, text);
        var icon = Life.GetRewardIcon(reward.id);

        // What the player has learnt is no present that could be looked for in the backpack.
        if (icon == "" && reward is { cerId: 0, raise: < 0 }) report.Tips.Add(text);
        else report.Gifts.Add(new EventGift(text, icon) { Certificate = Tables.AllCertificates.Find(reward.cerId) });
    }

    EventPrompt? PromptOf(StoryEvent row)
    {
        var prompt = PromptOf((StepEnding)row.eventType, row.optionIds, row.conditionID);
        return prompt is AnswerPrompt answers ? answers with { Hours = row.nextEventId.Max(HoursOf) } : prompt;
    }

    /// <summary>The hours that a story takes if it goes on with this step and asks nothing more.</summary>
    int HoursOf(int stepId) => Tables.AllStoryEvents.Find(stepId) switch
    {
        { nextEventId: [0], changeDate: [_, _, _, var hours, _] } => hours,
        { nextEventId: [var next] } => HoursOf(next),
        _ => 0,
    };

    IEnumerable<EventControl> FindDue(bool canWait, bool isLaterToday = false)
    {
        // Years pass almost twice as fast if this is not asked for each story.
        var isMarried = Player.npcs.Exists(npc => npc.gfState == RomanceState.Married);
        return Player.triggerEventList.Where(trigger =>
            trigger.canWait == 1 == canWait
            && (isMarried || trigger.triggerType is not (StoryTrigger.Married or StoryTrigger.SecondLove))
            && !WaitsForClick(trigger)
            && (isLaterToday ? IsLaterToday(trigger) : FitsPlace(trigger)) && FitsDay(trigger) && FitsPlayer(trigger));
    }

    /// <summary>
    /// The story that has waited for a day on which nothing else happens, or null. Most also wait until the week has room. One that no later
    /// year brings does not, because its season could end first.
    /// </summary>
    EventControl? FindWaiting()
    {
        var isDayTaken = Life.FirstEvening.IsTonight || Life.EventPace.HasEventToday || Life.CompanyEvents.HasUrgentEvent
            || FindDue(canWait: false, isLaterToday: true).Any();
        if (isDayTaken) return null;
        var first = FindDue(canWait: true).MaxBy(trigger => trigger.year);
        return first is { year: > 0 } || Life.EventPace.HasRoom ? first : null;
    }

    static EventStart StartOf(EventControl trigger) => new(EventKind.Story, trigger.eventHeadID, trigger.id);

    static bool WaitsForClick(EventControl trigger) =>
        trigger.clickNpc != 0 && trigger.triggerType is StoryTrigger.AfterStep or StoryTrigger.WeekTask;

    bool Fits(EventControl trigger) => FitsPlace(trigger) && FitsDay(trigger) && FitsPlayer(trigger);

    bool FitsPlayer(EventControl trigger) => trigger.triggerType switch
    {
        StoryTrigger.Nothing => true,
        // Never on the same day. On the first day of a season both can be due, and one speaks of last year.
        StoryTrigger.AfterStep => Player.triggeredStoryEventIDList.Contains(trigger.para1) && !Life.EventPace.HasEventToday,
        StoryTrigger.WeekTask => Life.GetMyWeekTaskStatusById(trigger.para2) == trigger.para1,
        StoryTrigger.Hearts => HasHeartsFor(trigger),
        StoryTrigger.OwnsHome => Player.hasHome && Player.myHouse.id >= trigger.para1,
        StoryTrigger.OwnsNoHome => !Player.hasHome,
        StoryTrigger.Married => FindSpouse(trigger.para1) is { weddingDay: > 0 and var day } && Life.Today >= day + trigger.para2,
        StoryTrigger.SecondLove => FindSpouse(trigger.para1) != null && Player.npcs.Exists(npc => npc.gfState == RomanceState.Together),
        _ => false,
    };

    /// <summary>Whether a story can begin in the current scene at this hour.</summary>
    bool FitsPlace(EventControl trigger) => trigger.senceID.Contains(Life.senceNow.id)
        && (trigger.time is not [not 0 and var firstHour, var lastHour] || (Player.hour >= firstHour && Player.hour <= lastHour));

    /// <summary>Whether a story can still come today, also one of a certain date that is already due, but in another place.</summary>
    bool IsLaterToday(EventControl trigger) => trigger.time is [var firstHour, var lastHour]
        && (firstHour > Player.hour || (lastHour > Player.hour && trigger.days is [not 0, ..]));

    bool FitsDay(EventControl trigger) =>
        Player.mode is Mode.富人 or Mode.平民
        && (trigger.playerMode == 0 || trigger.playerMode == (int)Player.mode)
        && (trigger.year == 0 || trigger.year == Player.year)
        && (trigger.month == 0 || trigger.month == Player.month)
        && (trigger.days is [] or [0, ..] || trigger.days.Contains(Player.day))
        && (trigger.repeatTrigger == 0 || Player.lastFestivalDay != Life.Today);

    bool HasHeartsFor(EventControl trigger) =>
        Life.GetNpcById(trigger.para1) is { } npc && !NpcActionRules.HasTurnedAway(npc) && npc.Level >= trigger.para2;

    /// <summary>The player's spouse, if that is this contact. The id 0 stands for anybody.</summary>
    Npc? FindSpouse(int contactId) =>
        Player.npcs.Find(npc => npc.gfState == RomanceState.Married && (contactId == 0 || contactId == npc.id));

    EventLine ReadLine(StoryDialogue row)
    {
        var words = PickWording(Tables.AllStoryDialogues, row, row.alternatives);
        var text = FillPlaceholders(row.textReplaceID, Life.GetStoryDialogueContent(words));
        return EventLine.From(words, row.id, row.diaLOR, row.npcID, text, words.content_eng);
    }

    /// <summary>Advances the week task of a story. It is the one that the story's trigger waits for.</summary>
    void WeekTask_Check(RunningEvent run)
    {
        var trigger = Tables.AllEventControls.FirstOrDefault(row =>
            row.eventHeadID == run.stepId && row.triggerType == StoryTrigger.WeekTask);

        // A story that leads back to its first step counts once.
        if (trigger == null || Life.CheckMyWeekTaskFinished(trigger.para2)) return;
        Life.SyncMyWeekTaskById(trigger.para2, 1);
        if (Milestones.TryGetValue(run.stepId, out var milestone)) Life.Shell.TrackEvent(milestone);
    }

    static class Txt
    {
        /// <summary>{0} is the number of hours, and {1} what they have brought.</summary>
        public const int TimeTaken = 755008;
    }
}
