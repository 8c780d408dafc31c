using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>Plays the layers of an effect through a room and cuts the recording to length.</summary>
static class EffectRecorder
{
    const float Gain = 0.25f;

    public static float[] Record(Effect effect)
    {
        var heard = Listen(effect);
        var sound = effect.Loop > 0 ? Wrap(heard, (int)(effect.Loop * Mixer.Rate) * 2) : Trim(heard);
        double gain = Math.Pow(10, (effect.Loud - Loudness.Of(sound).Loudest) / 20);
        gain = Math.Min(gain, 0.7 / sound.Max(Math.Abs));
        for (int i = 0; i < sound.Length; i++) sound[i] *= (float)gain;
        return sound;
    }

    static List<float> Listen(Effect effect)
    {
        var hits = Hits(effect);
        var mixer = new NoteMixer();
        var heard = new List<float>();
        var block = new float[NoteMixer.Block * 2];
        int next = 0;
        // until a tenth of a second has been silent
        for (int now = 0, quiet = 0; quiet < 12 && now < Effect.Longest * Mixer.Rate; now += NoteMixer.Block)
        {
            for (; next < hits.Count && hits[next].At < now + NoteMixer.Block; next++)
            {
                hits[next].Note.Delay = hits[next].At - now;
                mixer.Start(hits[next].Note);
            }
            mixer.Fill(block, Gain);
            heard.AddRange(block);
            bool silent = next == hits.Count && mixer.IsSilent && block.Max(Math.Abs) < 0.0004f;
            quiet = silent ? quiet + 1 : 0;
        }
        return heard;
    }

    /// <summary>All sounds of all layers in the order of time.</summary>
    static List<(int At, PlacedNote Note)> Hits(Effect effect)
    {
        var dice = new Random(effect.Number * 101 + effect.Name.Length);
        var shelf = new NoteShelf();
        var hits = new List<(int At, PlacedNote Note)>();
        foreach (var (layer, start, level, pan) in effect.Layers)
            foreach (var hit in layer.Play(dice, shelf))
            {
                int release = (int)(hit.Hold * Mixer.Rate), fade = (int)(hit.Release * Mixer.Rate);
                double gain = hit.Gain * Math.Pow(10, level / 20);
                var note = new PlacedNote(hit.Sound, release, fade, gain, pan + hit.Pan, effect.Echo);
                hits.Add(((int)((start + hit.Time) * Mixer.Rate), note));
            }
        hits.Sort((a, b) => a.At.CompareTo(b.At));
        return hits;
    }

    /// <summary>A loop carries its own tail in its beginning.</summary>
    static float[] Wrap(List<float> heard, int length)
    {
        var loop = new float[length];
        for (int i = 0; i < heard.Count; i++) loop[i % length] += heard[i];
        return loop;
    }

    /// <summary>Ends where the echo is 46 dB down: the game may be waiting for the end.</summary>
    static float[] Trim(List<float> heard)
    {
        const int fade = Mixer.Rate / 30 * 2;
        float edge = heard.Max(Math.Abs) * 0.005f;
        int frames = heard.FindLastIndex(sample => Math.Abs(sample) > edge) / 2 + 1;
        var sound = heard.Take(frames * 2 + fade).ToArray();
        for (int i = 0; i < fade && i < sound.Length; i++) sound[^(i + 1)] *= (float)i / fade;
        return sound;
    }
}
