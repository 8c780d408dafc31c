namespace LanternStreet.Engine.Sound.Music;

/// <summary>
/// A piece of music: voices, parts with chords and lines, and one or more forms that take turns. Each time round
/// also throws the dice of its "?" signs anew.
/// </summary>
public sealed class Piece
{
    public string Name { get; internal set; } = "";
    public int Number { get; internal set; }
    /// <summary>The hours of the day that a piece keeps, when several share a number.</summary>
    public (int From, int To) Hours { get; internal set; } = (0, 24);
    /// <summary>The pitch of the key note.</summary>
    public int Key { get; internal set; } = 60;
    /// <summary>Beats a minute.</summary>
    public double Tempo { get; internal set; } = 90;
    /// <summary>Beats a bar.</summary>
    public int Beats { get; internal set; } = 4;
    /// <summary>Where the second half of a beat begins; 0.5 is straight.</summary>
    public double Swing { get; internal set; } = 0.5;
    /// <summary>Decibels that make all pieces equally loud.</summary>
    public double Gain { get; internal set; }
    public List<Voice> Voices { get; } = [];
    public List<Part[]> Forms { get; } = [];

    public double SecondsPerBeat => 60 / Tempo;

    public Part[] FormOf(int turn) => Forms[turn % Forms.Count];

    public bool PlaysAt(int hour) => Hours.From <= Hours.To
        ? hour >= Hours.From && hour < Hours.To
        : hour >= Hours.From || hour < Hours.To;

    /// <summary>Reads a piece. What is wrong with it is told in one sentence, as a <see cref="FormatException"/>.</summary>
    public static Piece Load(string path) => PieceReader.Read(path);
}
