namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>A sine wave that dies away, at the price of two multiplications a sample.</summary>
struct DyingSine
{
    readonly double turn, shrink;
    double now, before;

    /// <param name="fade">Seconds until it has fallen by 60 dB.</param>
    public DyingSine(double hertz, double strength, double fade)
    {
        double angle = 2 * Math.PI * hertz / Mixer.Rate, keep = Math.Pow(10, -3 / (fade * Mixer.Rate));
        turn = 2 * keep * Math.Cos(angle);
        shrink = keep * keep;
        before = -strength * Math.Sin(angle) / keep;
    }

    public double Next()
    {
        double current = now;
        now = turn * current - shrink * before;
        before = current;
        return current;
    }
}
