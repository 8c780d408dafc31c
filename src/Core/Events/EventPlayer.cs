namespace LanternStreet.Core.Events;

/// <summary>
/// Plays the events of every <see cref="EventKind"/>, one line at a time. The position is saved in
/// <see cref="PlayerData.runningEvent"/> and moves together with each effect, so a life that is saved at any line continues
/// there and gets nothing twice. A call that does not fit the current page does nothing.
/// </summary>
public sealed class EventPlayer(DataManager life)
{
    PlayerData Player => life.PlayerData;

    public bool IsPlaying => Player.runningEvent != null;

    /// <summary>The line to show. Null if no event is running, or if its row is broken.</summary>
    public EventPage? CurrentPage
    {
        get
        {
            try
            {
                return Player.runningEvent is { } run ? ReadPage(run) : null;
            }
            catch (BrokenEventException)
            {
                return null;
            }
        }
    }

    /// <summary>The event that comes before an action of the player in the current scene, or null.</summary>
    public EventStart? FindDue() =>
        FindDue(EventKind.Main) ?? FindDue(EventKind.Story) ?? FindDue(EventKind.Company, isArrival: false);

    /// <summary>The event of one kind that is due in the current scene, or null.</summary>
    /// <param name="kind">The kind.</param>
    /// <param name="isArrival">Whether the scene has just begun. Company events that stay queued are due only then.</param>
    public EventStart? FindDue(EventKind kind, bool isArrival = true) => kind switch
    {
        _ when IsPlaying || life.Progress.HasEnded => null,
        EventKind.Work => life.WorkStoryEvents.FindDue(),
        _ when life.FirstDay.IsRunning => null,
        EventKind.Main => life.IsAtHome ? life.MainEvents.initEvent() : null,
        EventKind.Story => life.StoryEvents.checkTrigger(),
        _ => life.CompanyEvents.CheckTriggerEvent(isArrival),
    };

    /// <summary>Begins an event at its first line.</summary>
    public EventReport Start(EventStart start)
    {
        if (IsPlaying) return new EventReport();
        if (CountsAsEvent(start)) life.EventPace.Note(start);
        Player.runningEvent = new RunningEvent { kind = start.Kind, triggerId = start.TriggerId, stepId = start.StepId };
        return Apply((run, _) =>
        {
            SourceOf(run).Begin(run);
            EnterStep(run, start.StepId);
        });
    }

    /// <summary>Checks the event of a loaded life against the tables, and ends it if its rows are gone.</summary>
    public EventReport Resume() => Apply((run, _) => ReadPage(run));

    /// <summary>Goes on from a line without a prompt.</summary>
    public EventReport Advance() => Leave(page => page.Prompt == null, default);

    /// <summary>The reason why an answer cannot be given, or null. If all others are refused, the last one is always possible.</summary>
    public Refusal? RefusalOfAnswer(int answer, int amount = 0)
    {
        if (CurrentPage is not { Prompt: AnswerPrompt prompt } page) return null;
        var isWayOut = answer == prompt.TextIds.Count - 1 && Enumerable.Range(0, answer).All(other => Refuse(other) != null);
        return isWayOut ? null : Refuse(answer);

        Refusal? Refuse(int index) => prompt.Offer switch
        {
            { } offer => index == 0 ? life.MainEvents.RefusalOf(offer, amount) : null,
            _ => page.Kind == EventKind.Company ? life.CompanyEvents.RefusalOfAnswer(page.Step.Id, index) : null,
        };
    }

    /// <summary>What the answers of a company event take from the company's funds. Empty in all other events.</summary>
    public IEnumerable<long> CompanyCosts => CurrentPage is { Kind: EventKind.Company, Prompt: AnswerPrompt } page
        ? life.CompanyEventEffects.PricesAfter(page.Step.Id)
        : [];

    /// <summary>Gives an answer, counted from 0. The amount is the price that the player has chosen for an offer.</summary>
    public EventReport Answer(int answer, int amount = 0) => Leave(
        page => page.Prompt is AnswerPrompt prompt && answer >= 0 && answer < prompt.TextIds.Count
            && RefusalOfAnswer(answer, amount) == null,
        new StepResult(answer, amount));

    /// <summary>Names the player's future company and goes on.</summary>
    public EventReport EnterName(string name)
    {
        if (CurrentPage?.Prompt is not NamePrompt || !life.Naming.NameCompany(name)) return new EventReport();
        return Leave(_ => true, default);
    }

