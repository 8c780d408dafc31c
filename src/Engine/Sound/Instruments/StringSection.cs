/*
 * Renders one note as mono samples by summing three oscillators that read the same wave table at
 * slightly different speeds. Render takes the first note of the phrase, which must not be empty,
 * then shapes the sum with Envelope and a tremolo. The buffer runs Release seconds past the note's
 * length, to hold the fade.
 */
using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>Synthesises soft strings: three slightly detuned wavetable oscillators with a slow attack.</summary>
static class StringSection
{
    const int TableSize = 2048;
    const double Release = 0.45;
    static readonly double[] DetuneRatios = [0.9976, 1, 1.0027];
    static readonly float[] Wavetable = BuildWavetable();

    public static float[] Render(IReadOnlyList<NoteEvent> phrase)
    {
        var note = phrase[0];
        var samples = new float[(int)((note.Length + Release) * Mixer.SampleRate)];
        for (var oscillator = 0; oscillator < DetuneRatios.Length; oscillator++)
        {
            // Starts the oscillators at different places in the table, the same on each run: pitch
            // 60 gives 92, 775 and 1458.
            float phase = (Math.Abs(note.Pitch) * 377 + oscillator * 683) % TableSize;
            var step = (float)(Pitch.Hertz(note.Pitch) * DetuneRatios[oscillator] * TableSize / Mixer.SampleRate);
            for (var i = 0; i < samples.Length; i++)
            {
                var index = (int)phase;
                samples[i] += Wavetable[index] + (Wavetable[index + 1] - Wavetable[index]) * (phase - index);
                phase += step;
                // One subtraction is enough while step stays below TableSize, and it keeps index +
                // 1 inside the table.
                if (phase >= TableSize) phase -= TableSize;
            }
        }
        var attack = Math.Min(0.32, note.Length * 0.45);
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (double)i / Mixer.SampleRate;
            var tremolo = 0.94 + 0.06 * Math.Sin(time * 29 + note.Pitch);
            samples[i] *= (float)(Envelope(time, attack, note.Length) * 0.062 * tremolo);
        }
        return samples;
    }

    /// <summary>
    /// Rises along half a cosine, holds 1 until length, then falls as a square: halfway through the
    /// release a quarter is left.
    /// </summary>
    static double Envelope(double time, double attack, double length)
    {
        if (time < attack) return 0.5 - 0.5 * Math.Cos(Math.PI * time / attack);
        return time > length ? Math.Pow(Math.Max(0, 1 - (time - length) / Release), 2) : 1;
    }

    /// <summary>One period of the wave, with the first sample repeated at the end for interpolation.</summary>
    static float[] BuildWavetable()
    {
        var table = new float[TableSize + 1];
        for (var i = 0; i < table.Length; i++)
            for (var harmonic = 1; harmonic <= 9; harmonic++)
                table[i] += (float)(Math.Sin(2 * Math.PI * harmonic * i / TableSize) / Math.Pow(harmonic, 1.75));
        return table;
    }
}
