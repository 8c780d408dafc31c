using System.Globalization;

namespace LanternStreet.Core.Save;

/// <summary>Settings that are forgotten when the program ends.</summary>
public sealed class MemorySettings : ISettings
{
    readonly Dictionary<string, string> values = [];

    public string GetString(string key, string otherwise = "") => values.GetValueOrDefault(key, otherwise);
    public void SetString(string key, string value) => values[key] = value;

    public int GetInt(string key, int otherwise = 0) =>
        int.TryParse(GetString(key), CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    public void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));
}
