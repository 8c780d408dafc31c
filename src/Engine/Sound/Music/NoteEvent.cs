namespace LanternStreet.Engine.Sound.Music;

/// <summary>A note to be played.</summary>
/// <param name="Time">Seconds from the start of the pass through the piece.</param>
/// <param name="Length">In seconds.</param>
/// <param name="Pitch">In semitones, or the letter of a drum.</param>
/// <param name="Velocity">How hard it is played, 0 to 1.</param>
/// <param name="VoiceIndex">Index into the piece's voices.</param>
/// <param name="Bar">Index of its bar, counted over the whole form.</param>
public readonly record struct NoteEvent(double Time, double Length, int Pitch, double Velocity, int VoiceIndex, int Bar)
{
    public double End => Time + Length;
}
