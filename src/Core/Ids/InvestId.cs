namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Invest that code names.</summary>
public static class InvestId
{
    public const int NoodleCart = 10001;
    public const int RainyDayKiosk = 10002;
}
