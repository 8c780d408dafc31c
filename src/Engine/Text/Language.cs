namespace LanternStreet.Engine.Text;

/// <summary>The game's languages. The numbers are stored in the settings file.</summary>
public enum Language
{
    Simplified = 1,
    Traditional = 2,
    English = 3,
}
