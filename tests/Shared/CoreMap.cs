using System.Reflection;

namespace LanternStreet.Tests.Shared;

/// <summary>A class of Core names another one.</summary>
/// <param name="User">The class that names the other.</param>
/// <param name="Used">The other class.</param>
/// <param name="Member">What it uses of the other class, or null if it only names the type.</param>
sealed record CoreUse(Type User, Type Used, string? Member);

/// <summary>A rule uses another one, as <c>life.X</c> or directly.</summary>
sealed record RuleLink(Type User, Type Used, IReadOnlyList<string> Members)
{
    public override string ToString() => $"{User.Name} uses {Used.Name}";
}

/// <summary>
/// Reads from the compiled code which classes of Core use each other. The imports do not tell, because all of them are global. What passes
/// through the methods of the DataManager does not count: it is given to all rules, and its calendar runs them.
/// </summary>
static class CoreMap
{
    public static IEnumerable<CoreUse> ReadUses() => typeof(PlayerData).Assembly.GetTypes().SelectMany(UsesOf).Distinct();

    /// <summary>The links between the classes that are given the DataManager, and so can use any rule.</summary>
    public static List<RuleLink> ReadRuleLinks() =>
    [
        .. ReadUses().Where(use => use is { Member: not null } && use.User != use.Used && IsRule(use.User) && IsRule(use.Used))
            .GroupBy(use => (use.User, use.Used), use => use.Member!)
            .Select(uses => new RuleLink(uses.Key.User, uses.Key.Used, [.. uses.Order()])),
    ];

    /// <summary>The links that are part of a circle: others lead from their end back to their beginning.</summary>
    public static List<RuleLink> FindCircular(IReadOnlyCollection<RuleLink> links)
    {
        var usedBy = links.ToLookup(link => link.User, link => link.Used);
        var reached = links.Select(link => link.Used).Distinct().ToDictionary(type => type, type => ReachedFrom(type, usedBy));
        return [.. links.Where(link => reached[link.Used].Contains(link.User))];
    }

    /// <summary>The groups of rules that all lead to each other.</summary>
    public static List<HashSet<Type>> FindCircles(IReadOnlyCollection<RuleLink> links)
    {
        var usedBy = FindCircular(links).ToLookup(link => link.User, link => link.Used);
        var circles = new List<HashSet<Type>>();
        foreach (var rule in usedBy.Select(uses => uses.Key))
        {
            if (!circles.Exists(circle => circle.Contains(rule))) circles.Add(ReachedFrom(rule, usedBy));
        }
        return circles;
    }

    /// <summary>The folder of Core that a type belongs to, or "".</summary>
    public static string FolderOf(Type type) => type.Namespace?.Split('.') is ["LanternStreet", "Core", var folder, ..] ? folder : "";

    static bool IsRule(Type type) => CodeReader.MethodsOf(type).OfType<ConstructorInfo>()
        .Any(constructor => constructor.GetParameters().Any(parameter => parameter.ParameterType == typeof(DataManager)));

    static HashSet<Type> ReachedFrom(Type start, ILookup<Type, Type> usedBy)
    {
        var reached = new HashSet<Type>();
        var waiting = new Queue<Type>([start]);
        while (waiting.TryDequeue(out var type))
        {
            foreach (var used in usedBy[type])
            {
                if (reached.Add(used)) waiting.Enqueue(used);
            }
        }
        return reached;
    }

    static IEnumerable<CoreUse> UsesOf(Type type)
    {
        var methods = CodeReader.MethodsOf(type).ToList();
        MemberInfo[] members =
        [
            type.BaseType ?? type, .. type.GetInterfaces(), .. CodeReader.FieldsOf(type), .. methods,
            .. methods.SelectMany(CodeReader.MembersUsedIn).Select(used => used.Member),
        ];
        return from member in members
               from used in TypesNamedBy(member)
               select new CoreUse(TopTypeOf(type), TopTypeOf(used), used == member.DeclaringType ? NameOf(member) : null);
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

    static Type TopTypeOf(Type type) => type.DeclaringType is { } outer ? TopTypeOf(outer) : type;

    /// <summary>The name of a member as it stands in the code.</summary>
    static string NameOf(MemberInfo member) => member switch
    {
        ConstructorInfo => "new",
        MethodInfo { IsSpecialName: true } => member.Name[(member.Name.IndexOf('_') + 1)..],
        _ => member.Name,
    };
}
