using System.Globalization;
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Core.Shopping;

/// <summary>What an offer of the coin shop gives. All but the first two are boosters of the match-3 game.</summary>
public enum CoinShopGift
{
    Diamonds,
    Money,
    MulticolorCandy,
    Marmalade,
    ExplodeArea,
    Bomb,
    ExtraMoves,
    Stripes,
}

/// <summary>An offer of the coin shop, which is paid for by watching a sponsor's clip.</summary>
/// <param name="Reward">What the clip is requested for.</param>
/// <param name="LastUseKey">For a daily offer, the setting that holds the time of its last use.</param>
public sealed record CoinShopOffer(CoinShopGift Gift, int Amount, ClipReward Reward, string? LastUseKey = null);

/// <summary>The offers of the coin shop. A daily offer can be used once per real day and machine.</summary>
public sealed class CoinShopRules(DataManager life, ISettings settings)
{
    public static readonly IReadOnlyList<CoinShopOffer> Offers =
    [
        new(CoinShopGift.Diamonds, 2, ClipReward.CoinShopDiamonds),
        new(CoinShopGift.MulticolorCandy, 2, ClipReward.MulticolorCandy),
        new(CoinShopGift.Marmalade, 2, ClipReward.Marmalade),
        new(CoinShopGift.ExplodeArea, 2, ClipReward.ExplodeArea),
        new(CoinShopGift.Bomb, 4, ClipReward.Bomb),
        new(CoinShopGift.Money, 2000, ClipReward.DailyMoney, "VideoBtn6Time"),
        new(CoinShopGift.ExtraMoves, 2, ClipReward.ExtraMoves, "DailyVideoBtn1Time"),
        new(CoinShopGift.Stripes, 2, ClipReward.Stripes, "DailyVideoBtn2Time"),
    ];

    PlayerData Player => life.PlayerData;

    /// <summary>How much of a gift the player has.</summary>
    public long AmountHeld(CoinShopGift gift) => gift switch
    {
        CoinShopGift.Diamonds => Player.Diamonds,
        CoinShopGift.Money => Player.money,
        _ => life.Match3.BoostCount(BoostOf(gift)),
    };

    /// <summary>Why an offer cannot be used now, or null.</summary>
    public Refusal? RefusalOfClaim(CoinShopOffer offer)
    {
        if (offer.LastUseKey is not { } key) return null;
        var lastUse = settings.GetString(key);
        var isDate = DateTime.TryParse(lastUse, CultureInfo.InvariantCulture, out _);
        return isDate && !life.DailyGifts.HasComeAgain(offer.Reward, lastUse) ? Refusal.Of(SharedTxt.ComeBackTomorrow) : null;
    }

    /// <summary>Gives what an offer names, and saves the life. Call it after the clip. Returns false if it is refused.</summary>
    public bool Claim(CoinShopOffer offer)
    {
        if (RefusalOfClaim(offer) != null) return false;
        if (offer.LastUseKey is { } key) settings.SetString(key, life.DailyGifts.Take(offer.Reward));

        if (offer.Gift == CoinShopGift.Diamonds) life.changeDiamonds(offer.Amount);
        else if (offer.Gift == CoinShopGift.Money) life.Earn(offer.Amount, Booking.Windfall);
        else life.Match3.AddBoost(BoostOf(offer.Gift), offer.Amount);
        life.AutoSave();
        return true;
    }

    static BoostType BoostOf(CoinShopGift gift) => gift switch
    {
        CoinShopGift.MulticolorCandy => BoostType.MulticolorCandy,
        CoinShopGift.Marmalade => BoostType.Marmalade,
        CoinShopGift.ExplodeArea => BoostType.ExplodeArea,
        CoinShopGift.Bomb => BoostType.Bomb,
        CoinShopGift.ExtraMoves => BoostType.ExtraMoves,
        CoinShopGift.Stripes => BoostType.Stripes,
        _ => throw new ArgumentOutOfRangeException(nameof(gift), gift, "This gift is not a booster."),
    };
}
