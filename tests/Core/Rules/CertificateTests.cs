/*
 * Checks how certificates are granted and how the best writing title is found. The life is built
 * on a table of five certificates, and GetCerById adds one of them to the player's list by its id.
 * Writing titles are ranked by id, so a higher id is a higher title.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class CertificateTests
{
    const int LowTitle = CertificateId.FirstWritingTitle;
    const int HighTitle = CertificateId.FirstWritingTitle + 2;
    const int OtherCertificate = 50;
    /// <summary>
    /// Left out of the table below, so that granting it must change nothing.
    /// </summary>
    const int UnknownCertificate = 99;

    readonly DataManager life = CreateLifeWith(null,
        ("Certificate", $$"""
            {"id":{{LowTitle}}}
            {"id":{{HighTitle}}}
            {"id":{{CertificateId.KungFu2}}}
            {"id":{{CertificateId.NightSchoolPass}}}
            {"id":{{OtherCertificate}}}
            """));

    [Fact]
    public void A_certificate_is_earned_once_and_the_night_school_pass_unlocks_the_college()
    {
        life.PlayerData.UnlockCollege = UnlockState.Locked;
        // Holds a repeated and an unknown id. Neither may add an entry, and the list keeps the
        // order of granting.
        int[] granted = [OtherCertificate, CertificateId.NightSchoolPass, CertificateId.NightSchoolPass, UnknownCertificate];

        foreach (var id in granted) life.GetCerById(id);

        Assert.Equal([OtherCertificate, CertificateId.NightSchoolPass], life.PlayerData.cers.Select(cer => cer.id));
        Assert.Equal(UnlockState.JustUnlocked, life.PlayerData.UnlockCollege);
    }

    /// <summary>
    /// In the first row the title is neither the first nor the last certificate granted, so its
    /// position cannot decide. 0 means that no title is held.
    /// </summary>
    [Theory]
    [InlineData(new[] { LowTitle, HighTitle, CertificateId.KungFu2 }, HighTitle)]
    [InlineData(new[] { CertificateId.KungFu2 }, 0)]
    [InlineData(new int[0], 0)]
    public void The_highest_writing_title_is_found(int[] held, int best)
    {
        foreach (var id in held) life.GetCerById(id);

        Assert.Equal(best, life.GetWritingCerId());
    }
}
