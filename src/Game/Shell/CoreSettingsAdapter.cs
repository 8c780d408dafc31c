using System.Globalization;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.Shell;

/// <summary>Stores Core's settings, such as the captions of the save slots, in the player's settings file.</summary>
public sealed class CoreSettingsAdapter(Settings settings) : ISettings
{
    public string GetString(string key, string fallback = "") => settings.GetString(key, fallback);
    public void SetString(string key, string value) => settings.Set(key, value);

    public double GetNumber(string key, double fallback = 0) =>
        double.TryParse(settings.GetString(key), CultureInfo.InvariantCulture, out var number) ? number : fallback;

    public void SetNumber(string key, double value) => settings.Set(key, value.ToString(CultureInfo.InvariantCulture));
}
