using LanternStreet.Engine.Sound.Music;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>A soft string section: three slightly apart waves without an edge, slow to speak.</summary>
static class StringSection
{
    const int WaveLength = 2048;
    const double Release = 0.45;
    static readonly double[] Players = [0.9976, 1, 1.0027];
    static readonly float[] Wave = DrawWave();

    public static float[] Sing(IReadOnlyList<Note> phrase)
    {
        var note = phrase[0];
        var sound = new float[(int)((note.Length + Release) * Mixer.Rate)];
        for (int player = 0; player < Players.Length; player++)
        {
            float phase = (Math.Abs(note.Pitch) * 377 + player * 683) % WaveLength;
            float step = (float)(Pitch.Hertz(note.Pitch) * Players[player] * WaveLength / Mixer.Rate);
            for (int i = 0; i < sound.Length; i++)
            {
                int at = (int)phase;
                sound[i] += Wave[at] + (Wave[at + 1] - Wave[at]) * (phase - at);
                phase += step;
                if (phase >= WaveLength) phase -= WaveLength;
            }
        }
        double rise = Math.Min(0.32, note.Length * 0.45);
        for (int i = 0; i < sound.Length; i++)
        {
            double time = (double)i / Mixer.Rate;
            sound[i] *= (float)(Shape(time, rise, note.Length) * 0.062 * (0.94 + 0.06 * Math.Sin(time * 29 + note.Pitch)));
        }
        return sound;
    }

    static double Shape(double time, double rise, double length)
    {
        if (time < rise) return 0.5 - 0.5 * Math.Cos(Math.PI * time / rise);
        return time > length ? Math.Pow(Math.Max(0, 1 - (time - length) / Release), 2) : 1;
    }

    /// <summary>One turn of the wave, and its first sample once more for reading between two.</summary>
    static float[] DrawWave()
    {
        var wave = new float[WaveLength + 1];
        for (int i = 0; i < wave.Length; i++)
            for (int overtone = 1; overtone <= 9; overtone++)
                wave[i] += (float)(Math.Sin(2 * Math.PI * overtone * i / WaveLength) / Math.Pow(overtone, 1.75));
        return wave;
    }
}
