namespace LanternStreet.Game.Shell.Looks;

/// <summary>
/// An editable copy of the player's look. Each trait has a number: the position of the chosen part or colour in the wardrobe's
/// list, counted from 1. Glasses may also be 0, for none.
/// </summary>
public sealed class RoleLook
{
    /// <summary>The first traits are saved in <c>dressData</c>, the others in <c>bodyData</c>.</summary>
    const int DressTraitCount = 7;
    const float GlassesChance = .25f;

    // A random look has dark hair, or any natural hair colour if its skin is fair. These come first in their lists.
    const int DarkHairCount = 4;
    const int NaturalHairCount = 6;
    const int FairSkinCount = 5;

    static readonly Trait[] AllTraits = Enum.GetValues<Trait>();

    readonly int[] numbers = new int[AllTraits.Length];

    /// <summary>Creates a look from saved numbers. A missing or invalid number becomes the first choice.</summary>
    public RoleLook(IReadOnlyList<int>? dress = null, IReadOnlyList<int>? body = null)
    {
        foreach (var trait in AllTraits)
        {
            var index = (int)trait;
            this[trait] = index < DressTraitCount ? NumberAt(dress, index) : NumberAt(body, index - DressTraitCount);
        }
    }

    public static RoleLook Of(PlayerData player) => new(player.dressData, player.bodyData);

    /// <summary>Creates a random look whose parts suit its body and whose hair colour suits its skin.</summary>
    public static RoleLook Random(Random random)
    {
        var look = new RoleLook();
        foreach (var trait in AllTraits) look[trait] = 1 + random.Next(Count(trait));
        var hairColourCount = look[Trait.Skin] <= FairSkinCount ? NaturalHairCount : DarkHairCount;
        look[Trait.HairColour] = 1 + random.Next(hairColourCount);
        for (var trait = Trait.Hair; trait <= Trait.Glasses; trait++)
        {
            var suitable = Enumerable.Range(1, Count(trait)).Where(number => look.SuitsBody(trait, number)).ToList();
            look[trait] = suitable[random.Next(suitable.Count)];
        }
        if (random.NextSingle() > GlassesChance) look[Trait.Glasses] = 0;
        return look;
    }

    /// <summary>The number of choices for a trait, which is also its highest number. "No glasses" is not counted.</summary>
    public static int Count(Trait trait) => trait switch
    {
        Trait.Body => Choices.ForPlayer.Bodies.Length,
        Trait.Skin => Choices.Complexions.Length,
        Trait.HairColour => Choices.ForPlayer.HairColours.Length,
        Trait.ClothesColour => Choices.Outfits.Count,
        _ => OfferedParts(trait).Length,
    };

    /// <summary>The lowest number of a trait.</summary>
    public static int First(Trait trait) => trait == Trait.Glasses ? 0 : 1;

    /// <summary>The swatch for a choice of a colour trait. For clothes it is the main colour.</summary>
    public static SKColor ColourOf(Trait trait, int number) => SKColor.Parse(trait switch
    {
        Trait.Skin => Choices.Complexions[number - 1].Skin,
        Trait.HairColour => Choices.ForPlayer.HairColours[number - 1],
        _ => Choices.Outfits[number - 1]["cloth"],
    });

    /// <summary>The chosen number. Setting an invalid number selects the first choice.</summary>
    public int this[Trait trait]
    {
        get => numbers[(int)trait];
        set => numbers[(int)trait] = value >= 1 && value <= Count(trait) ? value : First(trait);
    }

    /// <summary>Moves forwards or backwards through the choices, wrapping around at both ends.</summary>
    public void Step(Trait trait, int steps)
    {
        var first = First(trait);
        var count = Count(trait) + 1 - first;
        var index = this[trait] - first + steps;
        this[trait] = first + (index % count + count) % count;
    }

    /// <summary>Changes the body. Hair and clothes that do not suit it are replaced by the first that do.</summary>
    public void TakeBody(int number)
    {
        this[Trait.Body] = number;
        foreach (var trait in new[] { Trait.Hair, Trait.Clothes })
            if (!SuitsBody(trait, this[trait]))
                this[trait] = Enumerable.Range(1, Count(trait)).First(other => SuitsBody(trait, other));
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
            if (this[trait] > 0) person.Look[SlotOf(trait)] = OfferedParts(trait)[this[trait] - 1];
        return person;
    }

    /// <summary>Stores this look as the player's.</summary>
    public void SaveTo(DataManager life) =>
        life.Appearance.ChangeLook(numbers[..DressTraitCount], numbers[DressTraitCount..]);

    public RoleLook Copy() => new(numbers[..DressTraitCount], numbers[DressTraitCount..]);

    /// <summary>The figure's slot for a trait from hair to glasses.</summary>
    public static string SlotOf(Trait trait) => LookChoices.Slots[(int)trait];

    static LookChoices Choices => Wardrobe.Shared.Choices;

    static string[] OfferedParts(Trait trait) => Choices.ForPlayer.Parts[SlotOf(trait)];

    bool SuitsBody(Trait trait, int number)
    {
        var body = Choices.ForPlayer.Bodies[this[Trait.Body] - 1].Body;
        return Choices.Bodies[body].Parts[SlotOf(trait)].Contains(OfferedParts(trait)[number - 1]);
    }

    static int NumberAt(IReadOnlyList<int>? saved, int index) => saved?.ElementAtOrDefault(index) ?? 0;
}
