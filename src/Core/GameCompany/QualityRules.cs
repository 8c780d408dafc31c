namespace LanternStreet.Core.GameCompany;

/// <summary>The company's level in each of the six qualities of a game. It rises with every finished game.</summary>
public sealed class QualityRules(DataManager life)
{
    public const int HighestLevel = 9;

    const int QualityPerPoint = 100;
    const int LeastPoints = 5;
    const int ProgressUnit = 100;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>The progress with which a level is left.</summary>
    public static int ProgressNeeded(int level) => ((level - 1) * (level - 1) + 1) * ProgressUnit;

    /// <summary>Adds what a finished game has taught. A game raises a quality by at most one level.</summary>
    /// <param name="quality">The game's six qualities.</param>
    internal IReadOnlyList<QualityGain> Learn(double[] quality) => [.. quality.Select((value, index) => Learn(index, value))];

    QualityGain Learn(int index, double quality)
    {
        var level = Company.techParas[index];
        var progress = Company.techProcess[index];
        if (level >= HighestLevel) return new QualityGain(index, level, Progress: 0, Needed: 0, Points: 0, IsLevelUp: false);
        var needed = ProgressNeeded(level);
        var points = (int)(quality / QualityPerPoint) + LeastPoints;
        var isLevelUp = progress + points >= needed;
        Company.techProcess[index] = isLevelUp ? 0 : progress + points;
        if (isLevelUp) Company.techParas[index]++;
        return new QualityGain(index, level, progress, needed, points, isLevelUp);
    }
}
