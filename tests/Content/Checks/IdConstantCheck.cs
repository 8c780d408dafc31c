/*
 * Finds the id classes by reflection in the namespace of PlaceId, so a new one is checked without
 * being registered here. Run drops the classes in WithoutTable; CheckRows finds the table of each
 * remaining class and compares the values from ConstantsOf with its ids. Tables overrides the
 * naming rule, and a class that has constants but no matching table is itself reported.
 */
using System.Reflection;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports the constants of Core/Ids that name a missing row. A class <c>XId</c> names rows of the table X or Xs.
/// </summary>
sealed class IdConstantCheck : IContentCheck
{
    const string Suffix = "Id";

    // The classes that are not named after their table.
    static readonly Dictionary<Type, string> Tables = new()
    {
        [typeof(PlaceId)] = "Sences",
        [typeof(CallId)] = "CallDia",
        [typeof(GoodsId)] = "Shop",
        [typeof(TaskId.Week)] = "WeekTask",
        [typeof(TaskId.Daily)] = "TaskDaily",
        [typeof(TaskId.Promotion)] = "JobTask",
    };

    // The classes whose constants are not the ids of rows.
    static readonly Type[] WithoutTable =
        [typeof(LanguageId), typeof(MusicId), typeof(StockId), typeof(TaskId), typeof(TaskId.Guided), typeof(WeekdayId)];

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var idClasses = typeof(PlaceId).Assembly.GetTypes().Where(IsIdClass).Except(WithoutTable);
        return idClasses.SelectMany(idClass => CheckRows(idClass, content));
    }

    /// <summary>
    /// A nested class is judged by the name of the class around it, so TaskId.Week qualifies
    /// although "Week" does not end in the suffix.
    /// </summary>
    static bool IsIdClass(Type type) =>
        type.Namespace == typeof(PlaceId).Namespace && (type.DeclaringType ?? type).Name.EndsWith(Suffix);

    static IEnumerable<ContentFault> CheckRows(Type idClass, CheckedContent content)
    {
        var constants = ConstantsOf(idClass).ToList();
        // This has to come before the search for a table; otherwise a class without constants
        // would be reported for having none.
        if (constants.Count == 0) return [];

        // A class FooId gives "Foo", which matches a table Foo or Foos. The cut takes two
        // characters from any name, so a nested class needs an entry in Tables: "Week" would
        // become "We".
        var name = Tables.GetValueOrDefault(idClass) ?? idClass.Name[..^Suffix.Length];
        var table = content.Data.Tables.Select(table => table.Name).FirstOrDefault(table => table == name || table == name + "s");
        if (table is null)
            return [new ContentFault(idClass.Name, 0, $"These ids have no table. Name it in {nameof(IdConstantCheck)}.")];

        var ids = content.IdsOf(table);
        return from constant in constants
               where !ids.Contains(constant.Value)
               select content.TableFault(table, $"Row {constant.Value} is missing. {constant.Name} names it.");
    }

    static IEnumerable<(string Name, int Value)> ConstantsOf(Type idClass)
    {
        var className = idClass.IsNested ? $"{idClass.DeclaringType!.Name}.{idClass.Name}" : idClass.Name;
        // IsLiteral keeps the const fields and passes over static readonly ones, for which
        // GetRawConstantValue would throw.
        return from field in idClass.GetFields(BindingFlags.Public | BindingFlags.Static)
               where field.IsLiteral && field.FieldType == typeof(int)
               select ($"{className}.{field.Name}", (int)field.GetRawConstantValue()!);
    }
}
