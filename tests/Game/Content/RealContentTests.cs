using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

public class RealContentTests
{
    [Fact]
    public void The_content_has_no_errors() => AssertNone(ContentChecks.FindErrors(ContentFixture.Folder));

    [Fact]
    public void The_content_has_no_gaps() => AssertNone(ContentChecks.FindGaps(ContentFixture.Folder));

    static void AssertNone(IReadOnlyList<ContentFault> faults)
    {
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults));
    }
}
