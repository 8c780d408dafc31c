using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// Plays the game's music and sound effects. The game thread starts and stops them and moves the clock with
/// <see cref="Advance"/>. The audio thread reads the mix with <see cref="Fill"/>. Without an audio device nothing
/// reads it, and the game behaves the same.
/// </summary>
public sealed class Mixer(SoundFolder sounds)
{
    /// <summary>The sample rate, in frames per second.</summary>
    public const int SampleRate = 44100;

    const int BlockFrames = 512;
    const double VolumeRampSeconds = 0.05;
    const float ClipThreshold = 0.85f;

    readonly MusicPlayer music = new();
    readonly EffectPlayer effects = new();
    readonly List<EffectPlayback> playbacks = [];
    readonly SortedSet<string> missing = new(StringComparer.Ordinal);
    readonly float[] musicMix = new float[BlockFrames * 2];
    readonly float[] effectMix = new float[BlockFrames * 2];
    GainRamp musicGain = new(1);
    GainRamp effectGain = new(1);

    /// <summary>0 to 1; 0.5 sounds half as loud.</summary>
    public double MusicVolume { get; set; } = 1;
    public double EffectVolume { get; set; } = 1;
    public bool Muted { get; set; }

    /// <summary>False if the machine has nothing that could play the sound.</summary>
    public bool HasOutput { get; set; } = true;

    /// <summary>The number of the music that plays, or 0.</summary>
    public int MusicNumber => music.Piece?.Number ?? 0;

    /// <summary>The music and effects that were requested and do not exist.</summary>
    public IReadOnlyCollection<string> Missing => missing;

    /// <summary>
    /// Crossfades to a piece of music. If several pieces have the number, the hour of the day selects one. If that
    /// piece is already playing, it continues.
    /// </summary>
    public void PlayMusic(int number, int hour = 12, double fade = 1)
    {
        var piece = sounds.FindPiece(number, hour);
        if (piece is null) missing.Add($"music {number}");
        if (piece != music.Piece) music.Play(piece, fade);
    }

    public void StopMusic(double fade = 1) => music.Play(null, fade);

    /// <summary>Plays an effect once, or until it is stopped if it loops.</summary>
    /// <param name="volume">0 to 1, applied in addition to <see cref="EffectVolume"/>.</param>
    /// <param name="pitch">2 is an octave higher and twice as fast.</param>
    /// <param name="delay">Seconds until it begins.</param>
    /// <param name="onEnded">Called by <see cref="Advance"/> when the effect ends, even if the effect is missing.</param>
    public EffectPlayback Play(
        int number, double volume = 1, double pitch = 1, double delay = 0, bool loop = false, Action? onEnded = null)
    {
        var effect = sounds.FindEffect(number);
        if (effect is null) missing.Add($"effect {number}");
        return Start(new EffectPlayback(effect, volume, pitch, delay, loop, onEnded));
    }

    /// <summary>Plays an effect that has a name and no number.</summary>
    public EffectPlayback Play(
        string name, double volume = 1, double pitch = 1, double delay = 0, bool loop = false, Action? onEnded = null)
    {
        var effect = sounds.FindEffect(name);
        if (effect is null) missing.Add($"effect {name}");
        return Start(new EffectPlayback(effect, volume, pitch, delay, loop, onEnded));
    }

    EffectPlayback Start(EffectPlayback playback)
    {
        playbacks.Add(playback);
        if (playback.Buffer is null) return playback;
        playback.Buffer.Prepare();
        effects.Start(playback);
        return playback;
    }

    /// <summary>Advances the game clock and calls the callbacks of the effects that have ended, earliest first.</summary>
    public void Advance(double seconds)
    {
        foreach (var playback in playbacks) playback.Advance(seconds);
        if (playbacks.TrueForAll(playback => playback.Playing)) return;
        var ended = playbacks.FindAll(playback => !playback.Playing && !playback.Stopped);
        playbacks.RemoveAll(playback => !playback.Playing);
        foreach (var playback in ended.OrderBy(playback => playback.SecondsLeft)) playback.NotifyEnded();
    }

    /// <summary>Writes the next frames as interleaved stereo. Called on the audio thread.</summary>
    public void Fill(Span<float> stereo)
    {
        musicGain.MoveTo(Muted ? 0 : VolumeCurve.ToGain(MusicVolume), VolumeRampSeconds);
        effectGain.MoveTo(Muted ? 0 : VolumeCurve.ToGain(EffectVolume), VolumeRampSeconds);
        while (stereo.Length > 0)
        {
            var length = Math.Min(stereo.Length, BlockFrames * 2);
            FillBlock(stereo[..length]);
            stereo = stereo[length..];
        }
    }

    void FillBlock(Span<float> stereo)
    {
        var musicBlock = musicMix.AsSpan(0, stereo.Length);
        var effectBlock = effectMix.AsSpan(0, stereo.Length);
        musicBlock.Clear();
        effectBlock.Clear();
        music.Add(musicBlock);
        effects.Add(effectBlock);
        for (var i = 0; i < stereo.Length; i += 2)
        {
            var musicLevel = musicGain.Next();
            var effectLevel = effectGain.Next();
            stereo[i] = SoftClip(musicLevel * musicBlock[i] + effectLevel * effectBlock[i]);
            stereo[i + 1] = SoftClip(musicLevel * musicBlock[i + 1] + effectLevel * effectBlock[i + 1]);
        }
    }

    /// <summary>Prevents hard clipping when many sounds play at once. Music alone stays below the threshold.</summary>
    static float SoftClip(float sample) => SoftClipper.Clip(sample, ClipThreshold, ceiling: 1);
}
