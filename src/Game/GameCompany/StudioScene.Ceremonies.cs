namespace LanternStreet.Game.GameCompany;

// The great days that are announced in the office.
public sealed partial class StudioScene
{
    /// <summary>The call that invites the company to the game show or opens it, if one is due.</summary>
    EventStart? FindShowCall()
    {
        if (Life.GameShow.IsInvited) return Life.StaffTalks.FindCall(StaffTalkKind.ShowInvitation);
        return Life.GameShow.IsToday ? Life.StaffTalks.FindCall(StaffTalkKind.ShowBegins) : null;
    }
}
