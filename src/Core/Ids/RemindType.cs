namespace LanternStreet.Core.Ids;

/// <summary>The kinds of reminder: values of <c>Remind.type</c>.</summary>
public static class RemindType
{
    public const int Work = 0;
    public const int FirstMonth = 1;
    public const int Guide = 2;
    public const int Promotion = 3;
    public const int SellingTip = 5;
    public const int Illness = 6;
    public const int Story = 7;
    public const int Energy = 8;
    public const int Rent = 9;
    public const int Company = 10;
    public const int Salaries = 11;
    public const int Loan = 12;
    public const int AnnualMeeting = 13;
    public const int OfficeRent = 14;
    public const int Partner = 15;
    public const int Pet = 16;
    public const int Festival = 17;
}