    /// <summary>Orders this many drinks for the office fridge and goes on. Does nothing if the order is refused.</summary>
    public EventReport Order(int amount)
    {
        var (min, max) = life.Fridge.OrderLimits;
        var isAllowed = amount >= min && amount <= max && life.Fridge.RefusalOfOrder(amount) == null;
        return Leave(page => page.Prompt is OrderPrompt && isAllowed, new StepResult(0, amount));
    }

    /// <summary>Ends the call without ordering drinks.</summary>
    public EventReport CancelOrder() => Apply((run, _) =>
    {
        if (ReadPage(run).Prompt is OrderPrompt) Player.runningEvent = null;
    });

    /// <summary>Goes on with the result of the step's game.</summary>
    public EventReport FinishGame(int result) => Leave(page => page.Prompt is GamePrompt or BillPrompt, new StepResult(result));

    /// <summary>
    /// Whether others make room for an event. They don't for the orders and calls of a company, and for the story of a good: screens start
    /// them, and no trigger does.
    /// </summary>
    static bool CountsAsEvent(EventStart start) => start switch
    {
        { Kind: EventKind.Staff } => false,
        { Kind: EventKind.Company or EventKind.Story, TriggerId: 0 } => false,
        _ => true,
    };

    EventReport Leave(Func<EventPage, bool> isAllowed, StepResult result) => Apply((run, report) =>
    {
        var page = ReadPage(run);
        if (!isAllowed(page)) return;
        var source = SourceOf(run);
        source.LeaveLine(page, report);
        if (!page.IsLastOfStep)
        {
            run.line = page.LineIndex + 1;
            source.EnterLine(page with { LineIndex = run.line });
            return;
        }
        if (page.Prompt is AnswerPrompt or GamePrompt or BillPrompt) run.stepsSinceChoice.Clear();
        if (page is { Kind: EventKind.Company, Step.Id: BaseEventId.HomeRentPaid }) WarnOfRent(report);
        var nextId = source.LeaveStep(run, page.Step, result, report);
        if (nextId == 0) Player.runningEvent = null;
        else EnterStep(run, nextId);
    });

    /// <summary>Warns if the day does not earn the rent that is about to be paid.</summary>
    void WarnOfRent(EventReport report)
    {
        if (life.Sleep.WouldTipDay(life.Homes.PriceOfCurrentHome))
            report.Tips.Add(string.Format(life.GetCommonContentById(SharedTxt.TipsDay), SleepRules.PressureForOverspending));
    }

    void EnterStep(RunningEvent run, int stepId)
    {
        if (run.stepsSinceChoice.Contains(stepId)) throw new BrokenEventException($"It leads back to {stepId} without a choice.");
        run.stepsSinceChoice.Add(stepId);
        run.stepId = stepId;
        run.line = 0;
        run.spin = null;
        var page = ReadPage(run);
        SourceOf(run).EnterStep(run);
        SourceOf(run).EnterLine(page);
    }

    /// <summary>Changes the running event. A broken row ends it, and a new day or a result of luck is saved only afterwards.</summary>
    EventReport Apply(Action<RunningEvent, EventReport> change)
    {
        var report = new EventReport();
        if (Player.runningEvent is not { } run) return report;
        life.SaveAfter(() =>
        {
            run.IsBetweenLines = true;
            try
            {
                change(run, report);
            }
            catch (BrokenEventException error)
            {
                report.Faults.Add($"{run.kind} event, step {run.stepId}: {error.Message}");
                SourceOf(run).Abort(run);
                Player.runningEvent = null;
            }
            finally
            {
                run.IsBetweenLines = false;
            }
            if (report.IsDecidedByChance) life.AutoSave();
            return report.BadEndingText == null;
        });
        return report;
    }

    // The line is clamped, because a newer version of the tables may have fewer.
    EventPage ReadPage(RunningEvent run)
    {
        var step = SourceOf(run).ReadStep(run);
        return new EventPage(run.kind, step, Math.Clamp(run.line, 0, step.Lines.Count - 1));
    }

    EventSource SourceOf(RunningEvent run) => run.kind switch
    {
        EventKind.Main => life.MainEvents,
        EventKind.Story => life.StoryEvents,
        EventKind.Work => life.WorkStoryEvents,
        EventKind.Staff => life.StaffTalkEvents,
        _ => life.CompanyEvents,
    };
}
