using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Save;

/// <summary>
/// Tests the numbers of a loaded life, because a damaged one would stop the game later. Fields name their limits with
/// <see cref="RangeAttribute"/> and <see cref="AtMostAttribute"/>. An id is not tested here: <see cref="TableUpdate"/> removes what
/// has no row.
/// </summary>
static class SavedValues
{
    /// <summary>No sum of money comes near this limit. Twenty such sums can be added without an overflow.</summary>
    const long MaxAmount = 100_000_000_000_000_000;

    static readonly ConcurrentDictionary<Type, Rule[]> Rules = [];

    /// <summary>Whether the values of a record, and of all records that it holds, are possible.</summary>
    public static bool ArePossible(object record) => Rules.GetOrAdd(record.GetType(), ReadRules).All(rule => rule.Allows(record));

    static Rule[] ReadRules(Type type) =>
    [
        .. type.GetFields().Select(field => new Rule(
            field,
            field.GetCustomAttribute<RangeAttribute>(),
            field.GetCustomAttribute<AtMostAttribute>() is { } limit ? type.GetField(limit.UpperLimit) : null)),
    ];

    sealed record Rule(FieldInfo Field, RangeAttribute? Range, FieldInfo? UpperLimit)
    {
        public bool Allows(object record)
        {
            var value = Field.GetValue(record);
            return AllowsValue(value) && (UpperLimit is null || (int)value! <= (int)UpperLimit.GetValue(record)!);
        }

        bool AllowsValue(object? value) => value switch
        {
            null or string or bool => true,
            Enum choice => Enum.IsDefined(choice.GetType(), choice),
            int number => Range is null || (number >= Range.Min && number <= Range.Max),
            long amount => amount is >= -MaxAmount and <= MaxAmount,
            double number => double.IsFinite(number) && (Range is null || (number >= Range.Min && number <= Range.Max)),
            float number => float.IsFinite(number),
            IEnumerable list => list.Cast<object?>().All(AllowsValue),
            // The copy of a table row is read again from its table.
            _ => value.GetType().Namespace == typeof(ITable).Namespace || ArePossible(value),
        };
    }
}
