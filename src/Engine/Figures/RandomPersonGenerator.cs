/*
 * Builds a Person by rolling dice against the lists in LookChoices. Generate first picks a
 * complexion, then body measures, features and an outfit, and last the parts and extras of the
 * body type. All chance comes from the dice passed in, so a new roll in the middle changes every
 * later result for the same seed.
 */
namespace LanternStreet.Engine.Figures;

/// <summary>Generates random people. Colours come from prepared sets, so that they always match.</summary>
static class RandomPersonGenerator
{
    const float GlassesChance = .2f;
    const int MaxExtras = 2;

    public static Person Generate(LookChoices choices, Random dice, string body)
    {
        var bodyChoices = choices.Bodies[body];

        // The power makes the first complexions the most frequent.
        var skewedRoll = MathF.Pow(dice.NextSingle(), 1.8f);
        // With 10 complexions, a roll of .5 becomes .29 and picks index 2. The first is picked in
        // about 28% of cases, the last in about 6%.
        var complexion = choices.Complexions[(int)(skewedRoll * choices.Complexions.Length)];
        // Colours is a copy of the picked outfit. Writing skin, lip and hair into the outfit
        // itself would change the shared choices.
        var person = new Person
        {
            Body = body,
            Build = Between(dice, .92f, body == "child" ? 1.1f : 1.24f),
            Height = Between(dice, .95f, 1.06f),
            Features = RandomFeatures(dice),
            Colours = new(Pick(dice, choices.Outfits))
            {
                ["skin"] = complexion.Skin,
                ["lip"] = complexion.Lip,
                ["hair"] = Pick(dice, body == "elder" ? choices.ElderHairColours : complexion.Hair),
            },
        };

        // Only glasses are rolled for. Without them, Look has no "glasses" key at all.
        foreach (var (slot, parts) in bodyChoices.Parts)
            if (slot != "glasses" || dice.NextSingle() < GlassesChance) person.Look[slot] = Pick(dice, parts);
        // Extras early in the order win the two places. The roll comes before the count, so dice
        // are used even when both are taken.
        foreach (var (extra, chance) in bodyChoices.ExtraChances)
            if (dice.NextSingle() < chance && person.Extras.Count < MaxExtras) person.Extras.Add(extra);
        return person;
    }

    static FaceFeatures RandomFeatures(Random dice) => new()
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

    /// <summary>
    /// The list must not be empty: Next(0) gives 0, and the index then throws.
    /// </summary>
    static T Pick<T>(Random dice, IReadOnlyList<T> items) => items[dice.Next(items.Count)];

    static float Between(Random dice, float min, float max) => min + (max - min) * dice.NextSingle();
}
