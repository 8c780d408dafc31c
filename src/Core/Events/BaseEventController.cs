namespace LanternStreet.Core.Events;

/// <summary>
/// Plays the events of the company and of the landlady. <see cref="CompanyEventQueue"/> queues them, and
/// <see cref="CompanyEventEffects"/> applies the step on which each ends.
/// </summary>
public sealed class BaseEventController(DataManager life) : EventSource(life)
{
    /// <summary>The <see cref="BaseEventDialog.npcId"/> that stands for the game company's current assistant.</summary>
    const int AssistantSpeaker = -3;

    // Values of BaseEvent.conditionId that name no row.
    const int FundsCoverRent = -1;
    const int CashCoversRent = -2;

    // Values of BaseEvent.extra, and of extraPara for a ceremony or a change of the background.
    internal const int ShowsPicture = 1;
    const int OpensCeremony = 2;
    const int ChangesBackground = 3;
    const string ToCafe = "coffee";
    const string AnnualMeeting = "AnnualMeeting";
    const string Listing = "companyListing";
    const string ServerSheet = "BusinessCompanyServer";

    /// <summary>The <see cref="BaseEvent.rewardType"/> that gives a good.</summary>
    const int RewardOfGoods = 4;

    /// <summary>
    /// Whether an event that cannot wait until tomorrow is due in the current scene, such as the demand for the rent, or the annual meeting in
    /// the office.
    /// </summary>
    internal bool HasUrgentEvent => Life.CompanyEventQueue.checkCompanyRent() || DueRules(isArrival: false).Any(rule => rule.canWait == 0)
        || (Life.AnnualMeeting.IsDue && Life.Trips.WouldGetIn(PlaceId.GameCompany));

    /// <summary>The first queued event that may begin in the current scene, or null.</summary>
    /// <param name="isArrival">Whether the scene has just begun. Only then is an event due that stays in the queue.</param>
    public EventStart? CheckTriggerEvent(bool isArrival)
    {
        // Nothing comes between the player and a week that is paid for. It waits until the owner leaves.
        if (IsInOffice && Life.WorkWeek.IsRunning) return null;
        if (Life.CompanyEventQueue.checkCompanyRent()) return triggerPhoneRentEvent();
        return DueRules(isArrival).FirstOrDefault() is { } rule
            ? new EventStart(EventKind.Company, Life.CompanyEventQueue.FirstStepOf(rule), rule.id)
            : null;
    }

    IEnumerable<BaseEventControl> DueRules(bool isArrival)
    {
        foreach (var rule in Life.CompanyEventQueue.WaitingRulesIn(Life.senceNow.id))
        {
            if (rule.del != 1 && !isArrival) continue;
            if (rule.canWait == 1 && !Life.EventPace.HasRoom) continue;
            if (rule.canWait == 2 && Life.EventPace.HasEventToday) continue;
            if (BaseEventControlId.IsFromLandlady(rule.id) && Player.hasHome) continue;
            if (Life.CompanyEventQueue.IsPutOff(rule.id) || WaitsForNextVisit(rule)) continue;

            // A call waits until the player has a phone, and holds up nothing else. The landlady knocks instead.
            var head = Tables.AllBaseEvents.Find(Life.CompanyEventQueue.FirstStepOf(rule));
            if (head != null && !HasPossibleAnswer(head)) continue;

            // Whoever cannot pay for a larger office could only decline it, and would lose the offer.
            if (head != null && CompanyEventQueue.IsOfficeOffer(head.id) && RefusalOfAnswer(head.id, answer: 0) != null) continue;
            var isCall = head is { mode: (int)StepMode.Phone, id: not BaseEventId.HomeRentDue };
            if (!isCall || Life.checkPhone()) yield return rule;
        }
    }

    /// <summary>Whether an event would close the company, and the owner was not told so at the door.</summary>
    bool WaitsForNextVisit(BaseEventControl rule) => CompanyEventQueue.IsYearlyPayment(rule)
        && Life.AnnualMeeting.ClosesOnArrival && !Life.Studio.Visit.EndsCompany;

    public static EventStart triggerPhoneRentEvent() => new(EventKind.Company, BaseEventId.OfficeRentDue);

    public static EventStart triggerServerWarnEvent() => new(EventKind.Company, BaseEventId.ServerWarning);

    public static EventStart triggerExpressEvent() => new(EventKind.Company, BaseEventId.ParcelPrices);

    public static EventStart triggerBuyServerEvent() => new(EventKind.Company, BaseEventId.ServerOffer);

    /// <summary>
    /// Whether a step asks nothing, or has an answer that can be given. Where each answer has a price, an event waits until the company
    /// can pay one, because it would close the company.
    /// </summary>
    bool HasPossibleAnswer(BaseEvent step) => (StepEnding)step.eventType != StepEnding.Answers
        || step.nextEventId.Where((_, answer) => RefusalOfAnswer(step.id, answer) == null).Any();

