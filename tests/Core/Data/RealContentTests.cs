using LanternStreet.Core.Data;
using LanternStreet.Core.Data.Checks;

namespace LanternStreet.Tests.Core.Data;

public class RealContentTests
{
    [Fact]
    public void Nothing_is_wrong_with_the_content() =>
        AssertNone(ContentCheck.Mistakes(Content.Folder, Path.Combine(Content.Folder, "..", "src")));

    // Writers run this one with "-explicit on" to see what is still to be written.
    [Fact(Explicit = true)]
    public void Nothing_is_missing_from_the_content() => AssertNone(ContentCheck.Gaps(Content.Folder));

    static void AssertNone(IReadOnlyList<Fault> faults)
    {
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults));
    }
}
