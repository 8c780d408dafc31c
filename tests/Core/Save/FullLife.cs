using System.Collections;
using System.Globalization;

namespace LanternStreet.Tests.Core.Save;

/// <summary>A life in which no field is empty and hardly two are alike, so that nothing can be lost or mixed up unseen.</summary>
static class FullLife
{
    public static void Live(PlayerData life)
    {
        var count = 0;
        Fill(life, ref count);
    }

    /// <summary>Every value of a record and of all that it holds, with the road to it.</summary>
    public static IEnumerable<string> Values(object? of, string road = "") => of switch
    {
        null => [road + " nothing"],
        string or ValueType => [string.Create(CultureInfo.InvariantCulture, $"{road} {of}")],
        IEnumerable list => list.Cast<object>().SelectMany((entry, place) => Values(entry, $"{road}[{place}]")),
        _ => of.GetType().GetFields().SelectMany(field => Values(field.GetValue(of), $"{road}.{field.Name}")),
    };

    static void Fill(object record, ref int count)
    {
        foreach (var field in record.GetType().GetFields())
        {
            var places = field.GetValue(record) is Array { Length: > 0 } array ? array.Length : 2;
            field.SetValue(record, Something(field.FieldType, places, ref count));
        }
    }

    static object Something(Type type, int places, ref int count)
    {
        count++;
        if (type == typeof(string)) return $"灯火 \"{count}\"";
        if (type == typeof(bool)) return true;
        if (type == typeof(double)) return count * 1.1;
        if (type.IsEnum) return Enum.ToObject(type, 1);
        if (type.IsPrimitive) return Convert.ChangeType(count, type, CultureInfo.InvariantCulture);
        if (type.IsArray || type.IsGenericType) return Several(type, places, ref count);

        var record = Activator.CreateInstance(type)!;
        Fill(record, ref count);
        return record;
    }

    static IList Several(Type type, int places, ref int count)
    {
        var entry = type.GetElementType() ?? type.GetGenericArguments()[0];
        var entries = Array.CreateInstance(entry, places);
        for (var place = 0; place < places; place++) entries.SetValue(Something(entry, places, ref count), place);
        return type.IsArray ? entries : (IList)Activator.CreateInstance(type, entries)!;
    }
}
