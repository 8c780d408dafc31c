/*
 * Keeps texts and numbers in separate dictionaries, so the same key can hold one of each, and a
 * key that was not set yields the caller's fallback without being stored.
 */
namespace LanternStreet.Tests.Shared;

/// <summary>Settings that are kept only in memory.</summary>
sealed class MemorySettings : ISettings
{
    readonly Dictionary<string, string> texts = [];
    readonly Dictionary<string, double> numbers = [];

    public string GetString(string key, string fallback = "") => texts.GetValueOrDefault(key, fallback);
    public void SetString(string key, string value) => texts[key] = value;
    public double GetNumber(string key, double fallback = 0) => numbers.GetValueOrDefault(key, fallback);
    public void SetNumber(string key, double value) => numbers[key] = value;
}
