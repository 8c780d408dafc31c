using LanternStreet.Engine.Sound.Effects;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// An effect on tape: rendered once, by another thread, when it is first wanted. Sixteen bits are enough to hold
/// it and take half the memory.
/// </summary>
sealed class Recording(Effect effect)
{
    readonly Lazy<Task<short[]>> tape = new(() => OwnThread.Run(() => Array.ConvertAll(effect.Render(), ToShort)));

    public Effect Effect => effect;

    /// <summary>Starts to render if nobody has; done when the samples are there.</summary>
    public Task Prepare() => tape.Value;

    /// <summary>Left and right in turn; nothing while they are being rendered.</summary>
    public short[]? Samples => tape.Value is { IsCompletedSuccessfully: true } ready ? ready.Result : null;

    /// <summary>Its length. Waits if it is still being rendered.</summary>
    public double Seconds => tape.Value.Result.Length / 2.0 / Mixer.Rate;

    static short ToShort(float sample) => (short)Math.Round(sample * short.MaxValue);
}
