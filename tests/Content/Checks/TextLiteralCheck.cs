using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports text ids that source code passes as number literals. The content checks cannot see those.</summary>
public static partial class TextLiteralCheck
{
    // The declaration of any other method whose first parameter is a text id.
    [GeneratedRegex(@"\b(\w+)\(int (?:text|textId)\b")]
    private static partial Regex MethodWithTextId { get; }

    // Every text id has five digits or more. Shorter numbers are indexes, as in Txt.Seasons[month - 1].
    [GeneratedRegex(@"(?<![\w.])\d(?:_?\d){4,}\b")]
    private static partial Regex IdLiteral { get; }

    public static IReadOnlyList<ContentFault> Run(string sourceFolder)
    {
        var files = SourceFile.ReadAll(sourceFolder).ToList();
        var otherMethods = files.SelectMany(file => MethodWithTextId.Matches(file.Code)).Select(match => match.Groups[1].Value);
        var methods = TextLookups.All.Union(otherMethods).ToList();
        return
        [
            .. from file in files
               from call in TextLookups.FindCalls(file, methods)
               from literal in IdLiteral.Matches(call.Argument)
               select file.Fault(call.Offset, $"{literal} is passed to {call.Method} as a number. Declare it in a Txt class."),
        ];
    }
}
