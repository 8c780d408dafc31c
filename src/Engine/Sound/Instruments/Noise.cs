/*
 * Shapes white noise into a band: two low-passes at the high frequency, then two at the low one
 * whose output is subtracted, all under an envelope.
 */
namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>Noise between two frequencies that swells and fades: brushes, shakers, cymbals, claps.</summary>
static class Noise
{
    public static float[] Burst(Random dice, double seconds, double rise, double fade, double low, double high)
    {
        var sound = new float[(int)(Mixer.Rate * (seconds + 0.05))];
        double lowPart = 1 - Math.Exp(-2 * Math.PI * low / Mixer.Rate), highPart = 1 - Math.Exp(-2 * Math.PI * high / Mixer.Rate);
        double dull = 0, duller = 0, rumble = 0, slowRumble = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double time = (double)i / Mixer.Rate;
            dull += highPart * (dice.NextDouble() * 2 - 1 - dull);
            duller += highPart * (dull - duller);
            rumble += lowPart * (duller - rumble);
            // This filters what the first subtraction left, so it needs the rumble just updated.
            slowRumble += lowPart * (duller - rumble - slowRumble);
            // The peak is 1 at the end of the rise, and about 1% remains one fade later. A rise of
            // 0 never reaches the division.
            double shape = time < rise ? time / rise : Math.Exp(-(time - rise) * 4.6 / fade);
            sound[i] = (float)((duller - rumble - slowRumble) * shape);
        }
        return sound;
    }
}
