using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>
/// Takes the daily gift on every real day and the coin shop's gifts, and spends diamonds on furniture and phones, the cheapest first. The
/// owner of a company keeps them for courses and research.
/// </summary>
sealed class DiamondRoutine : IDailyRoutine
{
    /// <summary>Kept for rides without a coin, and for investments that lose money.</summary>
    const int Reserve = 5;

    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        if (life.SignIn.RefusalOfClaim() == null) life.SignIn.Claim(sim.TryWatchClip(ClipReward.SignIn) ? SignInRules.TimesAfterClip : 1);
        sim.TakeCoinShopGifts();
        if (life.PlayerData.myCompanyType != CompanyType.None) return;
        var wish = life.GameData.AllGoods
            .Where(good => good.costDiamonds > 0 && good.inInventory == 0)
            .Where(good => good.shopType is not (GoodsKind.Computer or GoodsKind.Dog or GoodsKind.Cat))
            .Where(good => sim.CanSpareDiamonds(good.costDiamonds + Reserve) && life.Purchases.RefusalOf(good) == null)
            .MinBy(good => good.costDiamonds);
        if (wish != null && TripActions.TryGoTo(life, PlaceId.Shop)) life.Purchases.Buy(wish);
    }
}
