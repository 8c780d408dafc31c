namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>What is left of a person's appearance when it is seen from above: the colours, the hair and a few things.</summary>
sealed class BoxerLook
{
    const string GloveExtra = "glove-left#";
    const string HeadbandExtra = "headband#";
    const string UmbrellaExtra = "umbrella-open#";

    static readonly SKColor DefaultGlove = Colors.Rgb(0x3f7fe0);
    static readonly SKColor DefaultHat = Colors.Rgb(0x34407e);

    static readonly string[] Hats = ["cap", "peaked", "captain", "straw-hat", "flat-cap", "beanie", "headscarf"];

    public SKColor Skin { get; }
    public SKColor Hair { get; }
    public SKColor Brow { get; }
    public SKColor Shirt { get; }
    public SKColor Trousers { get; }
    public SKColor Shoes { get; }
    public SKColor Gloves { get; }
    public SKColor? Headband { get; }
    public SKColor? Umbrella { get; }
    public SKColor? Glasses { get; }
    public SKColor? Hat { get; }
    public bool HasBeard { get; }
    public bool IsBald { get; }
    public bool HasKnot { get; }
    public bool HasTwoKnots { get; }
    public bool HasLongHair { get; }
    public bool HasShortHair { get; }
    public bool HasCurls { get; }

    /// <summary>Whether the person is drawn as a shadow, in one dark colour.</summary>
    public bool IsShadow => Skin == Shirt;

    /// <summary>The size of the body, compared with an adult's.</summary>
    public float Size { get; }

    /// <param name="person">The person to show.</param>
    /// <param name="isBoxing">Whether the hands are in gloves.</param>
    public BoxerLook(Person person, bool isBoxing = true)
    {
        Skin = ColorOf("skin", 0xffd3b0);
        Hair = ColorOf("hair", 0x4a3850);
        Brow = person.Colours.ContainsKey("brow") ? ColorOf("brow", 0) : Hair.Darken(.2f);
        Shirt = ColorOf("cloth", 0x4fb3a5);
        Trousers = ColorOf("cloth2", 0x4b4f86);
        Shoes = ColorOf("shoe", 0x3a3050);
        Gloves = isBoxing ? ExtraColor(GloveExtra) ?? DefaultGlove : Skin;
        Headband = ExtraColor(HeadbandExtra);
        Umbrella = ExtraColor(UmbrellaExtra);
        Glasses = person.Look.ContainsKey("glasses") ? ColorOf("frame", 0x3a3050) : null;
        if (person.Extras.Find(extra => Hats.Contains(extra.Split('#')[0])) is { } hat) Hat = ExtraColor($"{hat.Split('#')[0]}#") ?? DefaultHat;
        HasBeard = person.Extras.Exists(extra => extra.Contains("beard"));
        var hair = person.Look.GetValueOrDefault("hair", "");
        IsBald = hair == "_none" || hair.Contains("bald");
        HasKnot = hair.Contains("bun") || hair.Contains("knot") || hair.Contains("pony");
        HasTwoKnots = hair.Contains("buns");
        HasShortHair = hair.Contains("buzz");
        HasCurls = hair.Contains("curl");
        HasLongHair = hair.StartsWith('f') && !HasKnot;
        Size = (person.Body == "child" ? .84f : 1) * (.5f + .5f * person.Build);

        SKColor ColorOf(string name, uint fallback) =>
            SKColor.TryParse(person.Colours.GetValueOrDefault(name), out var color) ? color : Colors.Rgb(fallback);

        SKColor? ExtraColor(string prefix) =>
            person.Extras.Find(extra => extra.StartsWith(prefix)) is { } extra ? SKColor.Parse(extra[prefix.Length..]) : null;
    }
}
