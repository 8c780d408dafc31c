using LanternStreet.Engine.Sound.Effects;
using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Tests.Sound;

public sealed class SoundEffectTests
{
    /// <summary>All numbers that the game plays.</summary>
    static readonly int[] Numbers =
        [.. Enumerable.Range(19, 31), 59, 60, 61, 62, 67, 68, 69, 75, 76, .. Enumerable.Range(80, 7)];

    [Fact]
    public void Every_effect_exists_has_its_target_loudness_and_does_not_click()
    {
        var errors = new List<string>();
        var effects = SoundEffect.Load(Path.Combine(TestAudio.Folder, "effects.txt"), errors.Add);

        Assert.Empty(errors);
        Assert.Empty(Numbers.Except(effects.Select(effect => effect.Number)));
        Assert.Empty(effects.AsParallel().SelectMany(effect => Faults(effect).Select(fault => $"{effect.Name}: {fault}")));
    }

    static IEnumerable<string> Faults(SoundEffect effect)
    {
        var samples = effect.Render();
        if (effect.TargetLoudness is < -31 or > -18) yield return $"{effect.TargetLoudness} LUFS is outside -31 to -18";
        if (Math.Abs(Loudness.Of(samples).MaxMomentary - effect.TargetLoudness) > 0.5) yield return "it misses its loudness";
        if (TestAudio.Peak(samples) > -3) yield return $"its peak is {TestAudio.Peak(samples):0.0} dB";
        if (TestAudio.DcOffset(samples) > 0.001) yield return "it has a DC offset";
        if (TestAudio.LargestStep(samples) > 0.2) yield return "it clicks";
        // A loop continues with its first frame. Other effects have silence before and after them.
        float[] ends = effect.LoopSeconds > 0
            ? [samples[^2], samples[^1], samples[0], samples[1]]
            : [0, 0, samples[0], samples[1], 0, 0, samples[^2], samples[^1], 0, 0];
        if (TestAudio.LargestStep(ends) > 0.01) yield return "its ends click";
    }
}
