using System.Collections;
using System.Reflection;

namespace LanternStreet.Tests.Life.Days;

/// <summary>One number or choice somewhere in a saved life, which a test can change.</summary>
/// <param name="Name">The record and its field.</param>
/// <param name="Type">The type of the value.</param>
/// <param name="Set">Replaces it.</param>
sealed record SavedValue(string Name, Type Type, Action<object> Set)
{
    /// <summary>Whether the value is the id of a table row, going by the field's name.</summary>
    public bool NamesRow => Type == typeof(int) && Name.TrimEnd('s').EndsWith("id", StringComparison.OrdinalIgnoreCase);

    /// <summary>Lists every value of a record, and of the records that it holds.</summary>
    public static IEnumerable<SavedValue> AllIn(object record) =>
        record.GetType().GetFields().SelectMany(field => ValuesOf(record, field));

    /// <summary>Replaces the value by one that is at an end of its type, just outside a range, or arbitrary.</summary>
    /// <returns>The new value.</returns>
    public object Corrupt(Random random)
    {
        long number = random.Next(7) switch
        {
            0 => int.MaxValue,
            1 => int.MinValue,
            2 => -1,
            3 => 0,
            4 => random.Next(100),
            5 => random.Next(1_000_000),
            _ => random.Next(int.MinValue, int.MaxValue),
        };
        if (Type == typeof(long) && random.Next(2) == 0) number = number < 0 ? long.MinValue : long.MaxValue;
        var value = Type.IsEnum ? Enum.ToObject(Type, number)
            : Type == typeof(bool) ? number % 2 == 0
            : Type == typeof(double) && number == 0 ? double.NaN
            : Convert.ChangeType(number, Type, null);
        Set(value);
        return value;
    }

    static IEnumerable<SavedValue> ValuesOf(object record, FieldInfo field)
    {
        var name = $"{field.DeclaringType!.Name}.{field.Name}";
        return field.GetValue(record) switch
        {
            null or string => [],
            ValueType value => [new SavedValue(name, value.GetType(), changed => field.SetValue(record, changed))],
            IList list => Enumerable.Range(0, list.Count).SelectMany(index => list[index] switch
            {
                null or string => [],
                ValueType value => [new SavedValue(name, value.GetType(), changed => list[index] = changed)],
                var entry => AllIn(entry),
            }),
            var single => AllIn(single),
        };
    }
}
