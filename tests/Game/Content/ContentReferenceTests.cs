using System.Reflection;
using LanternStreet.Engine.Sound;
using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

/// <summary>Compares the texts and sounds that the code of Core and Game names with the real content.</summary>
public class ContentReferenceTests
{
    static readonly string SourceFolder = ContentFolder.PathOf("../src");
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

    [Fact]
    public void Every_Sfx_constant_names_an_effect()
    {
        var effects = SoundFolder.Shared.Effects.ToList();
        var numbers = effects.Select(effect => effect.Number).Where(number => number != 0);

        Assert.Empty(ConstantsNotIn(typeof(Sfx), [.. numbers, .. effects.Select(effect => effect.Name)]));
    }

    [Fact]
    public void Every_MusicId_constant_names_a_piece() =>
        Assert.Empty(ConstantsNotIn(typeof(MusicId), [.. SoundFolder.Shared.Pieces.Select(piece => piece.Number)]));

    static IEnumerable<string> ConstantsNotIn(Type idClass, HashSet<object> existing) =>
        from field in idClass.GetFields(BindingFlags.Public | BindingFlags.Static)
        where field.IsLiteral && !existing.Contains(field.GetRawConstantValue()!)
        select $"{idClass.Name}.{field.Name}";

    static void AssertNone(IReadOnlyList<ContentFault> faults)
    {
        if (faults.Count > 0) Assert.Fail(string.Join('\n', faults));
    }
}