    /// <summary>The reason why an answer cannot be given, or null. What it costs must not close the company.</summary>
    internal Refusal? RefusalOfAnswer(int stepId, int answer)
    {
        var nextId = RequireRow(Tables.AllBaseEvents, stepId).nextEventId.ElementAtOrDefault(answer);
        if (Tables.AllBaseEvents.Find(nextId) is not { } next) return null;
        var missing = Life.CompanyAccount.MissingFor(-CompanyEventEffects.FundsChangeOf(next));
        return missing > 0 ? Refusal.Of(Txt.FundsMissing).With($"{missing:#,0}") : null;
    }

    internal override void Begin(RunningEvent run)
    {
        if (Tables.AllBaseEventControls.Find(run.triggerId) is { del: 1 })
            Life.CompanyEventQueue.RemoveWaitingBaseEvent(run.triggerId);
    }

    internal override EventStep ReadStep(RunningEvent run)
    {
        var row = RequireRow(Tables.AllBaseEvents, run.stepId);
        var presentation = PresentationOf((StepMode)row.mode);
        var rows = ReadLinkedLines(Tables.AllBaseEventDialogs, row.dialogId, line => line.nextID);
        var comesInPerson = presentation == Presentation.Phone && !Life.checkPhone();
        return new EventStep(row.id, comesInPerson ? Presentation.FaceToFace : presentation, rows.ConvertAll(ReadLine))
        {
            Prompt = PromptOf(row),
            Place = row.place == "" ? run.place : row.place,
            Picture = row.picture,
            PopupPicture = row.extra == ShowsPicture ? row.extraPara : "",
            CallsOut = (StepMode)row.mode == StepMode.CallsOut,
        };

        EventLine ReadLine(BaseEventDialog line)
        {
            if (line.secondAssistantLine > 0 && Life.Studio.AssistantId == ContactId.Guide)
                line = RequireRow(Tables.AllBaseEventDialogs, line.secondAssistantLine);
            var words = PickWording(Tables.AllBaseEventDialogs, line, line.alternatives);
            var text = Life.GetBaseEventDialogContent(words);
            var isNarrated = presentation == Presentation.Narration || line.diaLOR == (int)LineSpeaker.Narrator;
            var number = presentation == Presentation.Phone ? Life.Homes.PriceOfCurrentHome : 0;
            if (isNarrated || line.textReplaceID != 0) text = Life.ReplaceTextLogic(line.textReplaceID, text, number);
            var contactId = line.npcId == AssistantSpeaker ? Life.Studio.AssistantId : line.npcId;
            return EventLine.From(words, line.id, line.diaLOR, contactId, text, words.content_eng);
        }
    }

    internal override void EnterStep(RunningEvent run)
    {
        var row = RequireRow(Tables.AllBaseEvents, run.stepId);
        Life.CompanyEventQueue.AddTriggeredBaseEventTrendID(row);
        if (row.id == BaseEventId.HomeRentDue) Player.payRent = false;
        if (row.extra == ChangesBackground) run.place = row.extraPara == ToCafe ? CafePlace : "";
        CheckAssistant(row.id);
    }

    internal override int LeaveStep(RunningEvent run, EventStep step, StepResult result, EventReport report)
    {
        var row = RequireRow(Tables.AllBaseEvents, run.stepId);
        if ((StepMode)row.mode == StepMode.Bankruptcy)
        {
            report.LeavesBuilding = IsInOffice;
            Life.CompanyAccount.CloseCompany();
            return 0;
        }
        var branch = TestsRent(row)
            ? (row.conditionId == FundsCoverRent ? checkCompanyFunds() : checkRent())
            : BranchOf((StepEnding)row.eventType, row.conditionId, step, result);
        var nextId = RequireBranch(row.nextEventId, branch);
        if (nextId == 0) endDialogLogic(row, report);
        return nextId;
    }

    internal override void Abort(RunningEvent run)
    {
        Player.waitingBaseEvents.RemoveAll(ruleId => ruleId == run.triggerId);

        // The demand for the office's rent is not queued, and would be due again at once.
        if (run.triggerId != 0 || !Life.CompanyEventQueue.checkCompanyRent()) return;
        Player.gameCompanyBase.payRent = true;
        Player.businessCompanyBase.payRent = true;
    }

    EventPrompt? PromptOf(BaseEvent row)
    {
        if (TestsRent(row)) return null;
        var prompt = PromptOf((StepEnding)row.eventType, row.optionIds, row.conditionId);
        if (prompt is not AnswerPrompt answers) return prompt;
        var leadsToListing = Tables.AllBaseEvents.Find(row.nextEventId.FirstOrDefault()) is { extra: OpensCeremony, extraPara: Listing };
        return answers with
        {
            FundsForNextOffice = CompanyEventQueue.IsOfficeOffer(row.id) ? Life.CompanyEventQueue.FundsForNextOffice : null,
            CostsSalaries = row.nextEventId.Any(CostsSalaries),
            DaysAway = leadsToListing ? ListingRules.DaysOfPreparation : 0,
            NewStaff = Life.Studio.IsOpen ? [.. row.nextEventId.SelectMany(StaffAddedIn)] : [],
            ShareForSale = Life.Studio.IsOpen ? ShareSoldAfter(row.nextEventId.FirstOrDefault()) : 0,
        };
    }

