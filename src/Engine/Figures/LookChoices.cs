namespace LanternStreet.Engine.Figures;

/// <summary>The parts and colours for random people and for the player's look, from strangers.json.</summary>
/// <param name="Complexions">Skin colours, each with matching lip and hair colours.</param>
/// <param name="ElderHairColours">Hair colours of elders.</param>
/// <param name="Outfits">Sets of matching colours for clothes.</param>
/// <param name="Bodies">Parts and extras for each body type.</param>
/// <param name="ForPlayer">What the player can choose.</param>
public sealed record LookChoices(
    Complexion[] Complexions,
    string[] ElderHairColours,
    List<Dictionary<string, string>> Outfits,
    Dictionary<string, BodyChoices> Bodies,
    PlayerLookChoices ForPlayer)
{
    /// <summary>The slots that the player can change, in the order in which they are shown.</summary>
    public static IReadOnlyList<string> Slots { get; } = ["hair", "face", "nose", "brows", "eyes", "clothes", "glasses"];
}

/// <summary>A skin colour with matching lip and hair colours.</summary>
public sealed record Complexion(string Skin, string Lip, string[] Hair);

/// <summary>For random people of one body type: the possible parts of each slot, and the probability of each extra.</summary>
public sealed record BodyChoices(Dictionary<string, string[]> Parts, Dictionary<string, float> ExtraChances);

/// <summary>What the player can choose. A saved look stores indexes into these lists, so add new entries at the end.</summary>
public sealed record PlayerLookChoices(BodyBuild[] Bodies, string[] HairColours, Dictionary<string, string[]> Parts);

/// <summary>A body type with a build, from 0.9 (slim) to 1.3 (stout).</summary>
public sealed record BodyBuild(string Body, float Build);
