using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>One of the sound sources that are mixed into an effect.</summary>
interface IEffectLayer
{
    IEnumerable<LayerSound> Render(Random dice, NoteCache cache);
}

/// <summary>Mono samples that a layer plays, <c>Time</c> seconds after the layer starts.</summary>
/// <param name="Hold">Seconds until the release starts. Most sounds end before that.</param>
readonly record struct LayerSound(
    double Time, float[] Samples, double Gain = 1, double Pan = 0, double Hold = 60, double Release = 1);
