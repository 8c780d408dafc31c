using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports text ids that source code passes as number literals. The content checks cannot see those.</summary>
public static partial class TextLiteralCheck
{
    static readonly string[] LookupMethods = ["Text", "GetCommonContentById", "GetGameCommonById", "GetBusinessContentById"];

    // The declaration of any other method whose first parameter is a text id.
    [GeneratedRegex(@"\b(\w+)\(int (?:text|textId|refusal)\b")]
    private static partial Regex MethodWithTextId { get; }

    // Every text id has five digits or more. Shorter numbers are indexes, as in Txt.Seasons[month - 1].
    [GeneratedRegex(@"(?<![\w.])\d(?:_?\d){4,}\b")]
    private static partial Regex IdLiteral { get; }

    public static IReadOnlyList<ContentFault> Run(string sourceFolder)
    {
        var files = SourceFile.ReadAll(sourceFolder).ToList();
        var otherMethods = files.SelectMany(file => MethodWithTextId.Matches(file.Code)).Select(match => match.Groups[1].Value);
        var calls = new Regex($@"\b({string.Join('|', LookupMethods.Union(otherMethods))})\(");
        return
        [
            .. from file in files
               from call in calls.Matches(file.Code)
               from literal in IdLiteral.Matches(FirstArgument(file.Code, call.Index + call.Length))
               select file.Fault(call.Index, $"{literal} is passed to {call.Groups[1]} as a number. Declare it in a Txt class."),
        ];
    }

    static string FirstArgument(string code, int start)
    {
        var depth = 0;
        for (var end = start; end < code.Length; end++)
        {
            if (depth == 0 && code[end] is ',' or ')') return code[start..end];
            if (code[end] is '(' or '[' or '{') depth++;
            if (code[end] is ')' or ']' or '}') depth--;
        }
        return "";
    }
}
