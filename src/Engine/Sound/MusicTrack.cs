using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// A piece that is playing, double-buffered. A background thread renders the next chunk while the current one plays, so
/// the audio thread only copies samples and never blocks.
/// </summary>
sealed class MusicTrack
{
    const int BlockSamples = MusicStream.BlockFrames * 2;
    const int ChunkSamples = 64 * BlockSamples;

    readonly Func<float[]> renderChunk;
    float[] currentChunk = new float[ChunkSamples];
    float[] spareChunk = new float[ChunkSamples];
    Task<float[]> rendering;
    int position = ChunkSamples;
    int delayFrames;
    bool isFadingOut;
    GainRamp fade;

    /// <param name="delay">Seconds until it begins.</param>
    /// <param name="fadeIn">Seconds in which it fades in.</param>
    public MusicTrack(MusicPiece piece, double delay, double fadeIn)
    {
        delayFrames = (int)(delay * Mixer.SampleRate);
        fade = new GainRamp(fadeIn > 0 ? 0 : 1);
        fade.MoveTo(1, fadeIn);
        MusicStream? stream = null;
        renderChunk = () =>
        {
            stream ??= new MusicStream(piece);
            for (var i = 0; i < ChunkSamples; i += BlockSamples) stream.Fill(spareChunk.AsSpan(i, BlockSamples));
            return spareChunk;
        };
        rendering = DedicatedThread.Run(renderChunk);
    }

    public bool IsFinished { get; private set; }

    public void FadeOut(double seconds)
    {
        isFadingOut = true;
        fade.MoveTo(0, seconds);
    }

    /// <summary>Adds the next frames to the mix.</summary>
    public void Add(Span<float> stereo)
    {
        var skippedFrames = Math.Min(delayFrames, stereo.Length / 2);
        delayFrames -= skippedFrames;
        for (var i = skippedFrames * 2; i < stereo.Length; i += 2)
        {
            if (position == ChunkSamples && !TrySwapChunks())
            {
                // No samples are ready. A track that is fading out ends here instead of waiting for them.
                IsFinished = isFadingOut;
                return;
            }
            var gain = fade.Next();
            stereo[i] += gain * currentChunk[position++];
            stereo[i + 1] += gain * currentChunk[position++];
        }
        IsFinished = isFadingOut && fade.Value == 0;
    }

    /// <summary>Switches to the rendered chunk and starts rendering the next. False if it is not ready yet.</summary>
    bool TrySwapChunks()
    {
        if (!rendering.IsReady()) return false;
        (currentChunk, spareChunk) = (rendering.Result, currentChunk);
        position = 0;
        rendering = DedicatedThread.Run(renderChunk);
        return true;
    }
}
