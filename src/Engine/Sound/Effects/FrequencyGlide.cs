using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A frequency that moves exponentially through evenly spaced points, written as "300>900>500".</summary>
sealed class FrequencyGlide(params double[] points)
{
    public static FrequencyGlide Read(string text) =>
        new([.. text.Split('>').Select(point => WordReader.ParseNumber(point, "each frequency of a glide", 0.1, 20_000))]);

    /// <summary>The frequency at a progress from 0 to 1.</summary>
    public double At(double progress)
    {
        if (points.Length == 1) return points[0];
        var position = Math.Clamp(progress, 0, 1) * (points.Length - 1);
        var from = Math.Min((int)position, points.Length - 2);
        return points[from] * Math.Pow(points[from + 1] / points[from], position - from);
    }
}
