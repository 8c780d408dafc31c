namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>
/// Passes samples below a threshold unchanged and compresses louder ones so that they never reach the ceiling.
/// </summary>
static class SoftClipper
{
    public static float Clip(float sample, float threshold, float ceiling)
    {
        var magnitude = Math.Abs(sample);
        if (magnitude <= threshold) return sample;
        var excess = (magnitude - threshold) / (ceiling - threshold);
        return Math.Sign(sample) * (threshold + (ceiling - threshold) * excess / (1 + excess));
    }
}
