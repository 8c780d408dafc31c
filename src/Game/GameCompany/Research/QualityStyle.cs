using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Research;

/// <summary>The name and the look of a <see cref="GameCompanyTech.qualityType"/>, which techniques of a game belong to.</summary>
readonly record struct QualityStyle(int NameId, string Icon, SKColor Color)
{
    public static QualityStyle Of(int qualityType) => qualityType switch
    {
        1 => new(GameCommonTxt.Story, "book", Colors.Rgb(0xb97a0e)),
        2 => new(GameCommonTxt.Gameplay, "pad", Colors.Rgb(0x177d59)),
        3 => new(GameCommonTxt.Levels, "map", Colors.Rgb(0x2f69b8)),
        4 => new(GameCommonTxt.Graphics, "brush", Colors.Rgb(0xc7304e)),
        5 => new(GameCommonTxt.Music, "music", Colors.Rgb(0x7b4fb3)),
        6 => new(GameCommonTxt.Voices, "mic", Colors.Rgb(0x7b4fb3)),
        7 => new(GameCommonTxt.Effects, "sound", Colors.Rgb(0x7b4fb3)),
        _ => new(GameCommonTxt.Polish, "star", Colors.Rgb(0x655e87)),
    };

    public string Name(GameStage game) => game.StudioText(NameId);

    static class GameCommonTxt
    {
        public const int Music = 30004;
        public const int Story = 43016;
        public const int Gameplay = 43017;
        public const int Levels = 43018;
        public const int Graphics = 43019;
        public const int Polish = 43021;
        public const int Voices = 43099;
        public const int Effects = 43100;
    }
}
