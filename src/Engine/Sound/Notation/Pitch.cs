namespace LanternStreet.Engine.Sound.Notation;

/// <summary>Pitches are counted in semitones; 60 is the C in the middle of a piano.</summary>
public static class Pitch
{
    static readonly int[] Scale = [0, 2, 4, 5, 7, 9, 11];
    static readonly int[] Core = [0, 2, 4, 7, 9];
    static readonly string[] Names = ["C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B"];

    /// <summary>The frequency of a pitch. What nobody would hear as a note comes as the lowest or highest that they do.</summary>
    public static double Hertz(double pitch) => 440 * Math.Pow(2, (Math.Clamp(pitch, 12, 120) - 69) / 12);

    /// <summary>Semitones of a scale degree, '1' to '7', above the key note.</summary>
    public static int OfDegree(char digit, int sharp = 0, int octave = 0) => Scale[digit - '1'] + sharp + 12 * octave;

    /// <summary>The place of a pitch in its octave, 0 to 11, counted from a key note.</summary>
    public static int InOctave(int pitch, int key = 0) => ((pitch - key) % 12 + 12) % 12;

    /// <summary>The next note of the scale, or of its five-note core, in the direction of `step`: 1 or -1.</summary>
    public static int Neighbour(int pitch, int key, int step, bool core = false)
    {
        var notes = core ? Core : Scale;
        do pitch += step;
        while (!notes.Contains(InOctave(pitch, key)));
        return pitch;
    }

    /// <summary>Reads a written pitch such as "d4" or "f#3".</summary>
    public static int Read(string name)
    {
        int letter = name.Length < 2 ? -1 : "c d ef g a b".IndexOf(char.ToLowerInvariant(name[0]));
        int sharp = letter < 0 ? 0 : name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        if (letter < 0 || name[0] == ' ' || !int.TryParse(name.AsSpan(sharp == 0 ? 1 : 2), out int octave))
            throw new FormatException($"'{name}' is not a pitch such as d4 or f#3");
        return letter + sharp + 12 * (octave + 1);
    }

    /// <summary>Reads the key of a piece, "1=D4".</summary>
    public static int ReadKey(string text) =>
        text.StartsWith("1=") ? Read(text[2..]) : throw new FormatException($"'{text}' is not a key such as 1=D4");

    public static string Name(int pitch) => $"{Names[pitch % 12]}{pitch / 12 - 1}";
}
