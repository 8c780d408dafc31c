/*
 * Parses one line of an effect into a layer and its placement. Read takes the first word as the
 * kind, lets ReadLayer consume the words that this kind requires, then loops over the options
 * until the words run out. All methods advance the same WordReader, so the order of the calls is
 * the order of the text.
 */
using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>A layer with its start time (seconds), level (decibels) and pan (-1 left to 1 right).</summary>
sealed record LayerPlacement(IEffectLayer Layer, double Start, double Level, double Pan)
{
    /// <summary>Reads a line such as "slide 880>587 0.09 at 0.2 level -6".</summary>
    public static LayerPlacement Read(WordReader words, int key, double loopSeconds)
    {
        var layer = ReadLayer(words.Next("the layer"), words, key, loopSeconds);
        double start = 0;
        double level = 0;
        double pan = 0;
        // A repeated option overrides the earlier one.
        while (words.HasMore)
        {
            var option = words.Next("an option");
            switch (option)
            {
                case "at": start = words.NextNumber(option, 0, SoundEffect.MaxSeconds); break;
                case "level": level = words.NextNumber(option, -60, 20); break;
                // Written as a percentage: -50 becomes -0.5.
                case "pan": pan = words.NextNumber(option, -100, 100) / 100; break;
                // The changed copy replaces layer, so a later hold builds on it and keeps the new
                // pace.
                case "every" when layer is MelodyLayer melody:
                    layer = melody with { SecondsPerBeat = words.NextNumber(option, 0.01, 2) };
                    break;
                // A sustained instrument holds each note for its written length.
                case "hold" when layer is MelodyLayer { Instrument.RenderStrike: not null } melody:
                    layer = melody with { Hold = ReadLength(words) };
                    break;
                // Also reached by every or hold when the guard above does not match the layer.
                default: throw new FormatException($"this layer has no option '{option}'");
            }
        }
        return new LayerPlacement(layer, start, level, pan);
    }

    /// <summary>
    /// Arguments are evaluated left to right, so swapping them would change the line format. A word
    /// that is no known kind is looked up as an instrument, whose melody follows.
    /// </summary>
    static IEffectLayer ReadLayer(string kind, WordReader words, int key, double loopSeconds) => kind switch
    {
        "slide" => new SlideLayer(ReadGlide(words), ReadLength(words)),
        "hiss" => new HissLayer(ReadGlide(words), ReadLength(words)),
        "mouth" => new MouthLayer(MouthLayer.ReadVowels(words.Next("the vowels")), ReadLength(words), ReadGlide(words)),
        "gong" => new GongLayer(words.NextNumber("the frequency", 20, 20_000), ReadLength(words)),
        "crowd" => new CrowdLayer(words.NextInteger("the number of people", 1, 100), ReadLength(words), Loops: loopSeconds > 0),
        "claps" => new ClapsLayer(words.NextInteger("the number of people", 1, 100), ReadLength(words), loopSeconds),
        _ => MelodyLayer.Read(Instrument.Named(kind), words, key),
    };

    static FrequencyGlide ReadGlide(WordReader words) => FrequencyGlide.Read(words.Next("the frequency"));

    static double ReadLength(WordReader words) => words.NextNumber("the length", 0.01, SoundEffect.MaxSeconds);
}
