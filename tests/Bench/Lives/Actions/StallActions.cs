namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Buying stock for the night stall, and selling it.</summary>
static class StallActions
{
    public static int OpeningHour(DataManager life) => life.GameData.AllSences.Find(PlaceId.NightStall)!.senceStartTime / 100;

    /// <summary>Rides to the shop and buys the dearest stall good, up to a number of pieces. False if it buys none.</summary>
    public static bool Restock(DataManager life, int maxPieces)
    {
        var good = life.GameData.AllGoods.Where(row => row.shopType == GoodsKind.StallStock).MaxBy(row => row.shopPrice)!;
        var wanted = maxPieces - life.Stall.Goods.Sum(prop => prop.propHeld);
        var pieces = Math.Min(wanted, life.getInventoryMax() - life.getInventoryNums());
        if (pieces <= 0 || !TripActions.TryGoTo(life, PlaceId.Shop)) return false;
        return life.StallStock.stallItemBuy(new Dictionary<Shop, int> { [good] = pieces });
    }

    /// <summary>Rides to the stall and sells until the goods are gone or the market closes. Returns the rounds played.</summary>
    public static int Sell(DataManager life, StallBot bot, decimal priceTimes, int maxRounds = int.MaxValue)
    {
        if (life.Stall.Goods.Count == 0 || !TripActions.TryGoTo(life, PlaceId.NightStall)) return 0;
        var session = life.Stall.CreateSession();
        foreach (var good in life.Stall.Goods) session.clickPend(good);
        session.ChangePrice(priceTimes);
        while (session.RoundsPlayed < maxRounds && bot.PlayRound(session, life.Random)) { }
        return session.RoundsPlayed;
    }
}
