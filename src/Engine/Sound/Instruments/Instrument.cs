using LanternStreet.Engine.Sound.Music;

namespace LanternStreet.Engine.Sound.Instruments;

/// <summary>
/// A synthesised instrument. A struck or plucked one has <see cref="RenderStrike"/>: its notes decay by themselves,
/// whatever their written length. A sustained one has <see cref="RenderPhrase"/>, which renders notes at their length.
/// </summary>
public sealed class Instrument
{
    /// <summary>Renders one note. The hardness is 0 for a soft touch and 1 for a hard one.</summary>
    internal delegate float[] StrikeRenderer(double hertz, double hardness, Random dice);
    internal delegate float[] PhraseRenderer(IReadOnlyList<NoteEvent> phrase);

    static readonly Dictionary<string, Instrument> All = new Instrument[]
    {
        new("nylon") { RenderStrike = PluckedString.Nylon.Render, Release = 0.18 },
        new("uke") { RenderStrike = PluckedString.Ukulele.Render, Release = 0.09 },
        new("zither") { RenderStrike = PluckedString.Zither.Render, Release = 0.4 },
        new("pizz") { RenderStrike = PluckedString.Pizzicato.Render, Release = 0.16 },
        new("epiano") { RenderStrike = ElectricPiano.Render, Release = 0.18 },
        new("musicbox") { RenderStrike = StruckBar.MusicBox.Render, Release = 0.5 },
        new("bell") { RenderStrike = StruckBar.Bell.Render, Release = 0.8 },
        new("marimba") { RenderStrike = StruckBar.Marimba.Render, Release = 0.15 },
        new("wood") { RenderStrike = StruckBar.Wood.Render, Release = 0.05 },
        new("bass") { RenderStrike = StruckBar.Bass.Render, Release = 0.09 },
        new("kit") { RenderStrike = (drum, _, dice) => DrumKit.Render((char)drum, dice), Release = 0.05, IsDrums = true },
        Wind("flute", new(SecondHarmonic: 0.22, ThirdHarmonic: 0.10, BreathNoise: 0.08, VibratoDepth: 0.30)),
        Wind("whistle", new(SecondHarmonic: 0.05, ThirdHarmonic: 0.015, BreathNoise: 0.02, VibratoDepth: 0.38)),
        Wind("reed", new(SecondHarmonic: 0.42, ThirdHarmonic: 0.34, BreathNoise: 0.012, VibratoDepth: 0.22)),
        new("strings") { RenderPhrase = StringSection.Render, Release = 0.5 },
    }.ToDictionary(instrument => instrument.Name);

    Instrument(string name) => Name = name;

    public string Name { get; }
    /// <summary>Whether its notes are letters of <see cref="DrumKit"/> instead of pitches.</summary>
    public bool IsDrums { get; private init; }
    /// <summary>Seconds in which a note fades out after it is released.</summary>
    public double Release { get; private init; } = 0.12;
    /// <summary>Whether consecutive notes are rendered together as one phrase.</summary>
    public bool IsLegato { get; private init; }
    internal StrikeRenderer? RenderStrike { get; private init; }
    internal PhraseRenderer? RenderPhrase { get; private init; }

    public static Instrument Named(string name) => All.TryGetValue(name, out var instrument)
        ? instrument
        : throw new FormatException($"unknown instrument '{name}'; the instruments are {string.Join(", ", All.Keys)}");

    static Instrument Wind(string name, WindInstrument wind) => new(name) { RenderPhrase = wind.Render, IsLegato = true };
}
