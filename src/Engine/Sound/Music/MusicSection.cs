using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>A chord with its position in the bar and its length, both in beats.</summary>
public readonly record struct TimedChord(double Beat, double Length, Chord Chord)
{
    public double End => Beat + Length;
}

/// <summary>A section of a piece ("part" in the file): its chords, bar by bar, and the line that each voice plays.</summary>
public sealed class MusicSection(string name)
{
    public string Name => name;
    public List<List<TimedChord>> Chords { get; internal set; } = [];
    /// <summary>The bars of each voice, by voice name. A line with fewer bars than the chords repeats.</summary>
    public Dictionary<string, List<List<NoteSymbol>>> Lines { get; } = [];
    /// <summary>Added to the velocity of every note ("force" in the file).</summary>
    public double VelocityOffset { get; internal set; }

    /// <summary>Copies the section under a new name, as the base of a variation.</summary>
    internal MusicSection CopyAs(string newName)
    {
        var copy = new MusicSection(newName) { Chords = Chords, VelocityOffset = VelocityOffset };
        foreach (var (voice, line) in Lines) copy.Lines[voice] = line;
        return copy;
    }
}
