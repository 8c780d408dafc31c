using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>
/// Synthesises flute, whistle and reed. A legato phrase is one continuous tone that glides between its notes.
/// </summary>
/// <param name="SecondHarmonic">Amplitude relative to the fundamental; ThirdHarmonic likewise.</param>
/// <param name="BreathNoise">Amplitude of the noise.</param>
/// <param name="VibratoDepth">In semitones.</param>
sealed record WindInstrument(double SecondHarmonic, double ThirdHarmonic, double BreathNoise, double VibratoDepth)
{
    public float[] Render(IReadOnlyList<NoteEvent> phrase)
    {
        var seconds = phrase[^1].End - phrase[0].Time;
        var samples = new float[(int)((seconds + 0.16) * Mixer.SampleRate)];
        var oscillator = new PhraseOscillator(phrase, VibratoDepth);
        double bandPass = 0;
        double lowPass = 0;
        var noiseState = (uint)new Random(phrase[0].Pitch * 977 + phrase.Count).Next(1, int.MaxValue);
        for (var i = 0; i < samples.Length; i++)
        {
            oscillator.Next();
            var sine = oscillator.Sine;
            var amplitude = oscillator.Amplitude;

            // Xorshift: a fast source of white noise.
            noiseState ^= noiseState << 13;
            noiseState ^= noiseState >> 17;
            noiseState ^= noiseState << 5;
            var white = noiseState * (2.0 / uint.MaxValue) - 1;
            // A band-pass filter tuned to the note colours the noise.
            lowPass += oscillator.PhaseStep * bandPass;
            bandPass += oscillator.PhaseStep * (white - lowPass - 0.45 * bandPass);

            var brightness = 0.6 + 0.4 * amplitude;
            var second = 2 * sine * oscillator.Cosine;
            var third = 3 * sine - 4 * sine * sine * sine;
            var wave = sine + SecondHarmonic * brightness * second + ThirdHarmonic * brightness * third;
            samples[i] = (float)(amplitude * (wave + BreathNoise * oscillator.NoiseBoost * bandPass * 2.2) * 0.2);
        }
        NoteShaper.FadeOut(samples, 1200);
        return samples;
    }

    /// <summary>A sine oscillator that follows the pitch and amplitude of a phrase, sample by sample.</summary>
    sealed class PhraseOscillator
    {
        // Pitch and amplitude change slowly, so they are updated only once in this many samples.
        const int ControlInterval = 16;

        readonly IReadOnlyList<NoteEvent> notes;
        readonly int[] noteEnds;
        readonly double vibratoDepth;
        readonly int phraseEnd;
        double pitch;
        double vibratoPhase;
        double stepSine;
        double stepCosine;
        int sample = -1;
        int samplesInNote = -1;
        int noteIndex;

        public PhraseOscillator(IReadOnlyList<NoteEvent> notes, double vibratoDepth)
        {
            this.notes = notes;
            this.vibratoDepth = vibratoDepth;
            noteEnds = [.. notes.Skip(1).Select(next => (int)((next.Time - notes[0].Time) * Mixer.SampleRate)), int.MaxValue];
            phraseEnd = (int)((notes[^1].End - notes[0].Time) * Mixer.SampleRate);
            // The first note starts slightly flat and slides up.
            pitch = notes[0].Pitch - 0.35;
        }

        public double Sine { get; private set; }
        public double Cosine { get; private set; } = 1;
        public double Amplitude { get; private set; }
        /// <summary>Radians per sample.</summary>
        public double PhaseStep { get; private set; }
        /// <summary>A factor for the breath noise, which is louder at the start of a note.</summary>
        public double NoiseBoost => samplesInNote < 1800 ? 1 + 2.2 * (1 - samplesInNote / 1800.0) : 1;

        public void Next()
        {
            sample++;
            samplesInNote++;
            if (sample >= noteEnds[noteIndex])
            {
                noteIndex++;
                samplesInNote = 0;
            }
            if (sample % ControlInterval == 0) UpdateControls();
            var rotatedSine = Sine * stepCosine + Cosine * stepSine;
            Cosine = Cosine * stepCosine - Sine * stepSine;
            Sine = rotatedSine;
        }

        void UpdateControls()
        {
            var time = (double)samplesInNote / Mixer.SampleRate;
            pitch += (notes[noteIndex].Pitch - pitch) * (sample < 2600 ? 0.018 : 0.032);
            vibratoPhase += 2 * Math.PI * 5.1 * ControlInterval / Mixer.SampleRate;
            var depth = vibratoDepth * Math.Clamp((time - 0.28) * 2.2, 0, 1);
            PhaseStep = 2 * Math.PI * Pitch.Hertz(pitch + depth * 0.5 * Math.Sin(vibratoPhase)) / Mixer.SampleRate;
            (stepSine, stepCosine) = Math.SinCos(PhaseStep);
            // Corrects rounding errors, so that the phasor keeps a length of 1.
            var correction = 1.5 - 0.5 * (Sine * Sine + Cosine * Cosine);
            Sine *= correction;
            Cosine *= correction;
            if (sample > phraseEnd) Amplitude -= Amplitude * 0.014;
            else Amplitude += (TargetAmplitude(time, depth) - Amplitude) * (sample < 3000 ? 0.010 : 0.02);
        }

        /// <summary>The velocity of the note, with a swell at its start, a slight tremolo and a slow decay.</summary>
        double TargetAmplitude(double time, double depth) => notes[noteIndex].Velocity
            * (0.80 + 0.20 * Math.Min(1, time * 5))
            * (1 + 0.10 * depth * Math.Sin(vibratoPhase + 0.6))
            * (1 - 0.12 * Math.Clamp(time - 0.8, 0, 1));
    }
}
