using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// All that the game wants heard. The game's thread starts and stops music and effects and moves the clock with
/// <see cref="Advance"/>; the audio thread asks for the mix with <see cref="Fill"/>, or nobody does, and the game
/// goes on the same in silence.
/// </summary>
public sealed class Mixer(SoundFolder sounds)
{
    /// <summary>Frames a second.</summary>
    public const int Rate = 44100;

    const int Block = 512;
    const double VolumeSeconds = 0.05;

    readonly MusicPlayer music = new();
    readonly EffectPlayer effects = new();
    readonly List<Sounding> sounding = [];
    readonly SortedSet<string> missing = new(StringComparer.Ordinal);
    readonly float[] musicMix = new float[Block * 2], effectMix = new float[Block * 2];
    Ramp musicGain = new(1), effectGain = new(1);

    /// <summary>0 to 1; half the volume sounds half as loud.</summary>
    public double MusicVolume { get; set; } = 1;
    public double EffectVolume { get; set; } = 1;
    public bool Muted { get; set; }

    /// <summary>The number of the music that plays, or 0.</summary>
    public int Music => music.Piece?.Number ?? 0;

    /// <summary>Music and effects that were asked for and are not there.</summary>
    public IReadOnlyCollection<string> Missing => missing;

    /// <summary>
    /// Changes to another music. Where several pieces share a number the hour of the day chooses; the piece that
    /// plays already just goes on.
    /// </summary>
    public void PlayMusic(int number, int hour = 12, double fade = 1)
    {
        var piece = sounds.FindPiece(number, hour);
        if (piece is null) missing.Add($"music {number}");
        if (piece != music.Piece) music.Play(piece, fade);
    }

    public void StopMusic(double fade = 1) => music.Play(null, fade);

    /// <summary>Plays an effect once, or until it is stopped if it loops.</summary>
    /// <param name="volume">0 to 1, on top of <see cref="EffectVolume"/>.</param>
    /// <param name="pitch">2 is an octave higher and twice as fast.</param>
    /// <param name="delay">Seconds until it begins.</param>
    /// <param name="atEnd">Called by <see cref="Advance"/>, also if the effect is missing.</param>
    public Sounding Play(
        int number, double volume = 1, double pitch = 1, double delay = 0, bool loop = false, Action? atEnd = null)
    {
        var effect = sounds.FindEffect(number);
        if (effect is null) missing.Add($"effect {number}");
        return Start(new Sounding(effect, volume, pitch, delay, loop, atEnd));
    }

    /// <summary>Plays an effect that has a name and no number.</summary>
    public Sounding Play(
        string name, double volume = 1, double pitch = 1, double delay = 0, bool loop = false, Action? atEnd = null)
    {
        var effect = sounds.FindEffect(name);
        if (effect is null) missing.Add($"effect {name}");
        return Start(new Sounding(effect, volume, pitch, delay, loop, atEnd));
    }

    Sounding Start(Sounding effect)
    {
        sounding.Add(effect);
        if (effect.Recording is null) return effect;
        effect.Recording.Prepare();
        effects.Start(effect);
        return effect;
    }

    /// <summary>Moves the clock by which effects end.</summary>
    public void Advance(double seconds)
    {
        foreach (var effect in sounding) effect.Advance(seconds);
        if (sounding.TrueForAll(effect => effect.Playing)) return;
        var ended = sounding.FindAll(effect => !effect.Playing && !effect.Stopped);
        sounding.RemoveAll(effect => !effect.Playing);
        foreach (var effect in ended.OrderBy(effect => effect.SecondsLeft)) effect.TellEnd();
    }

    /// <summary>Writes the next frames, left and right in turn. For the audio thread.</summary>
    public void Fill(Span<float> stereo)
    {
        musicGain.To(Muted ? 0 : VolumeCurve.ToGain(MusicVolume), VolumeSeconds);
        effectGain.To(Muted ? 0 : VolumeCurve.ToGain(EffectVolume), VolumeSeconds);
        for (; stereo.Length > 0; stereo = stereo[Math.Min(stereo.Length, Block * 2)..])
            FillBlock(stereo[..Math.Min(stereo.Length, Block * 2)]);
    }

    void FillBlock(Span<float> stereo)
    {
        Span<float> fromMusic = musicMix.AsSpan(0, stereo.Length), fromEffects = effectMix.AsSpan(0, stereo.Length);
        fromMusic.Clear();
        fromEffects.Clear();
        music.Add(fromMusic);
        effects.Add(fromEffects);
        for (int i = 0; i < stereo.Length; i += 2)
        {
            float loudMusic = musicGain.Next(), loudEffects = effectGain.Next();
            stereo[i] = Soften(loudMusic * fromMusic[i] + loudEffects * fromEffects[i]);
            stereo[i + 1] = Soften(loudMusic * fromMusic[i + 1] + loudEffects * fromEffects[i + 1]);
        }
    }

    /// <summary>Many sounds at once bend instead of breaking; music alone stays as it is.</summary>
    static float Soften(float sample) => Limiter.Soften(sample, 0.85f, 1);
}
