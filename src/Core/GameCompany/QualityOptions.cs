namespace LanternStreet.Core.GameCompany;

/// <summary>Techniques of one kind that raise a quality of the game.</summary>
/// <param name="Quality">The index of the quality, 0 to 5. Stage 2 makes the first three, stage 3 the others.</param>
/// <param name="QualityType">The <see cref="GameCompanyTechTree.qualityType"/> of the techniques.</param>
/// <param name="IsSingle">Whether a game can use only one of them.</param>
public sealed record QualityOptions(int Quality, int QualityType, bool IsSingle = false)
{
    public static IReadOnlyList<QualityOptions> All { get; } =
    [
        new(Quality: 0, QualityType: 1),
        new(Quality: 1, QualityType: 2),
        new(Quality: 2, QualityType: 3),
        new(Quality: 3, QualityType: 4),
        new(Quality: 4, QualityType: 5, IsSingle: true),
        new(Quality: 4, QualityType: 6, IsSingle: true),
        new(Quality: 4, QualityType: 7, IsSingle: true),
        new(Quality: 5, QualityType: 8, IsSingle: true),
    ];
}
