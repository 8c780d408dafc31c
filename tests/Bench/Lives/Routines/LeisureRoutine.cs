using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Sometimes goes to the cinema, the café or the bar, and spends what is left of the leisure budget in the shop.</summary>
sealed class LeisureRoutine : IDailyRoutine
{
    const double BarShare = 0.2;
    const double CafeShare = 0.3;
    const double ShoppingShare = 0.3;
    const int MinBudgetForShopping = 300;
    const int CashReserve = 200;

    public void Run(SimulatedPlayer sim)
    {
        if (sim.Chance(sim.Style.LeisureShare)) GoOut(sim);
        if (sim.LeisureBudget >= MinBudgetForShopping && sim.Chance(ShoppingShare)) GoShopping(sim);
    }

    static void GoOut(SimulatedPlayer sim)
    {
        // The bar charges for each bottle, so the cheapest drink is ordered there.
        if (sim.Chance(BarShare)) HealthRoutine.BuyBestService(sim, PlaceId.Bar, row => -row.servicePrice);
        else HealthRoutine.BuyBestService(sim, sim.Chance(CafeShare) ? PlaceId.Cafe : PlaceId.Cinema, row => -row.press);
    }

    /// <summary>Buys lottery tickets and good things to eat, for as long as the budget pays them and the shop has them.</summary>
    static void GoShopping(SimulatedPlayer sim)
    {
        var life = sim.Life;
        if (!TripActions.TryGoTo(life, PlaceId.Shop)) return;
        MakeRoomInBag(life);
        Spend(life.Lottery.TicketGood, () => PastimeActions.PlayLottery(life));
        foreach (var good in life.GameData.AllGoods.Where(good => good is { shopType: GoodsKind.Food, press: < 0 }))
            Spend(good, () => VenueActions.Eat(life, good.shopId));

        void Spend(Shop good, Func<bool> buy)
        {
            while (Math.Min(sim.LeisureBudget, life.PlayerData.money - CashReserve) >= good.shopPrice && buy())
                sim.LeisureBudget -= good.shopPrice;
        }
    }

    /// <summary>Uses up or throws away what stories and prize draws have brought, if it fills the bag.</summary>
    static void MakeRoomInBag(DataManager life)
    {
        while (life.getInventoryNums() >= life.getInventoryMax())
        {
            var good = life.PlayerData.propList[0].propId;
            if (!life.Backpack.useProp(good)) life.Backpack.Discard(good);
        }
    }
}
