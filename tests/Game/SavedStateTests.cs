using System.Collections;
using System.Reflection;
using System.Reflection.Emit;

namespace LanternStreet.Tests;

/// <summary>
/// Checks that no screen assigns a saved value: it calls a rule of Core, which changes the life completely. The developer tools may,
/// because they set up lives.
/// </summary>
public class SavedStateTests
{
    const string DeveloperTools = "LanternStreet.Game.DevTools";

    static readonly HashSet<Type> SavedTypes = FindSavedTypes();

    [Fact]
    public void Screens_write_no_saved_state()
    {
        var assignments = typeof(GameStage).Assembly.GetTypes()
            .Where(type => type.Namespace?.StartsWith(DeveloperTools) != true)
            .SelectMany(FindAssignments);

        Assert.True(!assignments.Any(), string.Join("\n", assignments));
    }

    [Fact]
    public void Every_way_to_assign_a_saved_value_is_found() =>
        Assert.Equal(
            ["money", "money", "day", "Level"],
            FindAssignments(typeof(Writer)).Select(assignment => assignment.Split('.')[^1]));

    /// <summary>The type of the life and those of all records that it holds.</summary>
    static HashSet<Type> FindSavedTypes()
    {
        var found = new HashSet<Type>();
        var waiting = new Queue<Type>([typeof(PlayerData)]);
        while (waiting.TryDequeue(out var type))
        {
            var record = type.IsArray ? type.GetElementType()! : type.IsAssignableTo(typeof(IList)) ? type.GetGenericArguments()[0] : type;
            if (record.Assembly != typeof(PlayerData).Assembly || record.IsEnum || !found.Add(record)) continue;
            foreach (var field in record.GetFields()) waiting.Enqueue(field.FieldType);
        }
        return found;
    }

    static IEnumerable<string> FindAssignments(Type type) =>
        from method in CodeReader.MethodsOf(type)
        from member in MembersAssignedIn(method)
        select $"{type}.{method.Name} assigns {member.DeclaringType!.Name}.{member.Name.Replace("set_", "")}";

    /// <summary>
    /// The saved fields that a method stores to or passes by reference, and the saved properties that it sets. Those of a record that
    /// it has created do not count: a preview needs one.
    /// </summary>
    static IEnumerable<MemberInfo> MembersAssignedIn(MethodBase method)
    {
        var created = new HashSet<Type>();
        FieldInfo? referenced = null;
        foreach (var (opCode, member) in CodeReader.MembersUsedIn(method))
        {
            if (opCode == OpCodes.Newobj) created.Add(member.DeclaringType!);
            if (opCode == OpCodes.Ldflda) referenced = (FieldInfo)member;
            var assigned = (opCode, member) switch
            {
                (_, FieldInfo) when opCode == OpCodes.Stfld => member,
                (_, MethodInfo { IsSpecialName: true }) when member.Name.StartsWith("set_") => member,
                (_, MethodInfo call) when call.GetParameters().Any(parameter => parameter.ParameterType.IsByRef) => referenced,
                _ => null,
            };
            if (member is MethodBase) referenced = null;
            if (assigned?.DeclaringType is { } type && SavedTypes.Contains(type) && !created.Contains(type)) yield return assigned;
        }
    }

    static class Writer
    {
        public static string Write(PlayerData player, Npc npc)
        {
            player.money = 1;
            player.money += 1;
            Increase(ref player.day);
            npc.Level = npc.close;
            return player.hour.ToString() + new Npc { id = 1 }.id;
        }

        static void Increase(ref int value) => value++;
    }
}
