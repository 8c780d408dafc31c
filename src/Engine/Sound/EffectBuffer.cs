using LanternStreet.Engine.Sound.Effects;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// The samples of an effect, rendered once on a background thread when first needed. They are stored with 16 bits,
/// which halves the memory.
/// </summary>
sealed class EffectBuffer(SoundEffect effect)
{
    readonly Lazy<Task<short[]>> rendering = new(() => DedicatedThread.Run(() => Array.ConvertAll(effect.Render(), ToShort)));

    public SoundEffect Effect => effect;

    /// <summary>Starts rendering if it has not started. The task completes when the samples are ready.</summary>
    public Task Prepare() => rendering.Value;

    /// <summary>Interleaved stereo samples, or null while they are being rendered.</summary>
    public short[]? Samples => rendering.Value.IsReady() ? rendering.Value.Result : null;

    /// <summary>The duration. Blocks until the samples are rendered.</summary>
    public double Seconds => rendering.Value.Result.Length / 2.0 / Mixer.SampleRate;

    static short ToShort(float sample) => (short)Math.Round(sample * short.MaxValue);
}
