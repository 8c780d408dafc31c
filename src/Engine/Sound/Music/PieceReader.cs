/*
 * Builds a MusicPiece from a music file in one pass from top to bottom. Read makes a reader for
 * the file and hands it line after line; ReadLine sends each on by its first word. Macros, parts
 * and forms are recognised anywhere, while other words are settings before the first part and
 * lines of the current part after it. Names are looked up among what has been read so far, so
 * macros, voices and parts must stand above the lines that use them.
 */
using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Notation;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>Parses a music file. The format is described in content/sound/README.md.</summary>
sealed class PieceReader
{
    /// <summary>
    /// StartSection checks these at the first part. That covers every finished piece, since a form
    /// can list only parts already read and Read rejects a piece without a form.
    /// </summary>
    static readonly string[] RequiredSettings = ["number", "tempo"];

    readonly MusicPiece piece = new();
    readonly HashSet<string> givenSettings = [];
    readonly Dictionary<string, string> macros = [];
    readonly Dictionary<string, MusicSection> sections = [];
    // The voices (and "chords") that the current section has defined itself instead of copying them from its base.
    readonly HashSet<string> overridden = [];
    MusicSection? currentSection;

    public static MusicPiece Read(string path)
    {
        var reader = new PieceReader();
        var file = LineFile.Load(path);
        foreach (var line in file.Lines) line.Parse(reader.ReadLine);
        if (reader.piece.Forms.Count == 0) throw file.ErrorAtEnd("'form' is missing");
        return reader.piece;
    }

    void ReadLine(WordReader words)
    {
        var keyword = words.Next("the keyword");
        if (keyword[0] == '@') macros[keyword] = ExpandMacros(words.Rest());
        else if (keyword == "part") StartSection(words.Rest());
        else if (keyword == "form") ReadForm(words.Rest());
        else if (currentSection is null) ReadSetting(keyword, words);
        else ReadSectionLine(currentSection, keyword, words);
    }

    void ReadSetting(string setting, WordReader words)
    {
        // Only 'voice' may repeat, once for each player; AddVoice rejects a repeated name instead.
        if (setting != "voice" && !givenSettings.Add(setting)) throw new FormatException($"'{setting}' is given twice");
        switch (setting)
        {
            case "piece": piece.Name = words.Rest(); break;
            case "number": piece.Number = words.NextInteger(setting); break;
            case "hours": piece.Hours = (ReadHour(words, "the first hour"), ReadHour(words, "the last hour")); break;
            case "key": piece.Key = Pitch.ReadKey(words.Next(setting)); break;
            case "tempo": piece.Tempo = words.NextNumber(setting, 20, 400); break;
            case "beats": piece.BeatsPerBar = words.NextInteger(setting, 1, 16); break;
            // The point in a beat where its second half begins: at 0.6, two notes sharing a beat
            // last 0.6 and 0.4 beats.
            case "swing": piece.Swing = words.NextNumber(setting, 0.3, 0.7); break;
            case "gain": piece.Gain = words.NextNumber(setting, -40, 40); break;
            case "voice": AddVoice(MusicVoice.Read(words)); break;
            default: throw new FormatException($"unknown setting '{setting}'");
        }
    }

    static int ReadHour(WordReader words, string description) => words.NextInteger(description, 0, 24);

    void AddVoice(MusicVoice voice)
    {
        if (FindVoice(voice.Name) is not null) throw new FormatException($"the voice '{voice.Name}' is defined twice");
        piece.Voices.Add(voice);
    }

    MusicVoice? FindVoice(string name) => piece.Voices.Find(voice => voice.Name == name);

    void StartSection(string text)
    {
        if (RequiredSettings.Except(givenSettings).FirstOrDefault() is { } missing)
            throw new FormatException($"'{missing}' is missing before the first part");

        // Spacing out '=' makes 'part b=a' split into the same three words as 'part b = a'. The
        // base is looked up before the new part is registered, so a part cannot copy itself.
        currentSection = text.Replace("=", " = ").Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
        {
            [var name] => new MusicSection(name),
            [var name, "=", var baseName] => FindSection(baseName).CopyAs(name),
            _ => throw new FormatException("expected 'part NAME' or 'part NAME = OTHER'"),
        };
        if (!sections.TryAdd(currentSection.Name, currentSection))
            throw new FormatException($"the part '{currentSection.Name}' is defined twice");
        // The first chords or voice line of the new part must replace what was copied. A name left
        // over from the part before would make that line append to the copied bars instead.
        overridden.Clear();
    }

