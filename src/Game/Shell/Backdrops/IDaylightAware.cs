namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>A node whose look depends on the light and the season.</summary>
public interface IDaylightAware
{
    /// <summary>Updates the look. It may be called again with the same values.</summary>
    void ApplyDaylight(Light light, Season season);
}
