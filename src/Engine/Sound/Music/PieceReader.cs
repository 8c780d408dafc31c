using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>Reads a piece from its text, line by line.</summary>
sealed class PieceReader
{
    readonly Piece piece = new();
    readonly Dictionary<string, string> figures = [];
    readonly Dictionary<string, Part> parts = [];
    // what the part being read has written itself and not taken from its model
    readonly HashSet<string> written = [];
    Part? part;

    public static Piece Read(string path)
    {
        var reader = new PieceReader();
        TextLines.Read(path, line => reader.ReadLine(line.Trim()), mistake => throw new FormatException(mistake));
        if (reader.piece.Forms.Count == 0) throw new FormatException($"{Path.GetFileName(path)}: the piece has no form.");
        return reader.piece;
    }

    void ReadLine(string line)
    {
        int gap = line.IndexOfAny([' ', '\t']);
        var (word, rest) = gap < 0 ? (line, "") : (line[..gap], line[gap..].Trim());
        if (word[0] == '@') figures[word] = Spell(rest);
        else if (word == "part") StartPart(rest);
        else if (word == "form") ReadForm(rest);
        else if (part is null) ReadHeading(word, rest);
        else ReadPart(part, word, rest);
    }

    void ReadHeading(string word, string rest)
    {
        var words = new Words(rest);
        switch (word)
        {
            case "piece": piece.Name = rest; break;
            case "number": piece.Number = words.Whole(word); break;
            case "hours": piece.Hours = (words.Whole("the first hour", 0, 24), words.Whole("the last hour", 0, 24)); break;
            case "key": piece.Key = Pitch.ReadKey(rest); break;
            case "tempo": piece.Tempo = words.Number(word, 20, 400); break;
            case "beats": piece.Beats = words.Whole(word, 1, 16); break;
            case "swing": piece.Swing = words.Number(word, 0.3, 0.7); break;
            case "gain": piece.Gain = words.Number(word, -40, 40); break;
            case "voice": piece.Voices.Add(Voice.Read(words)); break;
            default: throw new FormatException($"a piece has no '{word}'");
        }
    }

    void StartPart(string text)
    {
        var names = text.Split('=', StringSplitOptions.TrimEntries);
        part = names.Length > 1 ? Named(names[1]).Varied(names[0]) : new Part(names[0]);
        parts[part.Name] = part;
        written.Clear();
    }

    void ReadForm(string text)
    {
        Part[] form = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Named)];
        if (form.Length == 0) throw new FormatException("the form names no part");
        if (form.FirstOrDefault(part => part.Chords.Count == 0) is { } empty)
            throw new FormatException($"the part '{empty.Name}' has no chords");
        piece.Forms.Add(form);
    }

    Part Named(string name) =>
        parts.GetValueOrDefault(name) ?? throw new FormatException($"there is no part '{name}' above this line");

    void ReadPart(Part part, string word, string rest)
    {
        if (word == "force") part.Force = Words.ToNumber(rest, word, -0.5, 0.5);
        else if (word == "chords") ReadChords(part, rest);
        else if (piece.Voices.Find(voice => voice.Name == word) is { } voice) ReadVoiceLine(part, voice, rest);
        else throw new FormatException($"there is no voice '{word}'");
    }

    void ReadChords(Part part, string text)
    {
        if (written.Add("chords")) part.Chords = [];
        foreach (var bar in NumberedNotation.Split(text))
        {
            var words = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            double length = (double)piece.Beats / words.Length;
            var chords = new List<Harmony>();
            for (int i = 0; i < words.Length; i++)
            {
                if (words[i] == "-" && i > 0) chords[^1] = chords[^1] with { Length = chords[^1].Length + length };
                else chords.Add(new(i * length, length, Chord.Read(words[i])));
            }
            part.Chords.Add(chords);
        }
    }

    /// <summary>A second line of the same voice goes on where the first ended.</summary>
    void ReadVoiceLine(Part part, Voice voice, string text)
    {
        bool first = written.Add(voice.Name);
        if (text == "off")
        {
            part.Lines.Remove(voice.Name);
            return;
        }
        if (first || !part.Lines.TryGetValue(voice.Name, out var bars)) part.Lines[voice.Name] = bars = [];
        NumberedNotation.Read(Spell(text), piece.Beats, piece.Swing, bars);
        if (bars.Count == 0) throw new FormatException($"'{voice.Name}' has no notes; write 'off' to silence it");
        if (bars.Count > part.Chords.Count)
            throw new FormatException($"{bars.Count} bars stand over {part.Chords.Count} bars of chords");
        foreach (var sign in bars.SelectMany(bar => bar))
            if (!Plays(voice.Instrument, sign)) throw new FormatException($"'{voice.Name}' cannot play '{sign.Name}'");
    }

    static bool Plays(Instrument instrument, Sign sign) => instrument.IsDrums
        ? sign.IsRest || DrumKit.Has(sign.Name)
        : char.IsDigit(sign.Name) || BassLine.Plays(sign.Name) || Accompaniment.Plays(sign.Name);

    /// <summary>Puts figures where their names stand, longest names first: @fall must not eat the start of @fall2.</summary>
    string Spell(string line)
    {
        foreach (var (name, signs) in figures.OrderByDescending(figure => figure.Key.Length)) line = line.Replace(name, signs);
        return line;
    }
}
