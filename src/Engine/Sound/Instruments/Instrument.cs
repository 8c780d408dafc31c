using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>
/// Something that makes notes. Struck instruments ring out by themselves, and one rendered note serves every time
/// it is played; sung instruments draw a note, or a whole slurred phrase, in one breath.
/// </summary>
public sealed class Instrument
{
    /// <summary>Frequency, a soft (0) or firm (1) touch and dice give one note.</summary>
    internal delegate float[] Striking(double hertz, double firm, Random dice);
    internal delegate float[] Singing(IReadOnlyList<Note> phrase);

    static readonly Dictionary<string, Instrument> All = new Instrument[]
    {
        new("nylon") { Strike = PluckedString.Nylon.Pluck, Release = 0.18 },
        new("uke") { Strike = PluckedString.Ukulele.Pluck, Release = 0.09 },
        new("zither") { Strike = PluckedString.Zither.Pluck, Release = 0.4 },
        new("pizz") { Strike = PluckedString.Pizzicato.Pluck, Release = 0.16 },
        new("epiano") { Strike = ElectricPiano.Strike, Release = 0.18 },
        new("musicbox") { Strike = StruckBar.MusicBox.Strike, Release = 0.5 },
        new("bell") { Strike = StruckBar.Bell.Strike, Release = 0.8 },
        new("marimba") { Strike = StruckBar.Marimba.Strike, Release = 0.15 },
        new("wood") { Strike = StruckBar.Wood.Strike, Release = 0.05 },
        new("bass") { Strike = StruckBar.Bass.Strike, Release = 0.09 },
        new("kit") { Strike = (drum, _, dice) => DrumKit.Hit((char)drum, dice), Release = 0.05, IsDrums = true },
        new("flute") { Sing = new Breath(Second: 0.22, Third: 0.10, Air: 0.08, Tremble: 0.30).Sing, Slurs = true },
        new("whistle") { Sing = new Breath(Second: 0.05, Third: 0.015, Air: 0.02, Tremble: 0.38).Sing, Slurs = true },
        new("reed") { Sing = new Breath(Second: 0.42, Third: 0.34, Air: 0.012, Tremble: 0.22).Sing, Slurs = true },
        new("strings") { Sing = StringSection.Sing, Release = 0.5 },
    }.ToDictionary(instrument => instrument.Name);

    Instrument(string name) => Name = name;

    public string Name { get; }
    /// <summary>Its notes are letters of the drum kit and not pitches.</summary>
    public bool IsDrums { get; private init; }
    /// <summary>Seconds that a note needs to fall silent when it is let go.</summary>
    public double Release { get; private init; } = 0.12;
    /// <summary>Sings a phrase as one line; otherwise each note stands alone.</summary>
    public bool Slurs { get; private init; }
    internal Striking? Strike { get; private init; }
    internal Singing? Sing { get; private init; }

    public static Instrument Named(string name) => All.TryGetValue(name, out var instrument)
        ? instrument
        : throw new FormatException($"there is no instrument '{name}'; there are {string.Join(", ", All.Keys)}");
}
