/*
 * Holds settings in two dictionaries, texts apart from numbers, so one key can have a value in
 * each and neither overwrites the other.
 */
namespace LanternStreet.Core.Save;

/// <summary>Settings that are forgotten when the program ends.</summary>
public sealed class MemorySettings : ISettings
{
    readonly Dictionary<string, string> texts = [];
    readonly Dictionary<string, double> numbers = [];

    public string GetString(string key, string otherwise = "") => texts.GetValueOrDefault(key, otherwise);
    public void SetString(string key, string value) => texts[key] = value;
    /// <summary>
    /// An unset key yields the caller's fallback without storing it.
    /// </summary>
    public double GetNumber(string key, double otherwise = 0) => numbers.GetValueOrDefault(key, otherwise);
    public void SetNumber(string key, double value) => numbers[key] = value;
}
