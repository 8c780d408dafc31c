namespace LanternStreet.Engine.Figures;

/// <summary>Makes up people nobody has met. Every colour comes from a set that was chosen together, so nobody is ugly.</summary>
static class Stranger
{
    const float WearsGlasses = .2f;
    const int MostExtras = 2;

    public static Person Make(Choices choices, Random dice, string body)
    {
        var fitting = choices.Bodies[body];
        // The first complexions are the commonest here: a die squared falls low more often.
        var complexion = choices.Complexions[(int)(MathF.Pow(dice.NextSingle(), 1.8f) * choices.Complexions.Length)];
        var person = new Person
        {
            Body = body,
            Build = Between(dice, .92f, body == "child" ? 1.1f : 1.24f),
            Height = Between(dice, .95f, 1.06f),
            Features = Face(dice),
            Colours = new(Pick(dice, choices.Outfits))
            {
                ["skin"] = complexion.Skin,
                ["lip"] = complexion.Lip,
                ["hair"] = Pick(dice, body == "elder" ? choices.Greys : complexion.Hair),
            },
        };

        foreach (var (slot, parts) in fitting.Parts)
            if (slot != "glasses" || dice.NextSingle() < WearsGlasses) person.Look[slot] = Pick(dice, parts);
        foreach (var (extra, often) in fitting.Extras)
            if (dice.NextSingle() < often && person.Extras.Count < MostExtras) person.Extras.Add(extra);
        return person;
    }

    static Features Face(Random dice) => new()
    {
        HeadWidth = Between(dice, .97f, 1.03f),
        HeadHeight = Between(dice, .97f, 1.02f),
        EyeGap = Between(dice, -1.5f, 2),
        EyeDrop = Between(dice, -1, 1.5f),
        EyeSize = Between(dice, .9f, 1.04f),
        EyeTilt = Between(dice, -3, 4),
        BrowDrop = Between(dice, -2, 1.5f),
        NoseSize = Between(dice, .9f, 1.12f),
        MouthWidth = Between(dice, .9f, 1.12f),
        EarSize = Between(dice, .9f, 1.12f),
    };

    static T Pick<T>(Random dice, IReadOnlyList<T> all) => all[dice.Next(all.Count)];

    static float Between(Random dice, float least, float most) => least + (most - least) * dice.NextSingle();
}
