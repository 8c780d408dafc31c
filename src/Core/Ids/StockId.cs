namespace LanternStreet.Core.Ids;

/// <summary>Ids of stocks that code names.</summary>
public static class StockId
{
    /// <summary>The player's own company. It has no row in the table Stock, and is never delisted.</summary>
    public const int OwnCompany = 999;
}
