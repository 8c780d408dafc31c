/*
 * Speaks a string of vowels as one hit. For each sample, Speak advances a phase at the gliding
 * frequency, makes a softened pulse from it and sums three resonators fed with that pulse. Every
 * 32 samples Shape retunes them between the vowels around the current place.
 */
using LanternStreet.Engine.Sound.Instruments;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A small friendly voice: a buzz through three hollows that move from vowel to vowel.</summary>
sealed record Mouth(string Vowels, double Seconds, Glide Hertz) : ILayer
{
    static readonly double[] Strengths = [1, 0.5, 0.22];

    /// <summary>
    /// A letter counts as a vowel when Hollows gives it frequencies.
    /// </summary>
    public static string ReadVowels(string text) =>
        text.All(letter => Hollows(letter).Length > 0) ? text : throw new FormatException($"'{text}' should be vowels only");

    public IEnumerable<Hit> Play(Random dice, NoteShelf shelf) => [new Hit(0, Speak(dice))];

    public float[] Speak(Random dice)
    {
        var sound = new float[(int)(Seconds * Mixer.Rate)];
        var hollows = new Hollow[3];
        // The size, from 1.02 to 1.2, multiplies the hollows' frequencies for the whole sound.
        double phase = 0, soft = 0, wobble = dice.NextDouble() * 6, size = 1.02 + 0.18 * dice.NextDouble();
        for (int i = 0; i < sound.Length; i++)
        {
            double time = (double)i / Mixer.Rate, place = time / Seconds;
            if (i % 32 == 0) Shape(hollows, place, size);
            phase += Hertz.At(place) * (1 + 0.012 * Math.Sin(wobble + time * 33)) / Mixer.Rate;
            // Subtracting keeps the overshoot; a reset to 0 would bend the pitch.
            if (phase >= 1) phase -= 1;
            // the throat opens and closes softly
            double throat = phase < 0.6 ? Math.Sin(Math.PI * phase / 0.6) : 0;
            // The throat averages about 0.38 (0.6 * 2 / pi), so taking that off centres the buzz
            // on zero; soft then moves halfway to the target.
            soft += 0.5 * (throat - 0.38 + (dice.NextDouble() - 0.5) * 0.06 - soft);
            double sum = 0;
            for (int h = 0; h < hollows.Length; h++) sum += hollows[h].Next(soft);
            sound[i] = (float)(sum * Math.Min(1, time / 0.035) * Math.Min(1, (Seconds - time) / (0.35 * Seconds)) * 0.5);
        }
        return sound;
    }

    /// <summary>Moves the hollows to a place between two vowels.</summary>
    void Shape(Hollow[] hollows, double at, double size)
    {
        double place = at * (Vowels.Length - 1);
        // With a single vowel both indices are 0. With three, an at of 0.75 gives place 1.5:
        // vowels 1 and 2, blended half and half.
        int from = Math.Min((int)place, Math.Max(0, Vowels.Length - 2)), to = Math.Min(from + 1, Vowels.Length - 1);
        double blend = 0.5 - 0.5 * Math.Cos(Math.PI * Math.Clamp(place - from, 0, 1));
        var old = Hollows(Vowels[from]);
        var next = Hollows(Vowels[to]);
        for (int h = 0; h < hollows.Length; h++)
            hollows[h].Tune(size * (old[h] * (1 - blend) + next[h] * blend), width: 70 + 45 * h, Strengths[h]);
    }

    /// <summary>The frequencies that a vowel brings out.</summary>
    static double[] Hollows(char vowel) => vowel switch
    {
        'a' => [850, 1300, 2800],
        'e' => [520, 2000, 2900],
        'i' => [330, 2500, 3300],
        'o' => [500, 900, 2700],
        'u' => [360, 780, 2500],
        _ => [],
    };

    struct Hollow
    {
        double turn, shrink, gain, now, before;

        /// <summary>
        /// Leaves now and before alone, so the ringing carries on through a retune.
        /// </summary>
        public void Tune(double hertz, double width, double strength)
        {
            double keep = Math.Exp(-Math.PI * width / Mixer.Rate);
            turn = 2 * keep * Math.Cos(2 * Math.PI * hertz / Mixer.Rate);
            shrink = keep * keep;
            gain = (1 - keep) * strength * 2;
        }

        public double Next(double sample)
        {
            (now, before) = (gain * sample + turn * now - shrink * before, now);
            return now;
        }
    }
}
