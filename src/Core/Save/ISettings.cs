namespace LanternStreet.Core.Save;

/// <summary>What the player's machine remembers outside of any life: language, volumes, slot captions.</summary>
public interface ISettings
{
    string GetString(string key, string otherwise = "");
    void SetString(string key, string value);
    double GetNumber(string key, double otherwise = 0);
    void SetNumber(string key, double value);
}
