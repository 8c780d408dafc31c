using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

public class RealContentTests
{
    [Fact]
    public void The_content_has_no_errors() => AssertNone(ContentChecks.FindErrors(ContentFixture.Folder));

    [Fact]
    public void The_content_has_no_gaps() => AssertNone(ContentChecks.FindGaps(ContentFixture.Folder));

    [Fact]
    public void Every_level_can_be_started() => AssertNone(ContentChecks.FindLevelFaults(ContentFixture.Folder));

    [Fact]
    public void Every_picture_person_film_clip_and_sound_can_be_used() =>
        AssertNone(ContentChecks.FindArtFaults(ContentFixture.Folder, Path.Combine(ContentFixture.Folder, "../src")));

    static void AssertNone(IReadOnlyList<ContentFault> faults)
    {
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults));
    }
}
