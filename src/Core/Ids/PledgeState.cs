namespace LanternStreet.Core.Ids;

/// <summary>A contact's answer when asked to invest in the player's company: values of <c>Npc.toRaise</c>.</summary>
public static class PledgeState
{
    public const int NotAsked = 0;
    public const int Invests = 1;
    public const int Declined = 2;

    /// <summary>The contact has invested, and the fund-raising is over.</summary>
    public const int PaidIn = 3;
}
