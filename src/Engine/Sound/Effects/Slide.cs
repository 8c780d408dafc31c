/*
 * Renders one tone as a single hit at time 0, from a running phase, a fixed envelope and a quiet
 * octave.
 */
using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A soft tone that glides.</summary>
sealed record Slide(Glide Hertz, double Seconds) : ILayer
{
    public IEnumerable<Hit> Play(Random dice, NoteShelf shelf)
    {
        var sound = new float[(int)(Seconds * Mixer.Rate)];
        double phase = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double time = (double)i / Mixer.Rate;
            // Adding up small phase steps keeps the wave unbroken while the frequency moves.
            phase += 2 * Math.PI * Hertz.At(time / Seconds) / Mixer.Rate;
            // Halfway through, the fall leaves 0.5^1.5, about 0.35.
            double shape = Math.Min(1, time / 0.006) * Math.Pow(Math.Max(0, 1 - time / Seconds), 1.5);
            sound[i] = (float)(shape * (Math.Sin(phase) + 0.15 * Math.Sin(2 * phase)) * 0.35);
        }
        yield return new Hit(0, sound);
    }
}
