namespace LanternStreet.Engine.Drawing;

/// <summary>The light of the hour that a picture is drawn in.</summary>
public enum Light
{
    Morning,
    Noon,
    Dusk,
    Night,
}
