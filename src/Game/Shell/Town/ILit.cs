namespace LanternStreet.Game.Shell;

/// <summary>A part of the street that looks different at another hour or in another season.</summary>
interface ILit
{
    void Dress(Light light, Season season);
}
