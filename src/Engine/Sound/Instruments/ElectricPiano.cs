namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>Two waves: the second bends the first and tires quickly; a small tine rings on top.</summary>
static class ElectricPiano
{
    const double LastingBend = 0.22;

    public static float[] Strike(double hertz, double firm, Random dice)
    {
        double seconds = Math.Clamp(3.6 * Math.Pow(220 / hertz, 0.4), 1.2, 3.9);
        var sound = new float[(int)(Mixer.Rate * seconds)];
        double angle = 2 * Math.PI * hertz / Mixer.Rate, phase = dice.NextDouble() * 0.02;
        double bend = (0.85 + 0.5 * firm) * Math.Pow(220 / hertz, 0.25), bendKeep = Keep(seconds * 0.55);
        double loud = 1, loudKeep = Keep(seconds * 2.1);
        double turn = 2 * Math.Cos(angle * 1.0005), second = 0, secondBefore = -Math.Sin(angle * 1.0005);
        for (int i = 0; i < sound.Length; i++)
        {
            (second, secondBefore) = (turn * second - secondBefore, second);
            sound[i] = (float)loud * MathF.Sin((float)(phase + (bend + LastingBend) * second));
            phase += angle;
            if (phase > Math.PI) phase -= 2 * Math.PI;
            loud *= loudKeep;
            bend *= bendKeep;
        }
        AddTine(sound, hertz, firm);
        return Polish.Note(sound, 0.003);
    }

    static void AddTine(float[] sound, double hertz, double firm)
    {
        var tine = new DyingSine(Math.Min(hertz * 7.0, 9000), 0.09 * (0.5 + firm), fade: 0.14);
        for (int i = 0; i < Mixer.Rate / 6; i++) sound[i] += (float)tine.Next();
    }

    /// <summary>What remains after one sample of something that falls by 60 dB in so many seconds.</summary>
    static double Keep(double seconds) => Math.Pow(10, -3 / (seconds * Mixer.Rate));
}
