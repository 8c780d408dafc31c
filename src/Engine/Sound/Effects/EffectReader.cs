using LanternStreet.Engine.Sound.Notation;

namespace LanternStreet.Engine.Sound.Effects;

/// <summary>
/// Reads a file of effects. A line that starts at the margin names an effect; the indented lines below it are its
/// layers, which all start together unless they say "at". An effect with a mistake is left out, the others play.
/// </summary>
sealed class EffectReader
{
    readonly List<Effect> effects = [];
    // the effect that layers belong to; none after a mistake
    Effect? effect;
    int key = 67;

    public static List<Effect> Read(string path, Action<string> mistaken)
    {
        var reader = new EffectReader();
        TextLines.Read(path, reader.ReadLine, mistake =>
        {
            mistaken(mistake);
            reader.GiveUp();
        });
        return reader.effects;
    }

    void ReadLine(string line)
    {
        var words = new Words(line);
        if (char.IsWhiteSpace(line[0])) effect?.Layers.Add(PlacedLayer.Read(words, key, effect.Loop));
        else ReadHeading(words);
    }

    void ReadHeading(Words words)
    {
        effect = null;
        var number = words.Next("the number");
        if (number == "key")
        {
            key = Pitch.ReadKey(words.Next("the key"));
            return;
        }
        var heading = new Effect(number == "-" ? 0 : (int)Words.ToNumber(number, "the number"), words.Next("the name"));
        while (words.More)
        {
            var setting = words.Next("a setting");
            heading = setting switch
            {
                "loud" => heading with { Loud = words.Number(setting, -60, -10) },
                "loop" => heading with { Loop = words.Number(setting, 0.1, Effect.Longest) },
                "room" => heading with { Echo = words.Number(setting, 0, 100) / 100 },
                _ => throw new FormatException($"an effect has no '{setting}'"),
            };
        }
        effects.Add(effect = heading);
    }

    void GiveUp()
    {
        if (effect is not null) effects.Remove(effect);
        effect = null;
    }
}
