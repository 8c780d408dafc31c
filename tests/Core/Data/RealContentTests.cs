using LanternStreet.Core.Data;
using LanternStreet.Core.Data.Checks;

namespace LanternStreet.Tests.Core.Data;

public class RealContentTests
{
    [Fact]
    public void Nothing_is_wrong_with_the_content() =>
        AssertNone(ContentCheck.Mistakes(Content.Folder, Path.Combine(Content.Folder, "..", "src")));

    [Fact]
    public void Nothing_is_missing_from_the_content() => AssertNone(ContentCheck.Gaps(Content.Folder));

    static void AssertNone(IReadOnlyList<Fault> faults)
    {
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults));
    }
}
