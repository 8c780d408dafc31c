using System.Text.RegularExpressions;

namespace LanternStreet.Engine.Sound.Notation;

/// <summary>
/// Numbered notation (简谱) as plain text. Beats are separated by spaces and bars by "|"; signs that touch share
/// one beat. 1–7 are notes, 0 or . a rest, - holds, ' and , change the octave, # and b before a digit alter it,
/// _ and ^ add a grace note from below or above. Letters stand for chord notes or drums; capitals are accented.
/// </summary>
static partial class NumberedNotation
{
    const StringSplitOptions Tidy = StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries;

    [GeneratedRegex(@"\G(?:(?<hold>-)|(?<grace>[_^])?(?<sharp>[#b](?=[1-7]))?(?<name>[0-7A-Za-z?.])(?<octave>[',]*))")]
    private static partial Regex SignPattern();

    /// <summary>The bars of a line, text by text.</summary>
    public static string[] Split(string line) => line.Split('|', Tidy);

    /// <summary>Adds the bars of one more line to those before it. A hold may lengthen a sign before the bar line.</summary>
    public static void Read(string line, int beats, double swing, List<List<Sign>> bars)
    {
        foreach (var text in Split(line))
        {
            var groups = text.Split(' ', Tidy);
            if (groups.Length != beats) throw new FormatException($"'{text}' has {groups.Length} beats, not {beats}");
            bars.Add([]);
            for (int beat = 0; beat < beats; beat++) ReadBeat(groups[beat], beat, swing, bars);
        }
    }

    /// <summary>A short tune without bars; each group of signs is one beat.</summary>
    public static List<Sign> ReadTune(string text)
    {
        var bars = new List<List<Sign>>();
        Read(text, text.Split(' ', Tidy).Length, 0.5, bars);
        return bars.SingleOrDefault() ?? throw new FormatException("there are no notes");
    }

    static void ReadBeat(string group, int beat, double swing, List<List<Sign>> bars)
    {
        var signs = SignPattern().Matches(group);
        if (signs.Sum(sign => sign.Length) != group.Length) throw new FormatException($"cannot read '{group}'");
        for (int i = 0; i < signs.Count; i++)
        {
            double from = beat + Place(i, signs.Count, swing), to = beat + Place(i + 1, signs.Count, swing);
            if (signs[i].Groups["hold"].Success) Lengthen(bars, to - from);
            else bars[^1].Add(ReadSign(signs[i].Groups, from, to - from));
        }
    }

    static Sign ReadSign(GroupCollection found, double beat, double length)
    {
        char name = found["name"].Value[0];
        var octave = found["octave"].Value;
        return new Sign(beat, length,
            Name: name == '.' ? '0' : char.ToLowerInvariant(name),
            Octave: octave.Count(c => c == '\'') - octave.Count(c => c == ','),
            Sharp: found["sharp"].Value switch { "#" => 1, "b" => -1, _ => 0 },
            Grace: found["grace"].Value switch { "_" => -1, "^" => 1, _ => 0 },
            Accent: char.IsUpper(name));
    }

    /// <summary>Where a sign stands in its beat. Halves and quarters lean towards the swing; triplets do not.</summary>
    static double Place(int sign, int count, double swing)
    {
        double straight = (double)sign / count;
        if (count % 2 != 0) return straight;
        return straight <= 0.5 ? straight * 2 * swing : swing + (straight - 0.5) * 2 * (1 - swing);
    }

    static void Lengthen(List<List<Sign>> bars, double by)
    {
        var bar = bars.FindLast(bar => bar.Count > 0);
        if (bar is not null) bar[^1] = bar[^1] with { Length = bar[^1].Length + by };
    }
}
