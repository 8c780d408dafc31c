namespace LanternStreet.Core.Life;

/// <summary>
/// The event cards of a trip. A card shows a chain of rows of the table CommonEvent, and the last one gives the reward.
/// </summary>
public sealed class TravelCardRules(DataManager life)
{
    /// <summary>The diamonds that a draw on the lamp ring costs.</summary>
    public const int DrawPrice = 5;

    // Values of Travel.triggerEvent. Any other value is the id of an event.
    const int NoCard = 0;
    const int RandomCard = 1;
    const int MeetingCard = 2;

    // Values of commonEvent.eventType.
    internal const int ChoiceEvent = 1;
    internal const int MiniGameEvent = 2;

    /// <summary>For each lamp of the ring, the index of the follow-up event.</summary>
    static readonly int[] LampBranches = [1, 0, 2, 0, 5, 3, 0, 2, 0, 4];

    public static int LampCount => LampBranches.Length;

    /// <summary>Whether a card is open. The trip goes on only after it is closed.</summary>
    public bool HasCard => Journey is { eventId: not 0 };

    /// <summary>The event that the open card shows. Null without a card, or if the table lacks its row.</summary>
    public commonEvent? Event => HasCard ? FindEvent(Journey!.eventId) : null;

    /// <summary>The event with which the open card began.</summary>
    public commonEvent? FirstEvent => HasCard ? FindEvent(Journey!.dealtCards.LastOrDefault()) : null;

    /// <summary>The text ids of the options. Empty unless the event is a choice.</summary>
    public IReadOnlyList<int> Options => Event is { eventType: ChoiceEvent } choice ? choice.optionID : [];

    /// <summary>The condition that names the event's mini-game, or null if the event starts none.</summary>
    public Condition? MiniGame => Event is { eventType: MiniGameEvent } row
        && life.GetConditionData(row.condition) is { type: ConditionType.MiniGame } condition ? condition : null;

    /// <summary>The reward that closing the card gives; null if there is none or the chain goes on.</summary>
    public Reward? Reward => Event is { nextEventID: [0, ..] } last ? life.GetRewardDataById(last.rewardID) : null;

    Journey? Journey => life.PlayerData.journey;

    /// <summary>The index of the follow-up event for a lamp of the ring.</summary>
    public static int getBranchNum(int lamp) => LampBranches.ElementAtOrDefault(lamp);

    /// <summary>
    /// Whether an open week task asks the player to meet somebody at a destination. It can also be somebody whom the player has
    /// met in the street meanwhile, because the task could not be finished otherwise.
    /// </summary>
    public bool IsMeetingDue(Travel travel) =>
        travel.unlockNpcID != 0 && life.GetMyWeekTaskStatusById(travel.unlockTaskID) == WeekTaskStatus.Open;

    /// <summary>Whether the outcome of an option is drawn at random.</summary>
    public bool IsRandom(int option) => option == 0 && Event?.condition > 0;

    /// <summary>The reward of the event that an option leads to; null if it has none or is drawn at random.</summary>
    public Reward? RewardOfOption(int option) => IsRandom(option) ? null : RewardOfBranch(BranchOf(option));

    /// <summary>The reward of one of the follow-up events, or null.</summary>
    public Reward? RewardOfBranch(int branch) =>
        FindEvent(Event?.nextEventID.ElementAtOrDefault(branch) ?? 0) is { } next ? life.GetRewardDataById(next.rewardID) : null;

    public void Choose(int option)
    {
        if (option >= Options.Count) return;
        if (!IsRandom(option))
        {
            btnLogic(BranchOf(option));
            return;
        }
        btnLogic(life.Random.Next(Event!.condition));
        life.AutoSave();
    }

    /// <summary>Goes on to a follow-up event. If there is none, it counts a meeting and closes the card.</summary>
    /// <param name="branch">An index into the event's <c>nextEventID</c>.</param>
    public void btnLogic(int branch)
    {
        if (Event?.nextEventID.ElementAtOrDefault(branch) is { } nextId and not 0)
        {
            Journey!.eventId = nextId;
            return;
        }
        if (Event is { taskID: not 0 and var taskId })
        {
            life.SyncMyWeekTaskById(taskId, 1);
            if (life.GameData.AllTravels.FirstOrDefault(row => row.unlockTaskID == taskId) is { } travel)
                life.changNpcSayHello(travel.unlockNpcID);
        }
        closeCardUI();
    }

    /// <summary>Closes the card and gives the reward of its current event. It is also how a mini-game is declined.</summary>
    public void closeCardUI()
    {
        if (!HasCard) return;
        var rewardId = Event?.rewardID ?? 0;
        Journey!.eventId = 0;
        life.GetReward(rewardId);
    }

    /// <summary>Why the player cannot draw on the lamp ring, or null.</summary>
    public Refusal? RefusalOfDraw() => life.PlayerData.Diamonds < DrawPrice ? Refusal.NoDiamonds : null;

    /// <summary>Pays for a draw, goes on to its follow-up event and saves the life. Returns the lamp, or null if the draw is refused.</summary>
    public int? DrawLamp()
    {
        if (MiniGame?.para1 != ConditionSubject.MiniGame.RotaryGame || RefusalOfDraw() != null) return null;
        life.changeDiamonds(-DrawPrice);
        var lamp = life.Random.Next(LampCount);
        btnLogic(getBranchNum(lamp));
        life.AutoSave();
        return lamp;
    }

    /// <summary>Deals the card of a day, if it has one.</summary>
    internal void CreateRandomEvent(Travel travel, int day)
    {
        var eventId = travel.triggerEvent[day - 1] switch
        {
            NoCard => 0,
            RandomCard => DrawCard(travel),
            MeetingCard => IsMeetingDue(travel) ? travel.unlockEventID : 0,
            var id => id,
        };
        if (eventId == 0) return;
        Journey!.dealtCards.Add(eventId);
        Journey.eventId = eventId;
    }

    commonEvent? FindEvent(int id) => life.GameData.AllCommonEvents.Find(id);

    // If the first option has random outcomes, all other options share the last follow-up.
    int BranchOf(int option) => Event is { condition: > 0 } choice ? choice.nextEventID.Length - 1 : option;

    /// <summary>Draws one of the destination's cards. They take turns, also on later trips.</summary>
    int DrawCard(Travel travel) => life.Random.DrawInTurn(travel.randomEventID, life.PlayerData.dealtTravelCards);
}
