namespace LanternStreet.Core.GameCompany;

/// <summary>What an employee wants to talk about: the values of <see cref="GameCompanyEvent.mode"/>.</summary>
public enum StaffTalkKind
{
    Leave = 1,
    Suggestion = 2,
    Resignation = 3,
}
