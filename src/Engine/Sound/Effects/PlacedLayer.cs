/*
 * Reads one layer of an effect from text and notes when, how loud and where it sounds. ReadLayer
 * takes the words that belong to the kind, and Read then accepts settings in any order until none
 * are left. Time, level and pan stay at 0 unless set.
 */
using LanternStreet.Engine.Sound.Instruments;
using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>When a layer begins (seconds), how loud it is (decibels) and where it stands (-1 left to 1 right).</summary>
sealed record PlacedLayer(ILayer Layer, double At, double Level, double Pan)
{
    /// <summary>Reads a line such as "slide 880>587 0.09 at 0.2 level -6".</summary>
    public static PlacedLayer Read(Words words, int key, double loop)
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
                // 100 in the text is fully right and is stored as 1.
                case "pan": pan = words.Number(setting, -100, 100) / 100; break;
                // On a layer other than a melody the guard fails and the setting is rejected
                // below.
                case "every" when layer is Melody tune: layer = tune with { Every = words.Number(setting, 0.01, 2) }; break;
                // Shares Length's limits, so 0.01 s is the shortest hold.
                case "hold" when layer is Melody tune: layer = tune with { Hold = Length(words) }; break;
                default: throw new FormatException($"this layer has no '{setting}'");
            }
        }
        return new PlacedLayer(layer, at, level, pan);
    }

    /// <summary>
    /// Each read moves the words on, so the argument order must match the text: slide 880&gt;587
    /// 0.09 gives the glide, then the length. Other first words are taken as instrument names.
    /// </summary>
    static ILayer ReadLayer(string kind, Words words, int key, double loop) => kind switch
    {
        "slide" => new Slide(Glide.Read(words.Next("the frequency")), Length(words)),
        "hiss" => new Hiss(Glide.Read(words.Next("the frequency")), Length(words)),
        "mouth" => new Mouth(Mouth.ReadVowels(words.Next("the vowels")), Length(words), Glide.Read(words.Next("the frequency"))),
        "gong" => new Gong(words.Number("the frequency", 20, 20_000), Length(words)),
        "crowd" => new Crowd(words.Whole("the number of people", 1, 100), Length(words), Loops: loop > 0),
        "claps" => new Claps(words.Whole("the number of people", 1, 100), Length(words), loop),
        _ => Melody.Read(Instrument.Named(kind), words, key),
    };

    static double Length(Words words) => words.Number("the length", 0.01, Effect.Longest);
}
