using System.Reflection;

namespace LanternStreet.Tests;

/// <summary>
/// Checks which folders of Core use each other. Its imports do not tell, because all of them are global, so this reads the compiled code.
/// </summary>
public class CoreDependencyTests
{
    /// <summary>Every rule is given the DataManager of this folder, which lists all rules.</summary>
    const string Hub = "Rules";

    /// <summary>Each needs a reason. State, Data, Ids and Save are below the rules and belong to no pair.</summary>
    static readonly string[] AllowedPairs =
    [
        // Both kinds of company share their funds, staff and calendar, which call back for what differs.
        "Companies and Ecommerce",
        "Companies and GameCompany",

        // An event changes what it is about, and a rule can begin or wait for one.
        "Companies and Events",
        "Ecommerce and Events",
        "Events and Finance",
        "Events and GameCompany",
        "Events and Street",

        // A sale, the player's wealth and the listing include the company.
        "Companies and Finance",
        "Finance and GameCompany",

        // A shift and a manuscript are played as mini-games, and ask the health and the boss.
        "Career and Companies",
        "Career and Life",
        "Career and MiniGames",
        "Career and Social",

        // Sleep ends the day for all, and letters tell of it.
        "Companies and Life",
        "Finance and Life",
        "Life and Shopping",
        "Life and Social",
        "Life and Street",

        // Tasks count what is done everywhere, and ask how far the player is.
        "Career and Shopping",
        "Companies and Shopping",
        "Finance and Shopping",
    ];

    [Fact]
    public void Only_the_listed_folders_use_each_other()
    {
        var uses = typeof(PlayerData).Assembly.GetTypes().SelectMany(UsesOf).Distinct().ToLookup(use => (use.From, use.To));
        var pairs = uses.Select(use => use.Key)
            .Where(pair => string.CompareOrdinal(pair.From, pair.To) < 0 && uses.Contains((pair.To, pair.From)))
            .ToDictionary(pair => $"{pair.From} and {pair.To}", pair => uses[pair].Concat(uses[(pair.To, pair.From)]));

        var newPairs = pairs.Where(pair => !AllowedPairs.Contains(pair.Key));
        Assert.Empty(newPairs.Select(pair => $"{pair.Key} use each other: {string.Join(", ", pair.Value)}"));
        Assert.Empty(AllowedPairs.Except(pairs.Keys)); // remove these from the list
    }

    static IEnumerable<FolderUse> UsesOf(Type type)
    {
        var methods = CodeReader.MethodsOf(type).ToList();
        MemberInfo[] members =
        [
            type.BaseType ?? type, .. type.GetInterfaces(), .. CodeReader.FieldsOf(type), .. methods,
            .. methods.SelectMany(CodeReader.MembersUsedIn).Select(used => used.Member),
        ];
        return from member in members
               from used in TypesNamedBy(member)
               let use = new FolderUse(FolderOf(type), FolderOf(used), TopTypeOf(type).Name, TopTypeOf(used).Name)
               where use.From != use.To && use is { From: not ("" or Hub), To: not ("" or Hub) }
               select use;
    }

    static IEnumerable<Type> TypesNamedBy(MemberInfo member) => member switch
    {
        Type type => PartsOf(type),
        FieldInfo field => [.. PartsOf(field.FieldType), .. PartsOf(field.DeclaringType!)],
        MethodInfo method =>
        [
            .. PartsOf(method.ReturnType), .. PartsOf(method.DeclaringType!),
            .. method.GetParameters().SelectMany(parameter => PartsOf(parameter.ParameterType)),
        ],
        _ => PartsOf(member.DeclaringType!),
    };

    /// <summary>A type itself, or its element type, and the types that a generic one is made of.</summary>
    static IEnumerable<Type> PartsOf(Type type) =>
        type.HasElementType ? PartsOf(type.GetElementType()!) : type.GetGenericArguments().SelectMany(PartsOf).Prepend(type);

    static string FolderOf(Type type) => type.Namespace?.Split('.') is ["LanternStreet", "Core", var folder, ..] ? folder : "";

    static Type TopTypeOf(Type type) => type.DeclaringType is { } outer ? TopTypeOf(outer) : type;

    sealed record FolderUse(string From, string To, string User, string Used)
    {
        public override string ToString() => $"{User} uses {Used}";
    }
}
