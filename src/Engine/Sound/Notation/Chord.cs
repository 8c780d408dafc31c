/*
 * Turns the written name of a chord into tones counted from the tonic, which keeps it independent
 * of the key. Read splits the text, looks up the intervals of its kind and stacks them on the
 * root; Contains tests notes against the result.
 */
using System.Text.RegularExpressions;

namespace LanternStreet.Engine.Sound.Notation;

/// <summary>
/// A chord written by scale degree: "1", "6m7", "5sus", "4M7/5", "b7". Root, bass and tones are semitones above the
/// tonic, 0 to 11.
/// </summary>
public sealed partial record Chord(string Name, int Root, int Bass, int[] Tones)
{
    /// <summary>
    /// Semitones above the chord's root. Keys are case-sensitive, which keeps 'm7' apart from 'M7'.
    /// </summary>
    static readonly Dictionary<string, int[]> IntervalsByKind = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["dim"] = [0, 3, 6, 9],
        ["sus"] = [0, 5, 7],
        ["sus2"] = [0, 2, 7],
        ["add9"] = [0, 4, 7, 14],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["69"] = [0, 4, 9, 14],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["M7"] = [0, 4, 7, 11],
        ["7sus"] = [0, 5, 7, 10],
        ["m7b5"] = [0, 3, 6, 10],
        ["7b9"] = [0, 4, 10, 13],
        ["9"] = [0, 4, 10, 14],
        ["m9"] = [0, 3, 10, 14],
        ["M9"] = [0, 4, 11, 14],
        ["9sus"] = [0, 5, 10, 14],
    };

    /// <summary>
    /// The kind matches any text without a slash; Read rejects what the table lacks.
    /// </summary>
    [GeneratedRegex("^(?<root>[#b]?[1-7])(?<kind>[^/]*)(?:/(?<bass>[#b]?[1-7]))?$")]
    private static partial Regex ChordPattern();

    public static Chord Read(string text)
    {
        var groups = ChordPattern().Match(text).Groups;
        if (!groups["root"].Success || !IntervalsByKind.TryGetValue(groups["kind"].Value, out var intervals))
            throw new FormatException($"unknown chord '{text}'");
        var root = ParseDegree(groups["root"].Value);
        var bass = groups["bass"].Success ? ParseDegree(groups["bass"].Value) : root;
        // '4M7/5' has root 5 and bass 7; its tones 5, 9, 12 and 16 fold to 5, 9, 0 and 4. The bass
        // is not added to them.
        return new Chord(text, root, bass, [.. intervals.Select(interval => (root + interval) % 12)]);
    }

    /// <summary>Whether a note, given in semitones above the tonic, is a tone of the chord.</summary>
    public bool Contains(int semitone) => Tones.Contains(Pitch.InOctave(semitone));

    static int ParseDegree(string text)
    {
        var accidental = text[0] switch { '#' => 1, 'b' => -1, _ => 0 };
        // Folding turns 'b1' from -1 into 11 and '#7' from 12 into 0.
        return Pitch.InOctave(Pitch.OfDegree(text[^1], accidental));
    }
}
