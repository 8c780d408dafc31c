namespace LanternStreet.Engine.Sound.Music;

/// <summary>A note as it will sound: seconds from the start of the piece, pitch or drum, force 0 to 1.</summary>
/// <param name="Voice">Which of the piece's voices plays it.</param>
/// <param name="Bar">The bar of the whole form that it stands in.</param>
public readonly record struct Note(double Time, double Length, int Pitch, double Force, int Voice, int Bar)
{
    public double End => Time + Length;
}
