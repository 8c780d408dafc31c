namespace LanternStreet.Tests.Core.Events;

/// <summary>Finds the steps of the event tables.</summary>
static class EventSteps
{
    /// <summary>The row of Staff that the staff's talks are played with.</summary>
    public const int StaffWhoTalks = 10001;

    static readonly EventStart[] DirectStarts =
    [
        BaseEventController.triggerPhoneRentEvent(), BaseEventController.triggerServerWarnEvent(),
        BaseEventController.triggerExpressEvent(), BaseEventController.triggerBuyServerEvent(),
        new EventStart(EventKind.Company, BaseEventId.ListingOfferedAgain, BaseEventControlId.Listing),
    ];

    /// <summary>Every step that a trigger or another step leads to, with the kind and the trigger of its event.</summary>
    public static List<EventStart> ReachableIn(GameData tables)
    {
        List<EventStart> steps =
        [
            .. tables.AllMainEvents.Where(row => row.head == 1).Select(row => new EventStart(EventKind.Main, row.id)),
            .. tables.AllEventControls.Select(row => new EventStart(KindOf(row), row.eventHeadID, row.id)),
            .. tables.AllBaseEventControls.Select(row => new EventStart(EventKind.Company, row.eventHeadID, row.id)),
            .. DirectStarts,
            .. tables.AllGoods.Select(StoryEventController.StoryOf).OfType<EventStart>(),
            .. tables.AllGCEvent.Where(row => row.head == 1).Select(row => new EventStart(EventKind.Staff, row.id, StaffWhoTalks)),
        ];
        for (var i = 0; i < steps.Count; i++)
        {
            var step = steps[i];
            var followers = NextIdsOf(tables, step).Where(id => id != 0).Select(id => step with { StepId = id });
            steps.AddRange([.. followers.Except(steps)]);
        }
        return steps;
    }

    static EventKind KindOf(EventControl trigger) => trigger.triggerType is 4 or 5 ? EventKind.Work : EventKind.Story;

    static IEnumerable<int> NextIdsOf(GameData tables, EventStart step) => step.Kind switch
    {
        EventKind.Main => tables.AllMainEvents.Find(step.StepId) switch
        {
            null => [],
            { eventType: 1 or 3 or 7 } row =>
                new[] { row.nextEvent_1, row.nextEvent_2, row.nextEvent_3 }.Take(row.options.Length).SelectMany(ids => ids),
            { triggerEventTask: > 0, eventTaskNext.Length: >= 2 } row => row.eventTaskNext,
            { functionID: 4 } => [],
            var row => row.nextEvent_Normal,
        },
        EventKind.Company => tables.AllBaseEvents.Find(step.StepId) is { } row ? Branches(row.eventType, row.nextEventId) : [],
        EventKind.Staff => tables.AllGCEvent.Find(step.StepId)?.nextEventId ?? [],
        _ => tables.AllStoryEvents.Find(step.StepId) is { } row ? Branches(row.eventType, row.nextEventId) : [],
    };

    static IEnumerable<int> Branches(int eventType, int[] nextIds) => eventType == 0 ? nextIds.Take(1) : nextIds;
}
