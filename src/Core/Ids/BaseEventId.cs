namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table BaseEvent that code names.</summary>
public static class BaseEventId
{
    public const int RentSecondStudio = 30002;
    public const int RentSunnySecondStudio = 30003;
    public const int RentThirdStudio = 39002;
    public const int BuyThirdStudio = 39003;
    public const int TaxPaid = 50002;
    public const int YearlyTax = 50003;
    public const int Donation = 51004;
    public const int OfficeRentPaid = 99902;
    public const int OfficeRentPaidAfterHaggling = 99904;
    public const int FirstServer = 101002;
    public const int RentSecondWarehouse = 110001;
    public const int RentThirdWarehouse = 111001;
    public const int HomeRentPaid = 200003;
}
