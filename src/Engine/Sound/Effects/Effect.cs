namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A short sound for the game, by number or, where there is none (0), by name.</summary>
/// <param name="Loud">The loudest 0.4 s, in LUFS.</param>
/// <param name="Loop">The length of a seamless loop in seconds, or 0.</param>
/// <param name="Echo">The share that the room answers, 0 to 1.</param>
public sealed record Effect(int Number, string Name, double Loud = -24, double Loop = 0, double Echo = 0.25)
{
    /// <summary>Seconds after which every effect has ended.</summary>
    public const int Longest = 20;

    /// <summary>Reads a file of effects. One with a mistake is left out, and the mistake told in one sentence.</summary>
    public static List<Effect> Load(string path, Action<string> mistaken) => EffectReader.Read(path, mistaken);

    internal List<PlacedLayer> Layers { get; } = [];

    /// <summary>Stereo samples, left and right in turn, as loud as the text asks.</summary>
    public float[] Render() => EffectRecorder.Record(this);
}
