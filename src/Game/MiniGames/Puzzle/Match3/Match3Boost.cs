using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>How a boost of the match-3 game is shown.</summary>
/// <param name="Name">A text id.</param>
/// <param name="Use">A text id: what the boost does.</param>
/// <param name="CountPerClip">How many a sponsor's clip gives.</param>
public sealed record Match3Boost(BoostType Type, int Name, int Use, string PicturePath, int CountPerClip)
{
    /// <summary>Those that are chosen before a level.</summary>
    public static IReadOnlyList<Match3Boost> BeforeLevel { get; } =
        [Of(BoostType.Stripes), Of(BoostType.Marmalade), Of(BoostType.MulticolorCandy)];

    /// <summary>Those that are used during a level.</summary>
    public static IReadOnlyList<Match3Boost> InLevel { get; } =
        [Of(BoostType.Bomb), Of(BoostType.ExplodeArea), Of(BoostType.FreeMove), Of(BoostType.ExtraMoves)];

    public static Match3Boost Of(BoostType boost) => boost switch
    {
        BoostType.MulticolorCandy => new(boost, Txt.RainbowSweet, Txt.RainbowSweetUse, "booster/rainbow-sweet", 2),
        BoostType.Marmalade => new(boost, Txt.JellyBear, Txt.JellyBearUse, "booster/jelly-bear", 2),
        BoostType.ExplodeArea => new(boost, Txt.Firecracker, Txt.FirecrackerUse, "booster/firecracker", 2),
        BoostType.Bomb => new(boost, Txt.Mallet, Txt.MalletUse, "booster/mallet", 4),
        BoostType.ExtraMoves => new(boost, Txt.ExtraMoves, Txt.ExtraMovesUse, "booster/extra-moves", 2),
        BoostType.Stripes => new(boost, Txt.StripedSweet, Txt.StripedSweetUse, "booster/striped-sweet", 2),
        BoostType.FreeMove => new(boost, Txt.FreeMove, Txt.FreeMoveUse, "booster/free-move", 2),
        _ => throw new ArgumentOutOfRangeException(nameof(boost)),
    };

    static class Txt
    {
        public const int RainbowSweet = 747031;
        public const int RainbowSweetUse = 776060;
        public const int JellyBear = 747033;
        public const int JellyBearUse = 776061;
        public const int Firecracker = 747035;
        public const int FirecrackerUse = 776062;
        public const int Mallet = 747037;
        public const int MalletUse = 776063;
        public const int ExtraMoves = 747039;
        public const int ExtraMovesUse = 776064;
        public const int StripedSweet = 747041;
        public const int StripedSweetUse = 776065;
        public const int FreeMove = 776020;
        public const int FreeMoveUse = 776021;
    }
}
