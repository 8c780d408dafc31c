namespace LanternStreet.Core.GameCompany;

/// <summary>The questions that a <see cref="GameProjectPre"/> answers: the values of <see cref="GameProjectPre.type"/>.</summary>
public enum GamePresetKind
{
    Dimensions = 1,
    Style = 2,
    Size = 3,
}
