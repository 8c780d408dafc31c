using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>Flute, whistle and reed: one breath for a slurred phrase, gliding between its notes.</summary>
/// <param name="Second">Strength of the second overtone; the third likewise.</param>
/// <param name="Air">How much of the breath is heard.</param>
/// <param name="Tremble">Depth of the vibrato, in semitones.</param>
sealed record Breath(double Second, double Third, double Air, double Tremble)
{
    public float[] Sing(IReadOnlyList<Note> phrase)
    {
        double seconds = phrase[^1].End - phrase[0].Time;
        var sound = new float[(int)((seconds + 0.16) * Mixer.Rate)];
        var line = new Line(phrase, Tremble);
        double breath = 0, breathBefore = 0;
        uint noise = (uint)new Random(phrase[0].Pitch * 977 + phrase.Count).Next(1, int.MaxValue);
        for (int i = 0; i < sound.Length; i++)
        {
            line.Next();
            double sine = line.Sine, loud = line.Loud;

            noise ^= noise << 13;
            noise ^= noise >> 17;
            noise ^= noise << 5;
            double white = noise * (2.0 / uint.MaxValue) - 1;
            // a filter on the note gives the breath its colour
            breathBefore += line.Angle * breath;
            breath += line.Angle * (white - breathBefore - 0.45 * breath);

            double bright = 0.6 + 0.4 * loud;
            double second = 2 * sine * line.Cosine, third = 3 * sine - 4 * sine * sine * sine;
            double wave = sine + Second * bright * second + Third * bright * third;
            sound[i] = (float)(loud * (wave + Air * line.Onset * breath * 2.2) * 0.2);
        }
        Polish.FadeOut(sound, 1200);
        return sound;
    }

    /// <summary>Pitch and loudness of the phrase, sample by sample.</summary>
    sealed class Line
    {
        // what changes slowly is worked out once in so many samples
        const int Step = 16;

        readonly IReadOnlyList<Note> notes;
        readonly int[] turns;
        readonly double tremble;
        readonly int end;
        double pitch, vibrato, turnSine, turnCosine;
        int sample = -1, since = -1, note;

        public Line(IReadOnlyList<Note> notes, double tremble)
        {
            this.notes = notes;
            this.tremble = tremble;
            turns = [.. notes.Skip(1).Select(next => (int)((next.Time - notes[0].Time) * Mixer.Rate)), int.MaxValue];
            end = (int)((notes[^1].End - notes[0].Time) * Mixer.Rate);
            // a breath slides into its first note from a little below
            pitch = notes[0].Pitch - 0.35;
        }

        public double Sine { get; private set; }
        public double Cosine { get; private set; } = 1;
        public double Loud { get; private set; }
        /// <summary>How far the wave turns in a sample.</summary>
        public double Angle { get; private set; }
        /// <summary>More air at the beginning of a note.</summary>
        public double Onset => since < 1800 ? 1 + 2.2 * (1 - since / 1800.0) : 1;

        public void Next()
        {
            sample++;
            since++;
            if (sample >= turns[note])
            {
                note++;
                since = 0;
            }
            if (sample % Step == 0) Steer();
            (Sine, Cosine) = (Sine * turnCosine + Cosine * turnSine, Cosine * turnCosine - Sine * turnSine);
        }

        void Steer()
        {
            double time = (double)since / Mixer.Rate;
            pitch += (notes[note].Pitch - pitch) * (sample < 2600 ? 0.018 : 0.032);
            vibrato += 2 * Math.PI * 5.1 * Step / Mixer.Rate;
            double depth = tremble * Math.Clamp((time - 0.28) * 2.2, 0, 1);
            Angle = 2 * Math.PI * Pitch.Hertz(pitch + depth * 0.5 * Math.Sin(vibrato)) / Mixer.Rate;
            (turnSine, turnCosine) = Math.SinCos(Angle);
            // keeps the turning pointer at length one
            double size = 1.5 - 0.5 * (Sine * Sine + Cosine * Cosine);
            Sine *= size;
            Cosine *= size;
            if (sample > end) Loud -= Loud * 0.014;
            else Loud += (Goal(time, depth) - Loud) * (sample < 3000 ? 0.010 : 0.02);
        }

        /// <summary>A note swells, trembles a little in strength too, and tires.</summary>
        double Goal(double time, double depth) => notes[note].Force
            * (0.80 + 0.20 * Math.Min(1, time * 5))
            * (1 + 0.10 * depth * Math.Sin(vibrato + 0.6))
            * (1 - 0.12 * Math.Clamp(time - 0.8, 0, 1));
    }
}
