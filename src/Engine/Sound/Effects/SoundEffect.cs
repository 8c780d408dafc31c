namespace LanternStreet.Engine.Sound.Effects;

/// <summary>The definition of a sound effect. The game plays it by number, or by name if its number is 0.</summary>
/// <param name="TargetLoudness">The loudness of its loudest 0.4 s, in LUFS.</param>
/// <param name="LoopSeconds">The length of a seamless loop in seconds, or 0.</param>
/// <param name="ReverbSend">The share of the signal that is sent to the reverb, 0 to 1.</param>
public sealed record SoundEffect(
    int Number, string Name, double TargetLoudness = -24, double LoopSeconds = 0, double ReverbSend = 0.25)
{
    /// <summary>The maximum duration of an effect.</summary>
    public const int MaxSeconds = 20;

    /// <summary>
    /// Loads a file of effects. An effect with an error is left out, and the error is reported with file and line.
    /// </summary>
    public static List<SoundEffect> Load(string path, Action<string> reportError) => EffectReader.Read(path, reportError);

    internal List<LayerPlacement> Layers { get; } = [];

    /// <summary>Renders the effect as interleaved stereo at its target loudness.</summary>
    public float[] Render() => EffectRenderer.Render(this);
}
