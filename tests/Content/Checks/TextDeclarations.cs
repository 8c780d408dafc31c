using System.Reflection;
using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>The text ids that code declares, found by reflection in the classes whose name ends in <c>Txt</c>.</summary>
/// <param name="types">The types to search, including nested ones.</param>
/// <param name="sourceFolder">The folder with their source files. It is only read to give a fault its file and line.</param>
public sealed class TextDeclarations(IEnumerable<Type> types, string sourceFolder)
{
    const string Suffix = "Txt";
    const BindingFlags Declared = BindingFlags.DeclaredOnly
        | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;

    readonly Lazy<List<SourceFile>> sourceFiles = new(() => [.. SourceFile.ReadAll(sourceFolder)]);

    internal IEnumerable<Type> Types => types;

    internal IReadOnlyList<SourceFile> SourceFiles => sourceFiles.Value;

    /// <summary>The members of all <c>Txt</c> classes, without those that the compiler generates.</summary>
    internal IReadOnlyList<MemberInfo> Members { get; } =
    [
        .. from type in types
           where type.Name.EndsWith(Suffix)
           from member in type.GetMembers(Declared)
           where member is not MethodBase { IsSpecialName: true } && !member.Name.StartsWith('<')
           select member,
    ];

    /// <summary>The table whose rows a member names. The end of its class's name decides.</summary>
    internal static string TableOf(MemberInfo member) => TableOf(member.DeclaringType!.Name);

    internal static string TableOf(string className) =>
        TextTables.All.FirstOrDefault(table => className.EndsWith(table + Suffix)) ?? TextTables.CommonContent;

    /// <summary>The ids that a member names, or null if such a member is not allowed in a <c>Txt</c> class.</summary>
    internal static IEnumerable<int>? IdsOf(MemberInfo member) => ValueOf(member) switch
    {
        int id => [id],
        int[] ids => ids,
        TextRange range => range.Ids,
        _ => null,
    };

    /// <summary>Creates a fault at the declaration of a member. The message follows the member's full name.</summary>
    internal ContentFault Fault(MemberInfo member, string message)
    {
        var typeNames = TypeNamesAround(member).ToList();
        var fullMessage = $"{string.Join('.', typeNames)}.{member.Name} {message}";

        // Matches the declarations of the enclosing types, outermost first, and then the member's name.
        var enclosingTypes = typeNames.Select(name => $@"(?>.*?\b(?:class|record|struct|interface) {Regex.Escape(name)}\b)");
        var declaration = new Regex($@"\A{string.Concat(enclosingTypes)}.*?\b{member.Name}\b", RegexOptions.Singleline);
        foreach (var file in sourceFiles.Value)
        {
            var match = declaration.Match(file.Code);
            if (match.Success) return file.Fault(match.Length, fullMessage);
        }
        return new ContentFault(typeNames[0], 0, fullMessage);
    }

    // A field inside a generic class has no value until the type arguments are known. Only its constants can be read.
    static object? ValueOf(MemberInfo member) => member switch
    {
        FieldInfo { IsLiteral: true } field when field.FieldType == typeof(int) => field.GetRawConstantValue(),
        FieldInfo { IsStatic: true, IsInitOnly: true, DeclaringType.ContainsGenericParameters: false } field
            when field.FieldType != typeof(int) => field.GetValue(null),
        _ => null,
    };

    static IEnumerable<string> TypeNamesAround(MemberInfo member) =>
        member.DeclaringType is { } type ? TypeNamesAround(type).Append(type.Name.Split('`')[0]) : [];
}
