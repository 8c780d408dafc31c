namespace LanternStreet.Core.Rules;

/// <summary>Settings that are stored apart from the saves: language, volumes, slot captions.</summary>
public interface ISettings
{
    string GetString(string key, string fallback = "");
    void SetString(string key, string value);
    double GetNumber(string key, double fallback = 0);
    void SetNumber(string key, double value);
}
