namespace LanternStreet.Core.Rules;

/// <summary>What the role has done to come closer to somebody.</summary>
public enum CloseSource
{
    /// <summary>Nothing in particular.</summary>
    None,
    Meeting,
    Manuscript,
    Reading,
    Drink,
    Film,
    Coffee,
    Training,
    Internet,
    Work,
}

/// <summary>How much closer somebody has come.</summary>
/// <param name="Source">What for.</param>
/// <param name="Gained">What it has brought; less than nothing when it went wrong.</param>
/// <param name="JobBonus">What the role's position has added to it.</param>
/// <param name="NewHeart">Whether it has filled a heart.</param>
public readonly record struct CloseChange(CloseSource Source, int Gained, int JobBonus, bool NewHeart);