    IEnumerable<Staff> StaffAddedIn(int stepId) =>
        Tables.AllBaseEvents.Find(stepId)?.addStaff.Select(id => Tables.AllStaffs.Find(id)).OfType<Staff>() ?? [];

    /// <summary>The share that an investor gets in a step, or in those that follow it without a question.</summary>
    int ShareSoldAfter(int stepId) => Tables.AllBaseEvents.Find(stepId) switch
    {
        { dilutedShares: [var share, _] } => share,
        { nextEventId: [var next] } => ShareSoldAfter(next),
        _ => 0,
    };

    /// <summary>Whether the online shop can pay for a step, but not for the salaries after it.</summary>
    bool CostsSalaries(int stepId)
    {
        if (!Life.OnlineShop.IsOpen || Tables.AllBaseEvents.Find(stepId) is not { } step) return false;
        var cost = -CompanyEventEffects.FundsChangeOf(step);
        return cost > 0 && Life.CompanyAccount.MissingFor(cost) == 0 && !Life.ShopReports.WouldSurvive(cost);
    }

    bool IsInOffice => Life.senceNow.id is PlaceId.OnlineShop or PlaceId.GameCompany;

    long Fans => Player.myCompanyType switch
    {
        CompanyType.GameCompany => Player.gameCompanyBase.fans,
        CompanyType.OnlineShop => Player.businessCompanyBase.fans,
        _ => 0,
    };

    static bool TestsRent(BaseEvent row) =>
        (StepEnding)row.eventType == StepEnding.Condition && row.conditionId is FundsCoverRent or CashCoversRent;

    int checkCompanyFunds() =>
        Player.myCompanyType != CompanyType.None && Life.CompanyAccount.Funds >= Life.CompanyAccount.Rent ? 1 : 0;

    int checkRent() => Player.money >= Life.Homes.PriceOfCurrentHome ? 1 : 0;

    CompanyCeremony? HoldCeremony(string name) => Player.myCompanyType != CompanyType.GameCompany ? null : name switch
    {
        AnnualMeeting => Life.AnnualMeeting.Hold(),
        Listing => Life.Listing.List(),
        _ => null,
    };

    void CheckAssistant(int stepId)
    {
        var company = Player.gameCompanyBase;
        company.AssistantStatus = stepId switch
        {
            BaseEventId.FirstAssistantJoins => AssistantState.FirstWorks,
            BaseEventId.FirstAssistantLeaves => AssistantState.FirstHasLeft,
            BaseEventId.SecondAssistantJoins => AssistantState.SecondWorks,
            _ => company.AssistantStatus,
        };
    }

    void endDialogLogic(BaseEvent row, EventReport report)
    {
        ChangeDateByList(row.changeDate);
        var hadCompany = Player.myCompanyType != CompanyType.None;
        var (fundsBefore, fansBefore, leaderBefore) = (Life.CompanyAccount.Funds, Fans, Player.Attributes.Leader);
        var team = Player.gameCompanyBase.staffs.ConvertAll(staff => (Staff: staff, staff.hp, staff.mp, staff.loyalty));
        report.CompanyLossText = Life.CompanyEventEffects.rewardLogic(row);
        report.Tips.AddRange(Player.gameCompanyBase.staffs.Skip(team.Count).Select(Welcome));
        if (team.Count > 0)
        {
            report.TeamChange = new TeamChange(
                team.Max(before => before.Staff.hp - before.hp),
                team.Max(before => before.Staff.mp - before.mp),
                team.Max(before => before.Staff.loyalty - before.loyalty));
        }
        report.Change += new StatChange(Money: (int)row.money, Attributes: new Attributes(Leader: Player.Attributes.Leader - leaderBefore));
        if (Player.myCompanyType != CompanyType.None)
            report.CompanyChange = new CompanyChange(Life.CompanyAccount.Funds - fundsBefore, Fans - fansBefore);
        if (row.extra == OpensCeremony) report.Ceremony = HoldCeremony(row.extraPara);
        if (row.extraPara == ServerSheet) Life.OnlineShop.Visit.WantsServers = true;
        if (row.rewardType == RewardOfGoods) report.Gifts.Add(GiftOf(row.rewardValue));
        if (row.id == BaseEventId.HomeRentUnpaid) Life.Homes.RemindOfRent();
        if (row.id == BaseEventId.Eviction && Life.Pets.NeedOfHome is { } need) report.Tips.Add(need);

        // A studio without funds tells of its end in the office.
        var hasLostOffice = hadCompany && Player.myCompanyType == CompanyType.None
            && (Life.senceNow.id == PlaceId.OnlineShop || report.CompanyLossText != null);
        report.LeavesBuilding = hasLostOffice || (row.id == BaseEventId.Eviction && Life.IsAtHome);
    }

    /// <summary>Says who has joined the game company, and what they earn.</summary>
    string Welcome(GameCompanyStaff staff) =>
        string.Format(Life.GetCommonContentById(Txt.HasJoined), Life.Staff.getStaffName(staff.Id), staff.salary);

    static class Txt
    {
        public const int HasJoined = 769903;
        public const int FundsMissing = 770006;
    }
}
