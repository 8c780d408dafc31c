using System.Collections;
using System.Globalization;
using System.Reflection;
using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Tests.Core.Save;

/// <summary>Fills every saved field with a value of its own, so that a test notices a lost or swapped field.</summary>
static class SaveTestData
{
    public static void FillAllFields(PlayerData player)
    {
        var count = 0;
        Fill(player, ref count);
    }

    /// <summary>Lists every value in a record and in the records it holds, each with its path.</summary>
    public static IEnumerable<string> Values(object? value, string path = "") => value switch
    {
        null => [path + " null"],
        string or ValueType => [string.Create(CultureInfo.InvariantCulture, $"{path} {value}")],
        IEnumerable list => list.Cast<object>().SelectMany((entry, index) => Values(entry, $"{path}[{index}]")),
        _ => value.GetType().GetFields().SelectMany(field => Values(field.GetValue(value), $"{path}.{field.Name}")),
    };

    static void Fill(object record, ref int count)
    {
        foreach (var field in record.GetType().GetFields())
        {
            var length = field.GetValue(record) is Array { Length: > 0 } array ? array.Length : 2;
            var range = field.GetCustomAttribute<RangeAttribute>() ?? new RangeAttribute(0, int.MaxValue);
            field.SetValue(record, CreateValue(field.FieldType, length, range, ref count));
            if (field.GetCustomAttribute<AtMostAttribute>() is { } limit)
                field.SetValue(record, (int)record.GetType().GetField(limit.UpperLimit)!.GetValue(record)! - 1);
        }
    }

    static object CreateValue(Type type, int length, RangeAttribute range, ref int count)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        count++;
        var number = range.Min + count % ((long)range.Max - range.Min + 1);
        if (type == typeof(string)) return $"灯火 \"{count}\"";
        if (type == typeof(bool)) return true;
        if (type == typeof(double)) return number * 1.1;
        if (type.IsEnum) return type.GetEnumValues().Cast<object>().Last();
        if (type.IsPrimitive) return Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
        if (type.IsArray || type.IsGenericType) return CreateList(type, length, range, ref count);

        var record = Activator.CreateInstance(type)!;
        Fill(record, ref count);
        return record;
    }

    static IList CreateList(Type type, int length, RangeAttribute range, ref int count)
    {
        var entry = type.GetElementType() ?? type.GetGenericArguments()[0];
        var entries = Array.CreateInstance(entry, length);
        for (var index = 0; index < length; index++) entries.SetValue(CreateValue(entry, length, range, ref count), index);
        return type.IsArray ? entries : (IList)Activator.CreateInstance(type, entries)!;
    }
}
