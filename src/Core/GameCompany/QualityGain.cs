namespace LanternStreet.Core.GameCompany;

/// <summary>What a finished game has taught the company about one quality. It has already been applied.</summary>
/// <param name="Quality">The index of the quality, 0 to 5.</param>
/// <param name="Level">The level before.</param>
/// <param name="Progress">The progress before, out of <paramref name="Needed"/>.</param>
/// <param name="Needed">The progress that the next level needs.</param>
/// <param name="Points">The points earned. More than the level needs are lost.</param>
/// <param name="IsLevelUp">Whether the company has reached the next level.</param>
public sealed record QualityGain(int Quality, int Level, int Progress, int Needed, int Points, bool IsLevelUp)
{
    public bool IsHighestLevel => Level >= QualityRules.HighestLevel;
}
