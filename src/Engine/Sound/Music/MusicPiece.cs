namespace LanternStreet.Engine.Sound.Music;

/// <summary>
/// A piece of music: its voices, and one or more forms (orders of sections). Each pass plays the next form and picks
/// the random "?" notes again.
/// </summary>
public sealed class MusicPiece
{
    public string Name { get; internal set; } = "";
    public int Number { get; internal set; }
    /// <summary>The hours of the day at which it is chosen, when several pieces have the same number.</summary>
    public (int From, int To) Hours { get; internal set; } = (0, 24);
    /// <summary>The pitch of the tonic.</summary>
    public int Key { get; internal set; } = 60;
    /// <summary>Beats per minute.</summary>
    public double Tempo { get; internal set; } = 90;
    public int BeatsPerBar { get; internal set; } = 4;
    /// <summary>The fraction of a beat at which its second half starts; 0.5 means no swing.</summary>
    public double Swing { get; internal set; } = 0.5;
    /// <summary>In decibels; set so that all pieces are equally loud.</summary>
    public double Gain { get; internal set; }
    public List<MusicVoice> Voices { get; } = [];
    public List<MusicSection[]> Forms { get; } = [];

    public double SecondsPerBeat => 60 / Tempo;

    public MusicSection[] FormOf(int pass) => Forms[pass % Forms.Count];

    public bool PlaysAt(int hour) => Hours.From <= Hours.To
        ? hour >= Hours.From && hour < Hours.To
        : hour >= Hours.From || hour < Hours.To;

    /// <summary>Loads a piece. Throws a <see cref="FormatException"/> with file and line at the first error.</summary>
    public static MusicPiece Load(string path) => PieceReader.Read(path);
}
