namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table BaseEvent that code names.</summary>
public static class BaseEventId
{
    public const int OfferOfSecondStudio = 30001;
    public const int RentSecondStudio = 30002;
    public const int RentSunnySecondStudio = 30003;
    public const int FirstAssistantJoins = 31001;
    public const int FirstAssistantLeaves = 38001;
    public const int OfferOfThirdStudio = 39001;
    public const int RentThirdStudio = 39002;
    public const int BuyThirdStudio = 39003;
    public const int TaxPaid = 50002;
    public const int YearlyTax = 50003;
    public const int Donation = 51004;
    public const int AnnualMeeting = 53001;
    public const int ListingPostponed = 54003;
    public const int ListingOfferedAgain = 54204;
    public const int SecondAssistantJoins = 71001;
    public const int OfficeRentDue = 99901;
    public const int OfficeRentPaid = 99902;
    public const int OfficeRentPaidAfterHaggling = 99904;
    public const int ServerOffer = 101001;
    public const int FirstServer = 101002;
    public const int OfferOfSecondWarehouse = 110000;
    public const int RentSecondWarehouse = 110001;
    public const int OfferOfThirdWarehouse = 111000;
    public const int RentThirdWarehouse = 111001;
    public const int ServerWarning = 120001;
    public const int ParcelPrices = 131001;
    public const int KnocksSold = 142701;
    public const int KnocksFree = 142702;
    public const int HomeRentDue = 200001;
    public const int HomeRentPaid = 200003;
    public const int HomeRentUnpaid = 200004;
    public const int Eviction = 200005;
}
