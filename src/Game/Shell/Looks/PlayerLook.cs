namespace LanternStreet.Game.Shell.Looks;

/// <summary>
/// An editable copy of the player's look. Each trait has a number: the position of the chosen part or colour in the wardrobe's
/// list, counted from 1. Glasses may also be 0, for none.
/// </summary>
public sealed class PlayerLook
{
    /// <summary>The first traits are saved in <c>dressData</c>, the others in <c>bodyData</c>.</summary>
    const int DressTraitCount = 7;
    const float GlassesChance = .25f;

    // A random look has dark hair, or any natural hair colour if its skin is fair. These come first in their lists.
    const int DarkHairCount = 4;
    const int NaturalHairCount = 6;
    const int FairSkinCount = 5;

    static readonly LookTrait[] AllTraits = Enum.GetValues<LookTrait>();

    readonly int[] numbers = new int[AllTraits.Length];

    /// <summary>Hair and clothes that a change of the body has replaced.</summary>
    readonly Dictionary<LookTrait, int> replaced = [];

    /// <summary>Creates a look from saved numbers. A missing or invalid number becomes the first choice.</summary>
    public PlayerLook(IReadOnlyList<int>? dress = null, IReadOnlyList<int>? body = null)
    {
        foreach (var trait in AllTraits)
        {
            var index = (int)trait;
            this[trait] = index < DressTraitCount ? NumberAt(dress, index) : NumberAt(body, index - DressTraitCount);
        }
    }

    /// <summary>What the hood hides until the player chooses a look, and what the mirror shows first.</summary>
    public static PlayerLook UnderHood => new()
    {
        [LookTrait.Body] = 2,
        [LookTrait.Skin] = 5,
        [LookTrait.Hair] = 14,
        [LookTrait.HairColour] = 3,
        [LookTrait.Clothes] = 2,
        [LookTrait.ClothesColour] = 5,
    };

    public static PlayerLook Of(PlayerData player) => new(player.dressData, player.bodyData);

    /// <summary>Creates a random look whose parts suit its body and whose hair colour suits its skin.</summary>
    public static PlayerLook CreateRandom(Random random)
    {
        var look = new PlayerLook();
        foreach (var trait in AllTraits) look[trait] = 1 + random.Next(ChoiceCount(trait));
        var hairColourCount = look[LookTrait.Skin] <= FairSkinCount ? NaturalHairCount : DarkHairCount;
        look[LookTrait.HairColour] = 1 + random.Next(hairColourCount);
        for (var trait = LookTrait.Hair; trait <= LookTrait.Glasses; trait++)
        {
            var suitable = Enumerable.Range(1, ChoiceCount(trait)).Where(number => look.SuitsBody(trait, number)).ToList();
            look[trait] = suitable[random.Next(suitable.Count)];
        }
        if (random.NextSingle() > GlassesChance) look[LookTrait.Glasses] = 0;
        return look;
    }

    /// <summary>The number of choices for a trait, which is also its highest number. "No glasses" is not counted.</summary>
    public static int ChoiceCount(LookTrait trait) => trait switch
    {
        LookTrait.Body => Choices.ForPlayer.Bodies.Length,
        LookTrait.Skin => Choices.Complexions.Length,
        LookTrait.HairColour => Choices.ForPlayer.HairColours.Length,
        LookTrait.ClothesColour => Choices.Outfits.Count,
        _ => OfferedParts(trait).Length,
    };

    /// <summary>The lowest number of a trait.</summary>
    public static int FirstChoice(LookTrait trait) => trait == LookTrait.Glasses ? 0 : 1;

    /// <summary>The swatch for a choice of a colour trait. For clothes it is the main colour.</summary>
    public static SKColor ColourOf(LookTrait trait, int number) => SKColor.Parse(trait switch
    {
        LookTrait.Skin => Choices.Complexions[number - 1].Skin,
        LookTrait.HairColour => Choices.ForPlayer.HairColours[number - 1],
        _ => Choices.Outfits[number - 1]["cloth"],
    });

    /// <summary>The chosen number. Setting an invalid number selects the first choice.</summary>
    public int this[LookTrait trait]
    {
        get => numbers[(int)trait];
        set
        {
            numbers[(int)trait] = value >= 1 && value <= ChoiceCount(trait) ? value : FirstChoice(trait);
            replaced.Remove(trait);
        }
    }

    /// <summary>Moves forwards or backwards through the choices, wrapping around at both ends.</summary>
    public void Step(LookTrait trait, int steps)
    {
        var first = FirstChoice(trait);
        var count = ChoiceCount(trait) + 1 - first;
        var index = this[trait] - first + steps;
        this[trait] = first + (index % count + count) % count;
    }

    /// <summary>
    /// Changes the body. Hair and clothes that do not suit a new one are replaced by the first that do, and come back with a
    /// body that they suit, unless others have been chosen since.
    /// </summary>
    public void ChangeBody(int number)
    {
        if (number == this[LookTrait.Body]) return;
        this[LookTrait.Body] = number;
        foreach (var trait in new[] { LookTrait.Hair, LookTrait.Clothes })
        {
            var chosen = replaced.GetValueOrDefault(trait, this[trait]);
            if (SuitsBody(trait, chosen))
            {
                this[trait] = chosen;
                continue;
            }
            this[trait] = Enumerable.Range(1, ChoiceCount(trait)).First(other => SuitsBody(trait, other));
            replaced[trait] = chosen;
        }
    }

    public Person ToPerson()
    {
        var stature = Choices.ForPlayer.Bodies[this[LookTrait.Body] - 1];
        var complexion = Choices.Complexions[this[LookTrait.Skin] - 1];
        var person = new Person
        {
            Body = stature.Body,
            Build = stature.Build,
            Colours = new(Choices.Outfits[this[LookTrait.ClothesColour] - 1])
            {
                ["skin"] = complexion.Skin,
                ["lip"] = complexion.Lip,
                ["hair"] = Choices.ForPlayer.HairColours[this[LookTrait.HairColour] - 1],
            },
        };
        for (var trait = LookTrait.Hair; trait <= LookTrait.Glasses; trait++)
            if (this[trait] > 0) person.Look[SlotOf(trait)] = OfferedParts(trait)[this[trait] - 1];
        return person;
    }

    /// <summary>Stores this look as the player's.</summary>
    public void SaveTo(DataManager life) =>
        life.Appearance.ChangeLook(numbers[..DressTraitCount], numbers[DressTraitCount..]);

    public PlayerLook Copy()
    {
        var copy = new PlayerLook(numbers[..DressTraitCount], numbers[DressTraitCount..]);
        foreach (var (trait, number) in replaced) copy.replaced[trait] = number;
        return copy;
    }

    /// <summary>The figure's slot for a trait from hair to glasses.</summary>
    public static string SlotOf(LookTrait trait) => LookChoices.Slots[(int)trait];

    static LookChoices Choices => Wardrobe.Shared.Choices;

    static string[] OfferedParts(LookTrait trait) => Choices.ForPlayer.Parts[SlotOf(trait)];

    bool SuitsBody(LookTrait trait, int number)
    {
        var body = Choices.ForPlayer.Bodies[this[LookTrait.Body] - 1].Body;
        return Choices.Bodies[body].Parts[SlotOf(trait)].Contains(OfferedParts(trait)[number - 1]);
    }

    static int NumberAt(IReadOnlyList<int>? saved, int index) => saved?.ElementAtOrDefault(index) ?? 0;
}
