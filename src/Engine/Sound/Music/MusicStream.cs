using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Mixing;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>
/// Renders a piece endlessly, block by block. Notes and reverb carry over from one pass through the piece to the next,
/// so the repeat has no gap.
/// </summary>
public sealed class MusicStream
{
    /// <summary>Frames in a block.</summary>
    public const int BlockFrames = NoteMixer.BlockFrames;

    readonly MusicPiece piece;
    readonly NoteMixer mixer = new();
    readonly NoteCache cache = new();
    readonly float gain;
    PhraseSchedule schedule;
    int pass;
    int nextPhrase;
    // Both in frames since the stream began.
    long blockStart;
    long passStart;

    public MusicStream(MusicPiece piece, int pass = 0)
    {
        this.piece = piece;
        this.pass = pass;
        gain = (float)Math.Pow(10, piece.Gain / 20);
        schedule = new PhraseSchedule(piece, pass);
    }

    /// <summary>Writes the next block as interleaved stereo.</summary>
    public void Fill(Span<float> stereo)
    {
        StartNotes();
        if (blockStart + BlockFrames >= passStart + schedule.FrameCount)
        {
            passStart += schedule.FrameCount;
            schedule = new PhraseSchedule(piece, ++pass);
            nextPhrase = 0;
            StartNotes();
        }
        mixer.Fill(stereo, gain);
        blockStart += BlockFrames;
    }

    void StartNotes()
    {
        for (; nextPhrase < schedule.Phrases.Count; nextPhrase++)
        {
            var phrase = schedule.Phrases[nextPhrase];
            var offset = passStart + phrase.StartFrame - blockStart;
            if (offset >= BlockFrames) return;
            var note = phrase.Render(cache);
            note.DelayFrames = (int)Math.Max(0, offset);
            mixer.Start(note);
        }
    }
}
