namespace LanternStreet.Game.Shopping.CoinShop;

/// <summary>How a gift of the coin shop is shown. The name and the description are text ids.</summary>
sealed record GiftStyle(int Name, int Description, string PicturePath, SKColor Color)
{
    public static GiftStyle Of(CoinShopGift gift) => gift switch
    {
        CoinShopGift.Diamonds => new(SharedTxt.Diamonds, Txt.DiamondsUse, "goods/diamonds", Theme.Gem),
        CoinShopGift.Money => new(SharedTxt.Money, Txt.MoneyUse, "goods/coins", Theme.Gold),
        CoinShopGift.MulticolorCandy => new(Txt.RainbowSweet, Txt.RainbowSweetUse, "booster/rainbow-sweet", Theme.BrightBad),
        CoinShopGift.Marmalade => new(Txt.JellyBear, Txt.JellyBearUse, "booster/jelly-bear", Theme.BrightGood),
        CoinShopGift.ExplodeArea => new(Txt.Firecracker, Txt.FirecrackerUse, "booster/firecracker", Theme.Gold),
        CoinShopGift.Bomb => new(Txt.Mallet, Txt.MalletUse, "booster/mallet", Theme.BrightInfo),
        CoinShopGift.ExtraMoves => new(Txt.ExtraMoves, Txt.ExtraMovesUse, "booster/extra-moves", Theme.BrightGood),
        CoinShopGift.Stripes => new(Txt.StripedSweet, Txt.StripedSweetUse, "booster/striped-sweet", Theme.BrightInfo),
        _ => throw new ArgumentOutOfRangeException(nameof(gift)),
    };

    static class Txt
    {
        public const int MoneyUse = 14125;
        public const int DiamondsUse = 747030;
        public const int RainbowSweet = 747031;
        public const int RainbowSweetUse = 747032;
        public const int JellyBear = 747033;
        public const int JellyBearUse = 747034;
        public const int Firecracker = 747035;
        public const int FirecrackerUse = 747036;
        public const int Mallet = 747037;
        public const int MalletUse = 747038;
        public const int ExtraMoves = 747039;
        public const int ExtraMovesUse = 747040;
        public const int StripedSweet = 747041;
        public const int StripedSweetUse = 747042;
    }
}
