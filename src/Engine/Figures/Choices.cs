namespace LanternStreet.Engine.Figures;

/// <summary>What suits whom: the parts that a look chooser offers, and the colours that go together.</summary>
/// <param name="Complexions">Colours of skin with the hair that grows on it.</param>
/// <param name="Greys">Hair of older people.</param>
/// <param name="Outfits">Colours for clothes that belong together.</param>
/// <param name="Bodies">Parts and extras for each kind of body.</param>
/// <param name="Offers">What players choose from for themselves.</param>
public sealed record Choices(
    Complexion[] Complexions,
    string[] Greys,
    List<Dictionary<string, string>> Outfits,
    Dictionary<string, Fitting> Bodies,
    Offers Offers)
{
    /// <summary>The slots that people choose for themselves, in the order of the chooser.</summary>
    public static IReadOnlyList<string> Slots { get; } = ["hair", "face", "nose", "brows", "eyes", "clothes", "glasses"];
}

/// <summary>A colour of skin, its lips, and the natural colours of its hair.</summary>
public sealed record Complexion(string Skin, string Lip, string[] Hair);

/// <summary>The parts for each slot that suit one kind of body, and how often its extras are seen in the street.</summary>
public sealed record Fitting(Dictionary<string, string[]> Parts, Dictionary<string, float> Extras);

/// <summary>
/// What players choose from for themselves. A saved look knows each thing by its place, so what is new is added at the end.
/// </summary>
public sealed record Offers(Stature[] Bodies, string[] HairColours, Dictionary<string, string[]> Parts);

/// <summary>A kind of body, from slim, 0.9, to stout, 1.3.</summary>
public sealed record Stature(string Body, float Build);
