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
        CoinShopGift.MulticolorCandy => Booster(BoostType.MulticolorCandy, Theme.BrightBad),
        CoinShopGift.Marmalade => Booster(BoostType.Marmalade, Theme.BrightGood),
        CoinShopGift.ExplodeArea => Booster(BoostType.ExplodeArea, Theme.Gold),
        CoinShopGift.Bomb => Booster(BoostType.Bomb, Theme.BrightInfo),
        CoinShopGift.ExtraMoves => Booster(BoostType.ExtraMoves, Theme.BrightGood),
        CoinShopGift.Stripes => Booster(BoostType.Stripes, Theme.BrightInfo),
        _ => throw new ArgumentOutOfRangeException(nameof(gift)),
    };

    static GiftStyle Booster(BoostType type, SKColor color)
    {
        var boost = Match3Boost.Of(type);
        return new(boost.Name, boost.Use, boost.PicturePath, color);
    }

    static class Txt
    {
        public const int MoneyUse = 14125;
        public const int DiamondsUse = 747030;
    }
}
