using System.Collections.Concurrent;
using System.Reflection;

namespace LanternStreet.Tests;

/// <summary>Follows references from object to object, through private fields, collections and handlers, as the garbage collector does.</summary>
static class ObjectGraph
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, FieldInfo[]> fieldsByType = new();

    /// <summary>The objects that would stay in memory as long as this one. The tables are left out.</summary>
    public static IEnumerable<object> ReachableFrom(object root)
    {
        var found = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var waiting = new Stack<object>([root]);
        while (waiting.TryPop(out var current))
        {
            if (!found.Add(current)) continue;
            yield return current;
            foreach (var next in ReferencesOf(current))
                if (CanHoldNodes(next.GetType())) waiting.Push(next);
        }
    }

    static IEnumerable<object> ReferencesOf(object current) => current is Array array
        ? array.OfType<object>()
        : fieldsByType.GetOrAdd(current.GetType(), FieldsOf).Select(field => field.GetValue(current)).OfType<object>();

    static FieldInfo[] FieldsOf(Type type)
    {
        var fields = type.GetFields(OwnFields).Where(field => CanHoldNodes(field.FieldType));
        return type.BaseType is { } parent ? [.. fields, .. FieldsOf(parent)] : [.. fields];
    }

    /// <summary>False for numbers and texts, the tables, and the insides of the runtime and of the graphics library.</summary>
    static bool CanHoldNodes(Type type)
    {
        if (type.IsArray) return CanHoldNodes(type.GetElementType()!);
        if (type.IsPrimitive || type.IsEnum || type.IsPointer || type == typeof(string) || type == typeof(GameData)) return false;
        if (type.IsAssignableTo(typeof(MemberInfo))) return false;
        return type.Namespace is { } space && (space is "System" or "System.Linq" || space.StartsWith("System.Collections") || space.StartsWith("LanternStreet"));
    }
}
