namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>A part of the street that looks different at another hour or in another season.</summary>
interface ILit
{
    void Dress(Light light, Season season);
}
