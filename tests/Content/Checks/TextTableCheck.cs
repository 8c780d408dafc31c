using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports constants of <c>Txt</c> classes that source code looks up in another table. The player would see no text or, where both
/// tables have a row with this id, a wrong one.
/// </summary>
public static partial class TextTableCheck
{
    [GeneratedRegex(@"\b(\w*Txt)\.\w+")]
    private static partial Regex TextConstant { get; }

    public static IReadOnlyList<ContentFault> Run(string sourceFolder) =>
    [
        .. from file in SourceFile.ReadAll(sourceFolder)
           from call in TextLookups.FindCalls(file, TextLookups.All)
           from Match constant in TextConstant.Matches(call.Argument)
           let table = TextDeclarations.TableOf(constant.Groups[1].Value)
           where table != TextLookups.TableOf(call.Method)
           select file.Fault(
               call.Offset, $"{constant} is a text of {table}, but {call.Method} looks in {TextLookups.TableOf(call.Method)}."),
    ];
}
