using System.Numerics;

namespace LanternStreet.Engine.Sound.Mixing;

/// <summary>Adds sounding notes to a stereo block, sends a share of them through a small room and rounds off the peaks.</summary>
sealed class NoteMixer
{
    /// <summary>Frames that are mixed at a time.</summary>
    public const int Block = 512;

    readonly List<PlacedNote> notes = [];
    readonly float[] left = new float[Block], right = new float[Block], echo = new float[Block];
    readonly Reverb room = new();
    float mellowLeft, mellowRight;

    public bool IsSilent => notes.Count == 0;

    public void Start(PlacedNote note) => notes.Add(note);

    /// <summary>Fills one block: left and right in turn.</summary>
    public void Fill(Span<float> stereo, float gain)
    {
        Array.Clear(left);
        Array.Clear(right);
        Array.Clear(echo);
        foreach (var note in notes) Add(note);
        notes.RemoveAll(note => note.IsOver);
        room.Add(echo, left, right);
        for (int i = 0; i < Block; i++)
        {
            stereo[2 * i] = Limiter.Soften(Freshen(left[i], ref mellowLeft) * gain, 0.6f, 0.95f);
            stereo[2 * i + 1] = Limiter.Soften(Freshen(right[i], ref mellowRight) * gain, 0.6f, 0.95f);
        }
    }

    /// <summary>A little air: what lies above 2 kHz comes forward by 4 dB.</summary>
    static float Freshen(float sample, ref float mellow)
    {
        mellow += 0.25f * (sample - mellow);
        return sample + 0.6f * (sample - mellow);
    }

    void Add(PlacedNote note)
    {
        int into = Math.Min(Block, note.Delay);
        note.Delay -= into;
        var steady = note.TakeSteady(Block - into);
        AddSteady(steady, note, into);
        into += steady.Length;
        while (into < Block && note.TakeFading(out float sample)) AddOne(sample, note, into++);
    }

    void AddSteady(ReadOnlySpan<float> samples, PlacedNote note, int into)
    {
        Vector<float> toLeft = new(note.Left), toRight = new(note.Right), toEcho = new(note.Echo);
        int i = 0;
        for (; i <= samples.Length - Vector<float>.Count; i += Vector<float>.Count)
        {
            var sample = new Vector<float>(samples[i..]);
            (new Vector<float>(left, into + i) + sample * toLeft).CopyTo(left, into + i);
            (new Vector<float>(right, into + i) + sample * toRight).CopyTo(right, into + i);
            (new Vector<float>(echo, into + i) + sample * toEcho).CopyTo(echo, into + i);
        }
        for (; i < samples.Length; i++) AddOne(samples[i], note, into + i);
    }

    void AddOne(float sample, PlacedNote note, int i)
    {
        left[i] += sample * note.Left;
        right[i] += sample * note.Right;
        echo[i] += sample * note.Echo;
    }
}
