/*
 * Loads the effects from their text file, renders each one and checks its loudness, peak, offset
 * and smoothness. Faults yields one message per broken rule, so a failing run lists them for all
 * effects together.
 */
using LanternStreet.Engine.Sound.Effects;
using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Tests.Sound;

public sealed class EffectTests
{
    /// <summary>All numbers that the game plays.</summary>
    static readonly int[] Numbers =
        [.. Enumerable.Range(19, 31), 59, 60, 61, 62, 67, 68, 69, 75, 76, .. Enumerable.Range(80, 7)];

    [Fact]
    public void Every_effect_is_there_as_loud_as_it_asks_and_clean()
    {
        var mistakes = new List<string>();
        var effects = Effect.Load(Path.Combine(Studio.Folder, "effects.txt"), mistakes.Add);

        Assert.Empty(mistakes);
        // Only absent numbers fail here; effects with other numbers may exist.
        Assert.Empty(Numbers.Except(effects.Select(effect => effect.Number)));
        Assert.Empty(effects.AsParallel().SelectMany(effect => Faults(effect).Select(fault => $"{effect.Name}: {fault}")));
    }

    static IEnumerable<string> Faults(Effect effect)
    {
        var sound = effect.Render();
        // from a touch to the great moments
        if (effect.Loud is < -32 or > -18) yield return $"{effect.Loud} LUFS is out of place";
        if (Math.Abs(Loudness.Of(sound).Loudest - effect.Loud) > 0.5) yield return "not as loud as it asks";
        if (Studio.Peak(sound) > -3) yield return $"its peak is {Studio.Peak(sound):0.0} dB";
        if (Studio.Offset(sound) > 0.001) yield return "its middle is not silence";
        if (Studio.SteepestStep(sound) > 0.2) yield return "something clicks";
        // after its last sample a loop begins again, the others end
        float[] ends = effect.Loop > 0
            ? [sound[^2], sound[^1], sound[0], sound[1]]
            : [0, 0, sound[0], sound[1], 0, 0, sound[^2], sound[^1], 0, 0];
        // The seam may step by 0.01 at most, far less than the 0.2 allowed inside the sound. A
        // loop is tested from its last pair of samples to its first, while other effects have each
        // end set between zeros, as they start from silence and return to it.
        if (Studio.SteepestStep(ends) > 0.01) yield return "its ends click";
    }
}
