namespace LanternStreet.Core.Events;

/// <summary>
/// The nine weekly storylines. A storyline begins with a head event on its day. Each event queues a follow-up, which plays at
/// once or after some days. This file decides which event is due.
/// </summary>
public sealed partial class MainEventController(DataManager life) : EventSource(life)
{
    const int FirstHour = 7;
    internal const int LastHour = 13;
    const int Tuesday = 2;
    const int Thursday = 4;
    const int WeeksBetweenFathersVisits = 3;
    const int FridayWithoutVisit = 1999_01_19;
    const int LastDateOfCalls = 1999_03_28;

    /// <summary>The values of <see cref="MainEvent.lineType"/>.</summary>
    internal enum Storyline { Dad = 1, Father, Roof, Aunt, Monkey, RichMonkey, GrannyPlum, RollCall, Insurer }

    /// <summary>The order in which head events are offered when several storylines could begin on one day.</summary>
    static readonly Storyline[] HeadOrder =
    [
        Storyline.Insurer, Storyline.Monkey, Storyline.RichMonkey, Storyline.Dad, Storyline.Father, Storyline.Aunt,
        Storyline.Roof, Storyline.GrannyPlum, Storyline.RollCall,
    ];

    /// <summary>The event that is due at this hour: the first due follow-up, or else today's head event, or null.</summary>
    public EventStart? initEvent() => FindNext(current: null);

    /// <summary>The next event that is due, or null. A follow-up of the current storyline comes first, because it can be an answer.</summary>
    EventStart? FindNext(Storyline? current)
    {
        if (!Player.startMainEvent || Player.hour is < FirstHour or > LastHour) return null;
        var due = Player.setMainEvent.Find(queued => (Storyline)queued.lineType == current && IsDueFollowUp(queued))
            ?? Player.setMainEvent.Find(IsDueFollowUp)
            ?? GetMainHeadEvent();
        return due == null ? null : new EventStart(EventKind.Main, due.id);
    }

    /// <summary>Whether Hopper Hou can visit today. His umbrellas wait for rain, so it must not have come before him.</summary>
    internal bool NeedsFairMorning =>
        Player.setMainEvent.Exists(queued => IsAboutUmbrellas(queued) && IsDueFollowUp(queued))
        || Player.mainEvent.Exists(row => row.head == 1 && IsAboutUmbrellas(row) && OffersHeadToday((Storyline)row.lineType));

    /// <summary>Whether the player's father has something to come for tomorrow. Asked on a Saturday of the first month.</summary>
    internal bool CanFatherComeTomorrow => Player.startMainEvent
        && (Player.setMainEvent.Exists(queued => IsFather(queued) && queued.remainingDays <= 1)
            || Player.mainEvent.Exists(row => row.head == 1 && (Storyline)row.lineType == OwnFather));

    /// <summary>How many visits are still to come this week, not counting today's.</summary>
    internal int VisitsToCome => Player.startMainEvent ? HeadOrder.Count(ComesLaterThisWeek) : 0;

    Storyline OwnFather => Player.mode == Mode.平民 ? Storyline.Dad : Storyline.Father;

    internal override void Begin(RunningEvent run) => Take(run.stepId);

    /// <summary>Counts down the days to the follow-ups, and allows another event.</summary>
    internal void StartDay()
    {
        foreach (var story in Player.setMainEvent)
        {
            if (story.remainingDays > 0) story.remainingDays--;
        }
        Player.isTriggerMainEvent = true;
        if (Life.IsNewDay(Tuesday, DataManager.DaysPerWeek)) Player.isTriggerRandomEvent = true;
    }

    MainEvent? GetMainHeadEvent()
    {
        if (!Player.isTriggerMainEvent || Life.gameDate == FridayWithoutVisit) return null;
        foreach (var storyline in HeadOrder)
        {
            if (!OffersHeadToday(storyline)) continue;
            if (Player.mainEvent.Find(row => row.head == 1 && row.lineType == (int)storyline) is { } head) return head;
        }
        return null;
    }

