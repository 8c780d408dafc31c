namespace LanternStreet.Engine.Figures;

/// <summary>What is written down about a person's looks: enough to draw them, save them and change them.</summary>
public sealed class Person
{
    /// <summary>A name for people who write and draw; the game shows names from its tables.</summary>
    public string Name { get; set; } = "";

    /// <summary>A second key to find the person by.</summary>
    public string Alias { get; set; } = "";

    /// <summary>man, woman, child or elder.</summary>
    public string Body { get; set; } = "woman";

    /// <summary>From slim, 0.9, to stout, 1.3.</summary>
    public float Build { get; set; } = 1;

    /// <summary>From 0.93 to 1.07.</summary>
    public float Height { get; set; } = 1;

    /// <summary>Comes as two who look the same.</summary>
    public bool Twin { get; set; }

    /// <summary>Where the eyes, the nose and the mouth of this one face are, and how large.</summary>
    public Features Features { get; set; } = new();

    /// <summary>A part for each slot: face, hair, eyes, brows, nose, mouth, glasses, clothes, shoes.</summary>
    public Dictionary<string, string> Look { get; set; } = [];

    /// <summary>Colours such as skin, hair, cloth and accent, as six hexadecimal digits.</summary>
    public Dictionary<string, string> Colours { get; set; } = [];

    /// <summary>Hats, beards, aprons, and things in the hands. "scarf#1f9a6a" has an accent of its own.</summary>
    public List<string> Extras { get; set; } = [];

    /// <summary>Somebody nobody has met yet: man, woman, child or elder.</summary>
    public static Person Random(Random dice, string body) => Wardrobe.Shared.Stranger(dice, body);

    /// <summary>The same looks, to be changed without changing this person.</summary>
    public Person Copy() => new()
    {
        Name = Name,
        Alias = Alias,
        Body = Body,
        Build = Build,
        Height = Height,
        Twin = Twin,
        Features = Features with { },
        Look = new(Look),
        Colours = new(Colours),
        Extras = [.. Extras],
    };
}
