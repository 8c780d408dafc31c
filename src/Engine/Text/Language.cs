namespace LanternStreet.Engine.Text;

/// <summary>The languages of the game, under the numbers that settings keep.</summary>
public enum Language
{
    Simplified = 1,
    Traditional = 2,
    English = 3,
}
