namespace LanternStreet.Engine.Sound.Notation;

/// <summary>One sign of the notation with its place in the bar, counted in beats.</summary>
/// <param name="Name">A digit 1 to 7 of the scale, 0 for a rest, or a letter: a chord note, a drum.</param>
/// <param name="Grace">A short note before it, from below (-1) or above (1).</param>
public readonly record struct Sign(double Beat, double Length, char Name, int Octave, int Sharp, int Grace, bool Accent)
{
    public bool IsRest => Name == '0';
}
