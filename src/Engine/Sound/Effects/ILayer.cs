using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>One of the things that sound together in an effect.</summary>
interface ILayer
{
    IEnumerable<Hit> Play(Random dice, NoteShelf shelf);
}

/// <summary>A sound of a layer, so many seconds after the layer begins.</summary>
/// <param name="Hold">Seconds until it is let go; most sounds end by themselves.</param>
readonly record struct Hit(double Time, float[] Sound, double Gain = 1, double Pan = 0, double Hold = 60, double Release = 1);
