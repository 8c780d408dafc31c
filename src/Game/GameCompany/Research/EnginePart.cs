using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Research;

/// <summary>One of the five parts of an engine: its name, its look, and the sections into which its techniques are sorted.</summary>
/// <param name="Type">The <see cref="GameEngineTechs.type"/> of its techniques.</param>
/// <param name="Icon">The icon.</param>
/// <param name="Color">The colour.</param>
/// <param name="Sections">The heading of each section, and the number of its techniques.</param>
sealed record EnginePart(int Type, string Icon, SKColor Color, params (int HeadingId, int Count)[] Sections)
{
    public static IReadOnlyList<EnginePart> All { get; } =
    [
        new(1, "clock", Colors.Rgb(0x4f94e8), (GameCommonTxt.Quicker, 8), (GameCommonTxt.QuickerStill, 9), (GameCommonTxt.WorryinglyQuick, 7)),
        new(2, "pad", Colors.Rgb(0x2fb583), (GameCommonTxt.ThingsThatMove, 12), (GameCommonTxt.ThingsThatThink, 6)),
        new(3, "map", Colors.Rgb(0xf5a623), (GameCommonTxt.Places, 5), (GameCommonTxt.LargerPlaces, 8), (GameCommonTxt.SecretPlaces, 6)),
        new(4, "brush", Colors.Rgb(0xea5570), (GameCommonTxt.ClearPictures, 4), (GameCommonTxt.FinePictures, 6)),
        new(5, "sound", Colors.Rgb(0x9a6fd8), (GameCommonTxt.Sounds, 3)),
    ];

    public static EnginePart Of(int type) => All[type - 1];

    public string Name(GameStage game) => game.StudioText(GameCommonTxt.Parts[Type - 1]);

    static class GameCommonTxt
    {
        public static readonly int[] Parts = [43164, 43017, 43018, 43019, 43020];
        public const int Quicker = 43173;
        public const int QuickerStill = 43182;
        public const int WorryinglyQuick = 43192;
        public const int ThingsThatMove = 43200;
        public const int ThingsThatThink = 43213;
        public const int Places = 43220;
        public const int LargerPlaces = 43226;
        public const int SecretPlaces = 43235;
        public const int ClearPictures = 43242;
        public const int FinePictures = 43247;
        public const int Sounds = 43254;
    }
}
