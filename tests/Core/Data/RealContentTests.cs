using LanternStreet.Core.Data.Checks;

namespace LanternStreet.Tests.Core.Data;

public class RealContentTests
{
    [Fact]
    public void Nothing_is_wrong_with_the_content() =>
        AssertNone(ContentCheck.Mistakes(ContentFixture.Folder, Path.Combine(ContentFixture.Folder, "..", "src")));

    [Fact]
    public void Nothing_is_missing_from_the_content() => AssertNone(ContentCheck.Gaps(ContentFixture.Folder));

    static void AssertNone(IReadOnlyList<ContentFault> faults)
    {
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults));
    }
}
