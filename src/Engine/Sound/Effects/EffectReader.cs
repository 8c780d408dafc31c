using LanternStreet.Engine.Sound.Notation;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>
/// Parses a file of effects. A line without indentation is the header of an effect, and the indented lines below it are
/// its layers. An effect with an error is left out; the others are still loaded.
/// </summary>
sealed class EffectReader
{
    const int DefaultKey = 67;

    readonly List<SoundEffect> effects = [];
    int key = DefaultKey;

    public static List<SoundEffect> Read(string path, Action<string> reportError)
    {
        var reader = new EffectReader();
        var lines = LineFile.Load(path).Lines;
        for (var i = 0; i < lines.Count;)
        {
            var layers = lines.Skip(i + 1).TakeWhile(line => line.IsIndented).ToList();
            try
            {
                reader.ReadBlock(lines[i], layers);
            }
            catch (FormatException error)
            {
                reportError(error.Message);
            }
            i += 1 + layers.Count;
        }
        return reader.effects;
    }

    /// <summary>Reads a header line and the indented lines below it.</summary>
    void ReadBlock(FileLine header, List<FileLine> layers)
    {
        const string NoHeader = "this layer has no effect header above it";
        if (header.IsIndented) throw header.Error(NoHeader);
        if (header.Words[0] == "key")
        {
            key = header.Parse(ReadKey);
            if (layers.Count > 0) throw layers[0].Error(NoHeader);
            return;
        }

        var effect = header.Parse(ReadHeader);
        if (layers.Count == 0) throw header.Error($"the effect '{effect.Name}' has no layers");
        foreach (var layer in layers)
            effect.Layers.Add(layer.Parse(words => LayerPlacement.Read(words, key, effect.LoopSeconds)));
        effects.Add(effect);
    }

    static int ReadKey(WordReader words)
    {
        words.Next("the keyword");
        return Pitch.ReadKey(words.Next("the key"));
    }

    SoundEffect ReadHeader(WordReader words)
    {
        var firstWord = words.Next("the number");
        var number = firstWord == "-" ? 0 : WordReader.ParseInteger(firstWord, "the number");
        var name = words.Next("the name");
        if (number != 0 && effects.Exists(other => other.Number == number))
            throw new FormatException($"the number {number} is used twice");
        if (effects.Exists(other => other.Name.Equals(name, StringComparison.OrdinalIgnoreCase)))
            throw new FormatException($"the name '{name}' is used twice");

        var effect = new SoundEffect(number, name);
        while (words.HasMore)
        {
            var option = words.Next("an option");
            effect = option switch
            {
                "loud" => effect with { TargetLoudness = words.NextNumber(option, -60, -10) },
                "loop" => effect with { LoopSeconds = words.NextNumber(option, 0.1, SoundEffect.MaxSeconds) },
                "room" => effect with { ReverbSend = words.NextNumber(option, 0, 100) / 100 },
                _ => throw new FormatException($"unknown effect option '{option}'"),
            };
        }
        return effect;
    }
}
