namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>MyInvest.state</c>. Only a held investment pays out and can be sold.</summary>
public static class InvestState
{
    public const int Held = 0;

    /// <summary>No buyer was found. Only an investment from the newspaper is held again the next day.</summary>
    public const int SaleFailed = 1;

    /// <summary>The investment is held again the next day.</summary>
    public const int SaleGivenUp = 2;
}
