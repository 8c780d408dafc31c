namespace LanternStreet.Game.Shell.Looks;

/// <summary>
/// The look of a role as a life keeps it: a number for each trait, which is the place of the chosen thing among all that are
/// offered, counted from 1. Glasses may be 0, none.
/// </summary>
public sealed class RoleLook
{
    const int Parts = 7;
    const float WearsGlasses = .25f;

    /// <summary>The first hair colours grow on every skin, two more on a fair one, and the rest is for people who ask.</summary>
    const int DarkHair = 4;
    const int NaturalHair = 6;
    const int FairSkins = 5;

    static readonly Trait[] traits = Enum.GetValues<Trait>();

    readonly int[] numbers = new int[traits.Length];

    /// <summary>A life that has chosen nothing yet, or something that is not offered, wears the first of everything.</summary>
    public RoleLook(IReadOnlyList<int>? dress = null, IReadOnlyList<int>? body = null)
    {
        foreach (var trait in traits)
            this[trait] = trait < (Trait)Parts ? NumberAt(dress, (int)trait) : NumberAt(body, (int)trait - Parts);
    }

    public static RoleLook Of(PlayerData life) => new(life.dressData, life.bodyData);

    /// <summary>Somebody who looks good by chance: parts that suit the body, and colours that go together.</summary>
    public static RoleLook Random(Random dice)
    {
        var look = new RoleLook();
        foreach (var trait in traits) look[trait] = 1 + dice.Next(Count(trait));
        look[Trait.HairColour] = 1 + dice.Next(look[Trait.Skin] <= FairSkins ? NaturalHair : DarkHair);
        for (var trait = Trait.Hair; trait <= Trait.Glasses; trait++)
        {
            var suitable = Enumerable.Range(1, Count(trait)).Where(number => look.Suits(trait, number)).ToList();
            look[trait] = suitable[dice.Next(suitable.Count)];
        }
        if (dice.NextSingle() > WearsGlasses) look[Trait.Glasses] = 0;
        return look;
    }

    /// <summary>How many there are to choose from; no glasses are not counted.</summary>
    public static int Count(Trait trait) => trait switch
    {
        Trait.Body => Choices.ForPlayer.Bodies.Length,
        Trait.Skin => Choices.Complexions.Length,
        Trait.HairColour => Choices.ForPlayer.HairColours.Length,
        Trait.ClothesColour => Choices.Outfits.Count,
        _ => Offered(trait).Length,
    };

    /// <summary>The first number of a trait.</summary>
    public static int First(Trait trait) => trait == Trait.Glasses ? 0 : 1;

    /// <summary>What stands for a colour: of clothes, the one that is seen most.</summary>
    public static SKColor ColourOf(Trait trait, int number) => SKColor.Parse(trait switch
    {
        Trait.Skin => Choices.Complexions[number - 1].Skin,
        Trait.HairColour => Choices.ForPlayer.HairColours[number - 1],
        _ => Choices.Outfits[number - 1]["cloth"],
    });

    public int this[Trait trait]
    {
        get => numbers[(int)trait];
        set => numbers[(int)trait] = value >= 1 && value <= Count(trait) ? value : First(trait);
    }

    /// <summary>Goes to the next one or the one before; after the last comes the first.</summary>
    public void Step(Trait trait, int by)
    {
        var first = First(trait);
        var choices = Count(trait) + 1 - First(trait);
        this[trait] = first + ((this[trait] - first + by) % choices + choices) % choices;
    }

    /// <summary>Takes another body. Hair and clothes that look strange on it are changed for the first that suit.</summary>
    public void TakeBody(int number)
    {
        this[Trait.Body] = number;
        foreach (var trait in new[] { Trait.Hair, Trait.Clothes })
            if (!Suits(trait, this[trait]))
                this[trait] = Enumerable.Range(1, Count(trait)).First(other => Suits(trait, other));
    }

    public Person ToPerson()
    {
        var stature = Choices.ForPlayer.Bodies[this[Trait.Body] - 1];
        var complexion = Choices.Complexions[this[Trait.Skin] - 1];
        var person = new Person
        {
            Body = stature.Body,
            Build = stature.Build,
            Colours = new(Choices.Outfits[this[Trait.ClothesColour] - 1])
            {
                ["skin"] = complexion.Skin,
                ["lip"] = complexion.Lip,
                ["hair"] = Choices.ForPlayer.HairColours[this[Trait.HairColour] - 1],
            },
        };
        for (var trait = Trait.Hair; trait <= Trait.Glasses; trait++)
            if (this[trait] > 0) person.Look[SlotOf(trait)] = Offered(trait)[this[trait] - 1];
        return person;
    }

    /// <summary>Makes it the look of a life.</summary>
    public void SaveTo(DataManager life) => life.Appearance.ChangeLook(numbers[..Parts], numbers[Parts..]);

    public RoleLook Copy() => new(numbers[..Parts], numbers[Parts..]);

    /// <summary>The place of the figure that shows one of the first seven traits.</summary>
    public static string SlotOf(Trait trait) => LookChoices.Slots[(int)trait];

    static LookChoices Choices => Wardrobe.Shared.Choices;

    static string[] Offered(Trait trait) => Choices.ForPlayer.Parts[SlotOf(trait)];

    bool Suits(Trait trait, int number)
    {
        var body = Choices.ForPlayer.Bodies[this[Trait.Body] - 1].Body;
        return Choices.Bodies[body].Parts[SlotOf(trait)].Contains(Offered(trait)[number - 1]);
    }

    static int NumberAt(IReadOnlyList<int>? saved, int place) => saved?.ElementAtOrDefault(place) ?? 0;
}
