namespace LanternStreet.Engine.Drawing;

/// <summary>The season that a picture is drawn for. It changes the colours of plants and adds snow.</summary>
public enum Season
{
    Spring,
    Summer,
    Autumn,
    Winter,
}
