namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>Gives every struck note the same strength over its first quarter second, no rumble and soft ends.</summary>
static class Polish
{
    public static float[] Note(float[] sound, double attack, double strength = 0.16)
    {
        CutRumble(sound);
        SoftenEnds(sound, (int)(attack * Mixer.Rate));
        double energy = 0;
        int heard = Math.Min(sound.Length, Mixer.Rate / 4);
        for (int i = 0; i < heard; i++) energy += sound[i] * sound[i];
        float gain = (float)(strength / Math.Sqrt(energy / heard + 1e-12));
        for (int i = 0; i < sound.Length; i++) sound[i] *= gain;
        return sound;
    }

    /// <summary>Lets the last samples sink to silence in a straight line.</summary>
    public static void FadeOut(float[] sound, int samples)
    {
        int fall = Math.Min(samples, sound.Length);
        for (int i = 0; i < fall; i++) sound[^(i + 1)] *= (float)i / fall;
    }

    static void CutRumble(float[] sound)
    {
        float high = 0, before = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            high = sound[i] - before + 0.9985f * high;
            before = sound[i];
            sound[i] = high;
        }
    }

    static void SoftenEnds(float[] sound, int rise)
    {
        for (int i = 0; i < rise; i++) sound[i] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / rise));
        FadeOut(sound, Math.Min(sound.Length / 4, Mixer.Rate / 20));
    }
}
