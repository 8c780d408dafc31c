/*
 * Checks both directions between code and content: ids named in Txt classes must exist, and
 * existing texts must be named. Two further checks read only the source code.
 */
using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

/// <summary>Compares the texts that the code of Core and Game names with the real content.</summary>
public class ContentReferenceTests
{
    static readonly string SourceFolder = ContentFolder.PathOf("../src");
    /// <summary>
    /// Uses SourceFolder, so it must be declared after it. Types of both assemblies are needed, or
    /// texts named in just one of them would seem unused.
    /// </summary>
    static readonly TextDeclarations Declarations =
        new([.. typeof(GameData).Assembly.GetTypes(), .. typeof(GameStage).Assembly.GetTypes()], SourceFolder);

    [Fact]
    public void Every_text_that_a_Txt_class_names_exists() =>
        AssertNone(ContentChecks.FindMissingTexts(ContentFolder.Folder, Declarations));

    [Fact]
    public void Every_text_is_named_somewhere() => AssertNone(ContentChecks.FindUnusedTexts(ContentFolder.Folder, Declarations));

    [Fact]
    public void No_text_id_is_passed_as_a_number() => AssertNone(TextLiteralCheck.Run(SourceFolder));

    [Fact]
    public void Every_text_is_looked_up_in_its_table() => AssertNone(TextTableCheck.Run(SourceFolder));

    static void AssertNone(IReadOnlyList<ContentFault> faults)
    {
        // Lists all faults in one failure, one per line.
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults));
    }
}
