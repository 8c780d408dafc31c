namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>Leaves quiet samples alone and bends loud ones towards a ceiling that they never reach.</summary>
static class Limiter
{
    public static float Soften(float sample, float from, float ceiling)
    {
        float size = Math.Abs(sample);
        if (size <= from) return sample;
        float over = (size - from) / (ceiling - from);
        return Math.Sign(sample) * (from + (ceiling - from) * over / (1 + over));
    }
}
