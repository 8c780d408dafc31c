using System.Text.RegularExpressions;

namespace LanternStreet.Engine.Sound.Notation;

/// <summary>
/// Parses numbered notation (简谱) written as plain text. Spaces separate beats and "|" separates bars; symbols without a
/// space between them share one beat. 1–7 are notes, 0 or . is a rest, - extends the previous note, ' and , change the
/// octave, # and b before a digit are accidentals, and _ and ^ add a grace note from below or above. Letters are chord
/// notes or drums; capitals are accented.
/// </summary>
static partial class NumberedNotation
{
    const StringSplitOptions TrimAndSkipEmpty = StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries;

    [GeneratedRegex(@"\G(?:(?<hold>-)|(?<grace>[_^])?(?<sharp>[#b](?=[1-7]))?(?<name>[0-7A-Za-z?.])(?<octave>[',]*))")]
    private static partial Regex SymbolPattern();

    /// <summary>Splits a line into the texts of its bars.</summary>
    public static string[] SplitBars(string line) => line.Split('|', TrimAndSkipEmpty);

    /// <summary>Parses a line and appends its bars. A "-" may extend a note of an earlier bar.</summary>
    public static void Read(string line, int beats, double swing, List<List<NoteSymbol>> bars)
    {
        foreach (var text in SplitBars(line))
        {
            var groups = text.Split(' ', TrimAndSkipEmpty);
            if (groups.Length != beats) throw new FormatException($"'{text}' has {groups.Length} beats, not {beats}");
            bars.Add([]);
            for (var beat = 0; beat < beats; beat++) ReadBeat(groups[beat], beat, swing, bars);
        }
    }

    /// <summary>Parses a short melody without bar lines; each group of symbols is one beat.</summary>
    public static List<NoteSymbol> ReadMelody(string text)
    {
        var bars = new List<List<NoteSymbol>>();
        Read(text, text.Split(' ', TrimAndSkipEmpty).Length, 0.5, bars);
        return bars.SingleOrDefault() ?? throw new FormatException("there are no notes");
    }

    static void ReadBeat(string group, int beat, double swing, List<List<NoteSymbol>> bars)
    {
        var symbols = SymbolPattern().Matches(group);
        if (symbols.Sum(symbol => symbol.Length) != group.Length) throw new FormatException($"invalid notes '{group}'");
        for (var i = 0; i < symbols.Count; i++)
        {
            var from = beat + OffsetInBeat(i, symbols.Count, swing);
            var to = beat + OffsetInBeat(i + 1, symbols.Count, swing);
            if (symbols[i].Groups["hold"].Success) ExtendLastSymbol(bars, to - from);
            else bars[^1].Add(ReadSymbol(symbols[i].Groups, from, to - from));
        }
    }

    static NoteSymbol ReadSymbol(GroupCollection groups, double beat, double length)
    {
        var name = groups["name"].Value[0];
        var octave = groups["octave"].Value;
        return new NoteSymbol(beat, length,
            Name: name == '.' ? '0' : char.ToLowerInvariant(name),
            Octave: octave.Count(c => c == '\'') - octave.Count(c => c == ','),
            Accidental: groups["sharp"].Value switch { "#" => 1, "b" => -1, _ => 0 },
            Grace: groups["grace"].Value switch { "_" => -1, "^" => 1, _ => 0 },
            Accent: char.IsUpper(name));
    }

    /// <summary>The start of a symbol as a fraction of its beat. Swing shifts even subdivisions only, not triplets.</summary>
    static double OffsetInBeat(int index, int count, double swing)
    {
        var straight = (double)index / count;
        if (count % 2 != 0) return straight;
        return straight <= 0.5 ? straight * 2 * swing : swing + (straight - 0.5) * 2 * (1 - swing);
    }

    static void ExtendLastSymbol(List<List<NoteSymbol>> bars, double beats)
    {
        var bar = bars.FindLast(bar => bar.Count > 0);
        if (bar is not null) bar[^1] = bar[^1] with { Length = bar[^1].Length + beats };
    }
}
