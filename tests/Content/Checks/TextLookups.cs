using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>The methods of Core and Game that take the id of a text, by the table in which they look for it.</summary>
static class TextLookups
{
    static readonly Dictionary<string, string[]> Methods = new()
    {
        [TextTables.CommonContent] =
            ["Text", "TextInTurn", "GetCommonContentById", "GetCommonContentInTurn", "Refusal.Of"],
        [TextTables.GameCommon] = ["StudioText", "GetGameCommonById", "Refusal.OfStudio"],
        [TextTables.BusinessCommon] = ["ShopText", "GetBusinessContentById", "Refusal.OfShop"],
    };

    public static IEnumerable<string> All => Methods.Values.SelectMany(methods => methods);

    public static string TableOf(string method) => Methods.First(table => table.Value.Contains(method)).Key;

    /// <summary>Finds the calls of some methods in a file, with their first argument.</summary>
    public static IEnumerable<(int Offset, string Method, string Argument)> FindCalls(SourceFile file, IEnumerable<string> methods) =>
        from Match call in Regex.Matches(file.Code, $@"\b({string.Join('|', methods.Select(Regex.Escape))})\(")
        select (call.Index, call.Groups[1].Value, FirstArgument(file.Code, call.Index + call.Length));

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
