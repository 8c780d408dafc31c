/*
 * Turns the JSON of bodies, people and strangers into objects, and checks names and colours while
 * reading. ReadBody, ReadPerson and ReadChoices are the entry points, and the private methods each
 * read one nested value. Body and part names go to the wardrobe together with the Error method of
 * their JSON value, so a complaint can be raised at the place of the wrong name. The wardrobe must
 * therefore be able to answer before people or choices are read.
 */
namespace LanternStreet.Engine.Figures;

/// <summary>Reads rig.json, people.json and strangers.json. Every key that these files may have is named here.</summary>
sealed class PeopleReader(Wardrobe wardrobe)
{
    /// <summary>
    /// Static, because it asks the wardrobe nothing: bodies can be read before a wardrobe exists.
    /// </summary>
    public static BodyMeasures ReadBody(ArtJson record) => record.Record(json => new BodyMeasures(
        LegLength: json["leg"].Number(),
        TorsoLength: json["torso"].Number(),
        ArmLength: json["arm"].Number(),
        NeckLength: json["neck"].Number(),
        NeckHalfWidth: json["neckHalfWidth"].Number(),
        ShoulderOffset: json["shoulder"].Number(),
        HipOffset: json["hip"].Number(),
        LimbScale: json["limb"].Number(),
        HeadScale: json["head"].Number(),
        Scale: json["scale"].Number(),
        Profile: ReadProfile(json["profile"])));

    /// <summary>
    /// Keys read through Optional fall back to neutral values, 1 for factors and 0 for offsets. In
    /// "look" the key is the slot and also the folder in which the part is checked.
    /// </summary>
    public Person ReadPerson(ArtJson record) => record.Record(json => new Person
    {
        Name = json["name"].Text(),
        Alias = json.Optional("alias")?.Text() ?? "",
        Body = ReadBodyName(json["body"]),
        Build = json.Optional("build")?.Number() ?? 1,
        Height = json.Optional("height")?.Number() ?? 1,
        Twin = json.Optional("twin")?.Boolean() ?? false,
        Features = json.Optional("features")?.Record(ReadFeatures) ?? new(),
        Look = json["look"].Map(part => ReadPart(part, part.Key), SlotNames.Worn),
        Colours = ReadNamedColours(json["colours"]),
        Extras = [.. json.Optional("extras")?.List(ReadExtra) ?? []],
    });

    public LookChoices ReadChoices(ArtJson file) => file.Record(json => new LookChoices(
        json["complexions"].List(ReadComplexion),
        json["greys"].List(ReadColour),
        [.. json["outfits"].List(ReadNamedColours)],
        json["bodies"].Map(ReadBodyChoices),
        ReadPlayerChoices(json["offers"])));

    /// <summary>
    /// PartWarp.WidthAt pairs these numbers with its ProfileHeights by index, so a list that is too
    /// short would otherwise fail only there, while drawing.
    /// </summary>
    static float[] ReadProfile(ArtJson json) =>
        json.Items.Count == BodyMeasures.ProfileLength
            ? json.Numbers()
            : throw json.Error($"expected {BodyMeasures.ProfileLength} numbers.");

    /// <summary>
    /// These fallbacks apply to a "features" record that leaves keys out. Without the record,
    /// ReadPerson uses new(), and the values come from FaceFeatures itself.
    /// </summary>
    static FaceFeatures ReadFeatures(ArtJson json) => new()
    {
        HeadWidth = json.Optional("headWidth")?.Number() ?? 1,
        HeadHeight = json.Optional("headHeight")?.Number() ?? 1,
        EyeGap = json.Optional("eyeGap")?.Number() ?? 0,
        EyeDrop = json.Optional("eyeDrop")?.Number() ?? 0,
        EyeSize = json.Optional("eyeSize")?.Number() ?? 1,
        EyeTilt = json.Optional("eyeTilt")?.Number() ?? 0,
        BrowDrop = json.Optional("browDrop")?.Number() ?? 0,
        NoseSize = json.Optional("noseSize")?.Number() ?? 1,
        NoseDrop = json.Optional("noseDrop")?.Number() ?? 0,
        MouthWidth = json.Optional("mouthWidth")?.Number() ?? 1,
        MouthDrop = json.Optional("mouthDrop")?.Number() ?? 0,
        EarSize = json.Optional("earSize")?.Number() ?? 1,
    };

    static Complexion ReadComplexion(ArtJson record) =>
        record.Record(json => new Complexion(ReadColour(json["skin"]), ReadColour(json["lip"]), json["hair"].List(ReadColour)));

    BodyChoices ReadBodyChoices(ArtJson record) =>
        record.Record(json => new BodyChoices(ReadPartLists(json["parts"]), json["extras"].Map(ReadExtraChance)));

    PlayerLookChoices ReadPlayerChoices(ArtJson record) => record.Record(json => new PlayerLookChoices(
        json["bodies"].List(ReadBodyBuild),
        json["hairColours"].List(ReadColour),
        ReadPartLists(json["parts"])));

    BodyBuild ReadBodyBuild(ArtJson record) =>
        record.Record(json => new BodyBuild(ReadBodyName(json["body"]), json["build"].Number()));

    /// <summary>
    /// The key of each list is the folder for all parts in it: "hair": ["a", "b"] checks both a and
    /// b in "hair".
    /// </summary>
    Dictionary<string, string[]> ReadPartLists(ArtJson json) =>
        json.Map(parts => parts.List(part => ReadPart(part, parts.Key)), SlotNames.Worn);

    string ReadBodyName(ArtJson json)
    {
        wardrobe.CheckBody(json.Text(), json.Error);
        return json.Text();
    }

    string ReadPart(ArtJson json, string folder)
    {
        wardrobe.CheckPart(folder, json.Text(), json.Error);
        return json.Text();
    }

    /// <summary>
    /// The text is checked and returned whole, including a colour suffix as in "scarf#1f9a6a".
    /// </summary>
    string ReadExtra(ArtJson json) => ReadPart(json, SlotNames.Extra);

    /// <summary>
    /// Here the extra's name is the key and its chance is the value, so the check takes json.Key.
    /// RandomPersonGenerator compares the chance with a roll from 0 to below 1: 0 never succeeds,
    /// and 1 always beats the roll.
    /// </summary>
    float ReadExtraChance(ArtJson json)
    {
        wardrobe.CheckPart(SlotNames.Extra, json.Key, json.Error);
        return json.Number();
    }

    static Dictionary<string, string> ReadNamedColours(ArtJson json) => json.Map(ReadColour, FigurePalette.Names);

    /// <summary>
    /// The parse is only a test. The text itself is kept, because people store colours as strings,
    /// which are parsed again for drawing.
    /// </summary>
    static string ReadColour(ArtJson json) =>
        SKColor.TryParse(json.Text(), out _) ? json.Text() : throw json.Error($"invalid colour \"{json.Text()}\".");
}
