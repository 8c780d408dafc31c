namespace LanternStreet.Core.Save;

/// <summary>What the player's machine remembers outside of any life: language, volumes, slot captions.</summary>
public interface ISettings
{
    string GetString(string key, string otherwise = "");
    void SetString(string key, string value);
    int GetInt(string key, int otherwise = 0);
    void SetInt(string key, int value);
}
