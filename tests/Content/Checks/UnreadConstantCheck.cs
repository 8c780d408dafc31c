using System.Reflection;
using System.Text.RegularExpressions;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports the constants of <c>Txt</c> classes and of Core/Ids that no code reads: they would keep a text or a row for ever. The
/// compiler copies a constant to where it is read, so this searches the source files.
/// </summary>
sealed partial class UnreadConstantCheck(TextDeclarations declarations) : IContentCheck
{
    static readonly HashSet<Type> ListsOfValues =
    [
        .. from row in typeof(GameData).Assembly.GetTypes()
           from column in row.GetFields()
           from kind in column.GetCustomAttributes<KindAttribute>()
           select kind.Values,
    ];

    // In Panel.Txt.Title it finds Panel, Panel.Txt, Txt, Txt.Title and Title.
    [GeneratedRegex(@"\b(?=(\w+))(?=(\w+\.\w+)?)")]
    private static partial Regex Name { get; }

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var files = declarations.SourceFiles
            .Select(file => Name.Matches(file.Code).SelectMany(match => match.Groups.Values).Select(name => name.Value).ToHashSet())
            .ToList();
        var ids = declarations.Types.Where(HoldsIds).SelectMany(type => type.GetFields());
        return from constant in declarations.Members.Concat(ids)
               where !files.Exists(names => Reads(names, constant))
               select declarations.Fault(constant, "is read nowhere. Delete it.");
    }

    /// <summary>Many classes have a nested class Txt, so a file must also name the outer class.</summary>
    static bool Reads(HashSet<string> names, MemberInfo constant) =>
        names.Contains($"{constant.DeclaringType!.Name}.{constant.Name}")
        && (constant.DeclaringType.DeclaringType is not { } outer || names.Contains(outer.Name.Split('`')[0]));

    /// <summary>Whether a class of Core/Ids names rows. One that lists the values of a column is complete, whatever the code reads.</summary>
    static bool HoldsIds(Type type) =>
        type is { IsEnum: false, IsAbstract: true } && type.Namespace == typeof(PlaceId).Namespace && !ListsOfValues.Contains(type);
}