    void ReadForm(string text)
    {
        MusicSection[] form = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(FindSection)];
        if (form.Length == 0) throw new FormatException("the form lists no part");
        if (form.FirstOrDefault(section => section.Chords.Count == 0) is { } empty)
            throw new FormatException($"the part '{empty.Name}' has no chords");
        piece.Forms.Add(form);
    }

    MusicSection FindSection(string name) =>
        sections.GetValueOrDefault(name) ?? throw new FormatException($"there is no part '{name}' above this line");

    void ReadSectionLine(MusicSection section, string keyword, WordReader words)
    {
        if (keyword == "force") section.VelocityOffset = words.NextNumber(keyword, -0.5, 0.5);
        else if (keyword == "chords") ReadChords(section, words.Rest());
        else if (FindVoice(keyword) is { } voice) ReadVoiceLine(section, voice, words.Rest());
        else throw new FormatException($"unknown voice '{keyword}'");
    }

    /// <summary>Reads bars of chords. The chords of a bar share it equally, and "-" extends the previous one.</summary>
    void ReadChords(MusicSection section, string text)
    {
        if (text == "") throw new FormatException("the chords are missing");
        if (overridden.Add("chords")) section.Chords = [];
        foreach (var bar in NumberedNotation.SplitBars(text))
        {
            var words = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // SplitBars drops empty bars, so there is at least one word. The cast keeps fractions:
            // two chords in 3 beats last 1.5 each.
            var length = (double)piece.BeatsPerBar / words.Length;
            var chords = new List<TimedChord>();
            for (var i = 0; i < words.Length; i++)
            {
                // In 4 beats, '1 5 - -' gives chord 1 one beat and chord 5 three. A '-' that opens
                // a bar goes to Chord.Read, which rejects it, so chords do not extend across bars.
                if (words[i] == "-" && i > 0) chords[^1] = chords[^1] with { Length = chords[^1].Length + length };
                else chords.Add(new(i * length, length, Chord.Read(words[i])));
            }
            section.Chords.Add(chords);
        }
    }

    /// <summary>Reads the bars of a voice. A second line of the same voice in a section continues the first.</summary>
    void ReadVoiceLine(MusicSection section, MusicVoice voice, string text)
    {
        var isFirstLine = overridden.Add(voice.Name);
        if (text == "off")
        {
            section.Lines.Remove(voice.Name);
            return;
        }
        // Starts empty on the voice's first line in this part, dropping copied bars, and also
        // after an 'off', which removed the entry that is read next.
        if (isFirstLine || !section.Lines.ContainsKey(voice.Name)) section.Lines[voice.Name] = [];
        var bars = section.Lines[voice.Name];
        // Appends to the bars already there, so a '-' that opens a continuation line lengthens the
        // last note of the line before.
        NumberedNotation.Read(ExpandMacros(text), piece.BeatsPerBar, piece.Swing, bars);
        if (bars.Count == 0) throw new FormatException($"'{voice.Name}' has no notes; write 'off' to silence it");
        // The chords are counted at this moment, so they must be given or copied before the voice
        // lines. Fewer bars than chords are accepted.
        if (bars.Count > section.Chords.Count)
            throw new FormatException($"'{voice.Name}' has {bars.Count} bars, but the chords have {section.Chords.Count}");
        foreach (var symbol in bars.SelectMany(bar => bar))
            if (!CanPlay(voice.Instrument, symbol)) throw new FormatException($"'{voice.Name}' cannot play '{symbol.Name}'");
    }

    /// <summary>
    /// Names arrive in lower case and a written '.' arrives as '0', so rests pass as digits for
    /// pitched instruments but need their own test for drums.
    /// </summary>
    static bool CanPlay(Instrument instrument, NoteSymbol symbol) => instrument.IsDrums
        ? symbol.IsRest || DrumKit.Has(symbol.Name)
        : char.IsDigit(symbol.Name) || BassLine.CanPlay(symbol.Name) || Accompaniment.CanPlay(symbol.Name);

    /// <summary>
    /// Replaces macro names with their text, longest name first, so that @fall does not match the start of @fall2.
    /// </summary>
    string ExpandMacros(string line)
    {
        foreach (var (name, text) in macros.OrderByDescending(macro => macro.Key.Length)) line = line.Replace(name, text);
        return line;
    }
}
