namespace LanternStreet.Core.Ids;

/// <summary>The values of <see cref="GameCompanyBase.AssistantStatus"/>. It is 0 before the first assistant joins.</summary>
public static class AssistantState
{
    public const int FirstWorks = 1;
    public const int FirstHasLeft = 2;
    public const int SecondWorks = 3;
}