    bool IsDueFollowUp(MainEvent queued) =>
        queued.remainingDays <= 0 && (PlaysToday((Storyline)queued.lineType) || IsInsurerBack(queued)) && CanPayOffer(queued);

    /// <summary>Whether an event offers no investment, or one that the player can pay. It is offered once, and would be lost.</summary>
    bool CanPayOffer(MainEvent queued) => Tables.AllInvests.Find(queued.investID) is not { } offered || Player.money >= offered.costMoney;

    /// <summary>Whether the insurer tries again because nobody was at home on Thursday. Owners of a company never are.</summary>
    bool IsInsurerBack(MainEvent queued) => (Storyline)queued.lineType == Storyline.Insurer && Player.week > Thursday;

    bool PlaysToday(Storyline storyline) => storyline switch
    {
        Storyline.GrannyPlum or Storyline.RollCall => true,
        _ => Player.week == WeekdayOf(storyline),
    };

    /// <summary>The weekday of a storyline's visits, or 0 if they can come on any.</summary>
    static int WeekdayOf(Storyline storyline) => storyline switch
    {
        Storyline.Dad or Storyline.Father => WeekdayId.Sunday,
        Storyline.Roof or Storyline.Aunt => WeekdayId.Saturday,
        Storyline.Monkey or Storyline.RichMonkey => WeekdayId.Friday,
        Storyline.Insurer => Thursday,
        _ => 0,
    };

    bool ComesLaterThisWeek(Storyline storyline)
    {
        var days = WeekdayOf(storyline) - Player.week;
        if (days <= 0) return false;
        return Player.setMainEvent.Exists(queued => (Storyline)queued.lineType == storyline && queued.remainingDays <= days)
            || (OffersHeadThisWeek(storyline) && Player.mainEvent.Exists(row => row.head == 1 && (Storyline)row.lineType == storyline));
    }

    static bool IsFather(MainEvent row) => (Storyline)row.lineType is Storyline.Dad or Storyline.Father;

    static bool IsAboutUmbrellas(MainEvent row) => (Storyline)row.lineType is Storyline.Monkey or Storyline.RichMonkey;

    bool OffersHeadToday(Storyline storyline) => PlaysToday(storyline) && OffersHeadThisWeek(storyline);

    bool OffersHeadThisWeek(Storyline storyline)
    {
        var isOrdinary = Player.mode == Mode.平民;
        var isOddWeek = Player.weeks % 2 == 1;
        var isFathersWeek = Life.IsFirstMonth || Player.weeks % WeeksBetweenFathersVisits == 0;
        return storyline switch
        {
            Storyline.Dad => isOrdinary && isFathersWeek,
            Storyline.Father => !isOrdinary && isFathersWeek,
            Storyline.Roof => isOrdinary && isOddWeek,
            Storyline.Aunt => Player.mode == Mode.富人 && !isOddWeek,
            Storyline.Monkey => isOrdinary,
            Storyline.RichMonkey => !isOrdinary,
            Storyline.GrannyPlum => Player.day is 11 or 24 && TakesCalls,
            Storyline.RollCall => Player.day is 9 or 23 && TakesCalls,
            _ => isOddWeek,
        };
    }

    bool TakesCalls => Life.gameDate <= LastDateOfCalls && Life.checkPhone();

    /// <summary>Takes an event off the queue or, if it is not queued, off the head events. No other head begins today.</summary>
    void Take(int id)
    {
        Player.isTriggerMainEvent = false;
        var position = Player.setMainEvent.FindIndex(queued => queued.id == id);
        if (position >= 0) Player.setMainEvent.RemoveAt(position);
        else if (id != MainEventId.InsuranceOffer && Player.mainEvent.RemoveAll(row => row.id == id && row.head == 1) > 0)
            Player.toldMainEvents.Add(id);
    }

    // The rows are copied, because the daily rules count their days down.
    void Queue(int id)
    {
        if (id != 0) Player.setMainEvent.Add(RequireRow(Tables.AllMainEvents, id) with { });
    }

    internal override void Abort(RunningEvent run) => Player.mainEvent.RemoveAll(row => row.id == run.stepId);
}
