using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>A chord with its place in the bar, counted in beats.</summary>
public readonly record struct Harmony(double Beat, double Length, Chord Chord)
{
    public double End => Beat + Length;
}

/// <summary>A section of a piece: its chords, bar by bar, and the lines that its voices play over them.</summary>
public sealed class Part(string name)
{
    public string Name => name;
    public List<List<Harmony>> Chords { get; internal set; } = [];
    /// <summary>By the name of the voice. A line shorter than the chords repeats.</summary>
    public Dictionary<string, List<List<Sign>>> Lines { get; } = [];
    /// <summary>Played so much louder (or softer) than usual.</summary>
    public double Force { get; internal set; }

    /// <summary>A part that plays what this one plays until it writes its own lines.</summary>
    internal Part Varied(string newName)
    {
        var varied = new Part(newName) { Chords = Chords, Force = Force };
        foreach (var (voice, line) in Lines) varied.Lines[voice] = line;
        return varied;
    }
}
