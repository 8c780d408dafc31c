/*
 * Filters a signal one sample at a time, with coefficients that HighShelf or HighPass derives from
 * a frequency. The last two inputs and outputs live in the struct, so each channel needs its own
 * filter, and a copy continues with a separate history.
 */
namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>A second-order IIR filter (direct form I).</summary>
struct Biquad(double b0, double b1, double b2, double a1, double a2)
{
    double in1;
    double in2;
    double out1;
    double out2;

    public double Next(double sample)
    {
        var filtered = b0 * sample + b1 * in1 + b2 * in2 - a1 * out1 - a2 * out2;
        in2 = in1;
        in1 = sample;
        out2 = out1;
        out1 = filtered;
        return filtered;
    }

    public static Biquad HighShelf(double hertz, double decibels, double q)
    {
        var k = Math.Tan(Math.PI * hertz / Mixer.SampleRate);
        var norm = 1 + k / q + k * k;
        // Low frequencies keep a gain of 1 and the highest reach highGain: 4 dB gives about 1.585.
        var highGain = Math.Pow(10, decibels / 20);
        var midGain = Math.Pow(highGain, 0.4996667741545416);
        return new Biquad(
            (highGain + midGain * k / q + k * k) / norm,
            2 * (k * k - highGain) / norm,
            (highGain - midGain * k / q + k * k) / norm,
            2 * (k * k - 1) / norm,
            (1 - k / q + k * k) / norm);
    }

    public static Biquad HighPass(double hertz, double q)
    {
        var k = Math.Tan(Math.PI * hertz / Mixer.SampleRate);
        var norm = 1 + k / q + k * k;
        // The input weights 1, -2 and 1 add up to 0, so a constant offset dies away.
        return new Biquad(1, -2, 1, 2 * (k * k - 1) / norm, (1 - k / q + k * k) / norm);
    }
}
