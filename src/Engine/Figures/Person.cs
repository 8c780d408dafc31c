namespace LanternStreet.Engine.Figures;

/// <summary>The description of a person's appearance. A <see cref="Figure"/> draws it.</summary>
public sealed class Person
{
    /// <summary>A name for developers and artists. The names that the game shows come from its tables.</summary>
    public string Name { get; set; } = "";

    /// <summary>A second key to find the person by.</summary>
    public string Alias { get; set; } = "";

    /// <summary>man, woman, child or elder.</summary>
    public string Body { get; set; } = "woman";

    /// <summary>From slim, 0.9, to stout, 1.3.</summary>
    public float Build { get; set; } = 1;

    /// <summary>A factor for the whole figure, from 0.93 to 1.07.</summary>
    public float Height { get; set; } = 1;

    /// <summary>Whether two identical people are drawn side by side.</summary>
    public bool Twin { get; set; }

    /// <summary>Positions and sizes of the eyes, nose and mouth.</summary>
    public FaceFeatures Features { get; set; } = new();

    /// <summary>A part for each slot: face, hair, eyes, brows, nose, mouth, glasses, clothes, shoes.</summary>
    public Dictionary<string, string> Look { get; set; } = [];

    /// <summary>Colours such as skin, hair, cloth and accent, as six hexadecimal digits.</summary>
    public Dictionary<string, string> Colours { get; set; } = [];

    /// <summary>Hats, beards, aprons and carried items. "scarf#1f9a6a" gives the scarf its own accent colour.</summary>
    public List<string> Extras { get; set; } = [];

    /// <summary>Creates a random person of a body type: man, woman, child or elder.</summary>
    public static Person Random(Random dice, string body) => Wardrobe.Shared.RandomPerson(dice, body);

    /// <summary>Returns a deep copy.</summary>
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
