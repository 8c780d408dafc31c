/*
 * Filters white noise through a state-variable filter and yields its band output as one hit.
 */
using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>Moving air: noise around a frequency that glides.</summary>
sealed record Hiss(Glide Hertz, double Seconds) : ILayer
{
    public IEnumerable<Hit> Play(Random dice, NoteShelf shelf)
    {
        var sound = new float[(int)(Seconds * Mixer.Rate)];
        double low = 0, band = 0, turn = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double place = i / (Seconds * Mixer.Rate);
            // Follows the glide every 32 samples; the cap limits turn, since a large value makes
            // this kind of filter unstable.
            if (i % 32 == 0) turn = 2 * Math.Sin(Math.PI * Math.Min(Hertz.At(place), 9000) / Mixer.Rate);
            low += turn * band;
            band += turn * (dice.NextDouble() * 2 - 1 - low - 1.1 * band);
            // The swell peaks about 18 % of the way through.
            sound[i] = (float)(band * Math.Sin(Math.PI * Math.Pow(place, 0.4)) * 0.4);
        }
        yield return new Hit(0, sound);
    }
}
