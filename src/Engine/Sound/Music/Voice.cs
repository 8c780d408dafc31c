using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Music;

/// <summary>One player of a piece: an instrument with its place in the room and the range it keeps to.</summary>
public sealed class Voice(string name, Instrument instrument)
{
    public string Name => name;
    public Instrument Instrument => instrument;

    /// <summary>Decibels.</summary>
    public double Level { get; set; }
    /// <summary>-1 left to 1 right.</summary>
    public double Pan { get; private set; }
    /// <summary>The share that the room answers, 0 to 1.</summary>
    public double Echo { get; private set; } = 0.25;
    public int Octave { get; private set; }
    public int Low { get; private set; } = 57;
    public int High { get; private set; } = 76;
    /// <summary>Seconds between the notes of a chord.</summary>
    public double Strum { get; private set; } = 0.006;
    /// <summary>Notes last until the chord changes.</summary>
    public bool Rings { get; private set; }
    /// <summary>Carries the tune; the others step out of its way.</summary>
    public bool Leads { get; private set; }

    /// <summary>Reads "flute whistle level -3 pan -8 room 42 lead".</summary>
    internal static Voice Read(Words words)
    {
        var voice = new Voice(words.Next("the name of the voice"), Instrument.Named(words.Next("the instrument")));
        while (words.More) voice.ReadSetting(words.Next("a setting"), words);
        return voice;
    }

    void ReadSetting(string setting, Words words)
    {
        switch (setting)
        {
            case "level": Level = words.Number(setting, -60, 20); break;
            case "pan": Pan = words.Number(setting, -100, 100) / 100; break;
            case "room": Echo = words.Number(setting, 0, 100) / 100; break;
            case "octave": Octave = words.Whole(setting, -4, 4); break;
            case "strum": Strum = words.Number(setting, 0, 100) / 1000; break;
            case "range": ReadRange(words.Next(setting)); break;
            case "rings": Rings = true; break;
            case "lead": Leads = true; break;
            default: throw new FormatException($"a voice has no '{setting}'");
        }
    }

    void ReadRange(string text)
    {
        if (text.Split('-') is not [var low, var high]) throw new FormatException($"'{text}' is not a range such as d3-g4");
        Low = Pitch.Read(low);
        High = Pitch.Read(high);
    }
}
