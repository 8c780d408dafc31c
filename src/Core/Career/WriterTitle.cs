namespace LanternStreet.Core.Career;

/// <summary>A writer's title: its certificate, what it requires, and the factor by which it multiplies new fans.</summary>
/// <param name="Hearts">The required hearts of the editor.</param>
public sealed record WriterTitle(int CerId, int ReadingHours, int Submissions, int Hearts, int FansMultiplier)
{
    public static IReadOnlyList<WriterTitle> All { get; } =
    [
        new(CertificateId.FirstWritingTitle, ReadingHours: 40, Submissions: 3, Hearts: 1, FansMultiplier: 2),
        new(CertificateId.FirstWritingTitle + 1, ReadingHours: 100, Submissions: 8, Hearts: 2, FansMultiplier: 5),
        new(CertificateId.FirstWritingTitle + 2, ReadingHours: 200, Submissions: 15, Hearts: 3, FansMultiplier: 10),
        new(CertificateId.LastWritingTitle, ReadingHours: 300, Submissions: 20, Hearts: 4, FansMultiplier: 30),
    ];
}
