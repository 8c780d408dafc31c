using System.Collections.Concurrent;

namespace LanternStreet.Engine.Sound;

/// <summary>Mixes the effects that sound at the same time. The game hands them over; all else is the audio thread's.</summary>
sealed class EffectPlayer
{
    // more at once are only noise: the oldest makes room
    const int Most = 16;

    readonly ConcurrentQueue<Sounding> started = new();
    readonly List<EffectVoice> voices = [];

    public void Start(Sounding sounding)
    {
        started.Enqueue(sounding);
        // without a sound device nobody takes them out
        while (started.Count > 4 * Most) started.TryDequeue(out _);
    }

    /// <summary>Adds the next frames to the mix.</summary>
    public void Add(Span<float> stereo)
    {
        while (started.TryDequeue(out var sounding))
        {
            if (!sounding.Playing) continue;
            if (voices.Count >= Most) voices.Find(voice => !voice.IsLeaving && !voice.Loops)?.Leave();
            voices.Add(new EffectVoice(sounding, sounding.Recording!));
        }
        foreach (var voice in voices) voice.Add(stereo);
        voices.RemoveAll(voice => voice.IsOver);
    }
}
