using System.Collections;
using System.Globalization;

namespace LanternStreet.Tests.Core.Save;

/// <summary>Fills every saved field with a distinct value, so that a test notices a lost or swapped field.</summary>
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
            field.SetValue(record, CreateValue(field.FieldType, length, ref count));
        }
    }

    static object CreateValue(Type type, int length, ref int count)
    {
        count++;
        if (type == typeof(string)) return $"灯火 \"{count}\"";
        if (type == typeof(bool)) return true;
        if (type == typeof(double)) return count * 1.1;
        if (type.IsEnum) return Enum.ToObject(type, 1);
        if (type.IsPrimitive) return Convert.ChangeType(count, type, CultureInfo.InvariantCulture);
        if (type.IsArray || type.IsGenericType) return CreateList(type, length, ref count);

        var record = Activator.CreateInstance(type)!;
        Fill(record, ref count);
        return record;
    }

    static IList CreateList(Type type, int length, ref int count)
    {
        var entry = type.GetElementType() ?? type.GetGenericArguments()[0];
        var entries = Array.CreateInstance(entry, length);
        for (var index = 0; index < length; index++) entries.SetValue(CreateValue(entry, length, ref count), index);
        return type.IsArray ? entries : (IList)Activator.CreateInstance(type, entries)!;
    }
}
