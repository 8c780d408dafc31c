namespace LanternStreet.Engine.Sound.Notation;

/// <summary>One symbol of the notation, with its position in the bar and its length, both in beats.</summary>
/// <param name="Name">A scale degree '1' to '7', '0' for a rest, or the letter of a chord note or a drum.</param>
/// <param name="Accidental">1 for sharp, -1 for flat, otherwise 0.</param>
/// <param name="Grace">A grace note before it, from below (-1) or above (1); 0 for none.</param>
public readonly record struct NoteSymbol(
    double Beat, double Length, char Name, int Octave, int Accidental, int Grace, bool Accent)
{
    public bool IsRest => Name == '0';
}
