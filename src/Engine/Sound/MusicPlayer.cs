using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound;

/// <summary>Plays one piece after another. The game says what it wants to hear; all else is the audio thread's.</summary>
sealed class MusicPlayer
{
    /// <param name="Fade">Seconds in which the piece before fades out.</param>
    sealed record Wish(Piece? Piece, double Fade);

    readonly List<MusicTrack> tracks = [];
    volatile Wish wish = new(null, 0);
    Wish? heard;

    public Piece? Piece => wish.Piece;

    public void Play(Piece? piece, double fade) => wish = new Wish(piece, fade);

    /// <summary>Adds the next frames to the mix.</summary>
    public void Add(Span<float> stereo)
    {
        if (heard != wish) Change(heard = wish);
        foreach (var track in tracks) track.Add(stereo);
        tracks.RemoveAll(track => track.IsOver);
    }

    /// <summary>The next piece enters when the one before is half gone; after silence it just begins.</summary>
    void Change(Wish next)
    {
        double enters = tracks.Count > 0 ? next.Fade / 2 : 0;
        foreach (var track in tracks) track.Leave(next.Fade);
        if (next.Piece is not null) tracks.Add(new MusicTrack(next.Piece, delay: enters, rise: enters));
    }
}
