using LanternStreet.Core.MiniGames.Match3;
using LanternStreet.Game.MiniGames.Puzzle.Match3;

namespace LanternStreet.Game.Shopping.CoinShop;

/// <summary>How a gift of the coin shop is shown. The name and the description are text ids.</summary>
sealed record GiftStyle(int Name, int Description, string PicturePath, SKColor Color)
{
    public static GiftStyle Of(CoinShopGift gift) => gift switch
    {
        CoinShopGift.Diamonds => new(SharedTxt.Diamonds, Txt.DiamondsUse, "goods/diamonds", Theme.Gem),
        CoinShopGift.Money => new(SharedTxt.Money, Txt.MoneyUse, "goods/coins", Theme.Gold),
        CoinShopGift.MulticolorCandy => Booster(BoostType.MulticolorCandy, Txt.RainbowSweetUse, Theme.BrightBad),
        CoinShopGift.Marmalade => Booster(BoostType.Marmalade, Txt.JellyBearUse, Theme.BrightGood),
        CoinShopGift.ExplodeArea => Booster(BoostType.ExplodeArea, Txt.FirecrackerUse, Theme.Gold),
        CoinShopGift.Bomb => Booster(BoostType.Bomb, Txt.MalletUse, Theme.BrightInfo),
        CoinShopGift.ExtraMoves => Booster(BoostType.ExtraMoves, Txt.ExtraMovesUse, Theme.BrightGood),
        CoinShopGift.Stripes => Booster(BoostType.Stripes, Txt.StripedSweetUse, Theme.BrightInfo),
        _ => throw new ArgumentOutOfRangeException(nameof(gift)),
    };

    static GiftStyle Booster(BoostType type, int description, SKColor color)
    {
        var boost = Match3Boost.Of(type);
        return new(boost.Name, description, boost.PicturePath, color);
    }

    static class Txt
    {
        public const int MoneyUse = 14125;
        public const int DiamondsUse = 747030;

        // These name the game, because the player reads them outside it.
        public const int RainbowSweetUse = 747032;
        public const int JellyBearUse = 747034;
        public const int FirecrackerUse = 747036;
        public const int MalletUse = 747038;
        public const int ExtraMovesUse = 747040;
        public const int StripedSweetUse = 747042;
    }
}
