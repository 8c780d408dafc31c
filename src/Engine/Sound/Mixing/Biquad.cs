namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>A filter of second order.</summary>
struct Biquad(double b0, double b1, double b2, double a1, double a2)
{
    double in1, in2, out1, out2;

    public double Next(double sample)
    {
        double filtered = b0 * sample + b1 * in1 + b2 * in2 - a1 * out1 - a2 * out2;
        in2 = in1;
        in1 = sample;
        out2 = out1;
        out1 = filtered;
        return filtered;
    }

    public static Biquad HighShelf(double hertz, double decibels, double q)
    {
        double k = Math.Tan(Math.PI * hertz / Mixer.Rate), norm = 1 + k / q + k * k;
        double high = Math.Pow(10, decibels / 20), middle = Math.Pow(high, 0.4996667741545416);
        return new Biquad(
            (high + middle * k / q + k * k) / norm,
            2 * (k * k - high) / norm,
            (high - middle * k / q + k * k) / norm,
            2 * (k * k - 1) / norm,
            (1 - k / q + k * k) / norm);
    }

    public static Biquad HighPass(double hertz, double q)
    {
        double k = Math.Tan(Math.PI * hertz / Mixer.Rate), norm = 1 + k / q + k * k;
        return new Biquad(1, -2, 1, 2 * (k * k - 1) / norm, (1 - k / q + k * k) / norm);
    }
}
