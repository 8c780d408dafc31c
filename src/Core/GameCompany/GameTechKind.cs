namespace LanternStreet.Core.GameCompany;

/// <summary>The branches of the tech tree: the values of <see cref="GameCompanyTech.kind"/>.</summary>
public enum GameTechKind
{
    Type = 1,
    Content = 2,
    Quality = 3,
}
