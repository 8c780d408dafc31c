/*
 * Builds a gong stroke by adding twelve decaying sine waves into one buffer. Play sizes the
 * buffer, lets AddTone add one wave per ratio and hands the sum to Polish.Note. Higher tones are
 * weaker and die sooner, and from the fourth on they rise more slowly.
 */
using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A bronze plate: the low tones speak first, the high ones bloom after the stroke.</summary>
sealed record Gong(double Hertz, double Seconds) : ILayer
{
    static readonly double[] Ratios = [1, 1.006, 1.48, 2.0, 2.51, 2.53, 3.12, 3.9, 4.7, 5.63, 6.9, 8.3];

    public IEnumerable<Hit> Play(Random dice, NoteShelf shelf)
    {
        var sound = new float[(int)(Seconds * Mixer.Rate)];
        for (int tone = 0; tone < Ratios.Length; tone++) AddTone(tone, sound, dice);
        yield return new Hit(0, Polish.Note(sound, 0.004));
    }

    void AddTone(int tone, float[] sound, Random dice)
    {
        double angle = 2 * Math.PI * Hertz * Ratios[tone] * (1 + (dice.NextDouble() - 0.5) * 0.004) / Mixer.Rate;
        // With Seconds at 4, tone 0 lasts 4 s and tone 11 about 0.98 s.
        double strength = 1 / Math.Pow(Ratios[tone], 0.9), fade = Seconds / (1 + 0.28 * tone);
        double bloom = tone < 3 ? 0.006 : 0.04 + 0.03 * tone;
        var (sine, cosine) = Math.SinCos(dice.NextDouble() * 6);
        var (turnSine, turnCosine) = Math.SinCos(angle);
        // Stops at the fade time, past which left is negative and its cube would grow again.
        for (int i = 0; i < Math.Min(sound.Length, fade * Mixer.Rate); i++)
        {
            (sine, cosine) = (sine * turnCosine + cosine * turnSine, cosine * turnCosine - sine * turnSine);
            double time = (double)i / Mixer.Rate, left = 1 - time / fade;
            sound[i] += (float)(sine * strength * Math.Min(1, time / bloom) * left * left * left);
        }
    }
}
