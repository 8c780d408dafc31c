namespace LanternStreet.Core.Ids;

/// <summary>What <c>DataManager.ReplaceTextLogic</c> puts into a text: values of the <c>textReplaceID</c> columns.</summary>
public static class PlaceholderKind
{
    /// <summary>XXX is the number that the caller gives.</summary>
    public const int Number = 0;

    /// <summary>XXX is the player's name.</summary>
    public const int PlayerName = 1;

    /// <summary>XXX is the name of the player's job.</summary>
    public const int JobName = 2;

    /// <summary>AAA to EEE are the game company's figures of last year.</summary>
    public const int YearReport = 3;

    /// <summary>XXX is a tenth of the game company's funds.</summary>
    public const int TenthOfFunds = 4;

    /// <summary>XXX is ten times the game company's funds.</summary>
    public const int TenTimesFunds = 5;

    /// <summary>XXX is the online shop's parcel price, YYY the daily orders that lower it, and ZZZ the lower price.</summary>
    public const int ParcelPrices = 6;

    /// <summary>XXX is the player's spouse, and YYY the partner that the player has besides.</summary>
    public const int Couple = 7;

    /// <summary>XXX is the price of the online shop's move to its next warehouse.</summary>
    public const int WarehousePrice = 8;

    /// <summary>XXX is the yearly rent of the company's office.</summary>
    public const int OfficeRent = 9;

    /// <summary>XXX is the sentence that says when a larger office is offered again.</summary>
    public const int NextOfficeOffer = 10;
}
