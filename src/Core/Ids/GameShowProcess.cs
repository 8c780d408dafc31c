namespace LanternStreet.Core.Ids;

/// <summary>The game company and this year's game show: values of <c>GameCompanyBase.gameShowProcess</c>.</summary>
public static class GameShowProcess
{
    public const int NotInvited = 0;
    public const int Accepted = 1;
    public const int Over = 2;
    public const int Declined = 3;
}
