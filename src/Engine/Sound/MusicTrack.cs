using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// A piece that is being played. Another thread writes the next part of a second while this one is heard, so that
/// the audio thread only copies and never waits.
/// </summary>
sealed class MusicTrack
{
    const int Part = 64 * MusicStream.Block * 2;

    readonly Func<float[]> write;
    float[] heard = new float[Part], spare = new float[Part];
    Task<float[]> writing;
    int at = Part, delay;
    bool leaving;
    Ramp fade;

    /// <param name="delay">Seconds until it begins.</param>
    /// <param name="rise">Seconds in which it fades in.</param>
    public MusicTrack(Piece piece, double delay, double rise)
    {
        this.delay = (int)(delay * Mixer.Rate);
        fade = new Ramp(rise > 0 ? 0 : 1);
        fade.To(1, rise);
        MusicStream? stream = null;
        write = () =>
        {
            stream ??= new MusicStream(piece);
            for (int i = 0; i < Part; i += MusicStream.Block * 2) stream.Fill(spare.AsSpan(i, MusicStream.Block * 2));
            return spare;
        };
        writing = OwnThread.Run(write);
    }

    public bool IsOver { get; private set; }

    public void Leave(double seconds)
    {
        leaving = true;
        fade.To(0, seconds);
    }

    public void Add(Span<float> stereo)
    {
        int skipped = Math.Min(delay, stereo.Length / 2);
        delay -= skipped;
        for (int i = skipped * 2; i < stereo.Length; i += 2)
        {
            if (at == Part && !TurnOver())
            {
                // who is sent away before the first note need not come
                IsOver = leaving;
                return;
            }
            float gain = fade.Next();
            stereo[i] += gain * heard[at++];
            stereo[i + 1] += gain * heard[at++];
        }
        IsOver = leaving && fade.Value == 0;
    }

    /// <summary>Goes on with the part that has been written. If it is late the music waits.</summary>
    bool TurnOver()
    {
        if (!writing.IsCompletedSuccessfully) return false;
        (heard, spare) = (writing.Result, heard);
        at = 0;
        writing = OwnThread.Run(write);
        return true;
    }
}
