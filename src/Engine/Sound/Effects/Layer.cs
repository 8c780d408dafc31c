using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>One of the things that sound together in an effect.</summary>
interface ILayer
{
    IEnumerable<Hit> Play(Random dice, NoteShelf shelf);
}

/// <summary>A sound of a layer, so many seconds after the layer begins.</summary>
/// <param name="Hold">Seconds until it is let go; most sounds end by themselves.</param>
readonly record struct Hit(double Time, float[] Sound, double Gain = 1, double Pan = 0, double Hold = 60, double Release = 1);

/// <summary>When a layer begins (seconds), how loud it is (decibels) and where it stands (-1 left to 1 right).</summary>
sealed record Placed(ILayer Layer, double At, double Level, double Pan)
{
    /// <summary>Reads a line such as "slide 880>587 0.09 at 0.2 level -6".</summary>
    public static Placed Read(Words words, int key, double loop)
    {
        var layer = ReadLayer(words.Next("the layer"), words, key, loop);
        double at = 0, level = 0, pan = 0;
        while (words.More)
        {
            var setting = words.Next("a setting");
            switch (setting)
            {
                case "at": at = words.Number(setting, 0, Effect.Longest); break;
                case "level": level = words.Number(setting, -60, 20); break;
                case "pan": pan = words.Number(setting, -100, 100) / 100; break;
                case "every" when layer is Melody melody: layer = melody with { Every = words.Number(setting, 0.01, 2) }; break;
                case "hold" when layer is Melody melody: layer = melody with { Hold = words.Number(setting, 0.01, Effect.Longest) }; break;
                default: throw new FormatException($"this layer has no '{setting}'");
            }
        }
        return new Placed(layer, at, level, pan);
    }

    static ILayer ReadLayer(string kind, Words words, int key, double loop) => kind switch
    {
        "slide" => new Slide(Glide.Read(words.Next("the frequency")), words.Number("the length", 0.01, Effect.Longest)),
        "hiss" => new Hiss(Glide.Read(words.Next("the frequency")), words.Number("the length", 0.01, Effect.Longest)),
        "mouth" => Mouth.Read(words),
        "gong" => new Gong(words.Number("the frequency", 20, 20_000), words.Number("the length", 0.01, Effect.Longest)),
        "ticks" => new Ticks(Glide.Read(words.Next("the pace")), words.Number("the length", 0.01, Effect.Longest), key),
        "crowd" => new Crowd(words.Whole("the number of people", 1, 100), words.Number("the length", 0.01, Effect.Longest), Loops: loop > 0),
        "claps" => new Claps(words.Whole("the number of people", 1, 100), words.Number("the length", 0.01, Effect.Longest), loop),
        _ => Melody.Read(Instrument.Named(kind), words, key),
    };
}
