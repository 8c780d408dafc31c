namespace LanternStreet.Core.GameCompany;

/// <summary>The talks that employees ask for with a bubble above their desk.</summary>
public sealed class StaffTalkRules(DataManager life)
{
    const int DaysOfBubble = 2;
    const int LowLoyalty = 50;
    const int SafeLoyalty = 80;

    PlayerData Player => life.PlayerData;

    /// <summary>Lets an employee ask for a talk, by chance. Only one employee does so each month.</summary>
    internal void triggerStaffEvent(GameCompanyStaff staff)
    {
        if (Player.gameCompanyBase.isTriggerStaffEvent || staff.isTriggerEvent) return;
        if (WantsToResign(staff)) Ask(staff, StaffTalkKind.Resignation);
        else if (HasSuggestion()) Ask(staff, StaffTalkKind.Suggestion);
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
        Player.gameCompanyBase.isTriggerStaffEvent = true;
        staff.bubbleNormalDays = kind == StaffTalkKind.Suggestion ? DaysOfBubble : 0;
        staff.bubbleWarnDays = kind == StaffTalkKind.Suggestion ? 0 : DaysOfBubble;
    }
}
