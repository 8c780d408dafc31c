namespace LanternStreet.Core.GameCompany;

/// <summary>What the company can research: values of <see cref="GameCompanyTech.kind"/> and <see cref="GameCompanyInDev.kind"/>.</summary>
public enum ResearchKind
{
    GameType = 1,
    GameContent = 2,
    Quality = 3,
    EngineTech = 4,
}
