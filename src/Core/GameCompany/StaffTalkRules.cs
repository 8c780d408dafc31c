namespace LanternStreet.Core.GameCompany;

/// <summary>The talks that employees ask for with a bubble above their desk, and the company's phone calls.</summary>
public sealed class StaffTalkRules(DataManager life)
{
    /// <summary>The working days for which a bubble stays.</summary>
    public const int DaysOfBubble = 2;

    /// <summary>Below this loyalty, somebody thinks of resigning more often.</summary>
    public const int LowLoyalty = 50;

    /// <summary>From this loyalty on, nobody thinks of resigning.</summary>
    public const int SafeLoyalty = 80;

    const int LeaveOfStar = 2;
    const double TipSeconds = 5;

    PlayerData Player => life.PlayerData;
    GameCompanyBase Company => Player.gameCompanyBase;

    /// <summary>What the bubble above an employee's desk is about, or null without a bubble.</summary>
    public static StaffTalkKind? BubbleOf(GameCompanyStaff staff) => staff switch
    {
        { bubbleWarnDays: > 0 } => StaffTalkKind.Resignation,
        { bubbleNormalDays: > 0 } => StaffTalkKind.Suggestion,
        _ => null,
    };

    /// <summary>The talk that an employee waits for, or null. Suggestions come in random order, and repeat only after the last.</summary>
    public EventStart? FindTalk(GameCompanyStaff staff)
    {
        if (BubbleOf(staff) is not { } kind) return null;
        var heads = HeadsOf(kind);
        var candidates = heads.Where(row => !Company.heardTalks.Contains(row.id)).ToList();
        if (kind == StaffTalkKind.Resignation || candidates.Count == 0) candidates = heads;
        if (candidates.Count == 0) return null;
        var head = kind == StaffTalkKind.Suggestion ? candidates[life.Random.Next(candidates.Count)] : candidates[0];
        return new EventStart(EventKind.Staff, head.id, staff.Id);
    }

    /// <summary>A phone call of the company, or null if the table has none of this kind.</summary>
    public EventStart? FindCall(StaffTalkKind kind) =>
        HeadsOf(kind) is [var head, ..] ? new EventStart(EventKind.Staff, head.id) : null;

    /// <summary>Lets an employee at work ask for a talk, by chance. Only one employee does so each month.</summary>
    internal void triggerStaffEvent(GameCompanyStaff staff)
    {
        if (Company.isTriggerStaffEvent || staff.isTriggerEvent || !staff.onWork) return;
        if (WantsToResign(staff)) Ask(staff, StaffTalkKind.Resignation);
        else if (HasSuggestion()) Ask(staff, StaffTalkKind.Suggestion);
    }

    /// <summary>Takes the bubble away, because the talk begins.</summary>
    internal void Begin(GameCompanyStaff staff, int headId)
    {
        TakeBubble(staff);
        if (HeadsOf(StaffTalkKind.Suggestion).TrueForAll(row => Company.heardTalks.Contains(row.id))) Company.heardTalks.Clear();
        Company.heardTalks.Add(headId);
    }

    /// <summary>
    /// Daily: counts down the bubbles. While the player is away they only lapse. In the office, somebody with an idea waits, because the days
    /// of a week run by themselves, and somebody who wanted to resign and was not heard does so.
    /// </summary>
    internal void PassDay()
    {
        var isInOffice = life.senceNow.id == PlaceId.GameCompany;
        foreach (var staff in Company.staffs.ToList())
        {
            var bubble = BubbleOf(staff);
            if (isInOffice && bubble == StaffTalkKind.Suggestion) continue;
            if (isInOffice && staff.bubbleWarnDays > 0) staff.bubbleWarnDays--;
            if (isInOffice && BubbleOf(staff) != null) continue;
            TakeBubble(staff);
            if (isInOffice && bubble == StaffTalkKind.Resignation) LeaveUnheard(staff);
        }
    }

    List<GameCompanyEvent> HeadsOf(StaffTalkKind kind) =>
        [.. life.GameData.AllGCEvent.Where(row => row.head == 1 && row.mode == (int)kind)];

    static void TakeBubble(GameCompanyStaff staff)
    {
        staff.bubbleNormalDays = 0;
        staff.bubbleWarnDays = 0;
        staff.isTriggerEvent = false;
    }

    void LeaveUnheard(GameCompanyStaff staff)
    {
        var isStar = staff.rank == StaffRules.StarRank;
        var text = life.GetGameCommonById(isStar ? GameCommonTxt.TakesDaysOff : GameCommonTxt.HasResigned);
        life.Shell.showTips(life.Staff.getStaffName(staff.Id) + text, TipSeconds);
        if (isStar) StaffRules.leaveLogic(staff, LeaveOfStar);
        else life.Staff.Resign(staff);
    }

    bool WantsToResign(GameCompanyStaff staff) => staff.loyalty switch
    {
        < LowLoyalty => life.Random.Next(10) < 2,
        < SafeLoyalty => life.Random.Next(10) < 1,
        _ => false,
    };

    bool HasSuggestion() => Player.week is 2 or 3 && life.Random.Next(10) < 3;

    void Ask(GameCompanyStaff staff, StaffTalkKind kind)
    {
        staff.isTriggerEvent = true;
        Company.isTriggerStaffEvent = true;
        staff.bubbleNormalDays = kind == StaffTalkKind.Suggestion ? DaysOfBubble : 0;
        staff.bubbleWarnDays = kind == StaffTalkKind.Suggestion ? 0 : DaysOfBubble;
    }

    static class GameCommonTxt
    {
        public const int HasResigned = 50024;
        public const int TakesDaysOff = 50056;
    }
}
