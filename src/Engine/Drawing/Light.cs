namespace LanternStreet.Engine.Drawing;

/// <summary>The time of day that a picture is lit for.</summary>
public enum Light
{
    Morning,
    Noon,
    Dusk,
    Night,
}
