namespace LanternStreet.Engine.Sound.Notation;

/// <summary>Helpers for pitches, which are counted in semitones; 60 is middle C.</summary>
public static class Pitch
{
    static readonly int[] MajorScale = [0, 2, 4, 5, 7, 9, 11];
    static readonly int[] PentatonicScale = [0, 2, 4, 7, 9];

    /// <summary>The frequency of a pitch, which is first clamped to the audible range.</summary>
    public static double Hertz(double pitch) => 440 * Math.Pow(2, (Math.Clamp(pitch, 12, 120) - 69) / 12);

    /// <summary>Semitones above the tonic of a scale degree, '1' to '7'.</summary>
    public static int OfDegree(char digit, int accidental = 0, int octave = 0) =>
        MajorScale[digit - '1'] + accidental + 12 * octave;

    /// <summary>The pitch class, 0 to 11, relative to the tonic <paramref name="key"/>.</summary>
    public static int InOctave(int pitch, int key = 0) => ((pitch - key) % 12 + 12) % 12;

    /// <summary>The next note of the major or pentatonic scale, upwards (direction 1) or downwards (-1).</summary>
    public static int Neighbour(int pitch, int key, int direction, bool pentatonic = false)
    {
        var notes = pentatonic ? PentatonicScale : MajorScale;
        do pitch += direction;
        while (!notes.Contains(InOctave(pitch, key)));
        return pitch;
    }

    /// <summary>Reads a written pitch such as "d4" or "f#3".</summary>
    public static int Read(string name)
    {
        // The index of a letter in this string is its number of semitones above C.
        var letter = name.Length < 2 ? -1 : "c d ef g a b".IndexOf(char.ToLowerInvariant(name[0]));
        var accidental = letter < 0 ? 0 : name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        if (letter < 0 || name[0] == ' ' || !int.TryParse(name.AsSpan(accidental == 0 ? 1 : 2), out var octave))
            throw new FormatException($"'{name}' is not a pitch such as d4 or f#3");
        return letter + accidental + 12 * (octave + 1);
    }

    /// <summary>Reads the key of a piece, "1=D4".</summary>
    public static int ReadKey(string text) =>
        text.StartsWith("1=") ? Read(text[2..]) : throw new FormatException($"'{text}' is not a key such as 1=D4");
}
