using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A frequency or pace that moves from stop to stop: "300>900>500".</summary>
sealed class Glide(params double[] stops)
{
    public static Glide Read(string text) =>
        new([.. text.Split('>').Select(stop => Words.ToNumber(stop, "each stop of a glide", 0.1, 20_000))]);

    /// <summary>The value at a place from 0 to 1.</summary>
    public double At(double place)
    {
        if (stops.Length == 1) return stops[0];
        double stop = Math.Clamp(place, 0, 1) * (stops.Length - 1);
        int from = Math.Min((int)stop, stops.Length - 2);
        return stops[from] * Math.Pow(stops[from + 1] / stops[from], stop - from);
    }
}
