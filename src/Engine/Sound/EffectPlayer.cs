using System.Collections.Concurrent;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// Mixes the effects that play at the same time. The game thread calls <see cref="Start"/>; everything else runs on the
/// audio thread.
/// </summary>
sealed class EffectPlayer
{
    // Beyond this number, the oldest voice that does not loop is faded out.
    const int MaxVoices = 16;
    const int MaxQueued = 4 * MaxVoices;

    readonly ConcurrentQueue<EffectPlayback> started = new();
    readonly List<EffectVoice> voices = [];

    public void Start(EffectPlayback playback)
    {
        started.Enqueue(playback);
        // Without an audio device nothing reads the queue, so its length is limited here.
        while (started.Count > MaxQueued) started.TryDequeue(out _);
    }

    /// <summary>Adds the next frames to the mix.</summary>
    public void Add(Span<float> stereo)
    {
        while (started.TryDequeue(out var playback))
        {
            if (!playback.Playing) continue;
            if (voices.Count >= MaxVoices) voices.Find(voice => !voice.IsFadingOut && !voice.Loops)?.FadeOut();
            voices.Add(new EffectVoice(playback, playback.Buffer!));
        }
        foreach (var voice in voices) voice.Add(stereo);
        voices.RemoveAll(voice => voice.IsFinished);
    }
}
