/*
 * Turns the started notes into interleaved stereo, one block of BlockFrames per call of Fill. Each
 * note is added to the left, right and reverb input buffers, which hold just the current block,
 * while the notes, the reverb and the low-pass values carry over to the next. The reverb joins the
 * dry sound before the treble boost and the clipping, so both act on it too. Nothing is locked, so
 * Start must not run during Fill.
 */
using System.Numerics;

namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>Mixes the playing notes into a stereo block, then applies reverb, a treble boost and soft clipping.</summary>
sealed class NoteMixer
{
    /// <summary>Frames that are mixed at a time.</summary>
    public const int BlockFrames = 512;
    const float ClipThreshold = 0.6f;
    const float ClipCeiling = 0.95f;

    readonly List<NotePlayback> notes = [];
    readonly float[] left = new float[BlockFrames];
    readonly float[] right = new float[BlockFrames];
    readonly float[] reverbInput = new float[BlockFrames];
    readonly Reverb reverb = new();
    float lowPassLeft;
    float lowPassRight;

    /// <summary>
    /// Looks at the notes alone: the reverb may still be ringing when this turns true.
    /// </summary>
    public bool IsSilent => notes.Count == 0;

    public void Start(NotePlayback note) => notes.Add(note);

    /// <summary>Writes one block as interleaved stereo.</summary>
    public void Fill(Span<float> stereo, float gain)
    {
        Array.Clear(left);
        Array.Clear(right);
        Array.Clear(reverbInput);
        foreach (var note in notes) Add(note);
        // Removal waits until the loop is done, because a list must not change while it is
        // enumerated.
        notes.RemoveAll(note => note.IsFinished);
        reverb.Add(reverbInput, left, right);
        for (var i = 0; i < BlockFrames; i++)
        {
            stereo[2 * i] = SoftClipper.Clip(BoostTreble(left[i], ref lowPassLeft) * gain, ClipThreshold, ClipCeiling);
            stereo[2 * i + 1] = SoftClipper.Clip(BoostTreble(right[i], ref lowPassRight) * gain, ClipThreshold, ClipCeiling);
        }
    }

    /// <summary>A high shelf that raises frequencies above 2 kHz by 4 dB.</summary>
    static float BoostTreble(float sample, ref float lowPass)
    {
        // Only the difference from the low-pass is boosted: a step from 0 to 1 gives 1.45 at first
        // and settles back to 1.
        lowPass += 0.25f * (sample - lowPass);
        return sample + 0.6f * (sample - lowPass);
    }

    void Add(NotePlayback note)
    {
        // A delay of 700 frames uses up this whole block, and the note then starts at frame 188 of
        // the next.
        var offset = Math.Min(BlockFrames, note.DelayFrames);
        note.DelayFrames -= offset;
        var sustain = note.ReadSustain(BlockFrames - offset);
        AddSamples(sustain, note, offset);
        // The sustain falls short of the block only when the release is reached, so the fade
        // follows without a gap.
        offset += sustain.Length;
        while (offset < BlockFrames && note.TryReadRelease(out var sample)) AddSample(sample, note, offset++);
    }

    void AddSamples(ReadOnlySpan<float> samples, NotePlayback note, int offset)
    {
        Vector<float> leftGain = new(note.LeftGain);
        Vector<float> rightGain = new(note.RightGain);
        Vector<float> reverbGain = new(note.ReverbGain);
        var i = 0;
        for (; i <= samples.Length - Vector<float>.Count; i += Vector<float>.Count)
        {
            var sample = new Vector<float>(samples[i..]);
            (new Vector<float>(left, offset + i) + sample * leftGain).CopyTo(left, offset + i);
            (new Vector<float>(right, offset + i) + sample * rightGain).CopyTo(right, offset + i);
            (new Vector<float>(reverbInput, offset + i) + sample * reverbGain).CopyTo(reverbInput, offset + i);
        }
        // Adds the rest that does not fill a vector: with 8 lanes, 100 samples leave 4.
        for (; i < samples.Length; i++) AddSample(samples[i], note, offset + i);
    }

    void AddSample(float sample, NotePlayback note, int i)
    {
        left[i] += sample * note.LeftGain;
        right[i] += sample * note.RightGain;
        reverbInput[i] += sample * note.ReverbGain;
    }
}
