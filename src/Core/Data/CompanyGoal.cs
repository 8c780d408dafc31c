namespace LanternStreet.Core.Data;

/// <summary>What a company task asks for: the values of <see cref="CompanyTask.condition"/>.</summary>
public enum CompanyGoal
{
    GamesMade = 1,

    /// <summary>The review of a game reports its score by itself.</summary>
    Score = 2,

    Funds = 3,
    CompanyType = 4,
    ShopOffice = 5,
    StudioOffice = 6,

    // The online shop's.
    ShopFunds = 11,

    /// <summary>New orders in a day that the shop could have sent.</summary>
    Orders = 12,

    Fans = 13,
    Investors = 14,

    /// <summary>Different goods in stock.</summary>
    KindsOfGoods = 15,

    /// <summary>Finished versions of the shop's app.</summary>
    AppVersions = 16,

    /// <summary>The beginning of an event, which is named by its first step.</summary>
    Event = 17,

    /// <summary>Goods that the owner has guessed from what people say in the street.</summary>
    Wishes = 18,
}
