using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Notation;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>One voice of a piece: an instrument with its mix settings and its pitch range.</summary>
public sealed class MusicVoice(string name, Instrument instrument)
{
    public string Name => name;
    public Instrument Instrument => instrument;

    /// <summary>In decibels.</summary>
    public double Level { get; set; }
    /// <summary>-1 left to 1 right.</summary>
    public double Pan { get; private set; }
    /// <summary>The share of the signal that is sent to the reverb, 0 to 1 ("room" in the file).</summary>
    public double ReverbSend { get; private set; } = 0.25;
    public int Octave { get; private set; }
    public int LowestPitch { get; private set; } = 57;
    public int HighestPitch { get; private set; } = 76;
    /// <summary>Seconds between the notes of a chord.</summary>
    public double StrumSeconds { get; private set; } = 0.006;
    /// <summary>Whether its chord and bass notes last until the chord changes ("rings" in the file).</summary>
    public bool Sustains { get; private set; }
    /// <summary>Whether it plays the melody. Chord notes of other voices avoid clashing with it.</summary>
    public bool IsLead { get; private set; }

    /// <summary>Parses the words after "voice", such as "flute whistle level -3 pan -8 room 42 lead".</summary>
    internal static MusicVoice Read(WordReader words)
    {
        var voice = new MusicVoice(words.Next("the name of the voice"), Instrument.Named(words.Next("the instrument")));
        while (words.HasMore) voice.ReadSetting(words.Next("a setting"), words);
        return voice;
    }

    void ReadSetting(string setting, WordReader words)
    {
        switch (setting)
        {
            case "level": Level = words.NextNumber(setting, -60, 20); break;
            case "pan": Pan = words.NextNumber(setting, -100, 100) / 100; break;
            case "room": ReverbSend = words.NextNumber(setting, 0, 100) / 100; break;
            case "octave": Octave = words.NextInteger(setting, -4, 4); break;
            case "strum": StrumSeconds = words.NextNumber(setting, 0, 100) / 1000; break;
            case "range": ReadRange(words.Next(setting)); break;
            case "rings": Sustains = true; break;
            case "lead": IsLead = true; break;
            default: throw new FormatException($"unknown voice option '{setting}'");
        }
    }

    void ReadRange(string text)
    {
        if (text.Split('-') is not [var low, var high]) throw new FormatException($"'{text}' is not a range such as d3-g4");
        LowestPitch = Pitch.Read(low);
        HighestPitch = Pitch.Read(high);
    }
}
