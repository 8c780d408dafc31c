/*
 * Runs the content checks on the game's real content folder, and the two checks on text lookups on
 * the source code beside it. A test fails with the list of its faults.
 */
using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

/// <summary>Checks the game's own content, and the code that names it.</summary>
public class RealContentTests
{
    static readonly string SourceFolder = ContentFolder.PathOf("../src");

    [Fact]
    public void The_content_has_no_faults() => AssertNone(ContentChecks.FindAll(ContentFolder.Folder, SourceFolder));

    [Fact]
    public void No_text_id_is_passed_as_a_number() => AssertNone(TextLiteralCheck.Run(SourceFolder));

    [Fact]
    public void Every_text_is_looked_up_in_its_table() => AssertNone(TextTableCheck.Run(SourceFolder));

    static void AssertNone(IReadOnlyList<ContentFault> faults)
    {
        // Shows all faults at once, one per line, so that they can be mended in one go.
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults));
    }
}
