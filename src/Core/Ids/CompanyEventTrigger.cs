namespace LanternStreet.Core.Ids;

/// <summary>What starts a company event: values of <c>BaseEventControl.mainCondition</c>.</summary>
public static class CompanyEventTrigger
{
    public const int GameCompanyFunds = 1;
    public const int FinishedGame = 2;
    public const int Month = 3;
    public const int OnlineShopFunds = 4;

    /// <summary>Nothing: a rule queues the event itself.</summary>
    public const int QueuedByRule = 5;

    public const int Date = 6;
    public const int TwiceAMonth = 7;
}
