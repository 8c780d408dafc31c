using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>
/// Plays a piece without end, block by block, as fast as it is asked. Tails ring across the turn, so there is no
/// seam to hear.
/// </summary>
public sealed class MusicStream
{
    /// <summary>Frames in a block.</summary>
    public const int Block = NoteMixer.Block;

    readonly Piece piece;
    readonly NoteMixer mixer = new();
    readonly NoteShelf shelf = new();
    readonly float gain;
    Score score;
    int turn, next;
    // frames from the beginning: of this block, and of this turn
    long now, turnStart;

    public MusicStream(Piece piece, int turn = 0)
    {
        this.piece = piece;
        this.turn = turn;
        gain = (float)Math.Pow(10, piece.Gain / 20);
        score = new Score(piece, turn);
    }

    /// <summary>Writes the next block, left and right in turn.</summary>
    public void Fill(Span<float> stereo)
    {
        StartNotes();
        if (now + Block >= turnStart + score.Length)
        {
            turnStart += score.Length;
            score = new Score(piece, ++turn);
            next = 0;
            StartNotes();
        }
        mixer.Fill(stereo, gain);
        now += Block;
    }

    void StartNotes()
    {
        for (; next < score.Cues.Count && turnStart + score.Cues[next].At < now + Block; next++)
        {
            var note = score.Cues[next].Play(shelf);
            note.Delay = (int)Math.Max(0, turnStart + score.Cues[next].At - now);
            mixer.Start(note);
        }
    }
}
