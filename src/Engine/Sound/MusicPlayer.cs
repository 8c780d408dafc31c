using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound;

/// <summary>
/// Plays music and crossfades between pieces. The game thread calls <see cref="Play"/>; everything else runs on the
/// audio thread.
/// </summary>
sealed class MusicPlayer
{
    /// <param name="Fade">Seconds in which the previous piece fades out.</param>
    sealed record PlayRequest(MusicPiece? Piece, double Fade);

    readonly List<MusicTrack> tracks = [];
    volatile PlayRequest requested = new(null, 0);
    PlayRequest? applied;

    public MusicPiece? Piece => requested.Piece;

    public void Play(MusicPiece? piece, double fade) => requested = new PlayRequest(piece, fade);

    /// <summary>Adds the next frames to the mix.</summary>
    public void Add(Span<float> stereo)
    {
        var request = requested;
        if (applied != request)
        {
            applied = request;
            Crossfade(request);
        }
        foreach (var track in tracks) track.Add(stereo);
        tracks.RemoveAll(track => track.IsFinished);
    }

    /// <summary>Starts the next piece when the previous one has faded by half, or at once if nothing is playing.</summary>
    void Crossfade(PlayRequest next)
    {
        var halfFade = tracks.Count > 0 ? next.Fade / 2 : 0;
        foreach (var track in tracks) track.FadeOut(next.Fade);
        if (next.Piece is not null) tracks.Add(new MusicTrack(next.Piece, delay: halfFade, fadeIn: halfFade));
    }
}
