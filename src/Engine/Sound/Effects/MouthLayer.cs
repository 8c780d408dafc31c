/*
 * Synthesises a voice by passing a source through filters. Synthesize builds a pulse train with a
 * little noise, runs each sample through three resonators in parallel and fades both ends.
 * TuneFilters moves the resonators along the vowels, while their memory stays in the filters array
 * for the whole sound. Render wraps the result in one LayerSound.
 */
using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A synthesised voice: a glottal pulse through three formant filters that move from vowel to vowel.</summary>
sealed record MouthLayer(string Vowels, double Seconds, FrequencyGlide Hertz) : IEffectLayer
{
    static readonly double[] FormantGains = [1, 0.5, 0.22];

    /// <summary>
    /// TuneFilters indexes three frequencies per vowel, so letters without any must be stopped
    /// here.
    /// </summary>
    public static string ReadVowels(string text) =>
        text.All(letter => FormantsOf(letter).Length > 0)
            ? text
            : throw new FormatException($"'{text}' should contain only the vowels a, e, i, o and u");

    public IEnumerable<LayerSound> Render(Random dice, NoteCache cache) => [new LayerSound(0, Synthesize(dice))];

    public float[] Synthesize(Random dice)
    {
        var samples = new float[(int)(Seconds * Mixer.SampleRate)];
        var filters = new FormantFilter[3];
        double phase = 0;
        double source = 0;
        var vibratoPhase = dice.NextDouble() * 6;
        // Between 1.02 and 1.2, drawn once, so a voice keeps its size from start to end.
        var formantScale = 1.02 + 0.18 * dice.NextDouble();
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (double)i / Mixer.SampleRate;
            var progress = time / Seconds;
            if (i % 32 == 0) TuneFilters(filters, progress, formantScale);
            // Vibrato of 1.2 % either way; 33 radians a second is about 5 cycles.
            phase += Hertz.At(progress) * (1 + 0.012 * Math.Sin(vibratoPhase + time * 33)) / Mixer.SampleRate;
            if (phase >= 1) phase -= 1;
            // The pulse is half a sine wave over the first 60 % of each period.
            var pulse = phase < 0.6 ? Math.Sin(Math.PI * phase / 0.6) : 0;
            // The mean of the pulse is 0.6 * 2 / pi, about 0.38, and subtracting it removes the
            // constant offset. Halving the distance each sample dulls the edges.
            source += 0.5 * (pulse - 0.38 + (dice.NextDouble() - 0.5) * 0.06 - source);
            double sum = 0;
            // Called on the array element itself; a copy of the struct would lose the filter's
            // state.
            for (var formant = 0; formant < filters.Length; formant++) sum += filters[formant].Next(source);
            var attack = Math.Min(1, time / 0.035);
            // Falls over the last 35 %: a sound of 1 s fades from 0.65 s on.
            var release = Math.Min(1, (Seconds - time) / (0.35 * Seconds));
            samples[i] = (float)(sum * attack * release * 0.5);
        }
        return samples;
    }

    /// <summary>Tunes the filters to a blend of the two vowels around this progress (0 to 1).</summary>
    void TuneFilters(FormantFilter[] filters, double progress, double formantScale)
    {
        var position = progress * (Vowels.Length - 1);
        // A single vowel gives 0 for both from and to, so it blends with itself.
        var from = Math.Min((int)position, Math.Max(0, Vowels.Length - 2));
        var to = Math.Min(from + 1, Vowels.Length - 1);
        var blend = 0.5 - 0.5 * Math.Cos(Math.PI * Math.Clamp(position - from, 0, 1));
        var fromFormants = FormantsOf(Vowels[from]);
        var toFormants = FormantsOf(Vowels[to]);
        for (var i = 0; i < filters.Length; i++)
        {
            var hertz = fromFormants[i] * (1 - blend) + toFormants[i] * blend;
            filters[i].Tune(formantScale * hertz, bandwidth: 70 + 45 * i, FormantGains[i]);
        }
    }

    /// <summary>The formant frequencies of a vowel in hertz; empty for any other letter.</summary>
    static double[] FormantsOf(char vowel) => vowel switch
    {
        'a' => [850, 1300, 2800],
        'e' => [520, 2000, 2900],
        'i' => [330, 2500, 3300],
        'o' => [500, 900, 2700],
        'u' => [360, 780, 2500],
        _ => [],
    };

    /// <summary>A two-pole resonator.</summary>
    struct FormantFilter
    {
        double feedback1;
        double feedback2;
        double gain;
        double current;
        double previous;

        public void Tune(double hertz, double bandwidth, double level)
        {
            // This is the pole radius, below 1, so the ringing dies away; a wider band dies
            // sooner.
            var decay = Math.Exp(-Math.PI * bandwidth / Mixer.SampleRate);
            feedback1 = 2 * decay * Math.Cos(2 * Math.PI * hertz / Mixer.SampleRate);
            feedback2 = decay * decay;
            gain = (1 - decay) * level * 2;
        }

        public double Next(double sample)
        {
            // Must be computed before current moves into previous.
            var next = gain * sample + feedback1 * current - feedback2 * previous;
            previous = current;
            current = next;
            return current;
        }
    }
}
