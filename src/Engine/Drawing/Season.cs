namespace LanternStreet.Engine.Drawing;

/// <summary>The season that colours leaves and grass and lays snow on the roofs.</summary>
public enum Season
{
    Spring,
    Summer,
    Autumn,
    Winter,
}
