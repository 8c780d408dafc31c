using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>Mixes the layers of an effect with reverb, cuts the result to length and normalises its loudness.</summary>
static class EffectRenderer
{
    const float MixGain = 0.25f;
    const double MaxPeak = 0.7;
    const float SilenceThreshold = 0.0004f;
    // About a tenth of a second.
    const int SilentBlocksAtEnd = 12;

    public static float[] Render(SoundEffect effect)
    {
        var mixed = MixLayers(effect);
        var loopSamples = (int)(effect.LoopSeconds * Mixer.SampleRate) * 2;
        var samples = effect.LoopSeconds > 0 ? WrapIntoLoop(mixed, loopSamples) : TrimTail(mixed);
        var gain = Math.Pow(10, (effect.TargetLoudness - Loudness.Of(samples).MaxMomentary) / 20);
        gain = Math.Min(gain, MaxPeak / samples.Max(Math.Abs));
        for (var i = 0; i < samples.Length; i++) samples[i] *= (float)gain;
        return samples;
    }

    static List<float> MixLayers(SoundEffect effect)
    {
        var notes = ScheduleNotes(effect);
        var mixer = new NoteMixer();
        var mixed = new List<float>();
        var block = new float[NoteMixer.BlockFrames * 2];
        var next = 0;
        var silentBlocks = 0;
        const int maxFrames = SoundEffect.MaxSeconds * Mixer.SampleRate;
        for (var frame = 0; silentBlocks < SilentBlocksAtEnd && frame < maxFrames; frame += NoteMixer.BlockFrames)
        {
            for (; next < notes.Count && notes[next].StartFrame < frame + NoteMixer.BlockFrames; next++)
            {
                notes[next].Note.DelayFrames = notes[next].StartFrame - frame;
                mixer.Start(notes[next].Note);
            }
            mixer.Fill(block, MixGain);
            mixed.AddRange(block);
            var silent = next == notes.Count && mixer.IsSilent && block.Max(Math.Abs) < SilenceThreshold;
            silentBlocks = silent ? silentBlocks + 1 : 0;
        }
        return mixed;
    }

    /// <summary>Renders the sounds of all layers and sorts them by start frame.</summary>
    static List<(int StartFrame, NotePlayback Note)> ScheduleNotes(SoundEffect effect)
    {
        var dice = new Random(effect.Number * 101 + effect.Name.Length);
        var cache = new NoteCache();
        var notes = new List<(int StartFrame, NotePlayback Note)>();
        foreach (var (layer, start, level, pan) in effect.Layers)
            foreach (var sound in layer.Render(dice, cache))
            {
                var releaseStart = (int)(sound.Hold * Mixer.SampleRate);
                var releaseFrames = (int)(sound.Release * Mixer.SampleRate);
                var gain = sound.Gain * Math.Pow(10, level / 20);
                var soundPan = pan + sound.Pan;
                var note = new NotePlayback(sound.Samples, releaseStart, releaseFrames, gain, soundPan, effect.ReverbSend);
                notes.Add(((int)((start + sound.Time) * Mixer.SampleRate), note));
            }
        notes.Sort((a, b) => a.StartFrame.CompareTo(b.StartFrame));
        return notes;
    }

    /// <summary>Adds what lies beyond the loop's length to its beginning, so that the loop has no gap.</summary>
    static float[] WrapIntoLoop(List<float> mixed, int length)
    {
        var loop = new float[length];
        for (var i = 0; i < mixed.Count; i++) loop[i % length] += mixed[i];
        return loop;
    }

    /// <summary>
    /// Cuts the tail where it is 46 dB below the peak, because the game may be waiting for the effect to end.
    /// </summary>
    static float[] TrimTail(List<float> mixed)
    {
        const int fade = Mixer.SampleRate / 30 * 2;
        var threshold = mixed.Max(Math.Abs) * 0.005f;
        var frames = mixed.FindLastIndex(sample => Math.Abs(sample) > threshold) / 2 + 1;
        var samples = mixed.Take(frames * 2 + fade).ToArray();
        for (var i = 0; i < fade && i < samples.Length; i++) samples[^(i + 1)] *= (float)i / fade;
        return samples;
    }
}
